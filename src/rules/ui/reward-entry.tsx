/*
 * Lays out a reward as a section with its condition or title, the gains and one action.
 * `RewardEntry` chooses the action from the status and the routes, and places it over the end of
 * the gains or in the footer. `PaidRewardEntry` builds on it: it looks up the product in the
 * condition and adds the product's card, plus a price button if the action belongs in the footer.
 */
import type { ReactNode } from 'react';
import { eventBus } from '@/core/event-bus';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { SectionEntry, type SectionEntryProps } from '@/kit/section-entry';
import { ClaimStatus, CondType } from '@/proto-enums';
import type { AssetList } from '../assets/asset-list';
import type { Cond } from '../conditions/cond';
import { CondHelper } from '../conditions/cond-helper';
import { AssetCellList } from './asset-cell';
import { ClaimButton } from './claim-button';
import { ConditionList } from './condition-list';
import { getPayments } from './payments';
import { PriceButton } from './price-button';

interface RewardEntryProps extends Pick<SectionEntryProps, 'title' | 'titleSize' | 'subtitle'> {
  assets: AssetList;
  claim: () => unknown;
  cond?: Cond | null;
  status: ClaimStatus;
  /** Pages where the player can work toward the reward. Only the first one is used: a button opens it. */
  routes?: readonly string[];
  /** Shown below `assets`. */
  footer?: ReactNode;
  /**
   * Moves the action from the end of the gains to the footer of the section.
   */
  actionInFooter?: boolean;
  /** Replaces the claim button in the footer, for example with a price button. Only used with `actionInFooter`. */
  sectionFooter?: ReactNode;
}

export function RewardEntry({
  assets,
  claim,
  cond,
  status,
  routes = [],
  title,
  titleSize,
  subtitle,
  footer,
  actionInFooter = false,
  sectionFooter,
}: RewardEntryProps) {
  const { t } = useTranslation();
  // An empty title counts as none. A condition that is always met says nothing useful, so the
  // default title replaces it.
  const showsCond = !title && cond?.type !== CondType.always;
  const [route] = routes;
  // The "go to" button appears only while the status is active. In any other status the claim
  // button takes over, even if there are routes.
  const action =
    route && status === ClaimStatus.active ? (
      <AsyncButton variant="outline" onClick={() => eventBus.emit('navigateTo', route)}>
        {t.ui.word.goto}
      </AsyncButton>
    ) : (
      <ClaimButton assets={assets} status={status} claim={claim} className="ms-0" />
    );

  // `sectionFooter` replaces the action only if it is neither null nor undefined.
  return (
    <SectionEntry
      title={
        showsCond ? (
          <ConditionList cond={cond} achieved={status === ClaimStatus.claimed} />
        ) : (
          title || t.ui.word.rewards
        )
      }
      titleSize={titleSize ?? (showsCond ? 'sm' : 'default')}
      subtitle={subtitle}
      footer={actionInFooter && (sectionFooter ?? action)}
    >
      <div className="relative">
        <AssetCellList assets={assets.gain} className="grid grid-cols-[repeat(5,minmax(0,4rem))] gap-1" />
        {!actionInFooter && <div className="absolute inset-y-0 end-0 flex items-center">{action}</div>}
      </div>
      {footer}
    </SectionEntry>
  );
}

/** A reward with the product that the player must buy to get it. */
export function PaidRewardEntry(props: Omit<RewardEntryProps, 'routes' | 'footer'>) {
  const { cond, actionInFooter } = props;
  const paid = CondHelper.flatten(cond).find(({ type }) => type === CondType.paidId);
  const payments = getPayments();
  // Null if the condition contains no purchase or the product is unknown. It stays undefined until
  // the payments are registered.
  const product = paid?.cfgId ? payments?.displayCfg(paid.cfgId) : null;
  // Without a product to offer, the reward looks like an unpaid one and keeps its claim button.
  if (!payments || !product) return <RewardEntry {...props} />;
  const { ProductCard } = payments;
  // The spread comes first so that the two footers set here win over those in `props`.
  return (
    <RewardEntry
      {...props}
      sectionFooter={actionInFooter && <PriceButton cfg={product} />}
      footer={<ProductCard cfg={product as never} actionInFooter={actionInFooter} className="w-full" />}
    />
  );
}
