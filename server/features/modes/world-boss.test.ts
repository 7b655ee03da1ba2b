/*
 * These tests play through the life of a world boss: bots and players damage it, it is defeated or
 * escapes, rewards are claimed, and the next one appears. Bot damage and the end of a fight follow
 * from the current time, so the tests control the clock and call `updateWorldBosses` to bring the
 * bosses up to date. The setup starts shortly after a boss has appeared, which leaves almost the
 * whole day for the fight.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY_MS, MINUTE_MS } from '@/core/time-units';
import {
  WorldBossAttackRequest,
  type WorldBossAttackResponse,
  WorldBossClaimRequest,
  WorldBossDamagesRequest,
  type WorldBossDamagesResponse,
  WorldBossListRequest,
  type WorldBossListResponse,
} from '@/modes/world-boss/messages';
import { BattleParty, ErrorCode, NoticeChannel } from '@/proto-enums';
import { heroes, items } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';
import { push } from '../../wire/main-channel';
import { updateWorldBosses } from './world-bosses';

// Replaces only `push`, so that tests can count notifications. The rest of the channel module
// stays real.
vi.mock(import('../../wire/main-channel'), async (original) => ({ ...(await original()), push: vi.fn() }));

// `setTimeout` is faked as well, because the notice about the next boss depends on it.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout'] }));
afterEach(() => void vi.useRealTimers());

const refused = (code: ErrorCode) => expect.objectContaining({ code });
/**
 * Moves the clock without running timers that become due. Tests that need those use
 * `vi.advanceTimersByTime`.
 */
const advanceTime = (ms: number) => vi.setSystemTime(Date.now() + ms);

async function createPlayer() {
  const { player, send } = await createWorldWithPlayer('Anna');
  player.profile.level = 21;
  const list = async () => (await send<WorldBossListResponse>(WorldBossListRequest.create({}))).bosses!;
  // Set the time to one minute after a boss has appeared.
  updateWorldBosses();
  // Bosses appear a day apart. If the first one appeared 3 hours ago, this moves the clock by 21
  // hours and 1 minute, to one minute after the next one.
  advanceTime(DAY_MS + MINUTE_MS - ((Date.now() - updateWorldBosses()[0]!.spawnAt) % DAY_MS));
  const boss = (await list()).find(({ endedAt }) => !endedAt)!;
  return {
    player,
    list,
    boss,
    attack: () => send<WorldBossAttackResponse>(WorldBossAttackRequest.create({ id: boss.id })),
    claim: () => send(WorldBossClaimRequest.create({ id: boss.id })),
    damages: (index: number) =>
      send<WorldBossDamagesResponse>(WorldBossDamagesRequest.create({ id: boss.id, index })),
  };
}
type BossPlayer = Awaited<ReturnType<typeof createPlayer>>;
const now = async ({ list, boss }: BossPlayer) => (await list()).find(({ id }) => id === boss.id)!;

test('bots also damage a boss, and the third and fourth battle of a player cost diamonds', async () => {
  const ann = await createPlayer();
  const { player, boss, attack, damages } = ann;
  advanceTime(10 * MINUTE_MS);
  const later = await now(ann);
  expect(later.currentHp).toBeLessThan(boss.currentHp!);

  const { diamond } = player.profile;
  const after = (await attack()).boss!;
  expect(after.myDamage).toBeGreaterThan(0);
  // The clock stands still between the two records, so bots add no damage and the whole difference
  // comes from the player.
  expect(later.currentHp! - after.currentHp!).toBe(after.myDamage);
  // Together with the attack above, this makes four battles. The first two are free, the other two
  // cost 100 diamonds in total, and a fifth is refused.
  for (let fights = 0; fights < 3; fights++) await attack();
  expect(diamond - player.profile.diamond).toBe(100);
  await expect(attack()).rejects.toEqual(refused(ErrorCode.WORLD_BOSS_CHALLENGE_TIMES_INSUFFICIENT));

  const first = await damages(0);
  expect([first.damages!.length, first.more, first.damages![0]!.rank]).toEqual([20, true, 1]);
  // A page has 20 rows, so index 20 starts with rank 21.
  expect((await damages(20)).damages![0]!.rank).toBe(21);
});

test('the player who deals the last damage wins the battle', async () => {
  const { player, boss, attack } = await createPlayer();
  // Another player's damage leaves the boss exactly 500 health. The attack deals more, but only
  // 500 counts.
  updateWorldBosses().at(-1)!.damages.a = boss.currentHp! - 500;
  for (const hero of Object.values(heroes(player))) hero.level = 300;
  const { battle, boss: fallen } = await attack();
  expect([battle!.winner, fallen!.killerId, fallen!.myDamage]).toEqual([BattleParty.ATK, player.id, 500]);
});

test.each([
  ['is defeated', 1, 54_000, 500],
  ['escapes', 1e9, 43_200, 400],
])('a boss that %s gives each player one reward by rank', async (_, strength, gold, shards) => {
  const ann = await createPlayer();
  const { player, boss, attack, claim } = ann;
  await attack();
  await expect(claim()).rejects.toEqual(refused(ErrorCode.WORLD_BOSS_CYCLE_NOT_ENDED));
  const kept = updateWorldBosses().find(({ id }) => id === boss.id)!;
  // A huge amount of health keeps the bots from winning, so this boss escapes.
  kept.totalHp *= strength;
  advanceTime(DAY_MS);
  // Ends the fight, which fixes the damages. From then on the ranking reads only the stored
  // values, so the test can replace them below.
  updateWorldBosses();
  // The player ranks third by damage.
  kept.damages = { a: 3, b: 2, [player.id]: 1 };
  // Makes sure that the boss counts as defeated. An escaped boss gives 80% of this reward: 43,200
  // instead of 54,000 gold.
  if (strength === 1) kept.killerId = 'a';
  const before = { gold: player.profile.gold, shards: items(player)[10_002] ?? 0 };
  await claim();
  expect([player.profile.gold - before.gold, items(player)[10_002]! - before.shards]).toEqual([gold, shards]);
  await expect(claim()).rejects.toEqual(refused(ErrorCode.WORLD_BOSS_IS_CLAIMED));
  // The error depends on whether the boss was defeated or escaped, so any refusal is accepted.
  await expect(attack()).rejects.toMatchObject({});
});

test('an attack and a claim are announced to the other devices of the player', async () => {
  const { player, attack, claim } = await createPlayer();
  const notice = [player, expect.objectContaining({ type: NoticeChannel.worldBoss })] as const;
  vi.mocked(push).mockClear();
  await attack();
  expect(push).toHaveBeenCalledExactlyOnceWith(...notice);
  advanceTime(DAY_MS);
  // Settles the old fight before the mock is cleared, so that only the push of the claim is
  // counted.
  updateWorldBosses();
  vi.mocked(push).mockClear();
  await claim();
  expect(push).toHaveBeenCalledExactlyOnceWith(...notice);
});

test('connected players are notified when the next boss appears', async () => {
  const { player, boss } = await createPlayer();
  vi.mocked(push).mockClear();
  // The list request in the setup has started the timer. This stops one millisecond before the
  // next boss appears.
  vi.advanceTimersByTime(boss.spawnAt! + DAY_MS - Date.now() - 1);
  expect(push).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(push).toHaveBeenCalledWith(player, expect.objectContaining({ type: NoticeChannel.worldBoss }));
});
