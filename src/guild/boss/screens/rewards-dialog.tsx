/*
 * Shows the rewards of one boss in a dialog, with those for fighting above those for each rank.
 */
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { RankRewardTable } from '@/rules/ui/gain-displays';
import type { GuildBossCfg } from '../guild-boss-table';

/**
 * `claimGain` holds commands, so it goes through an `AssetList` to get the assets to display.
 * `rankGain` is handed on as it is, because the table takes the rank rows themselves.
 */
function GuildBossRewardsDialog({ cfg: { claimGain, rankGain } }: { cfg: GuildBossCfg }) {
  const { guild, season, word } = useTranslation().t.ui;
  return (
    <Dialog>
      <DialogContent data-testid="guild-boss-rewards">
        <DialogHeader>
          <DialogTitle>{word.rewards}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <Separator>{guild.boss.battleGain}</Separator>
          <AssetGrid compact assets={new AssetList(claimGain).gain} />
          <Separator>{season.rankRewards}</Separator>
          <RankRewardTable cfgs={rankGain} iconClassName="max-w-16" />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

/**
 * Everything shown comes from `cfg` and not from the guild store, so this dialog needs no
 * `dismiss` to react to a change of guild.
 */
export const openGuildBossRewards = (cfg: GuildBossCfg) =>
  openDialog(() => <GuildBossRewardsDialog cfg={cfg} />);
