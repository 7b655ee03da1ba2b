/*
 * Lists the visible events in up to two tabs. Events with a page are links that open it, and the
 * others are gifts that can be claimed in the list itself. `EVENT_ROUTES` decides between the two.
 * The tabs, the list and the red dots all derive from `eventStore.visible`, so they follow the
 * store, and an effect rebuilds the tabs when a group gains its first event or loses its last one.
 */
import { ChevronRight } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { type Translator, useTranslation } from '@/i18n-shared';
import { CountdownChip } from '@/kit/countdown-chip';
import { HyphenatedName } from '@/kit/hyphenated-name';
import { pressProps } from '@/kit/press-props';
import { SectionEntry } from '@/kit/section-entry';
import { VirtualList } from '@/kit/virtual-list';
import {
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabDef,
  renderTabContent,
  useTabs,
} from '@/page';
import { EventCategory, EventType, FeatureType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { cmdAddItem } from '@/rules/commands';
import { condAlways } from '@/rules/conditions';
import { FeatureGate } from '@/rules/features/feature-gate';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { RewardEntry } from '@/rules/ui/reward-entry';
import { EventHelper } from '../event-helper';
import type { EventRecord } from '../event-record';
import { EventService } from '../event-service';
import { eventStore } from '../event-store';

const STORES = [eventStore];

/**
 * A type without a route is shown as a gift. `EventGift` knows only two types and renders nothing
 * for others, so a new event type with a page needs an entry here.
 */
const EVENT_ROUTES: { readonly [type in EventType]?: string } = {
  [EventType.beginnerSummon]: ROUTES.TABS_EVENT_BEGINNER_SUMMON,
  [EventType.checkIn]: ROUTES.TABS_EVENT_CHECK_IN,
  [EventType.dailyPaySum]: ROUTES.TABS_EVENT_DAILY_PAY_SUM,
  [EventType.dailyValuePack]: ROUTES.TABS_EVENT_DAILY_VALUE_PACK,
  [EventType.levelingFund]: ROUTES.TABS_EVENT_LEVELING_FUND,
  [EventType.monthlyPass]: ROUTES.TABS_EVENT_MONTHLY_CARD,
  [EventType.payDays]: ROUTES.TABS_EVENT_PAY_DAYS,
  [EventType.paySum]: ROUTES.TABS_EVENT_PAY_SUM,
  [EventType.playTime]: ROUTES.TABS_EVENT_PLAY_TIME,
  [EventType.referralRewards]: ROUTES.TABS_EVENT_SOCIAL_REWARDS,
  [EventType.sevenDayQuest]: ROUTES.TABS_EVENT_SEVEN_DAY_QUEST,
  [EventType.sevenDayValuePack]: ROUTES.TABS_EVENT_SEVEN_DAY_VALUE_PACK,
  [EventType.timedExchange]: ROUTES.TABS_EVENT_TIMED_EXCHANGE,
  [EventType.timedLeveling]: ROUTES.TABS_EVENT_TIMED_LEVELING,
  [EventType.timedPaySum]: ROUTES.TABS_EVENT_TIMED_PAY_SUM,
  [EventType.valuePack]: ROUTES.TABS_EVENT_VALUE_PACK,
};

function openEvent({ cfg }: EventRecord) {
  // Opening the exchange event silences its reminder for the rest of the day. It does so whether
  // or not the player exchanges something.
  if (cfg.type === EventType.timedExchange)
    attentionService.ignoreForToday(attentionKeys.timedExchange(cfg.id));
  const route = EVENT_ROUTES[cfg.type];
  // The navigation isn't awaited, because nothing here depends on its end.
  if (route) void navigateTo(route, { cfgId: cfg.id });
}

type EntryProps = { event: EventRecord };

/**
 * An observer of its own, so a change of the red dot can update the name without a new render of
 * the whole list.
 */
const EventName = observer(function EventName({ event }: EntryProps) {
  const { t } = useTranslation();
  return (
    <span className="relative inline-block pe-4 wrap-anywhere">
      <HyphenatedName text={EventHelper.getName(t, event.cfgId)} />
      <AttentionDot value={EventHelper.claimable(event)} />
    </span>
  );
});

/** A separate component, because it renders every second. */
const EventCountdown = observer(({ event: { cfg }, plain }: EntryProps & { plain?: boolean }) => (
  <CountdownChip plain={plain} endAt={EventHelper.endAt(cfg)} />
));

/**
 * Only the parts inside that read changing data are observers. The link itself depends on nothing
 * but the event it is given.
 */
const EventLink = ({ event }: EntryProps) => (
  <SectionEntry
    {...pressProps(() => openEvent(event))}
    data-testid={`event-${event.cfgId}`}
    className="cursor-pointer"
    contentClassName="min-h-8 flex-row flex-wrap items-center gap-x-3 gap-y-1"
  >
    <span className="grow basis-[6.5rem]">
      <EventName event={event} />
    </span>
    <span className="ms-auto flex shrink-0 items-center gap-2">
      <EventCountdown event={event} />
      <ChevronRight className="size-5 text-muted-foreground rtl:-scale-x-100" />
    </span>
  </SectionEntry>
);

/** Gifts are events without a page. Players claim them directly in the list of events. */
const EventGift = observer(function EventGift({ event }: EntryProps) {
  const { t } = useTranslation();
  const isRefund = event.is(EventType.summonScrollRefund);
  // `is` also narrows the type of `event.data`, so `count` can be read below for a refund.
  if (!isRefund && !event.is(EventType.freeMonthlyPassTrial)) return null;
  // A refund count of 0 is shown as 1, so the entry doesn't display an amount of 0.
  const gift = isRefund ? cmdAddItem(10_011, event.data.count || 1) : cmdAddItem(20_023, 1);
  // The refund asks for confirmation first, since its count stops following the live value once it
  // is claimed. The trial is claimed at once.
  const claim = () =>
    isRefund
      ? openConfirmDialog(() => EventService.claim(event.cfgId))
      : EventService.claim(event.cfgId, 0, 1, 'dialog');
  return (
    <RewardEntry
      title={<EventName event={event} />}
      subtitle={<EventCountdown event={event} plain />}
      cond={condAlways()}
      assets={new AssetList([gift])}
      status={event.data.status}
      claim={claim}
      footer={isRefund && <p className="text-sm">{EventHelper.desc(t, event.cfgId)}</p>}
    />
  );
});

/**
 * Derived from the routes instead of a list of gift types, so a type can't be both a link and a
 * gift.
 */
const isGift = ({ cfg }: EventRecord) => !EVENT_ROUTES[cfg.type];

interface EventGroup {
  key: string;
  category: EventCategory;
  categories: readonly EventCategory[];
}
/**
 * Timed events have no tab of their own and appear among the general ones, under the name of the
 * common category. An event whose category is in none of these lists isn't shown on this page.
 */
const GROUPS: readonly EventGroup[] = [
  { key: 'beginner', category: EventCategory.beginner, categories: [EventCategory.beginner] },
  { key: 'general', category: EventCategory.common, categories: [EventCategory.common, EventCategory.timed] },
];

/**
 * Reads the store on each call, so observers that use it render again when the visible events
 * change. The result is grouped by category and not yet sorted by `order`.
 */
const eventsOf = ({ categories }: EventGroup) =>
  categories.flatMap((category) => eventStore.visible.filter(({ cfg }) => cfg.category === category));

/**
 * The tab is identified by the group's key, which doesn't depend on the language. The label and
 * the red dot are functions, so they are evaluated when they are needed and not when the tab is
 * created.
 */
const toTab = (group: EventGroup): TabDef => ({
  tab: group.key,
  render: (t: Translator) => t.enum.eventCategory[group.category],
  attention: () => eventsOf(group).some(EventHelper.claimable),
});

export const EventPage = observer(function EventPage() {
  const { t } = useTranslation();
  // A group without visible events gets no tab.
  const groups = GROUPS.filter((group) => eventsOf(group).length > 0);
  const tabsStore = useTabs({ defs: groups.map(toTab) });
  // `groups` is a new array in each render and would run the effect each time. As a string such as
  // `beginner,general`, the keys change only when the set of groups does.
  const keys = groups.map(({ key }) => key).join();
  useEffect(() => {
    const current = tabsStore.defs.map(({ tab }) => tab).join();
    // Skipped if the tabs already match, so they aren't initialized again without need. With no
    // groups at all, the old tabs are kept. The definitions are built from `GROUPS` and not from
    // `groups`, so that `keys` is enough as a dependency.
    if (keys && keys !== current)
      tabsStore.initialize(GROUPS.filter(({ key }) => keys.split(',').includes(key)).map(toTab));
  }, [tabsStore, keys]);

  // If the active tab's group has just disappeared, the first remaining one is shown. Without any
  // group, the list is empty and the title is the name of the feature.
  const group = groups.find(({ key }) => tabsStore.isActive(key)) ?? groups[0];
  // Mixes the categories of a group by `order`: common events with 1 and 5 and a timed one with 3
  // appear as 1, 3, 5. The sort is stable, so with equal numbers the common event comes first.
  const events = group ? eventsOf(group).toSorted((a, b) => a.cfg.order - b.cfg.order) : [];
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        title={
          group ? renderTabContent([toTab(group)], group.key, t) : FeatureGate.getName(t, FeatureType.event)
        }
        headerClassName="event-page-header"
      />
      <PageContent>
        <VirtualList measureKey={events.map(({ cfgId }) => cfgId).join()}>
          {events.map((event) => (
            <div key={event.cfgId} className="pb-2">
              {isGift(event) ? <EventGift event={event} /> : <EventLink event={event} />}
            </div>
          ))}
        </VirtualList>
      </PageContent>
      <PageFooter
        defaultHref={ROUTES.TAB_HOME}
        tabs={groups.length > 1 && <ScrollableTabs tabsStore={tabsStore} />}
      />
    </PageContainer>
  );
});
