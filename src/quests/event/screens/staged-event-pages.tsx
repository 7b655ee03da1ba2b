/*
 * Holds the pages of events that are little more than a list of stage cards. Each page names its
 * event type, and the layout calls it back with the matching record. Most of the pages pass that
 * record to one shared helper, which sorts the stages and builds the cards. The pages differ in
 * the routes they give to the cards and in their footers.
 */
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { EventType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import { CondRouteResolver } from '@/rules/conditions/cond-routes';
import { AssetInlineList } from '@/rules/ui/asset-line';
import { ClaimButton } from '@/rules/ui/claim-button';
import type { TypedEventRecord } from '../event-record';
import { EventService } from '../event-service';
import { EventDetailInfo, EventPageLayout } from './event-page-layout';
import { EventStageCard } from './event-stage-card';

/**
 * The event types whose records the shared helper accepts. Their stages must fit the stage card,
 * with an id, a gain and a condition.
 */
type StagedType =
  | EventType.beginnerSummon
  | EventType.dailyPaySum
  | EventType.dailyValuePack
  | EventType.paySum
  | EventType.playTime
  | EventType.timedLeveling
  | EventType.timedPaySum;

/**
 * One shared array for the pages whose cards all lead to the store.
 */
const DIAMOND_STORE = [ROUTES.TABS_DIAMOND_STORE];

/** Claimable rewards first. */
const stageCards = ({ cfgId, data }: TypedEventRecord<StagedType>, routes?: readonly string[]) =>
  ClaimStatusRules.sortByStatus(data.stages).map((stage) => (
    <EventStageCard key={stage.cfg.id} eventId={cfgId} stage={stage} routes={routes} />
  ));

/**
 * No routes are given here, so the cards receive undefined for them.
 */
export const PlayTimePage = () => (
  <EventPageLayout type={EventType.playTime}>{(event) => stageCards(event)}</EventPageLayout>
);

export const TimedLevelingPage = () => (
  <EventPageLayout type={EventType.timedLeveling}>{(event) => stageCards(event)}</EventPageLayout>
);

export const TimedPaySumPage = () => (
  <EventPageLayout type={EventType.timedPaySum}>
    {(event) => stageCards(event, DIAMOND_STORE)}
  </EventPageLayout>
);

export const DailyPaySumPage = () => (
  <EventPageLayout type={EventType.dailyPaySum}>
    {(event) => stageCards(event, DIAMOND_STORE)}
  </EventPageLayout>
);

export const DailyValuePackPage = () => (
  <EventPageLayout type={EventType.dailyValuePack}>{(event) => stageCards(event)}</EventPageLayout>
);

/**
 * The amount in the footer is the current value of the first stage's condition, so that condition
 * has to measure the sum paid. The list of stages must not be empty, or reading `cond` would
 * throw. `dir="ltr"` keeps the currency sign and the digits in order in right-to-left languages.
 */
export function PaySumPage() {
  const { t } = useTranslation();
  return (
    <EventPageLayout
      type={EventType.paySum}
      footer={({ cfg }) => (
        <EventDetailInfo cfg={cfg}>
          <p>
            {t.ui.event.paySum.amount}{' '}
            <b dir="ltr">{t.tpl.usd(conditionStore.getValue(cfg.cfgs[0]!.cond))}</b>
          </p>
        </EventDetailInfo>
      )}
    >
      {(event) => stageCards(event, DIAMOND_STORE)}
    </EventPageLayout>
  );
}

/** The footer shows an extra reward for players who have claimed every hero of the event. */
export function BeginnerSummonPage() {
  // Two kinds of claim meet here: the footer claims the final reward with the event id alone,
  // while each card also sends its stage id. The cards are built in place because the routes
  // depend on the condition of each stage, whereas the shared helper gives one set of routes to
  // all cards.
  const { t } = useTranslation();
  return (
    <EventPageLayout
      type={EventType.beginnerSummon}
      footer={({ cfg, data }) => (
        <EventDetailInfo cfg={cfg}>
          <p>{t.ui.event.beginnerSummon.gainTips}</p>
          <div className="flex items-center gap-4">
            <AssetInlineList assets={new AssetList(cfg.finalGain).gain} />
            <ClaimButton status={data.finalStatus} claim={() => EventService.claim(cfg.id)} />
          </div>
        </EventDetailInfo>
      )}
    >
      {({ cfgId, data }) =>
        ClaimStatusRules.sortByStatus(data.stages).map((stage) => (
          <EventStageCard
            key={stage.cfg.id}
            eventId={cfgId}
            stage={stage}
            routes={CondRouteResolver.resolveRoutes(stage.cfg.cond)}
          />
        ))
      }
    </EventPageLayout>
  );
}
