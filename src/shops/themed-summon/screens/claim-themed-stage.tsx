import { useTranslation } from '@/i18n-shared';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { SummonService } from '../../summon/summon-service';
import { themedSummonStore } from '../themed-summon-store';

const ClaimTips = () => (
  <ul className="list-disc ps-5">
    <li>{useTranslation().t.ui.summon.themedClaimTips}</li>
  </ul>
);

/** The first claim of a season costs the points when the season ends, so it asks. */
export function claimThemedStage(id: number, heroId?: string) {
  const claim = () => SummonService.themedClaim(id, heroId);
  if (themedSummonStore.claimed.length) return claim();
  openConfirmDialog(claim, { text: <ClaimTips /> });
  // A dialog that has asked for the price has done its part.
  return true;
}
