/*
 * Shows a reward as a card or as a single row, and switches to the paid layout when a purchase is
 * the last thing between the player and the reward. `needsOnlyPurchase` makes that decision for
 * both components. It depends on the registered payments, so without them the normal layout with
 * its claim button appears.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { navigateTo } from '@/core/navigation';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { SectionEntry } from '@/kit/section-entry';
import { ClaimStatus, CondType } from '@/proto-enums';
import { conditionStore } from '../condition-store';
import type { Cond } from '../conditions/cond';
import { CondHelper } from '../conditions/cond-helper';
import { AssetInlineList } from './asset-line';
import { ClaimButton } from './claim-button';
import { ConditionList } from './condition-list';
import { getPayments } from './payments';
import { PaidRewardEntry, RewardEntry } from './reward-entry';

/** Whether the player only has to buy an available product to get the reward. */
function needsOnlyPurchase(cond?: Cond | null) {
  // Only the first purchase condition counts if there are several.
  const paid = CondHelper.flatten(cond).find(({ type }) => type === CondType.paidId);
  // Stops if there is nothing to buy, if it has been bought already, or if the product can't be
  // found.
  if (!paid?.cfgId || conditionStore.satisfy(paid) || !getPayments()?.displayCfg(paid.cfgId)) return false;
  // Tests the whole condition again as if the purchase had been made. If it asks for level 10 and
  // a product, a player at level 8 still gets false, and one at level 10 gets true.
  return conditionStore.satisfy(cond, [{ valueId: paid.valueId, value: paid.target }]);
}

type RewardEntryProps = ComponentProps<typeof RewardEntry>;

/** A card with a reward. If the player only has to buy a product to get it, the price replaces the claim button. */
export const RewardStepCard = observer(function RewardStepCard(props: RewardEntryProps) {
  if (!needsOnlyPurchase(props.cond)) return <RewardEntry {...props} />;
  // The paid entry doesn't take these two: it fills the footer with the product card.
  const { routes: _routes, footer: _footer, ...paid } = props;
  return <PaidRewardEntry {...paid} actionInFooter />;
});

interface CompactRewardEntryProps extends Pick<
  RewardEntryProps,
  'assets' | 'claim' | 'cond' | 'routes' | 'status'
> {
  title?: ReactNode;
  /**
   * Label for the claim button. It has no effect on the "go to" button or in the paid layout.
   */
  actionText?: string;
  className?: string;
}

/** A reward in one row, with the button next to the condition and the gains. */
export const CompactRewardEntry = observer(function CompactRewardEntry({
  assets,
  claim,
  cond,
  routes = [],
  status,
  title,
  actionText,
  className,
}: CompactRewardEntryProps) {
  const { t } = useTranslation();
  if (needsOnlyPurchase(cond)) {
    // `title`, `actionText` and `className` aren't passed on here. Without `actionInFooter`, the
    // action stays beside the gains.
    return <PaidRewardEntry cond={cond} assets={assets} status={status} claim={claim} />;
  }
  const [route] = routes;
  // Stands in for the condition list when the reward has no requirement. A `title` takes
  // precedence, even an empty string, because the fallback uses `??`.
  const defaultTitle = cond?.type === CondType.always ? t.ui.word.rewards : null;
  return (
    <SectionEntry className={className} contentClassName="flex-row items-center justify-between gap-3">
      <div className="min-w-0">
        <div className="text-sm wrap-anywhere">
          {title ?? defaultTitle ?? <ConditionList cond={cond} achieved={status === ClaimStatus.claimed} />}
        </div>
        <AssetInlineList assets={assets.gain} className="flex-row flex-wrap gap-x-4 gap-y-1" />
      </div>
      {route && status === ClaimStatus.active ? (
        <AsyncButton variant="outline" size="sm" onClick={() => navigateTo(route)}>
          {t.ui.word.goto}
        </AsyncButton>
      ) : (
        <ClaimButton size="sm" assets={assets} status={status} claim={claim} actionText={actionText} />
      )}
    </SectionEntry>
  );
});
