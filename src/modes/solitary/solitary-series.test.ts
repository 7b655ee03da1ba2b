/*
 * Tests when `SolitarySeries` ends its automatic fights, using a fake server and fake time.
 * `request` answers the data request with a fresh run and each other request with the battle that
 * `outcome` describes, or with null for a failure. `fights` counts those battles, and the tests
 * compare it with the expected number. The tests share the real stores, so the run is loaded
 * before each test and disposed of after it.
 */
import '@/player/register';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { BattleMetaSolitaryPb, BattlePb, BattleRoleCharacterPb, BattleRoleMobPb } from '@/alias/battle';
import { EffectRoundResultPb } from '@/alias/effect-results';
import { battleStore } from '@/battle/battle-store';
import { provide } from '@/core/container';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { BattleParty, BattleRoleType, BattleType, EffectType } from '@/proto-enums';
import { SolitaryDataRequest } from './messages';
import { SolitarySeries } from './solitary-series';
import { solitaryStore } from './solitary-store';

// Silences `playSound` and keeps the rest of the audio module real.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

interface Outcome {
  winner: BattleParty;
  /** Remaining health, from 0 to 1. */
  heroHealth?: number;
  mobHealth?: number;
}
const { ATK, DEF } = BattleParty;

const MAX_ROUND = 15;
const roundsOf = (last: number) => [
  EffectRoundResultPb.create({ type: EffectType.round, round: last, results: [] }),
];

/**
 * A defeat with health left stands for a fight that the round limit ended, so its last round is
 * 16, one above `MAX_ROUND`. Every other fight ends in round 3. The series only repeats a fight
 * after the first kind of defeat.
 */
function replyTo({ winner, heroHealth = 0.8, mobHealth = 1 }: Outcome) {
  const state = { party: ATK, cfgId: 110_101, level: 1, pos: 0, maxHealth: 100, maxEnergy: 100, energy: 0 };
  return {
    battle: BattlePb.create({
      meta: BattleMetaSolitaryPb.create({ type: BattleType.solitary, maxRound: MAX_ROUND, startAt: 1 }),
      roles: [
        BattleRoleCharacterPb.create({
          ...state,
          id: 1,
          type: BattleRoleType.character,
          playerId: '7',
          health: 80,
        }),
        BattleRoleMobPb.create({ ...state, id: 2, type: BattleRoleType.mob, party: DEF, health: 80 }),
      ],
      results: roundsOf(winner === DEF && heroHealth ? MAX_ROUND + 1 : 3),
      winner,
    }),
    solitary: runWith(heroHealth, mobHealth),
  };
}
const runWith = (healthRatio: number, mobHealthRatio: number) => ({
  heroes: [{ heroId: '0', healthRatio, energyRatio: 0.5 }],
  mobHealthRatio,
});

let fights = 0;
let outcome: (fight: number) => Outcome | null;
const request = vi.fn(async (sent: object): Promise<object | null> => {
  if (sent instanceof SolitaryDataRequest) return { solitary: runWith(1, 1) };
  // The counter goes up before `outcome` is called, so the first fight has number 1.
  const next = outcome(++fights);
  return next && replyTo(next);
});

beforeAll(() => void setTranslation(I18N_EN_US));
beforeEach(async () => {
  vi.useFakeTimers();
  // Must come before `initialize`, which fetches the run through this client.
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // The id matches the `playerId` of the character in `replyTo`.
  Object.assign(playerStore, { id: '7', level: 30 });
  fights = 0;
  await solitaryStore.initialize();
});
afterEach(() => {
  battleStore.endBattle();
  solitaryStore.dispose();
  vi.useRealTimers();
});

// In the second case, the enemy's health falls by 0.1 per fight and reaches 0.5 in fight 5. Fights
// 6, 7 and 8 change nothing, so the last three changes add up to 0 and the series stops after 8.
// In the third case, the hero has no health left after fight 4, so it can't try again.
test.each<[string, number, typeof outcome]>([
  ['three times if the enemy loses no health', 3, () => ({ winner: DEF })],
  [
    'until the enemy stops losing health',
    8,
    (fight) => ({ winner: DEF, mobHealth: Math.max(0.5, 1 - fight / 10) }),
  ],
  [
    'until the hero is defeated',
    4,
    (fight) => (fight < 4 ? { winner: ATK } : { winner: DEF, heroHealth: 0 }),
  ],
  ['until a request fails', 2, (fight) => (fight < 2 ? { winner: ATK } : null)],
])('fights %s', async (_, expected, will) => {
  outcome = will;
  const series = new SolitarySeries();
  series.setAuto(true);
  // The longest case has 8 fights with pauses of one second, so a minute leaves room for extra
  // fights to show up in the count.
  await vi.advanceTimersByTimeAsync(60_000);
  expect([fights, series.auto]).toEqual([expected, false]);
});

test.each([
  ['the player switches it off', (series: SolitarySeries) => series.setAuto(false)],
  ['another hero is selected', () => solitaryStore.select('9')],
])('stops when %s', async (_, stop) => {
  // The hero must be both in `heroStore` and in the run, since the store's `selected` skips heroes
  // that the player doesn't have.
  heroStore.setHeroes([new Hero('9', 110_101)]);
  solitaryStore.update({ heroes: [{ heroId: '9', healthRatio: 1, energyRatio: 1 }] });
  outcome = () => ({ winner: ATK });
  const series = new SolitarySeries();
  series.setAuto(true);
  await vi.advanceTimersByTimeAsync(1000);
  // Makes sure that `stop` acts in the pause between two fights: the first is over and the second
  // hasn't begun.
  expect([fights, battleStore.busy]).toEqual([1, false]);
  stop(series);
  // Without the stop, ten seconds would be enough for further fights.
  await vi.advanceTimersByTimeAsync(10_000);
  expect([fights, series.auto]).toEqual([1, false]);
});
