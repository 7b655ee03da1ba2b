/*
 * Shows the Discord join reward in two stages that depend on the store's status. While the status
 * is active, the player sees the tip, a command containing their own id to copy, a refresh button
 * and the invitation link. With any other status these give way to a claim button, which hands the
 * same store to GiftService.
 */
import { RefreshCw } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { resolve } from '@/core/container';
import { EnvConfig } from '@/core/env-config';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { AsyncCircleButton } from '@/kit/circle-button';
import { SectionEntry } from '@/kit/section-entry';
import { ConnectionManager } from '@/net/connection-manager';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { ClaimButton } from '@/rules/ui/claim-button';
import { GiftService } from '../../gift/gift-service';
import { DiscordJoinRewardStore } from '../../gift/gift-status-store';
import { SocialRewardConfig } from '../../gift/social-reward-config';
import { CopyRow } from './copy-row';

/** The player gets the reward after joining the Discord server and sending the displayed command there. */
export const SocialDiscordReward = observer(function SocialDiscordReward() {
  const { t } = useTranslation();
  // The initialiser function runs once per mount, so rerenders keep the same store and its status.
  const [store] = useState(() => new DiscordJoinRewardStore());
  const { connected } = resolve(ConnectionManager);
  const open = store.status === ClaimStatus.active;
  // Fetches on mount if already connected, and again after each reconnect, as long as the status
  // is still active. The status isn't a dependency, so a change of status alone doesn't trigger a
  // fetch. Between connections the refresh button is the way to check again.
  useEffect(() => {
    if (connected && store.status === ClaimStatus.active) void store.fetchData();
  }, [connected, store]);
  // Built from the config on each render and shown in both stages, so the player sees the reward
  // before it can be claimed.
  const assets = new AssetList(resolve(SocialRewardConfig).cfg.discordJoinRewards);
  return (
    <SectionEntry
      title={t.ui.event.social.discord}
      aside={
        open && (
          <AsyncCircleButton
            size="sm"
            aria-label={t.ui.word.refresh}
            vectorIcon={RefreshCw}
            onClick={() => store.fetchData()}
          />
        )
      }
    >
      {open && (
        <>
          <p className="text-sm">
            <bdi>{t.ui.event.social.discordTip}</bdi>
          </p>
          <CopyRow text={`/claim id:${playerStore.id}`} />
        </>
      )}
      <div className="flex items-center justify-between gap-2">
        <AssetCellList assets={assets.gain} className="flex-row" iconClass="w-14" />
        {open ? (
          <Button asChild variant="outline" size="icon">
            <a
              href={EnvConfig.discordInviteUrl}
              target="_blank"
              rel="noreferrer"
              aria-label={t.ui.event.social.discord}
            >
              <img src="/assets/icon/discord.svg" alt="" className="size-6" />
            </a>
          </Button>
        ) : (
          <ClaimButton status={store.status} claim={() => GiftService.discordClaim(store)} />
        )}
      </div>
    </SectionEntry>
  );
});
