/*
 * Tests single skill effects by simulating whole drill battles between plain fighters and
 * searching the recorded results. Results form a tree, in which turns contain skills and skills
 * contain their effects, so the tests flatten it first and then filter by result class. The
 * fighters have only the skills that a test names, which keeps other effects out of the record.
 * Hero configuration, skills and the random source need the world from `beforeAll`, so the helpers
 * must be called inside tests.
 */
import { beforeAll, expect, it } from 'vitest';
import { BattleMetaDrillPb } from '@/alias/battle';
import {
  EffectAddBuffResultPb,
  EffectAnimResultPb,
  EffectClearBuffResultPb,
  EffectDamageResultPb,
  EffectEnergyResultPb,
  type EffectResultPb,
  EffectSkillResultPb,
  EffectTurnResultPb,
} from '@/alias/effect-results';
import { childrenOf } from '@/battle/log/battle-log';
import { resolve } from '@/core/container';
import { attackFlat, defenseFlat, healthFlat, speedFlat, withSource } from '@/hero/attributes/attr-delta';
import { AttributeSet } from '@/hero/attributes/attribute-set';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { AttrSource, BattleRoleType, BattleType, BuffType } from '@/proto-enums';
import { SkillService } from '@/skills/skill-service';
import { createWorldWithPlayer } from '../testing';
import type { Random } from '../world/random';
import { world } from '../world/world';
import type { FighterSetup } from './fighter';
import { simulateBattle } from './simulate-battle';

beforeAll(() => createWorldWithPlayer());

const BASIC = 20_001;
/**
 * The huge health compared with the attack keeps fighters alive through a long battle. Speed falls
 * with the position, 100 at position 0 and 99 at position 1, so the lower position acts first.
 * `more` comes last and can replace any default.
 */
const fighter = (
  pos: number,
  skillIds: readonly number[],
  more: Partial<FighterSetup> = {},
): FighterSetup => ({
  type: BattleRoleType.mob,
  cfg: resolve(HeroConfigService).cfg(110_705),
  level: 1,
  pos,
  attrs: new AttributeSet(
    withSource(AttrSource.base, [healthFlat(1e6), attackFlat(100), defenseFlat(100), speedFlat(100 - pos)]),
  ),
  skillIds,
  ...more,
});
/** Every event with a probability above 20 % happens. */
const fixedRandom = () =>
  Object.assign(Object.create(world().random) as Random, { chance: (share: number) => share > 0.2 });
/**
 * Only `chance` is fixed: 0.2 fails and 0.21 succeeds. Other methods, such as `pick`, are
 * inherited from the world's random source, so expectations mustn't depend on them.
 */
const fight = (attackers: FighterSetup[], defenders: FighterSetup[]) =>
  simulateBattle(new BattleMetaDrillPb(), { fighters: attackers }, { fighters: defenders }, fixedRandom());

/**
 * Keeps parents before their children, so the first match found is also the earliest in the
 * record.
 */
const flat = (results: readonly EffectResultPb[] = []): EffectResultPb[] =>
  results.flatMap((result) => [result, ...flat(childrenOf(result))]);

it('a fighter gains energy with basic attacks and uses it for the active skill', () => {
  const { results } = fight([fighter(0, [BASIC, 110_011], { energy: 50 })], [fighter(0, [])]);
  const casts = flat(results!).filter((result) => result instanceof EffectSkillResultPb);
  // Starting at 50 energy, the fighter needs two basic attacks before the active skill. The basic
  // attack after it shows that the energy was spent.
  expect(casts.slice(0, 4).map(({ cfgId }) => cfgId)).toEqual([BASIC, BASIC, 110_011, BASIC]);
});

it('a fighter keeps the energy that its active skill gives', () => {
  const toAllAllies = 430_711;
  const { results } = fight([fighter(0, [toAllAllies], { energy: 100 })], [fighter(0, [])]);
  const gains = flat(results!)
    .filter((result) => result instanceof EffectEnergyResultPb)
    .filter(({ roleId }) => roleId === 1);
  // Compares the full list, so an additional or missing energy result for this role also fails.
  expect(gains.map(({ value }) => value)).toEqual([10, 10]);
});

it('a stunned fighter skips its turns until the stun ends', () => {
  const energy = 100;
  // The stunned fighter needs a basic attack. Without any skill, it would never act, and skipped
  // turns would prove nothing.
  const record = fight([fighter(0, [110_111], { energy })], [fighter(1, [BASIC])]);
  const all = flat(record.results!);
  const stun = all.find((result) => result instanceof EffectAddBuffResultPb);
  expect(resolve(SkillService).findBuff(stun!.cfgId!).type).toBe(BuffType.stun);
  const turns = all
    .filter((result) => result instanceof EffectTurnResultPb)
    .filter(({ roleId }) => roleId === stun!.roleId);
  const acts = ({ results }: EffectTurnResultPb) =>
    (results ?? []).some((result) => result instanceof EffectSkillResultPb);
  // `endTurn` is the last skipped turn: if it is 2, turns up to 2 contain no skill and turn 3 must
  // contain one.
  expect(turns.filter(({ turn }) => turn! <= stun!.endTurn!).some(acts)).toBe(false);
  // If the record has no such turn, `acts` throws on undefined, so the test can't pass by
  // accident.
  expect(turns.find(({ turn }) => turn === stun!.endTurn! + 1)).toSatisfy(acts);
  const cleared = all.find((result) => result instanceof EffectClearBuffResultPb);
  // `buffIds` refers to the added buff itself, not to its configuration, so this must be the same
  // stun.
  expect(cleared?.buffIds).toEqual([stun!.id]);
});

// The columns are the label, the caster's position and the enemy's position. In the first row, the
// enemy is at position 0 and has its turn before the caster.
it.each([
  ['after', 1, 0],
  ['before', 0, 1],
])(
  'a poison for two rounds deals damage twice, even if it starts %s the turn of its target',
  (_, pos, enemyPos) => {
    const twoRounds = 440_111;
    const { results } = fight([fighter(pos, [twoRounds], { energy: 100 })], [fighter(enemyPos, [])]);
    // Poison damage isn't direct, so this leaves out direct hits by the skill itself.
    const doses = flat(results!).filter((result) => result instanceof EffectDamageResultPb && !result.direct);
    expect(doses).toHaveLength(2);
  },
);

it('a counterattack hits the attacker', () => {
  const riposte = 110_321;
  const record = fight([fighter(0, [BASIC])], [fighter(0, [BASIC, riposte])]);
  const [attacker, defender] = record.roles!;
  // `runWithAnim` wraps a counterattack in an animation result, which tells it apart from a normal
  // basic attack.
  const answers = flat(record.results!).filter((result) => result instanceof EffectAnimResultPb);
  // Without this check, the loop below would pass even if nobody had struck back.
  expect(answers.length).toBeGreaterThan(0);
  for (const { actorId, results } of answers) {
    expect(actorId).toBe(defender!.id);
    // The array must match in length too, so each counterattack has exactly one result, and it
    // concerns the attacker.
    expect(results).toMatchObject([{ roleId: attacker!.id }]);
  }
});

it('fighters do not counterattack artifacts', () => {
  const thorns = 120_221;
  // The attacking fighter has no skills, so only the artifact can start an exchange of blows.
  const attackers = { fighters: [fighter(0, [])], artifact: { cfgId: 2, level: 1, tier: 0 } };
  const defenders = { fighters: [fighter(0, [thorns])] };
  const { results, roles } = simulateBattle(new BattleMetaDrillPb(), attackers, defenders, fixedRandom());
  const struck = flat(results!).filter((result) => result instanceof EffectDamageResultPb);
  // Exactly one damage result is allowed. A counterattack would add a second one.
  expect(struck.map(({ roleId }) => roleId)).toEqual([roles![1]!.id]);
});

it('the statistics contain the damage of each fighter, and the defenders win when the time is up', () => {
  const record = fight([fighter(0, [BASIC])], [fighter(0, [BASIC]), fighter(1, [BASIC])]);
  const dealt = new Map<number, number>();
  // Damage belongs to the nearest enclosing skill result. Nested results inherit `actor` until
  // another skill result replaces it, and damage outside any skill is booked under 0.
  const addDamage = (results: readonly EffectResultPb[], actor = 0) => {
    for (const result of results) {
      if (result instanceof EffectDamageResultPb) dealt.set(actor, (dealt.get(actor) ?? 0) + result.value!);
      addDamage(childrenOf(result), result instanceof EffectSkillResultPb ? result.actorId! : actor);
    }
  };
  addDamage(record.results!);
  // The map keeps the order of first hits, so it is sorted by ID. It lacks fighters without
  // damage, which is why all three have a basic attack.
  expect(record.roles!.map(({ id, statDmg }) => [id, statDmg])).toEqual(
    [...dealt].toSorted(([a], [b]) => a - b),
  );
  expect([record.winner, record.results!.length]).toEqual([1, 16]);
  expect(record.meta!.type).toBe(BattleType.drill);
});
