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
const SERVER: CondValue[] = [
  { valueId: '6:', value: 3 },
  { valueId: '39:', value: 60_000 },
  { valueId: '7:', value: 9, expiresAt: NOW - 1 },
  { valueId: '7:x', value: 9, expiresAt: NOW + 1 },
  { valueId: '23:dailyQuest', value: 4 },
];

let store: ConditionStore;

beforeEach(async () => {
  vi.useFakeTimers({ now: NOW });
  ServerClock.initialize(NOW, NOW);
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

test.each<[string, c.Cond | undefined, boolean, CondValue[]?]>([
  ['a counter', c.condArenaTimes(3), true],
  ['a missing counter is 0', c.condFastLoot('==', 0), true],
  ['an expired counter is 0', c.condArenaWinTimes('==', 0), true],
  ['a counter that expires later', c.suffixValueId(c.condArenaWinTimes(9), 'x'), true],
  ['no condition', undefined, true],
  ['an "and" with a missing condition', { type: CondType.and, conds: [c.condAlways(), null] }, false],
  ['an empty "and"', { type: CondType.and, conds: [] }, true],
  ['an empty "or"', { type: CondType.or, conds: [] }, false],
  ['a "not" without a condition', { type: CondType.not }, false],
  ['a goal', { type: CondType.goal, cond: c.condAlways() }, false],
  ['an unknown type', { type: 99 as CondType, valueId: '6:' }, false],
  ['a counter from the caller', c.condPaidId(1, 5), true, [{ valueId: '38/5:', value: 1 }]],
  [
    'a counter from the caller inside a "not"',
    c.condNot(c.condPaidId(1, 5)),
    false,
    [{ valueId: '38/5:', value: 1 }],
  ],
  ['a value from a store', c.condTowerLevel(12), true],
  ['a value without a registered reader', c.condDawnBoxRecord(1), false],
  ["today's donations", c.condGuildDonate(1), true],
  ["today's donations for the battle pass", c.suffixValueId(c.condGuildDonate(2), 'bp/daily'), false],
  ['donations with a server counter', c.suffixValueId(c.condGuildDonate(4), 'dailyQuest'), true],
  ['a quest with one of the statuses', c.condQuestFinished(7), true],
  ['a quest with another status', c.condQuestAcceptable(7), false],
  ['a quest with any status', c.condQuest(7, []), true],
  ['an unknown quest', c.condQuest(8, []), false],
  ['a role', c.condIsPlayer(), true],
  ['a registered test', c.condRegionOpen(1001), true],
  ['the day when the player joined', c.condJoinedDays('==', 0), true],
])('%s', (_, cond, met, extra) => {
  authState.roles = new Set(['player']);
  registerCondValue(CondType.towerLevel, () => 12);
  registerCondValue(CondType.guildDonate, () => 1);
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
])('defeated "%s" a minute ago, actually %s ms ago: %s', (op, ago, met) => {
  registerCondValue(CondType.killedAt, () => (ago === null ? 0 : NOW - ago));
  expect(store.satisfy(c.condKilledAt(npc, op, 60_000))).toBe(met);
});

test('results update counters, and a new season deletes them', async () => {
  const result = CmdCondValueResultPb.create({ valueId: '6:', value: 8 });
  await eventBus.emit('cmds', CmdResultsPb.create({ results: [result] }), 'none');
  expect(store.getValue(c.condArenaTimes(1))).toBe(8);
  store.deleteByCond(c.condArenaTimes(1));
  expect(store.getValue(c.condArenaTimes(1))).toBe(0);
});

test('a failed reload keeps the counters', async () => {
  provide(RsocketClient, { request: async () => null } as unknown as RsocketClient);
  await expect(store.forceSyncData()).rejects.toThrow();
  expect(store.getValue(c.condArenaTimes(1))).toBe(3);
});

test('includes the playing time of the current connection', () => {
  registerCondValue(CondType.playTime, () => Date.now() - NOW);
  vi.advanceTimersByTime(5000);
  expect(store.getValue(c.condPlayTime(1))).toBe(65_000);
});
