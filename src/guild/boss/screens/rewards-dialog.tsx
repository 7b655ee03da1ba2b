import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCell } from '@/rules/ui/asset-cell';
import { RankRewardTable } from '@/rules/ui/gain-displays';
import type { GuildBossCfg } from '../guild-boss-table';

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
          <div className="flex justify-center gap-4">
            {new AssetList(claimGain).gain.map((asset) => (
              <AssetCell key={asset.type} asset={asset} />
            ))}
          </div>
          <Separator>{season.rankRewards}</Separator>
          <RankRewardTable cfgs={rankGain} />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

export const openGuildBossRewards = (cfg: GuildBossCfg) =>
  openDialog(() => <GuildBossRewardsDialog cfg={cfg} />);
