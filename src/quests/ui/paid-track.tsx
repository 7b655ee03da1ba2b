import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { TrackMilestoneNode } from '@/kit/track-milestone-node';
import { useAsyncAction } from '@/kit/use-async-action';
import { ClaimStatus } from '@/proto-enums';
import { openAssetDetail } from '@/rules/assets/asset-detail';
import { AssetList } from '@/rules/assets/asset-list';
import type { Cmd } from '@/rules/commands';
import { AssetCell } from '@/rules/ui/asset-cell';
import { PriceButton } from '@/rules/ui/price-button';
import type { PaymentCfg } from '@/shops/payment/catalogue';
import { PaymentHelper } from '@/shops/payment/payment-helper';

/** The columns: the basic reward, the milestone, and the reward that has to be bought. */
const COLUMNS = 'grid grid-cols-[minmax(0,1fr)_5rem_minmax(0,1fr)] items-center justify-items-center gap-2';

/** A row above or below the list of rewards. Its columns have the same widths as those of the list. */
export const PaidTrackLine = ({ children }: { children: ReactNode }) => (
  <div className={mergeClassNames(COLUMNS, 'shrink-0 rounded-lg border panel-surface p-2 text-center')}>
    {children}
  </div>
);

interface PaidTrackHeadProps {
  children: ReactNode;
  product?: PaymentCfg | null;
  isExtraUnlocked: boolean;
}

export function PaidTrackHead({ children, product, isExtraUnlocked }: PaidTrackHeadProps) {
  const { t } = useTranslation();
  return (
    <PaidTrackLine>
      <b className="max-w-full text-[min(1rem,4.4vw)] wrap-anywhere">{t.ui.paidTrack.basic}</b>
      <span className="text-sm">{children}</span>
      <span className="flex max-w-full flex-col items-center gap-1">
        <b className="max-w-full text-[min(1rem,4.4vw)] wrap-anywhere">{t.ui.paidTrack.extra}</b>
        {product && (
          <PriceButton
            cfg={product}
            size="sm"
            disabled={isExtraUnlocked}
            disabledLabel={t.ui.paidTrack.activated}
          />
        )}
      </span>
    </PaidTrackLine>
  );
}

interface Reward {
  gain: readonly Cmd[];
  status: ClaimStatus;
  claim: () => Promise<unknown>;
}

interface RewardCellProps extends Reward {
  isClaimable: boolean;
  isFaded: boolean;
  /** If set, the reward is locked, and a tap calls this function. */
  unlock?: () => unknown;
  testId: string;
}

function RewardCell({ gain, status, claim, isClaimable, isFaded, unlock, testId }: RewardCellProps) {
  const [, run] = useAsyncAction(claim);
  const [asset] = new AssetList(gain).gain;
  const claimed = status === ClaimStatus.claimed;
  const press = () => {
    if (unlock) unlock();
    else if (isClaimable) void run();
    else if (!claimed && asset) openAssetDetail(asset);
  };
  return (
    <AssetCell
      data-testid={testId}
      data-fast-taps={isClaimable ? 'claim' : undefined}
      asset={asset}
      name={false}
      locked={!!unlock}
      selected={claimed}
      onClick={press}
      className={mergeClassNames(
        'rounded-md',
        isClaimable && 'glow-shadow-legendary',
        isFaded && 'brightness-75',
      )}
    />
  );
}

interface PaidTrackRowProps {
  id: number;
  label: ReactNode;
  basic: Reward;
  extra: Reward;
  /** Whether the player has bought the extra rewards. */
  isExtraUnlocked: boolean;
  product?: PaymentCfg | null;
  isFirst: boolean;
  isLast: boolean;
  /** Whether the player has reached the milestone in the row above. */
  prevAchieved: boolean;
}

/**
 * A basic reward and an extra reward. Players can claim `extra` if they have bought the extra rewards and claimed
 * `basic`.
 */
export const PaidTrackRow = observer(function PaidTrackRow({
  id,
  basic,
  extra,
  isExtraUnlocked,
  product,
  ...node
}: PaidTrackRowProps) {
  const reached = basic.status !== ClaimStatus.active;
  const isExtraClaimable =
    isExtraUnlocked && basic.status === ClaimStatus.claimed && extra.status === ClaimStatus.claimable;
  return (
    <div className={mergeClassNames(COLUMNS, 'h-20')}>
      <RewardCell
        {...basic}
        testId={`track-basic-${id}`}
        isClaimable={basic.status === ClaimStatus.claimable}
        isFaded={!reached}
      />
      <TrackMilestoneNode achieved={reached} {...node} />
      <RewardCell
        {...extra}
        testId={`track-extra-${id}`}
        isClaimable={isExtraClaimable}
        isFaded={!reached && extra.status !== ClaimStatus.claimed}
        unlock={isExtraUnlocked ? undefined : () => product && PaymentHelper.pay(product)}
      />
    </div>
  );
});
