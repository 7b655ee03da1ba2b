/*
 * Shows which rewards a world boss offers: those for a battle, for the kill and for the final
 * rank. The first two depend on the boss, whereas the rank rewards come from one table that all
 * bosses share.
 */
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { RankRewardTable } from '@/rules/ui/gain-displays';
import { WorldBossConfig } from '../tables/world-boss-config';
import { WorldBossRankRewardConfig } from '../tables/world-boss-rank-rewards';

function WorldBossRewards({ cfgId }: { cfgId: number }) {
  const { worldBoss, season, word } = useTranslation().t.ui;
  // These are raw reward commands, which AssetList turns into displayable assets. For example,
  // battleGain holds 12,000 gold and 80 pieces of the item SOUL_SHARD.
  const { battleGain, killGain } = resolve(WorldBossConfig).cfg(cfgId);
  return (
    <Dialog>
      <DialogContent data-testid="world-boss-rewards">
        <DialogHeader>
          <DialogTitle>{word.rewards}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <Separator>{worldBoss.battleGain}</Separator>
          <AssetGrid compact assets={new AssetList(battleGain).gain} />
          <Separator>{worldBoss.killGain}</Separator>
          <AssetGrid compact assets={new AssetList(killGain).gain} />
          <Separator>{season.rankRewards}</Separator>
          <RankRewardTable exactLastRank cfgs={resolve(WorldBossRankRewardConfig).cfgs} />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

/**
 * The config id is enough here, because the dialog shows table values and nothing about the
 * player's own rank or the state of the fight.
 */
export const openWorldBossRewards = (cfgId: number) => openDialog(() => <WorldBossRewards cfgId={cfgId} />);
