// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { ServerClock } from '@/core/server-clock';
import { DAY_MS, daysToMs } from '@/core/time-units';
import { RsocketClient } from '@/net/rsocket-client';
import { ClaimStatus, CondType, EventType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { TimeCondEvaluator } from '@/rules/conditions/time-cond-evaluator';
import { TimeWindowState } from '@/rules/conditions/time-window';
import type { TypedEventRecord } from './event-record';
import { EventService } from './event-service';
import { eventStore } from './event-store';
import {
  CheckInPb,
  EventDataPb,
  EventListResponse,
  EventPb,
  MonthlyPassPb,
  PayDaysPb,
  SevenDayQuestPb,
  SummonScrollRefundPb,
  TimedPaySumPb,
} from './messages';
import { EventConfig } from './tables/event-config';

/**
 * `Date.UTC` counts months from 0, so the 9 means October.
 */
const NOON = Date.UTC(2026, 9, 1, 12);
const client = { request: vi.fn<(request: object) => Promise<object | null>>() };

beforeEach(() => {
  // From here on, `Date.now` and the timers move only when a test advances or sets the time.
  vi.useFakeTimers({ now: NOON });
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  provide(RsocketClient, client as unknown as RsocketClient);
  // The reset also removes the calls and answers of the previous test. An empty list is the
  // default answer, so events appear through the clock or through `receive`.
  client.request.mockReset().mockResolvedValue(EventListResponse.create({ events: [] }));
  ServerClock.initialize(NOON, NOON);
  conditionStore.setValues([]);
  // The tests share one store, so its list and its next check time must be cleared.
  eventStore.dispose();
});
afterEach(() => {
  // Comes before the return to real timers, so that the store stops its fake timers while the fake
  // functions are still installed.
  eventStore.dispose();
  ServerClock.dispose();
  vi.useRealTimers();
});

/** Updates the store as if the server had sent an event, and returns this event. */
function receive<T extends EventType>(type: T, cfgId: number, data: EventDataPb = EventDataPb.create({})) {
  // The default `data` is of the base type and says nothing about the event, so the type is set
  // here.
  data.type = type;
  eventStore.update([EventPb.create({ cfgId, data })]);
  // `find` returns the general record type. The cast relies on the caller passing the type that
  // belongs to `cfgId`.
  return eventStore.find(cfgId) as unknown as TypedEventRecord<T>;
}
const ids = () => eventStore.events.map(({ cfgId }) => cfgId);

test('updates the list of events soon after the start and then every ten minutes', async () => {
  // Runs the timers up to a UTC time on the test's day. Calls within a test must go forward in
  // time.
  const until = async (time: string) => {
    const at = Date.parse(`2026-10-01T${time}Z`);
    await vi.advanceTimersByTimeAsync(at - Date.now());
  };
  // The start at 12:04:53 is not a multiple of ten seconds. The store waits 7 seconds until
  // 12:05:00 and then a full interval, so the first check runs at 12:05:10.
  vi.setSystemTime(Date.UTC(2026, 9, 1, 12, 4, 53));
  await eventStore.initialize();
  await until('12:05:09');
  expect(ids()).toEqual([]);
  await until('12:05:10');
  expect(ids()).toContain(1001);
  // This event has already ended, so the next check removes it.
  receive(EventType.freeMonthlyPassTrial, 1020);
  // The check at 12:05:10 has set the next time to 12:10:00, so the checks in between return early
  // and keep the event.
  await until('12:09:59');
  expect(ids()).toContain(1020);
  await until('12:10:00');
  expect(ids()).not.toContain(1020);
});

test('replaces the timed exchange at midnight, regardless of the second in which the session started', async () => {
  const exchanges = resolve(EventConfig).cfgsByType(EventType.timedExchange);
  // Finds the end of the exchange that is open at noon. Windows in another state are dropped.
  const [endAt] = exchanges
    .map(({ when }) => TimeCondEvaluator.checkTime(NOON, when))
    .flatMap((window) => (window.state === TimeWindowState.CURRENT ? [window.endAt!] : []));
  // The extra 300 milliseconds make the session start between two steps of ten seconds.
  vi.setSystemTime(endAt! - 20_300);
  ServerClock.initialize(NOON, NOON);
  await eventStore.initialize();
  const open = () =>
    eventStore.events.filter(({ cfg }) => cfg.type === EventType.timedExchange).map(({ cfgId }) => cfgId);
  // The store waits about 0.3 seconds for the next multiple of ten and ten seconds more for its
  // first check. After 15 seconds, that check has opened the exchange.
  await vi.advanceTimersByTimeAsync(15_000);
  const [before] = open();
  // The change has to happen with the check at the end itself, not ten seconds later.
  await vi.advanceTimersByTimeAsync(endAt! + 1 - Date.now());
  // Exactly one exchange is open afterwards, and it is not the one from before.
  expect([before, open().length, open().includes(before!)]).toEqual([expect.any(Number), 1, false]);
});

test('keeps the events if a reload fails, and retries it later', async () => {
  await eventStore.initialize();
  receive(EventType.checkIn, 1001);
  // A null answer makes the reload reject.
  client.request.mockResolvedValue(null);
  await expect(eventStore.forceSyncData()).rejects.toThrow();
  expect([ids(), eventStore.reloadFailed]).toEqual([[1001], true]);
});

test('sorts events by id and ignores unknown ones', () => {
  // The events arrive out of order, and 999 is not in the configuration.
  for (const id of [1014, 999, 1001]) receive(EventType.checkIn, id);
  expect(ids()).toEqual([1001, 1014]);
});

test.each([
  {
    name: 'shows the claimed rewards',
    record: TimedPaySumPb.create({ claimed: [1] }),
    claimed: [true, false],
  },
  { name: 'does not crash', record: SummonScrollRefundPb.create({ claimed: true }), claimed: [false, false] },
])("$name if the server's record has another event type", ({ record, claimed }) => {
  // The type of event 1013 is `paySum`.
  eventStore.update([EventPb.create({ cfgId: 1013, data: record })]);
  const { data } = eventStore.find(1013) as unknown as TypedEventRecord<EventType.paySum>;
  // Both records have a field `claimed`. The list `[1]` marks the first stage as claimed, while
  // the boolean `true` must not be read as a list of ids.
  expect(data.stages.slice(0, 2).map((stage) => stage.claimed)).toEqual(claimed);
});

test('does not send a claim if its condition is not met', async () => {
  // Stage 15 requires level 15.
  expect(await EventService.claim(1014, 15)).toBe(false);
  expect(client.request).not.toHaveBeenCalled();
  // The client doesn't check the conditions of packs.
  await EventService.claim(1005, 1003);
  expect(client.request.mock.calls[0]![0]).toMatchObject({ cfgId: 1005, stageId: 1003, count: 1 });
});

test('allows one check-in per day, and the next one after midnight', () => {
  // The seventh reward was claimed yesterday at noon. So day 8 is open now, and day 9 has to wait.
  const event = receive(
    EventType.checkIn,
    1001,
    CheckInPb.create({ claimedId: 7, claimedAt: NOON - DAY_MS, index: 30 }),
  );
  // Days are counted from 1, but the array starts at 0.
  const day = (number: number) => event.data.days[number - 1]!;
  expect([7, 8, 9].map((number) => day(number).status)).toEqual([
    ClaimStatus.claimed,
    ClaimStatus.claimable,
    ClaimStatus.active,
  ]);
  // No hero has the `index` 30 of this check-in, so day 10 gives shards of the first hero.
  expect(day(10).gain).toMatchObject([{ cfgId: 111_105, count: 10 }]);

  // This updates the existing record, so `event` stays valid and its `data` is the new model.
  receive(
    EventType.checkIn,
    1001,
    CheckInPb.create({ claimedId: 8, claimedAt: NOON, shardItemCfgId: 220_305 }),
  );
  expect([event.data.status, day(9).status]).toEqual([ClaimStatus.claimed, ClaimStatus.active]);
  // The item id from the server now decides which shards day 10 gives.
  expect(day(10).gain).toMatchObject([{ cfgId: 220_305, count: 10 }]);
  // Half a day after noon is midnight in UTC. The next check-in opens then, although 24 hours
  // haven't passed since the last one.
  vi.advanceTimersByTime(DAY_MS / 2);
  expect([event.data.status, day(9).status]).toEqual([ClaimStatus.claimable, ClaimStatus.claimable]);
});

test.each([
  { bought: 0, claimedDays: 0, claimedAt: 0, left: 0, status: ClaimStatus.active },
  { bought: 1, claimedDays: 30, claimedAt: NOON - DAY_MS, left: 0, status: ClaimStatus.active },
  { bought: 2, claimedDays: 45, claimedAt: NOON - DAY_MS, left: 15, status: ClaimStatus.claimable },
  { bought: 2, claimedDays: 45, claimedAt: NOON, left: 15, status: ClaimStatus.claimed },
])(
  'a monthly pass that was bought $bought times has $left days left after $claimedDays claimed days',
  ({ bought, left, status, ...stage }) => {
    // The number of purchases comes from a counter, not from the event's record. Each purchase is
    // worth 30 days, so 2 purchases and 45 claimed days leave 60 - 45 = 15.
    conditionStore.setValues([{ valueId: `${CondType.paidId}/200101:`, value: bought }]);
    const { data } = receive(
      EventType.monthlyPass,
      1002,
      MonthlyPassPb.create({ stages: [{ id: 1, ...stage }] }),
    );
    expect([data.stages[0]!.remainingDays, data.stages[0]!.status]).toEqual([left, status]);
  },
);

test("counts today's purchase before the server has counted it", () => {
  const record = { achievedDays: 3, achievedAt: NOON - DAY_MS, claimed: [1, 2, 3] };
  const { data } = receive(EventType.payDays, 1012, PayDaysPb.create(record));
  // Three days are counted, the last of them yesterday. Today is therefore day 4, which is not
  // achieved yet.
  expect([data.achievedDays, data.currentDay, data.status]).toEqual([3, 4, ClaimStatus.active]);
  // Just the counter changes here. The same `data` object must include it at the next read,
  // without a new event from the server.
  conditionStore.setValues([{ valueId: `${CondType.vipExp}:payDays`, value: 2 }]);
  expect([data.achievedDays, data.stages[3]!.status]).toEqual([4, ClaimStatus.claimable]);
});

test('the leveling fund has a basic reward and a reward for buyers at each level', () => {
  const { data } = receive(EventType.levelingFund, 1014);
  // The id of the extra reward is the basic id plus 1000, so level 15 has 15 and 1015.
  expect(data.stages.slice(0, 2).map(({ id, basic, extra }) => [id, basic.cfg.id, extra.cfg.id])).toEqual([
    [15, 15, 1015],
    [20, 20, 1020],
  ]);
});

test('the quests of day 3 can be claimed from day 3 on', () => {
  // Of these three ids, just 6 counts as a claimed quest, which is why `claimedCount` is 1 below.
  const { data } = receive(
    EventType.sevenDayQuest,
    1005,
    SevenDayQuestPb.create({ claimed: [6, 1001, 1003] }),
  );
  conditionStore.setValues([
    { valueId: `${CondType.friendshipSent}:`, value: 8 },
    { valueId: `${CondType.wheelTimes}:`, value: 200 },
  ]);
  const claimable = (day: number) => data.statusByDay(day) === ClaimStatus.claimable;
  const { quests, packs } = data.ofDay(1);
  expect([data.claimedCount, quests.length, packs.length]).toEqual([1, 10, 2]);
  // Quest 6 is claimed, so it moves to the end and 7 comes first.
  expect([quests[0]!.cfg.id, quests.at(-1)!.cfg.id]).toEqual([7, 6]);
  expect([1, 2, 3].map(claimable)).toEqual([true, false, false]);
  // The counters stay the same, so the two days alone make day 3 claimable. Day 2 has nothing to
  // claim with these counters, even once it has begun.
  vi.advanceTimersByTime(daysToMs(2));
  expect([1, 2, 3].map(claimable)).toEqual([true, false, true]);
});
