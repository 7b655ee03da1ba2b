/*
 * Checks the real event table through EventConfig: lookup by type, reward totals, counter names
 * and the days on which events are active. The expected numbers are written out instead of derived
 * from the tables, so a change in rewards, ids or periods has to be repeated here. The schedule
 * test sets the clock and evaluates the `when` condition of each event against a player and a
 * server that both start on the same day.
 */
import { expect, test, vi } from 'vitest';
import { resolve } from '@/core/container';
import { daysToMs } from '@/core/time-units';
import { HeroBaseRules } from '@/hero/tables/hero-base';
import { CmdType, EventType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import { TimeCondEvaluator } from '@/rules/conditions/time-cond-evaluator';
import { TimeWindowState } from '@/rules/conditions/time-window';
import { EventConfig } from './event-config';

const config = resolve(EventConfig);
/**
 * Adds up one currency over several gains. Commands without that field, such as items, count as 0.
 */
const sum = (gains: readonly (readonly Cmd[])[], field: 'gold' | 'diamond') =>
  gains.flat().reduce((total, cmd) => total + (cmd[field] ?? 0), 0);

test('finds events by their type', () => {
  // No row has this type, so the filtered list is empty and its first element is undefined.
  expect(config.cfgByType(EventType.valuePack)).toBeUndefined();
  expect(config.cfgsByType(EventType.timedExchange).map(({ id }) => id)).toEqual([1008, 1009, 1010, 1011]);
});

test('events have the expected rewards and ids', () => {
  const week = config.cfgByType(EventType.sevenDayQuest)!;
  expect(week.cfgs.map(({ id }) => id)).toEqual(Array.from({ length: 70 }, (_, index) => index + 1));
  // The five quests of a group give 210,000 gold together, and 14 groups make 2,940,000.
  expect(
    sum(
      week.cfgs.map(({ gain }) => gain),
      'gold',
    ),
  ).toBe(2_940_000);
  expect(week.packCfgs.map(({ id }) => id)).toEqual(Array.from({ length: 14 }, (_, index) => 1001 + index));
  expect(week.completionCfgs).toHaveLength(7);

  const fund = config.cfgByType(EventType.levelingFund)!;
  // Extra stages have the id 1000 + level, so ids below 1000 are the basic stages and equal their
  // level.
  const basic = fund.cfgs.filter(({ id }) => id < 1000);
  const levels = basic.map(({ id }) => id);
  const upTo = (level: number) => levels.filter((each) => each <= level).length;
  // Levels 15 to 100 in steps of 5 give 18 stages, 104 to 168 in steps of 4 add 17, and 172 to 300
  // in steps of 2 add 65.
  expect([levels[0], levels.at(-1), upTo(100), upTo(170), upTo(300)]).toEqual([15, 300, 18, 35, 100]);
  const gainOf = (stages: typeof fund.cfgs) =>
    sum(
      stages.map(({ gain }) => gain),
      'diamond',
    );
  expect([fund.basicTotal, fund.extraTotal]).toEqual([10_000, 40_000]);
  expect([gainOf(basic), gainOf(fund.cfgs)]).toEqual([10_000, 50_000]);

  const { shards, gain } = config.cfgByType(EventType.checkIn)!;
  expect(shards[0]).toEqual([{ type: CmdType.addItem, cfgId: 111_105, count: 10 }]);
  expect(shards.flat().filter(({ cfgId }) => HeroBaseRules.getWorth(cfgId!) < 10_000)).toEqual([]);
  expect(gain).toHaveLength(30);
  // Collects the days without a gain. An empty array adds nothing to the result of `flatMap`, and
  // `index + 1` turns the position into the day.
  expect(gain.flatMap((each, index) => (each.length ? [] : index + 1))).toEqual([5, 10, 15, 20, 25]);
});

test('uses separate counters for some events', () => {
  // Finds value ids that have a suffix after a colon. Ids without a suffix don't match, so they
  // are missing from the scopes below.
  const valueIds = (id: number) => JSON.stringify(config.cfg(id)).match(/"valueId":"[^"]*:[^"]+"/g) ?? [];
  const scopes = [1012, 1013, 1015, 1016, 1017].map((id) => [
    ...new Set(valueIds(id).map((text) => text.split(':').at(-1)!.replace('"', ''))),
  ]);
  expect(scopes).toEqual([
    ['payDays'],
    ['paySum'],
    ['timedPaySum/1', 'timedPaySum/2', 'timedPaySum/3'],
    ['dailyPaySum'],
    ['dailyValuePack'],
  ]);
});

/** Returns the ids of the active events. Day 0 is the day on which the player joined and the server started. */
function activeEventsOn(day: number, time = 0) {
  // Months count from 0, so this is 1 September 2026. Both events with fixed dates, 1018 and 1020,
  // are over by then and can't appear in the results.
  const start = Date.UTC(2026, 8, 1);
  vi.setSystemTime(start + daysToMs(day) + time);
  const clock = { playerJoinedAt: start, serverStartedAt: start };
  const isActive = (id: number) =>
    TimeCondEvaluator.checkTime(Date.now(), config.cfg(id).when, clock).state === TimeWindowState.CURRENT;
  return config.keys.filter(isActive);
}

// The days lie around the limits: 1003 and 1015 end after day 3, 1004 after day 4, and 1005 and
// 1007 after day 7. Day 24 starts the second round of exchanges with 1008.
test.each([
  [0, [1003, 1004, 1005, 1007, 1008, 1015]],
  [4, [1004, 1005, 1007, 1008]],
  [6, [1005, 1007, 1009]],
  [7, [1005, 1007, 1009]],
  [8, [1009]],
  [17, [1010]],
  [18, [1011]],
  [24, [1008]],
])('on day %i, these events are active besides the permanent ones: %j', (day, temporary) => {
  vi.useFakeTimers();
  const permanent = [1001, 1002, 1012, 1013, 1014, 1016, 1017, 1019];
  // Tests the first and the last millisecond of the day, because an event must stay active for
  // whole days.
  for (const time of [0, 86_399_999])
    expect(activeEventsOn(day, time)).toEqual([...permanent, ...temporary].toSorted((a, b) => a - b));
  vi.useRealTimers();
});
