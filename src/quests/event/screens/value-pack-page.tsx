/*
 * Lists packs with their contents, a discount badge and either a price button or a claim button.
 * The payment config supplies the product, and the condition store tells whether the pack's
 * condition is met. The stage supplies the count and the claim status.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Badge } from '@/kit/badge';
import { SectionEntry } from '@/kit/section-entry';
import { ClaimStatus, EventType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { conditionStore } from '@/rules/condition-store';
import { formatDiscount } from '@/rules/discount-text';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { ClaimButton } from '@/rules/ui/claim-button';
import { PriceButton } from '@/rules/ui/price-button';
import { PaymentConfig } from '@/shops/payment/payment-config';
import { EventService } from '../event-service';
import type { ValuePackStage } from '../models/stages';
import { EventPageLayout } from './event-page-layout';

/** A pack's `discount` is the remaining price in tenths: 5 means half price. */
const FULL_PRICE = 10;

const ValuePackEntry = observer(function ValuePackEntry({
  eventId,
  stage: { cfg, count, status },
}: {
  eventId: number;
  stage: ValuePackStage;
}) {
  const { t } = useTranslation();
  const product = resolve(PaymentConfig).displayCfg(cfg.paymentId);
  // A met condition switches the footer from buying to claiming. The claim button also appears if
  // the pack has no product, since there is no price to show.
  const paid = conditionStore.satisfy(cfg.cond);
  // Blocks another purchase once the stage is claimed.
  const soldOut = status === ClaimStatus.claimed;
  // With a limit of 5 and a count of 2, the subtitle shows 3 of 5. A count above the limit shows
  // 0, and a limit of 0 hides the subtitle. The badge text needs a fraction, so a discount of 8
  // becomes 0.8; at 10 there is no badge.
  return (
    <SectionEntry
      subtitle={cfg.limit > 0 && t.tpl.fraction(Math.max(0, cfg.limit - count), cfg.limit)}
      footer={
        paid || !product ? (
          <ClaimButton status={status} claim={() => EventService.claim(eventId, cfg.id)} />
        ) : (
          <PriceButton cfg={product} disabled={soldOut} />
        )
      }
    >
      {cfg.discount < FULL_PRICE && <Badge>{formatDiscount(t, cfg.discount / FULL_PRICE)}</Badge>}
      <AssetCellList assets={new AssetList(cfg.gain).gain} className="flex-row flex-wrap" iconClass="w-14" />
    </SectionEntry>
  );
});

/** Packs for real money. The player can buy each of them several times. */
export const ValuePackPage = () => (
  <EventPageLayout type={EventType.valuePack}>
    {({ cfgId, data }) =>
      data.stages.map((stage) => <ValuePackEntry key={stage.cfg.id} eventId={cfgId} stage={stage} />)
    }
  </EventPageLayout>
);
