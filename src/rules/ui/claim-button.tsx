/*
 * Shows the button of a reward and derives its text, color, cost and whether it can be pressed
 * from `status` and `assets`. A press runs `claim`, either directly or through a confirmation
 * dialog that gets the price. The button only marks how quick repeated taps should be treated; it
 * doesn't filter them here.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton, type AsyncButtonProps } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { ClaimStatus } from '@/proto-enums';
import type { AssetList } from '../assets/asset-list';
import { ClaimStatusRules } from '../claim-status';
import { AssetCostList } from './asset-cost';
import { openConfirmDialog } from './confirm-cost-dialog';

interface ClaimButtonProps extends Omit<AsyncButtonProps, 'onClick' | 'children'> {
  status: ClaimStatus;
  claim: () => unknown;
  assets?: AssetList | null;
  /** Replaces the text for the current `status`, even "Claimed". */
  actionText?: string;
  showAttention?: boolean;
}

/** Claims a reward. The player must first confirm its cost, if there is one. */
export const ClaimButton = observer(function ClaimButton({
  status,
  claim,
  assets,
  actionText,
  showAttention = true,
  disabled,
  className,
  ...props
}: ClaimButtonProps) {
  const { t } = useTranslation();
  const claimable = status === ClaimStatus.claimable;
  // An empty cost list counts as free.
  const hasCost = !!assets?.cost.length;
  // Without a cost, only `claimable` can be pressed. With one, `acceptable` and `active` can be
  // too, and they call `claim` without the dialog.
  const active =
    claimable || (hasCost && (status === ClaimStatus.acceptable || status === ClaimStatus.active));

  let variant: AsyncButtonProps['variant'] = 'default';
  if (status === ClaimStatus.claimed) variant = 'secondary';
  else if (hasCost && claimable) variant = 'warning';

  // `enough` is compared with false because it is undefined without `assets`, and such a reward
  // must stay enabled. Only free claims accept fast taps; the rest are marked `once`, so that a
  // quick second tap doesn't pay again.
  return (
    <AsyncButton
      data-fast-taps={claimable && !hasCost ? 'claim' : 'once'}
      variant={variant}
      disabled={disabled || !active || assets?.enough === false}
      className={mergeClassNames('ms-auto', className)}
      onClick={() => (hasCost && claimable ? openConfirmDialog(claim, { price: assets }) : claim())}
      {...props}
    >
      {hasCost && status !== ClaimStatus.claimed && <AssetCostList assets={assets.cost} />}
      {actionText ?? ClaimStatusRules.actionText(t, status, hasCost)}
      <AttentionDot value={showAttention && claimable} />
    </AsyncButton>
  );
});
