/*
 * Covers the decorative battle from building the scene to playing attacks and running the loop.
 * The tests share the `heroStore`, `battleStore` and `decorativeBattle` singletons, so heroes are
 * cleared after each test and a started scene is stopped at the end of its test.
 */
import { afterEach, beforeAll, expect, it } from 'vitest';
import { BattlePb } from '@/alias/battle';
import { AudioService } from '@/audio';
import { provide, resolve } from '@/core/container';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { DEFAULT_BATTLE_OPTIONS } from '../battle-options';
import { battleStore } from '../battle-store';
import { decorativeBattle } from './decorative-battle';
import {
  buildIdleScene,
  fillIdleAllies,
  idleSceneRoles,
  pickRandomExcept,
  pickReplacementHero,
} from './display-roles';
import { idleHitSkillStep } from './idle-attack';
import { IdleBattleLoop, idleStepDelay, rollIdleDamage } from './idle-battle-loop';

const enemies = resolve(HeroConfigService).cfgs.filter(({ codex }) => codex);
/**
 * Replaces the player's heroes. Called without arguments, it leaves the player with none.
 */
const own = (...cfgIds: number[]) => {
  heroStore.heroes = cfgIds.map((cfgId, index) => new Hero(String(index + 1), cfgId));
};
beforeAll(() => void provide(AudioService, { play: () => {} } as unknown as AudioService));
afterEach(() => own());

it('shows the character alone until the player has a hero', () => {
  const scene = buildIdleScene(enemies);
  // The ids are predictable because `buildIdleScene` restarts the counter: the character takes the
  // first, and with no ally the enemy takes the second.
  expect(idleSceneRoles(scene).map(({ id, top, isCharacter }) => [id, top, isCharacter])).toEqual([
    [1_000_000, false, true],
    [1_000_001, true, false],
  ]);
  // With no hero to add, the very same scene object comes back, hence `toBe`.
  expect(fillIdleAllies(scene)).toBe(scene);
  own(110_705);
  const [ally] = fillIdleAllies(scene).allies;
  expect(ally).toMatchObject({ cfgId: 110_705, pos: 2, top: false, health: 10_000, energy: 50 });
});

it("doesn't pick the same enemy or hero twice in a row if there are others", () => {
  expect(pickRandomExcept([{ id: 1 }, { id: 2 }], 1)).toEqual({ id: 2 });
  expect(pickRandomExcept([{ id: 1 }], 1)).toEqual({ id: 1 });
  own(110_705, 120_204);
  const [shown] = fillIdleAllies(buildIdleScene(enemies)).allies;
  // Holds for any random number: with two heroes and one shown, only the other remains to pick
  // from.
  expect(pickReplacementHero([shown!])!.cfgId).not.toBe(shown!.cfgId);
});

// The ends of the ranges: 5 to 8 percent of 10,000 health is 500 to 800, and 8 to 12 percent is
// 800 to 1200.
it.each([
  [0, 500, 800],
  [0.999_999, 800, 1200],
])(
  'with the random number %d, the enemy deals %i damage and each hero %i',
  (random, characterDamage, enemyDamage) =>
    expect(rollIdleDamage(() => random)).toEqual({ characterDamage, enemyDamage }),
);

// A step is filled up to 400 ms, so 350 leaves 50 and 500 leaves nothing. A skipped step waits 600
// however long it took.
it.each([
  [350, false, 50],
  [500, false, 0],
  [10, true, 600],
])('after a step of %i ms (skipped: %s), waits %i ms', (elapsed, skipped, delay) =>
  expect(idleStepDelay(elapsed, skipped)).toBe(delay),
);

it('plays attacks like a real battle, but not while the scene is covered', async () => {
  const { character, enemy } = buildIdleScene(enemies);
  const hit = idleHitSkillStep(character, enemy, 700, true);
  decorativeBattle.start([character, enemy]);
  decorativeBattle.pause();
  // The paused scene aborts the effects, so the hit must not reach the enemy's health.
  await decorativeBattle.playEffects([hit]);
  expect(enemy.health).toBe(10_000);
  decorativeBattle.release();
  // Not awaited: the test checks the health after a fixed time, when the hit of 700 must have
  // landed, 10,000 - 700 = 9300.
  void decorativeBattle.playEffects([hit]);
  await new Promise((done) => setTimeout(done, 700));
  expect(enemy.health).toBe(9300);
  decorativeBattle.stop();
});

it('removes a skipped battle before it plays the decorative one', async () => {
  await battleStore.run(BattlePb.create({ winner: 0 }), { ...DEFAULT_BATTLE_OPTIONS, skip: true });
  // A skipped battle stays in the store after `run`, which would keep the decorative one from
  // playing.
  expect(battleStore.pb).not.toBeNull();
  const loop = new IdleBattleLoop(enemies);
  loop.start();
  // Longer than the loop's start delay of 200 ms, so its first pass has removed the battle by
  // then.
  await new Promise((done) => setTimeout(done, 300));
  expect([battleStore.pb, decorativeBattle.playing]).toEqual([null, true]);
  loop.stop();
  expect(decorativeBattle.playing).toBe(false);
});
