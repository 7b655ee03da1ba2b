/*
 * Opens a dialog with up to three kinds of rewards of one stage: the regular idle gain, the gain
 * for clearing it and the possible idle loot. Each list of commands goes through `AssetList`,
 * whose `gain` supplies the cells of a grid. Rendering the dialog reads `idleLoot`, which the
 * stage calculates on first use.
 */
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { msToSeconds } from '@/core/time-units';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { AssetList } from '@/rules/assets/asset-list';
import type { Cmd } from '@/rules/commands';
import { AssetCell } from '@/rules/ui/asset-cell';
import { CampaignIdleConfig } from '../tables/campaign-idle';
import type { CampaignStage } from '../tables/campaign-stage';

/**
 * The index is enough as a key, because the commands belong to one fixed stage and the cells
 * aren't reordered while the dialog is open.
 */
const Gains = ({ label, cmds }: { label: ReactNode; cmds: readonly Cmd[] }) => (
  <>
    <Separator>{label}</Separator>
    <div className="grid grid-cols-5 gap-2">
      {new AssetList(cmds).gain.map((asset, index) => (
        <AssetCell key={index} asset={asset} className="mx-auto" />
      ))}
    </div>
  </>
);

function StageGainDialog({ stage }: { stage: CampaignStage }) {
  const { t } = useTranslation();
  const { campaign, item } = t.ui;
  // The config holds milliseconds, but the label needs seconds: 5000 becomes 5.
  const seconds = msToSeconds(resolve(CampaignIdleConfig).cfg.gainDuration);
  return (
    <Dialog>
      <DialogContent data-testid="campaign-stage-gain">
        <DialogHeader>
          <DialogTitle>{campaign.stageGain}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <Gains label={campaign.idleGain(seconds)} cmds={stage.idleGain} />
          <Gains label={campaign.clearGain} cmds={stage.clearGain} />
          <Gains label={item.possibleGain} cmds={stage.idleLoot} />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

/** Shows the rewards for clearing a stage, and its idle rewards. */
export const openStageGainDialog = (stage: CampaignStage) =>
  openDialog(() => <StageGainDialog stage={stage} />);
