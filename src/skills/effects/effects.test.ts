/*
 * Checks the records that the effect functions return: the steps of selectors, the inputs of
 * damage and healing, comparisons, triggers and buffs. No battle is run, so these tests protect
 * the structure that the server receives, not the resulting amounts. The helpers translate enum
 * numbers into names, which keeps the expected lists and the failure messages readable.
 */
import { describe, expect, it } from 'vitest';
import {
  Attribute,
  BuffType,
  CompareOp,
  CounterType,
  EffectType,
  SkillCondType,
  SkillSelectorType as S,
  ValueDeltaType,
} from '@/proto-enums';
import * as e from '.';
import type { SkillEffect, AmountFormula, SkillSelector } from '../effect-nodes';

/**
 * A selector that isn't an `and` gives an empty list, so it can't match any of the expected steps
 * below.
 */
const stepsOf = (selector: SkillSelector) =>
  selector.type === S.and ? selector.selectors.map(({ type }) => S[type]) : [];
/**
 * The cast is needed because only some effects have a request. Pass only damage or healing effects
 * to `gettersOf`, which would fail on others.
 */
const requestOf = (effect: SkillEffect): AmountFormula => (effect as { request: AmountFormula }).request;
const gettersOf = (effect: SkillEffect) => requestOf(effect).getters.map(({ attr }) => Attribute[attr]);

// A count of 6 gives the same steps as no count, while 5 adds `limit` at the end.
it.each<[SkillSelector, string[]]>([
  [e.randomEnemies(), ['enemy', 'alive', 'sortRand', 'alive']],
  [e.randomEnemies(6), ['enemy', 'alive', 'sortRand', 'alive']],
  [e.randomEnemies(5), ['enemy', 'alive', 'sortRand', 'alive', 'limit']],
  [e.randomBackEnemies(2), ['enemy', 'alive', 'back', 'sortRand', 'alive', 'limit']],
  [e.aliveTarget(), ['target', 'alive']],
])('each selector consists of the expected steps', (selector, steps) =>
  expect(stepsOf(selector)).toEqual(steps),
);

it('accepts comparisons with and without an operator', () => {
  expect(e.condHpPct('<=', 0.3)).toMatchObject({ op: CompareOp.le, target: 0.3 });
  expect(e.condIndex(2)).toMatchObject({ op: CompareOp.eq, target: 2 });
  expect(e.condTrigCount('<', 1)).toMatchObject({ op: CompareOp.lt, target: 1, perRound: false });
  const [a, b, c] = [e.condCrit(), e.condBlock(), e.condBasic()];
  expect(e.condAllOf(e.condAllOf(a, b), c)).toEqual({ type: SkillCondType.and, conds: [a, b, c] });
  expect(e.condAllOf(a)).toEqual({ type: SkillCondType.and, conds: [a] });
});

describe('damage and healing', () => {
  // The order matters, because `toEqual` compares the lists position by position.
  const standard = ['damage', 'defense', 'defBreak', 'crit', 'critResist', 'dmgCrit', 'expertise', 'block'];
  const without = (name: string) => standard.filter((one) => one !== name);

  // A replaced input vanishes from its standard place and returns at the end, as `crit` does for
  // `critDamage`. `maxHpDamage` lists `damage` twice, because its input is added to the standard
  // one.
  it.each([
    [e.attackDamage(1.2), [...standard, 'attack']],
    [e.critDamage(1.2), [...without('crit'), 'attack', 'crit']],
    [e.armorBreakDamage(1), [...without('defBreak'), 'attack', 'defBreak']],
    [e.maxHpDamage(0.1), [...standard, 'damage']],
    [e.trueDamage(300), ['damage']],
    [e.attackHeal(1), ['heal', 'attack']],
    [e.maxHpHeal(0.1), ['heal']],
  ])('are calculated from the expected attributes', (effect, getters) =>
    expect(gettersOf(effect)).toEqual(getters),
  );

  it('healing by maximum health is limited to 15 times the attack by default', () => {
    expect(requestOf(e.maxHpHeal(0.1)).valueLimit?.delta).toEqual({ type: ValueDeltaType.scale, value: 15 });
    // With a limit of 0, the request must hold null, not a limit of 0 times the attack.
    expect(requestOf(e.maxHpHeal(0.36, 0)).valueLimit).toBeNull();
  });
});

// `animEffect` sets the flag on the effect that it receives, so the check looks at `hit` itself.
// An effect record that is used in several places would therefore carry the flag everywhere.
it('marks the damage of a counterattack for its animation', () => {
  const hit = e.attackDamage(2);
  e.animEffect(CounterType.counterstrike, e.actEffect(e.aliveActor(), hit));
  expect(hit).toMatchObject({ anim: true });
  expect(hit).not.toHaveProperty('direct');
  expect(() => e.animEffect(CounterType.skill, hit)).toThrow('Invalid active skill: null');
});

it('passes effects and `always` to triggers', () => {
  const [a, b] = [e.clearThisBuff(), e.copyThisBuff()];
  expect(e.onRoundStart([a], true)).toMatchObject({ effects: [a], always: true });
  expect(e.onDeath(a, b)).toMatchObject({ effects: [a, b], always: false });
});

it('creates buffs with the properties of their type', () => {
  expect(e.stun(2).cfg).toMatchObject({ icon: 'buff-stun', prompt: true, turn: 2, always: false });
  expect(e.darkPower(3, 0.5, 0).cfg.always).toBe(true);
  expect(e.trollCurse(2, 0.1, 2).cfg.limit).toEqual({ count: 2, byType: true, global: false });
  // Checks that the key is missing, not just that its value is undefined.
  expect(e.addAtk(2, 0.1).cfg).not.toHaveProperty('limit');
  expect(e.decAtk(2, 0.1).cfg.effects).toMatchObject([{ delta: { attr: Attribute.attack, value: -0.1 } }]);
});

it('`soulHarm` is stronger if its caster has a `soulStand` buff', () => {
  // Searches nested effects for `soulHarm` buffs and lists their duration and description values.
  // It follows `effects` but not `others`, so the two branches of the outer condition are passed
  // in separately.
  const valuesOf = (effects: readonly SkillEffect[] = []): unknown[] =>
    effects.flatMap((effect) =>
      effect.type === EffectType.addBuff && effect.cfg.type === BuffType.soulHarm
        ? [effect.cfg.turn, ...effect.cfg.descValues!]
        : valuesOf('effects' in effect ? effect.effects : []),
    );
  const strike = e.soulHarmStrike(2, 0.04, 16, 0.2) as Extract<SkillEffect, { type: EffectType.ternary }>;
  expect(valuesOf(strike.others)).toEqual([2, 0.04, 16, 0.2]);
  // With `soulStand`, the three values are 1.5 times as high (0.04 becomes 0.06, 16 becomes 24),
  // but the duration stays at 2. `closeTo` allows for floating-point rounding around 0.3.
  expect(valuesOf(strike.effects)).toEqual([2, 0.06, 24, expect.closeTo(0.3)]);
});
