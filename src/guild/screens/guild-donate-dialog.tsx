import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerContent,
  DrawerDescription,
  DrawerHeader,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { AssetType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { GuildService } from '../guild-service';
import { guildStore } from '../guild-store';
import { type GuildDonationCfg, GuildDonationConfig } from '../tables/guild-donations';
import { useDismissOnGuildChange } from '../use-dismiss-on-guild-change';

interface GuildDonationRowProps {
  cfg: GuildDonationCfg;
  onDonated: () => void;
}

const GuildDonationRow = observer(function GuildDonationRow({ cfg, onDonated }: GuildDonationRowProps) {
  const { t } = useTranslation();
  const { gain, cost } = new AssetList([...cfg.cost, ...cfg.gain]);
  return (
    <div data-testid={`guild-donation-${cfg.id}`} className="flex items-center gap-3 py-3">
      <AssetGrid compact assets={gain} className="flex-1 justify-start" />
      <AsyncButton
        variant="outline"
        // Stays enabled if the player can't afford the donation: the server's error says what is missing.
        disabled={guildStore.player.hasDonatedToday}
        onClick={async () => {
          if (await GuildService.donate(cfg.id)) onDonated();
        }}
      >
        <AssetCostList assets={cost} />
        {t.ui.guild.donate}
      </AsyncButton>
    </div>
  );
});

/** Closes after a donation, because players can only donate once a day. */
const GuildDonateDialog = observer(function GuildDonateDialog({ dismiss }: { dismiss: Dismiss }) {
  const { guild } = useTranslation().t.ui;
  useDismissOnGuildChange(dismiss);
  return (
    <DrawerModal>
      <DrawerContent overlayEnd={<ResourceBar assets={[AssetType.gold, AssetType.diamond]} />}>
        <DrawerHeader>
          <DrawerTitle>{guild.donate}</DrawerTitle>
        </DrawerHeader>
        <DrawerDescription className="sr-only" />
        <DrawerScroll>
          {resolve(GuildDonationConfig).cfgs.map((cfg, index) => (
            <div key={cfg.id} className={index ? 'fading-border-top' : ''}>
              <GuildDonationRow cfg={cfg} onDonated={dismiss} />
            </div>
          ))}
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openGuildDonateDialog = () =>
  openDialog(({ dismiss }) => <GuildDonateDialog dismiss={dismiss} />);
