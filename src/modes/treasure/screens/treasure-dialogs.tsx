/*
 * Opens the treasure dialogs: the rewards of a boss, the rank rewards of the season, and the
 * confirmation for summoning a boss. The first two share a scrollable frame and only display
 * tables. The third shows the cost and starts the summon through `TreasureService` when the player
 * confirms.
 */
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { currentTranslation, renderLocaleValue, useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { AssetList } from '@/rules/assets/asset-list';
import type { Cmd } from '@/rules/commands';
import { AssetCell } from '@/rules/ui/asset-cell';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { ConfirmCostDialog } from '@/rules/ui/confirm-cost-dialog';
import { RankRewardTable } from '@/rules/ui/gain-displays';
import { TreasureBossSeasonMailRewards } from '@/social/mail/rank-rewards';
import { TreasureBossConfig } from '../tables/treasure-bosses';
import { TreasureConfig } from '../tables/treasure-config';
import { TreasureService } from '../treasure-service';

/**
 * Only the content is inside the scroll area, so the title stays in place above a long list.
 */
const ListDialog = ({ title, children }: { title: string; children: ReactNode }) => (
  <Dialog>
    <DialogContent>
      <DialogHeader>
        <DialogTitle>{title}</DialogTitle>
      </DialogHeader>
      <DialogDescription className="sr-only" />
      <ScrollArea>{children}</ScrollArea>
    </DialogContent>
  </Dialog>
);

const Gains = ({ cmds }: { cmds: readonly Cmd[] }) => <AssetGrid compact assets={new AssetList(cmds).gain} />;

/**
 * The finder's and the killer's rewards are plain lists. The attack reward is a weighted group, so
 * its options are laid out as single cells. The weights add up to 30, so 10,000 hero experience
 * with weight 6 has a chance of 6 / 30 = 20%.
 */
function TreasureGainsPanel({ cfgId }: { cfgId: number }) {
  const { treasure } = useTranslation().t.ui;
  const { ownerGain, attackGain, killGain } = resolve(TreasureBossConfig).cfg(cfgId);
  return (
    <ListDialog title={treasure.bossGain}>
      <Separator>{treasure.ownerGain}</Separator>
      <p className="mb-2 text-center text-sm text-muted-foreground">{treasure.ownerGainTip}</p>
      <Gains cmds={ownerGain} />
      <Separator>{treasure.attackGain}</Separator>
      {/* The player gets one of these assets. Each cell shows its probability. */}
      <div className="grid grid-cols-5 gap-2">
        {new AssetList(attackGain).gain.map((asset, index) => (
          <AssetCell key={index} asset={asset} />
        ))}
      </div>
      <Separator>{treasure.killGain}</Separator>
      <Gains cmds={killGain} />
    </ListDialog>
  );
}

/**
 * `cfgId` is the id of the boss in the config table, not the text id of one found boss.
 */
export const openTreasureGainsPanel = (cfgId: number) =>
  openDialog(() => <TreasureGainsPanel cfgId={cfgId} />);

export const openTreasureRankRewardsDialog = () =>
  openDialog(() => (
    <ListDialog title={currentTranslation.t.ui.season.rankRewards}>
      <RankRewardTable cfgs={resolve(TreasureBossSeasonMailRewards).cfgs} />
    </ListDialog>
  ));

/**
 * Does not check whether the player already has a boss. The summon button does that before it
 * calls this function.
 */
export function openTreasureSummonDialog() {
  // This function runs in a click handler, where the `useTranslation` hook cannot be used, so it
  // reads the current translation directly.
  const { summon, summonBossTip } = currentTranslation.t.ui.treasure;
  return openDialog(({ dismiss }) => (
    <ConfirmCostDialog
      title={summon}
      action={summon}
      costAssets={new AssetList(resolve(TreasureConfig).cfg.friendshipBossCost)}
      onConfirm={() => TreasureService.summonBoss()}
      dismiss={dismiss}
    >
      {renderLocaleValue(summonBossTip)}
    </ConfirmCostDialog>
  ));
}
