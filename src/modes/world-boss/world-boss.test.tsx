// @vitest-environment jsdom
import '@/hero/register';
import '@/inventory/register';
import '@/player/register';
import '../register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { BattleMetaWorldBossPb, BattlePb, BattleRoleMobPb } from '@/alias/battle';
import { BattlePlayback } from '@/battle/battle-playback';
import { battleStore } from '@/battle/battle-store';
import { mobIcon } from '@/battle/mob-looks';
import { runningBattles } from '@/battle/running-battles';
import { provide, resolve } from '@/core/container';
import { deferred } from '@/core/deferred';
import { eventBus } from '@/core/event-bus';
import { HOUR_MS } from '@/core/time-units';
import { mount, settle } from '@/kit/testing/mount';
import { cborCodecFactory } from '@/net/cbor';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { BattleRoleType, BattleType, ErrorCode, NoticeChannel } from '@/proto-enums';
import { DamageRanking } from './damage-ranking';
import { WorldBossKillMessage, WorldBossPb } from './messages';
import { WorldBossDamages } from './screens/world-boss-damages';
import { WorldBossHistoryItem } from './screens/world-boss-history-item';
import { WorldBossChallengeButton } from './screens/world-boss-stats';
import { WorldBossRankRewardConfig } from './tables/world-boss-rank-rewards';
import { WorldBossRules, toWorldBoss } from './world-boss';
import { WorldBossService } from './world-boss-service';
import { worldBossStore } from './world-boss-store';

// Keeps the other exports of the audio module and silences only the playback.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

const NOW = Date.UTC(2026, 4, 5, 12);
let bosses: object[] = [];
/**
 * The default answer to each request says that 2 attempts are used, so the next fight is the third
 * one, which costs diamonds. The list of bosses is read at the time of the call, so a test can
 * replace it first.
 */
const request = vi.fn(async (): Promise<object | null> => ({ player: { challengeTimes: 2 }, bosses }));

beforeEach(() => {
  // All tests share one store instance, so the boss, history and notice of the previous test have
  // to go first.
  worldBossStore.dispose();
  // Only Date is faked. Escape and bonus times become exact, while real timers keep running for
  // code that waits.
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // 50 diamonds are exactly the price of the third fight, so the player can just afford it.
  Object.assign(playerStore, { level: 21, diamond: 50 });
});
afterEach(() => void vi.useRealTimers());

const boss = (fields: object) =>
  toWorldBoss(WorldBossPb.create({ id: '1', cfgId: 1, totalHp: 9, ...fields }));
/**
 * The records must be in place before the store initializes, because that is when it requests
 * them.
 */
const load = (...records: object[]) => {
  bosses = records;
  return worldBossStore.initialize();
};

// Each reward starts at its own rank and applies until the next one starts. Rank 5 falls between 4
// and 6 and gets reward 4, and rank 19 is still below 20 and gets reward 8. Rank 500 and the
// missing rank 0 both get the last reward, 9.
it.each([
  [1, 1],
  [5, 4],
  [7, 5],
  [19, 8],
  [500, 9],
  [0, 9],
])('rank %i gets reward %i', (rank, id) => {
  expect(resolve(WorldBossRankRewardConfig).getCfg(rank).id).toBe(id);
});

it.each([
  [
    'the newest boss',
    [
      { id: '9', spawnAt: 1 },
      { id: '1', spawnAt: 2 },
    ],
    '1',
  ],
  [
    'the boss with the greater id if two spawned at the same time',
    [
      { id: '2', spawnAt: 1 },
      { id: '9', spawnAt: 1 },
    ],
    '9',
  ],
  [
    'an active boss rather than a newer one that has ended',
    [
      { id: '1', spawnAt: 1 },
      { id: '2', spawnAt: 2, endedAt: 3 },
    ],
    '1',
  ],
])('fights %s', (_, records, id) => {
  // Both orders are tried, so the choice cannot depend on how the server sorts its list.
  for (const order of [records, records.toReversed()])
    expect(WorldBossRules.pickActive(order.map(boss))?.id).toBe(id);
});

test('charges diamonds for the third fight, and refuses to fight a boss that has escaped', async () => {
  // The boss spawned exactly one escape duration ago, which tests the boundary. It has no end time
  // yet, so the store still offers it as the current boss.
  await load({ id: '1', cfgId: 1, currentHp: 5, totalHp: 9, spawnAt: NOW - 24 * HOUR_MS });
  const errors = vi.fn();
  const off = eventBus.on('error', errors);
  await mount(<WorldBossChallengeButton />);
  const button = document.querySelector<HTMLButtonElement>('[data-testid=world-boss-challenge]')!;
  // The button is enabled in spite of the escape, since it only looks at the price. The escape is
  // checked on the click.
  expect([button.disabled, button.textContent]).toEqual([false, expect.stringContaining('50')]);
  // Forgets the request made while loading, so that the last check counts only what the click
  // causes.
  request.mockClear();
  await settle(() => button.click());
  expect(errors.mock.calls.map(([code]) => code as ErrorCode)).toEqual([ErrorCode.WORLD_BOSS_ESCAPED]);
  expect(request).not.toHaveBeenCalled();
  off();
});

test('starts no fight that looks free, but would cost diamonds after fights on another device', async () => {
  // This answer has no player data, so the store assumes 0 used attempts and the fight looks free.
  // Later requests get the default answer with 2 used attempts, as if the player had fought
  // elsewhere.
  request.mockResolvedValueOnce({ bosses: [{ id: '1', cfgId: 1, currentHp: 5, spawnAt: NOW }] });
  await worldBossStore.initialize();
  request.mockClear();
  // The single request is the check for the free attempt. A second one would be the attack itself.
  expect([await WorldBossService.attack(), request.mock.calls.length]).toEqual([false, 1]);
});

test('gives 80 % of the reward if the boss has escaped', async () => {
  // An end time together with remaining health makes this an escape. Rank 3 is worth 63,000 - 3 *
  // 3,000 = 54,000 gold and 650 - 3 * 50 = 500 items, and 80 % of that is 43,200 and 400.
  await mount(<WorldBossHistoryItem boss={boss({ endedAt: NOW, currentHp: 4, myRank: 3 })} />);
  const text = document.body.textContent;
  for (const part of ['Escaped', 'Rewards 80%', '43,200', '400', 'Claim']) expect(text).toContain(part);
});

test('of two bosses that spawned at the same time, fights the one with the greater id, compared as text', async () => {
  const at = { currentHp: 1, spawnAt: NOW };
  // As text, '9' is greater than '10', although the number is smaller. The third boss has ended
  // with a rank and no claim, so it goes into the history and turns on the attention dot.
  await load({ id: '10', ...at }, { id: '9', ...at }, { id: '8', endedAt: NOW, myRank: 2 });
  expect([worldBossStore.boss?.id, worldBossStore.attention]).toEqual(['9', true]);
});

test('applies each type of idle bonus only once, for one day after a defeat', () => {
  const killed = (id: string, cfgId: number, hours: number) =>
    boss({ id, cfgId, killerId: '7', endedAt: NOW - hours * HOUR_MS });
  // The first two bosses raise the same reward, so only one bonus may come out. The third was
  // defeated exactly 24 hours ago, which is already too late, and the fourth escaped with 3 health
  // left, so it gives nothing.
  const bonuses = WorldBossRules.idleBonuses(
    [
      killed('1', 2, 23),
      killed('2', 2, 1),
      killed('3', 1, 24),
      boss({ id: '4', endedAt: NOW, currentHp: 3 }),
    ],
    NOW,
  );
  // The remaining bonus belongs to the defeat 23 hours ago, so it has 24 - 23 = 1 hour left.
  expect(bonuses).toEqual([{ cfgId: 2, idleBonusType: 'heroExp', idleBonusPct: 5, expireAt: NOW + HOUR_MS }]);
});

test('keeps the portrait of a boss that is defeated while the fight is played back', () => {
  // The battle record carries the config id of the mob, which is all that the portrait can be
  // derived from here.
  const record = BattlePb.create({
    meta: BattleMetaWorldBossPb.create({ type: BattleType.worldBoss }),
    roles: [BattleRoleMobPb.create({ type: BattleRoleType.mob, cfgId: 530_206 })],
  });
  runInAction(() => (battleStore.playback = new BattlePlayback(record, false)));
  // The store has no boss at this point, which proves that the icon does not depend on it.
  expect([worldBossStore.boss, mobIcon(battleStore.roles[0]!)]).toEqual([null, 'boss-barluk']);
  // The battle store is shared as well, so the playback must not remain for the next tests.
  battleStore.endBattle();
});

test('announces who defeated the boss only after the fight has been played back', async () => {
  // The client gets a connector id, and the pushed message below is emitted with the same one.
  provide(RsocketClient, { request, connectorId: 'here' } as unknown as RsocketClient);
  await load();
  const fight = deferred<void>();
  // Registers a pending promise as a running fight. The store waits for it before it announces the
  // kill.
  const followed = runningBattles.follow(fight.promise);
  const message = cborCodecFactory
    .createCodec(WorldBossKillMessage)
    .encode(WorldBossKillMessage.create({ killerName: 'Anya' }));
  // Sends the encoded message over the event bus, so decoding and the store's own listener are
  // covered too.
  await eventBus.emit('request', WorldBossKillMessage.PATH, message, 'here');
  expect(worldBossStore.killNotice).toBeNull();
  fight.resolve();
  await followed;
  // The listener does not return the promise of the announcement, so the test has to poll until
  // the notice appears.
  await vi.waitFor(() => expect(String(worldBossStore.killNotice)).toContain('Anya'));
});

test('reloads only once for the attacks of many players', async () => {
  await load();
  request.mockClear();
  // Each round stands for the notice about one attack. The store has to merge them, or a busy boss
  // would cause 100 list requests.
  for (let attack = 0; attack < 100; attack++) await eventBus.emit('evict', NoticeChannel.worldBoss);
  expect(request).toHaveBeenCalledTimes(1);
});

test('keeps waiting for the damage ranking if the store reloads in the meantime', async () => {
  await load({ id: '1', cfgId: 1, currentHp: 5, spawnAt: NOW });
  const ranking = deferred<object>();
  // Holds back the first ranking request, so that the store can reload while the ranking is still
  // loading.
  request.mockImplementationOnce(() => ranking.promise);
  await mount(<WorldBossDamages bossId="1" />);
  await settle(() => worldBossStore.forceSyncData());
  // Still empty, because the reload of the store has neither answered nor replaced the pending
  // ranking request.
  expect(document.body.textContent).toBe('');
  // If the ranking is requested once more, it gets the same rows. The default answer has no
  // damages.
  request.mockImplementationOnce(() => ranking.promise);
  await settle(() => ranking.resolve({ damages: [{ playerId: '8', damage: 4321, rank: 1 }] }));
  expect(document.body.textContent).toContain('4,321');
});

test('reloads the damage ranking again after a running load, and then loads further ranks', async () => {
  const slow = deferred<object>();
  const page = (playerId: string, damage: number) => ({ damages: [{ playerId, damage }], more: true });
  // Three answers are queued in order: the slow first load, one repeated load and the next page.
  // The two later calls of reload must share one request, or the second of them would use up the
  // answer meant for loadMore.
  request
    .mockImplementationOnce(() => slow.promise)
    .mockResolvedValueOnce(page('8', 200))
    .mockResolvedValueOnce(page('9', 100));
  const ranking = new DamageRanking('1');
  const loads = [ranking.reload()];
  // Gives the first load time to send its request before the other calls arrive.
  await settle(() => {});
  loads.push(ranking.reload(), ranking.reload(), ranking.loadMore());
  slow.resolve(page('8', 1));
  await Promise.all(loads);
  // The damage of 1 from the slow answer is gone, because the repeated load replaced it with 200
  // before the next page was added.
  expect(ranking.damages.map(({ damage }) => damage)).toEqual([200, 100]);
});

test('keeps all pages of the damage ranking when it reloads', async () => {
  const rows = Array.from({ length: 5 }, (_, index) => ({ playerId: `${index}`, rank: index + 1 }));
  // Serves 5 rows in pages of 2, starting at the requested index. After indexes 0 and 2 there are
  // more rows, since 2 and 4 are less than 5.
  const loadTwo = async ({ index }: { index: number }) => ({
    damages: rows.slice(index, index + 2),
    more: index + 2 < rows.length,
  });
  provide(RsocketClient, { request: loadTwo } as unknown as RsocketClient);
  const ranking = new DamageRanking('1');
  const ranks = () => ranking.damages.map(({ rank }) => rank);
  await ranking.reload();
  await ranking.loadMore();
  expect(ranks()).toEqual([1, 2, 3, 4]);
  // A reload that fetched only the first page would shrink the list to ranks 1 and 2 while the
  // player is further down.
  await ranking.reload();
  expect(ranks()).toEqual([1, 2, 3, 4]);
});

test('loads the damage ranking only once after the store has reloaded', async () => {
  await load({ id: '1', cfgId: 1, currentHp: 5, spawnAt: NOW });
  await mount(<WorldBossDamages bossId="1" />);
  request.mockClear();
  const reload = deferred<object>();
  // Holds back the answer for the boss list, to separate the reload of the store from that of the
  // ranking.
  request.mockImplementationOnce(() => reload.promise);
  await settle(() => worldBossStore.reload());
  // So far only the list has been requested. The ranking waits for it instead of loading at once
  // and then again.
  expect(request).toHaveBeenCalledTimes(1);
  // The answer contains the same boss, so its id does not change and the store keeps the existing
  // ranking.
  await settle(() => reload.resolve({ bosses }));
  // The second request is the one load of the ranking.
  expect(request).toHaveBeenCalledTimes(2);
});
