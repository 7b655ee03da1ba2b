import { useTranslation } from '@/i18n-shared';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { SummonService } from '../../summon/summon-service';
import { themedSummonStore } from '../themed-summon-store';

const ClaimTips = () => (
  <ul className="list-disc ps-5">
    <li>{useTranslation().t.ui.summon.themedClaimTips}</li>
  </ul>
);

/**
 * Asks for confirmation before the first claim of a season: players keep their points for the next season only if they
 * claim no reward.
 */
export function claimThemedStage(id: number, heroId?: string) {
  const claim = () => SummonService.themedClaim(id, heroId);
  if (themedSummonStore.claimed.length) return claim();
  const { claimableSeason } = themedSummonStore;
  const shouldClose = () => themedSummonStore.claimableSeason !== claimableSeason;
  openConfirmDialog(claim, { text: <ClaimTips />, shouldClose });
  // If a dialog about the price has called this function, `true` closes that dialog.
  return true;
}
