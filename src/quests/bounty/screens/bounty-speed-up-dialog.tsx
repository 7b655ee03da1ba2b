/*
 * Asks the player to confirm the price for finishing an active quest at once. Confirming calls
 * `claim` directly, because `claimFinished` would wait for the end of the quest that the player
 * pays to skip.
 */
import { observer } from 'mobx-react-lite';
import { ServerClock } from '@/core/server-clock';
import { useTranslation } from '@/i18n-shared';
import { CountdownChip } from '@/kit/countdown-chip';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { AssetList } from '@/rules/assets/asset-list';
import { ConfirmCostDialog } from '@/rules/ui/confirm-cost-dialog';
import { type BountyQuest, speedupPrice } from '../bounty-quest';
import { BountyService } from '../bounty-service';

interface BountySpeedUpDialogProps {
  quest: BountyQuest;
  dismiss: Dismiss;
}

/** The price decreases over time. The dialog closes when the quest is finished. */
const BountySpeedUpDialog = observer(function BountySpeedUpDialog({
  quest,
  dismiss,
}: BountySpeedUpDialogProps) {
  // Computed anew on each render, so price and closing follow the clock. With 3 hours left and a
  // step of 2 hours, the price is 2 steps. At 0 or less `speedupPrice` would still charge one
  // step, which is why the dialog has to close then.
  const left = quest.endAt - ServerClock.now;
  return (
    <ConfirmCostDialog
      title={useTranslation().t.ui.bounty.speedup}
      costAssets={new AssetList(speedupPrice(left))}
      onConfirm={() => BountyService.claim(quest.id)}
      shouldClose={left <= 0}
      dismiss={dismiss}
    >
      <CountdownChip endAt={quest.endAt} className="text-sm" />
    </ConfirmCostDialog>
  );
});

export const openBountySpeedUpDialog = (quest: BountyQuest) =>
  openDialog(({ dismiss }) => <BountySpeedUpDialog quest={quest} dismiss={dismiss} />);
