import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { HelpTip } from '@/kit/help-tip';
import { VirtualList } from '@/kit/virtual-list';
import { playerStore } from '@/player/player-store';
import { AssetType, ClaimStatus, EventType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import { AssetLine } from '@/rules/ui/asset-line';
import { PriceButton } from '@/rules/ui/price-button';
import { resolve } from '@/shell/container';
import { PaymentConfig } from '@/shops/payment/payment-config';
import { PaymentHelper } from '@/shops/payment/payment-helper';
import type { TypedEventRecord } from '../event-record';
import { EventPageLayout } from './event-page-layout';
import { FUND_COLUMNS, LevelingFundRow } from './leveling-fund-row';

const FundLine = ({ children }: { children: ReactNode }) => (
  <div className={mergeClassNames(FUND_COLUMNS, 'shrink-0 rounded-lg border panel-surface p-2 text-center')}>
    {children}
  </div>
);

const Diamonds = ({ count }: { count: number }) => (
  <AssetLine asset={{ type: AssetType.diamond, count }} label={false} quality={false} />
);

const FundTrack = observer(function FundTrack({
  event,
}: {
  event: TypedEventRecord<EventType.levelingFund>;
}) {
  const { cfg, data } = event;
  const { t } = useTranslation();
  const product = resolve(PaymentConfig).displayCfg(cfg.paymentId);
  const extraOpen = conditionStore.satisfy(cfg.extraCond);
  const levels = ClaimStatusRules.sortByStatus(data.stages);
  const isReached = (index: number) => !!levels[index] && levels[index].basic.status !== ClaimStatus.active;
  return (
    <>
      <FundLine>
        <b>{t.ui.paidTrack.basic}</b>
        <span className="text-sm">
          {t.ui.word.level} <b className="block text-lg">{playerStore.level}</b>
        </span>
        <span className="flex flex-col items-center gap-1">
          <b>{t.ui.paidTrack.extra}</b>
          {product && (
            <PriceButton
              cfg={product}
              size="sm"
              disabled={extraOpen}
              disabledLabel={t.ui.paidTrack.activated}
            />
          )}
        </span>
      </FundLine>
      <div className="min-h-64 flex-1">
        <VirtualList scrollMode="self">
          {levels.map((level, index) => (
            <LevelingFundRow
              key={level.id}
              eventId={cfg.id}
              level={level}
              isFirst={index === 0}
              isLast={index === levels.length - 1}
              prevAchieved={isReached(index - 1)}
              extraOpen={extraOpen}
              buy={() => product && PaymentHelper.pay(product)}
            />
          ))}
        </VirtualList>
      </div>
      <FundLine>
        <Diamonds count={cfg.basicTotal} />
        <span className="text-xs">{t.ui.event.levelingFund.totalRewards}</span>
        <Diamonds count={cfg.extraTotal} />
      </FundLine>
    </>
  );
});

/** Diamonds for the player's levels, and five times as many for buyers. */
export function LevelingFundPage() {
  const { t } = useTranslation();
  return (
    <EventPageLayout
      type={EventType.levelingFund}
      end={() => <HelpTip asButton texts={[t.ui.event.levelingFund.expBonusTip]} />}
      hasHelpTipEnd
      columnClassName="flex h-full flex-col gap-2"
    >
      {(event) => <FundTrack event={event} />}
    </EventPageLayout>
  );
}
