import { useTranslation } from '@/i18n-shared';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { SummonService } from '../../summon/summon-service';
import { themedSummonStore } from '../themed-summon-store';

const ClaimTips = () => (
  <ul className="list-disc ps-5">
    <li>{useTranslation().t.ui.summon.themedClaimTips}</li>
  </ul>
);

/** Players who claim a reward lose their points at the end of the season, so the first claim needs a confirmation. */
export function claimThemedStage(id: number, heroId?: string) {
  const claim = () => SummonService.themedClaim(id, heroId);
  if (themedSummonStore.claimed.length) return claim();
  openConfirmDialog(claim, { text: <ClaimTips /> });
  // Returning true closes the earlier dialog, which shows the price.
  return true;
}
