/*
 * Words the damage or healing of a skill request. `tellAmount` goes through the getters in order,
 * skips the standard ones, and lets each other one extend or wrap what is told so far; a limit
 * comes last. A value type without a clause causes an error.
 */
import { Attribute, SkillValueType as V } from '@/proto-enums';
import type { SkillRequest, SkillValue } from '../effect-nodes';
import { DAMAGE_GETTERS, HEAL_GETTERS } from '../effects';
import type { AmountName, SkillClauses } from './clauses';
import { type Cast, figureOf, fill } from './people';
import { percentValue, plainValue, positionOf } from './positions';

const SHARES: Partial<Record<V, AmountName>> = {
  [V.hpMax]: 'maxHp',
  [V.hpLost]: 'lostHp',
  [V.hpNow]: 'currentHp',
  [V.buffTypeCnt]: 'eachBuff',
};

const isHealth = (type: V) => type === V.hpMax || type === V.hpLost || type === V.hpNow;
/**
 * `includes` compares object references, so a copy of a standard getter would not count as
 * standard.
 */
const isStandard = (value: SkillValue) => DAMAGE_GETTERS.includes(value) || HEAL_GETTERS.includes(value);

/** By the attack alone. */
export const isPlainBlow = ({ getters }: SkillRequest) =>
  getters.every((value) => isStandard(value) || value.type === V.select);

/** "125% ATK DMG"; how much one request of damage or healing comes to. */
export function tellAmount(request: SkillRequest, cast: Cast, clauses: SkillClauses, healing: boolean) {
  const { amounts, of } = clauses;
  let told = '';
  const add = (amount: string) => {
    told = told ? clauses.and([told, amount]) : amount;
  };
  for (const value of request.getters) {
    if (isStandard(value)) continue;
    const number = value.delta?.value ?? 1;
    if (value.type === V.select) {
      const byTarget = !healing && figureOf(value.ref, cast) === cast.target;
      if (byTarget) add(fill(amounts.targetAtk, { percent: percentValue(number) }));
      else if (healing) add(fill(clauses.atkShare, { percent: percentValue(number) }));
      else add(positionOf(number) ? `<atkDamage:${positionOf(number)}>` : '');
    } else if (value.type === V.constant) {
      // Critical and piercing constants add no amount of their own. They wrap what is told so far,
      // so the order of the getters matters.
      if (value.attr === Attribute.damage) add(`<trueDamage:${positionOf(number)}>`);
      else told = fill(value.attr === Attribute.crit ? amounts.sureCrit : amounts.pierce, { amount: told });
    } else if (value.type === V.damage) {
      add(fill(clauses.damageShare, { percent: percentValue(number) }));
    } else {
      const share = SHARES[value.type];
      if (!share) throw new Error(`No clause tells an amount by value ${value.type}`);
      const whose = 'ref' in value ? figureOf(value.ref, cast).person : 'self';
      // `|` marks where the words for the owner go. A pattern such as `{percent} of {of}max HP`
      // gives `[percent:{2}] of |max HP` for the second argument, and `max HP` then becomes
      // `{what}` in the pattern for `whose`. Without a mark, the text is used as it is.
      const what = fill(amounts[share], { percent: percentValue(number), of: '|' });
      const [before, owned = ''] = what.split('|');
      const told = what.includes('|') ? before + fill(of[whose], { what: owned }) : what;
      add(!healing && isHealth(value.type) ? fill(amounts.asDamage, { amount: told }) : told);
    }
  }
  // A limit is told only if it is an argument of the skill; a fixed one is left out.
  const limit = request.valueLimit?.delta?.value;
  return limit !== undefined && positionOf(limit)
    ? told + fill(amounts.limit, { times: `<times:${positionOf(limit)}>` })
    : told;
}

/** What a buff deals round by round, whose kind of damage is told beside it. */
export function tellPlainAmount({ getters }: SkillRequest) {
  // Only the first getter that is not standard counts. For the third argument, a constant gives
  // `{3}` and another type gives `[percent:{3}]`.
  const value = getters.find((getter) => !isStandard(getter));
  const number = value?.delta?.value ?? 1;
  return value?.type === V.constant ? plainValue(number) : percentValue(number);
}
