/*
 * Shows the leveling fund as a paid track: a head with the player's level, a virtual list of level
 * rows and a line with the diamond totals. The page gets the event record from the layout and
 * hands it to the track. The track reads the product, the extra condition and the player's level
 * from outside the record. Each row then gets a basic and an extra reward that carry their own
 * claim calls.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { HelpTip } from '@/kit/help-tip';
import { VirtualList } from '@/kit/virtual-list';
import { playerStore } from '@/player/player-store';
import { AssetType, ClaimStatus, EventType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import { AssetLine } from '@/rules/ui/asset-line';
import { PaymentConfig } from '@/shops/payment/payment-config';
import { PaidTrackHead, PaidTrackLine, PaidTrackRow } from '../../ui/paid-track';
import type { TypedEventRecord } from '../event-record';
import { EventService } from '../event-service';
import type { EventStage } from '../models/stages';
import { EventPageLayout } from './event-page-layout';

const Diamonds = ({ count }: { count: number }) => (
  <AssetLine asset={{ type: AssetType.diamond, count }} label={false} quality={false} />
);

const FundTrack = observer(function FundTrack({
  event: { cfg, data },
}: {
  event: TypedEventRecord<EventType.levelingFund>;
}) {
  const { t } = useTranslation();
  const product = resolve(PaymentConfig).displayCfg(cfg.paymentId);
  // A condition of the event opens the extra rewards. The product is passed on beside it for
  // display and does not decide this.
  const isExtraUnlocked = conditionStore.satisfy(cfg.extraCond);
  // Everything positional below follows this sorted array. `prevAchieved` looks at the row drawn
  // directly above, whatever its level, and is false for index 0, which has no predecessor.
  const levels = ClaimStatusRules.sortByStatus(data.stages);
  // The pattern `cfg: { id, gain }` binds `id` and `gain` but no new `cfg`. In `claim`, `cfg.id`
  // is therefore the id of the event and `id` that of the stage.
  const reward = ({ cfg: { id, gain }, status }: EventStage) => ({
    gain,
    status,
    claim: () => EventService.claim(cfg.id, id),
  });
  return (
    <>
      <PaidTrackHead product={product} isExtraUnlocked={isExtraUnlocked}>
        {t.ui.word.level} <b className="block text-lg">{playerStore.level}</b>
      </PaidTrackHead>
      <div className="-my-2 min-h-64 flex-1">
        <VirtualList scrollMode="self">
          {levels.map(({ id, basic, extra }, index) => (
            <PaidTrackRow
              key={id}
              id={id}
              label={id}
              basic={reward(basic)}
              extra={reward(extra)}
              isExtraUnlocked={isExtraUnlocked}
              product={product}
              isFirst={index === 0}
              isLast={index === levels.length - 1}
              prevAchieved={index > 0 && levels[index - 1]!.basic.status !== ClaimStatus.active}
            />
          ))}
        </VirtualList>
      </div>
      <PaidTrackLine>
        <Diamonds count={cfg.basicTotal} />
        <span className="text-xs">{t.ui.event.levelingFund.totalRewards}</span>
        <Diamonds count={cfg.extraTotal} />
      </PaidTrackLine>
    </>
  );
});

/** Rewards for reaching levels. Players who buy the fund get five times as many diamonds. */
export function LevelingFundPage() {
  const { t } = useTranslation();
  return (
    <EventPageLayout
      type={EventType.levelingFund}
      end={() => <HelpTip asButton texts={[t.ui.event.levelingFund.expBonusTip]} />}
      columnClassName="flex h-full flex-col gap-2"
    >
      {(event) => <FundTrack event={event} />}
    </EventPageLayout>
  );
}
