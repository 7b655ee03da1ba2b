/*
 * Shows the seven-day event with one tab per day, the packs and quests of the selected day, and a
 * footer with the completion reward. The tab store holds the day, and the page passes it as a
 * number to the day's content, which asks the event data for the matching stages. The tabs look up
 * the event themselves for their attention dots. A second page shows nothing of its own and
 * redirects to the first.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { DAY_MS } from '@/core/time-units';
import { useTranslation } from '@/i18n-shared';
import { type TabDef, ScrollableTabs, renderEmptyPage, useTabs } from '@/page';
import { AssetType, ClaimStatus, CondType, EventType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import type { Cond } from '@/rules/conditions';
import { CondRouteResolver } from '@/rules/conditions/cond-routes';
import { ConditionList } from '@/rules/ui/condition-list';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { StepRewardNode } from '@/rules/ui/step-reward-track';
import type { TypedEventRecord } from '../event-record';
import { EventService } from '../event-service';
import { eventStore } from '../event-store';
import type { PackStage } from '../models/stages';
import { EventConfig } from '../tables/event-config';
import { EventDetailInfo, EventPageLayout } from './event-page-layout';
import { EventStageCard } from './event-stage-card';

type WeekEvent = TypedEventRecord<EventType.sevenDayQuest>;

/** Leaves out the time condition, because the selected tab already shows the day. */
const condWithoutDay = ({ conds }: Cond): Cond | undefined =>
  conds?.find((part) => part?.type !== CondType.time) ?? undefined;

/**
 * Title and routes use the first part of the condition that is not about time; without such a part
 * the title is the general word for rewards. The asset list comes from the stage, so the card does
 * not build one from `cfg.gain`.
 */
function PackCard({ eventId, stage }: { eventId: number; stage: PackStage }) {
  const { t } = useTranslation();
  const cond = condWithoutDay(stage.cfg.cond);
  return (
    <EventStageCard
      eventId={eventId}
      stage={stage}
      assets={stage.assets}
      routes={CondRouteResolver.resolveRoutes(cond)}
      title={cond ? <ConditionList cond={cond} achieved={stage.claimed} /> : t.ui.word.rewards}
      titleSize="sm"
    />
  );
}

const DayContent = observer(function DayContent({ event, day }: { event: WeekEvent; day: number }) {
  const { quests, packs } = event.data.ofDay(day);
  // Picks the packs that have a cost and whose requirements are met. The keys are joined into one
  // string because effects compare dependencies by identity: a new array on each render would
  // rerun the effect every time, while an equal string does not.
  const seen = packs
    .filter(({ cfg, requirementsMet }) => cfg.cost.length > 0 && requirementsMet)
    .map(({ cfg }) => attentionKeys.sevenDayValuePack(cfg.id))
    .join();
  useEffect(() => {
    for (const key of seen.split(',')) attentionService.ignore(key, DAY_MS);
  }, [seen]);
  return (
    <>
      {packs.map((stage) => (
        <PackCard key={stage.cfg.id} eventId={event.cfgId} stage={stage} />
      ))}
      {quests.map((stage) => {
        // This is undefined if the condition has no `conds` list or nothing but time parts. The
        // card then falls back to the full condition of the stage.
        const cond = condWithoutDay(stage.cfg.cond);
        return (
          <EventStageCard
            key={stage.cfg.id}
            eventId={event.cfgId}
            stage={stage}
            cond={cond}
            routes={CondRouteResolver.resolveRoutes(cond)}
          />
        );
      })}
    </>
  );
});

/** Players get a reward for every ten claimed quests. Shows the next one. */
const CompletionChest = observer(function CompletionChest({ event }: { event: WeekEvent }) {
  const { completion, claimedCount } = event.data;
  // `completion` is used as an index, so 0 selects the first tier. Past the last tier the lookup
  // gives undefined and the chest is not drawn. For a tier with a count of 20, the comparison
  // below is false at 13 claimed quests and true at 20. The claim passes the event id without a
  // stage id.
  const tier = event.cfg.completionCfgs[completion];
  return (
    tier && (
      <StepRewardNode
        status={ClaimStatusRules.status(claimedCount >= tier.count)}
        value={claimedCount}
        maxValue={tier.count}
        cmds={tier.gain}
        claim={() => EventService.claim(event.cfgId)}
      />
    )
  );
});

const { sevenDayQuest } = EventType;

/**
 * Built once when the module loads, so the page passes the same definitions on each render.
 */
const DAY_TABS = [1, 2, 3, 4, 5, 6, 7].map((day): TabDef => ({
  tab: day,
  render: (t) => t.ui.event.sevenDayQuest.nthDay(day),
  attention() {
    // Looked up on each call, because the tabs are created before any particular event record is
    // known. The second `is` check gives access to the data of this event type; without an event
    // there is no dot.
    const event = eventStore.events.find((record) => record.is(sevenDayQuest));
    return !!event?.is(sevenDayQuest) && event.data.statusByDay(day) === ClaimStatus.claimable;
  },
}));

/** The quests and packs of the player's first seven days. */
export const SevenDayQuestPage = observer(function SevenDayQuestPage() {
  const tabsStore = useTabs({ defs: DAY_TABS });
  return (
    <EventPageLayout
      type={sevenDayQuest}
      end={() => <ResourceBar assets={[AssetType.diamond]} />}
      hasResourceBarEnd
      tabs={<ScrollableTabs tabsStore={tabsStore} />}
      footer={(event) => (
        <div className="flex items-center justify-center gap-6">
          <EventDetailInfo cfg={event.cfg} hideDescription />
          <CompletionChest event={event} />
        </div>
      )}
    >
      {(event) => <DayContent event={event} day={Number(tabsStore.tab)} />}
    </EventPageLayout>
  );
});

/** Redirects to the page of the seven-day quests, which also shows these packs. */
export function SevenDayValuePackPage() {
  const { t } = useTranslation();
  // Runs once after the first render. Replacing the history entry keeps the back button from
  // returning here and redirecting again. If no event of this type is configured, the empty page
  // stays.
  useEffect(() => {
    const cfgId = resolve(EventConfig).cfgByType(sevenDayQuest)?.id;
    if (cfgId) void navigateTo(ROUTES.TABS_EVENT_SEVEN_DAY_QUEST, { action: 'replace', cfgId });
  }, []);
  return renderEmptyPage(t, ROUTES.TABS_EVENT);
}
