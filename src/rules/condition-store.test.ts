/*
 * Checks how conditions are evaluated against counters from a fake client, values from registered
 * readers and a clock that stands still. Before each test, a new store loads the same counters, so
 * changes to them don't reach the next test. Registered readers live in module-level maps instead
 * and stay until another registration replaces them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CmdCondValueResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { ServerClock } from '@/core/server-clock';
import { authState } from '@/net/auth-state';
import { RsocketClient } from '@/net/rsocket-client';
import { ClaimStatus, CondType } from '@/proto-enums';
import { registerCondTest, registerCondValue } from './cond-readers';
import { ConditionStore, type CondValue } from './condition-store';
import * as c from './conditions';

const NOW = Date.UTC(2026, 2, 2, 12);
/**
 * The two counters with an expiry lie 1 ms before and 1 ms after the faked time, so the first
 * counts as 0 and the second as 9.
 */
const SERVER: CondValue[] = [
  { valueId: '6:', value: 3 },
  { valueId: '39:', value: 60_000 },
  { valueId: '7:', value: 9, expiresAt: NOW - 1 },
  { valueId: '7:x', value: 9, expiresAt: NOW + 1 },
  { valueId: '23:dailyQuest', value: 4 },
];

let store: ConditionStore;

beforeEach(async () => {
  // The store checks the expiry of counters with `Date.now()` but cooldowns with
  // `ServerClock.now`, so both have to start at the same moment.
  vi.useFakeTimers({ now: NOW });
  ServerClock.initialize(NOW, NOW);
  // Has to be provided before `initialize`, which loads the counters through this client.
  provide(RsocketClient, { request: async () => ({ values: SERVER }) } as unknown as RsocketClient);
  store = new ConditionStore();
  await store.initialize();
});
afterEach(() => {
  store.dispose();
  ServerClock.dispose();
  vi.useRealTimers();
});

const npc = 100_012;

// The optional last column is passed as overrides, which win over the server's counters. Parts of
// "and" and "or" go through `checkCond`, where a missing part fails. "not" uses `satisfy`, where a
// missing part counts as met, so its negation is false.
test.each<[string, c.Cond | undefined, boolean, CondValue[]?]>([
  ['is met if its counter has reached the target', c.condArenaTimes(3), true],
  ['treats a missing counter as 0', c.condFastLoot('==', 0), true],
  ['treats an expired counter as 0', c.condArenaWinTimes('==', 0), true],
  ['uses a counter that expires later', c.suffixValueId(c.condArenaWinTimes(9), 'x'), true],
  ['is met if it is undefined', undefined, true],
  ['of type "and" fails if a part is missing', { type: CondType.and, conds: [c.condAlways(), null] }, false],
  ['of type "and" is met if it has no parts', { type: CondType.and, conds: [] }, true],
  ['of type "or" fails if it has no parts', { type: CondType.or, conds: [] }, false],
  ['of type "not" fails if it has no part', { type: CondType.not }, false],
  ['of type "goal" always fails', { type: CondType.goal, cond: c.condAlways() }, false],
  ['of an unknown type fails', { type: 99 as CondType, valueId: '6:' }, false],
  ['uses a counter from the caller', c.condPaidId(1, 5), true, [{ valueId: '38/5:', value: 1 }]],
  [
    'of type "not" uses a counter from the caller',
    c.condNot(c.condPaidId(1, 5)),
    false,
    [{ valueId: '38/5:', value: 1 }],
  ],
  ['uses a value from a store', c.condTowerLevel(12), true],
  ['fails if no reader is registered for its value', c.condDawnBoxRecord(1), false],
  ["reads today's donations from the store", c.condGuildDonate(1), true],
  ["reads today's donations for the battle pass", c.suffixValueId(c.condGuildDonate(2), 'bp/daily'), false],
  ['reads other donations from the server', c.suffixValueId(c.condGuildDonate(4), 'dailyQuest'), true],
  ['is met if the quest has one of the given statuses', c.condQuestFinished(7), true],
  ['fails if the quest has another status', c.condQuestAcceptable(7), false],
  ['is met by any status of the quest if it lists none', c.condQuest(7, []), true],
  ['fails if the quest is unknown', c.condQuest(8, []), false],
  ["checks the user's role", c.condIsPlayer(), true],
  ['uses a registered test', c.condRegionOpen(1001), true],
  ['counts the days since the player joined', c.condJoinedDays('==', 0), true],
])('a condition %s', (_, cond, met, extra) => {
  authState.roles = new Set(['player']);
  registerCondValue(CondType.towerLevel, () => 12);
  // With 1 donation today, the target 2 with the suffix `bp/daily` fails, because `/daily` in the
  // id selects this reader. The suffix `dailyQuest` has no slash before it, so the server's
  // counter 4 is used and meets the target 4.
  registerCondValue(CondType.guildDonate, () => 1);
  // An empty status list stands for all of `CLAIM_STATUS_LIST`. Null isn't in it, so an unknown
  // quest still fails.
  registerCondValue(CondType.quest, ({ cfgId }) => (cfgId === 7 ? ClaimStatus.claimable : null));
  registerCondTest(CondType.regionOpen, ({ cfgId }) => cfgId === 1001);
  expect(store.satisfy(cond, extra)).toBe(met);
});

test.each<[c.CompareText, killedAgo: number | null, boolean]>([
  ['<=', null, true],
  ['>=', null, true],
  ['<', null, false],
  ['<=', 59_000, false],
  ['<=', 60_000, true],
  ['>', 59_000, true],
  ['>', 60_000, false],
])(
  '"<=" and ">=" both mean "killed at least 60 s ago", "<" and ">" both mean "less than 60 s ago": %s, %s ms',
  (op, ago, met) => {
    // 0 stands for "never killed" and puts the end of the cooldown at 0, which has always passed.
    // A kill exactly 60,000 ms ago also counts as ended, because the check is `now >=
    // cooldownEndsAt`.
    registerCondValue(CondType.killedAt, () => (ago === null ? 0 : NOW - ago));
    expect(store.satisfy(c.condKilledAt(npc, op, 60_000))).toBe(met);
  },
);

test('results update counters, and a new season deletes them', async () => {
  // The store picks out its results with `instanceof`, so a plain object with the same fields
  // would be ignored.
  const result = CmdCondValueResultPb.create({ valueId: '6:', value: 8 });
  await eventBus.emit('cmds', CmdResultsPb.create({ results: [result] }), 'none');
  expect(store.getValue(c.condArenaTimes(1))).toBe(8);
  store.deleteByCond(c.condArenaTimes(1));
  expect(store.getValue(c.condArenaTimes(1))).toBe(0);
});

test('a failed reload keeps the counters', async () => {
  // Only the reload gets this null response. It fails before `setValues` replaces the map, so the
  // 3 loaded in `beforeEach` remains.
  provide(RsocketClient, { request: async () => null } as unknown as RsocketClient);
  await expect(store.forceSyncData()).rejects.toThrow();
  expect(store.getValue(c.condArenaTimes(1))).toBe(3);
});

test('includes the playing time of the current connection', () => {
  // Advancing the fake timers also moves `Date.now()`, so the reader returns 5000, which is added
  // to the server's 60,000.
  registerCondValue(CondType.playTime, () => Date.now() - NOW);
  vi.advanceTimersByTime(5000);
  expect(store.getValue(c.condPlayTime(1))).toBe(65_000);
});
