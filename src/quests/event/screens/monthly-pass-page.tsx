/*
 * Lists monthly passes, each with its two rewards, a price button and a button for the daily
 * claim. The layout supplies the event record, and the page turns its stages into entries in their
 * given order. An entry combines two sources: the payment product gives the name, the price and
 * the immediate reward, while the stage gives the daily reward and the claim state.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { SectionEntry } from '@/kit/section-entry';
import { EventType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { PriceButton } from '@/rules/ui/price-button';
import { PaymentConfig } from '@/shops/payment/payment-config';
import { PaymentHelper } from '@/shops/payment/payment-helper';
import { PaymentOrdersButton } from '@/shops/payment/screens/payment-orders-button';
import { EventService } from '../event-service';
import type { MonthlyPassStage } from '../models/stages';
import type { Gain } from '../tables/event-cfg';
import { EventDetailInfo, EventPageLayout } from './event-page-layout';

/**
 * Both boxes grow equally, so the two rewards of a pass share the width evenly.
 */
const GainBox = ({ label, gain }: { label: ReactNode; gain: Gain }) => (
  <div className="flex flex-1 flex-col items-center gap-2">
    <span className="text-sm text-muted-foreground">{label}</span>
    <AssetCellList
      assets={new AssetList(gain).gain}
      className="flex-row flex-wrap justify-center"
      iconClass="w-14"
    />
  </div>
);

/** A pass has an immediate reward and a daily reward. */
const MonthlyPassEntry = observer(function MonthlyPassEntry({
  eventId,
  stage,
}: {
  eventId: number;
  stage: MonthlyPassStage;
}) {
  const { t } = useTranslation();
  const { cfg, claimedToday, remainingDays } = stage;
  const product = resolve(PaymentConfig).displayCfg(cfg.paymentId);
  // Name, price and immediate reward all depend on the product, so the entry is left out without
  // it, along with its claim button. The hook above has to stay before this return, because React
  // needs the same hooks on each render.
  if (!product) return null;
  // One flag drives the button and its attention dot, so they agree. With 12 days left and no
  // claim today it is true; after today's claim, or with 0 days left, it is false.
  const isClaimable = !claimedToday && remainingDays > 0;
  return (
    <SectionEntry
      title={PaymentHelper.getName(t, product)}
      titleSize="sm"
      subtitle={
        <span className={remainingDays ? undefined : 'text-muted-foreground'}>
          {t.ui.event.monthlyPass.remainingDays} {remainingDays}
        </span>
      }
      footer={
        <>
          <PriceButton cfg={product} />
          <AsyncButton disabled={!isClaimable} onClick={() => EventService.claim(eventId, cfg.id)}>
            {claimedToday ? t.ui.word.claimed : t.ui.word.claim}
            <AttentionDot value={isClaimable} />
          </AsyncButton>
        </>
      }
    >
      <div className="flex divide-x divide-panel-border/60">
        <GainBox label={t.ui.event.monthlyPass.gain} gain={product.gain} />
        <GainBox label={t.ui.event.monthlyPass.dailyGain} gain={cfg.gain} />
      </div>
      <p className="text-center text-xs text-muted-foreground">{t.ui.event.monthlyPass.helpTip}</p>
    </SectionEntry>
  );
});

/**
 * Reads no store itself: the footer and the entries are functions that receive the event record
 * from the layout.
 */
export const MonthlyPassPage = () => (
  <EventPageLayout
    type={EventType.monthlyPass}
    columnClassName="flex flex-col gap-4"
    footer={({ cfg }) => (
      <>
        <EventDetailInfo cfg={cfg} />
        <PaymentOrdersButton />
      </>
    )}
  >
    {({ cfgId, data }) =>
      data.stages.map((stage) => <MonthlyPassEntry key={stage.cfg.id} eventId={cfgId} stage={stage} />)
    }
  </EventPageLayout>
);
