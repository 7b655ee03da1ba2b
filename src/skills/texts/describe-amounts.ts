/*
 * Turns the formula of a damage or healing effect into a phrase. `describeAmount` goes through the
 * getters in order, skips the standard ones and joins the others to one text, while
 * `describePlainAmount` returns just one number for clauses that have their own wording.
 * `fillAttribute` returns a function instead of a string, so that the grammatical form can be
 * chosen when the surrounding pattern is filled.
 */
import { Attribute, SkillValueType as V } from '@/proto-enums';
import type { AmountFormula, SkillValue } from '../effect-nodes';
import { DAMAGE_GETTERS, HEAL_GETTERS } from '../effects';
import type { AttributeWord, SkillClauses } from './clauses';
import { percentValue, plainValue, argPosition } from './positions';
import { type TextFighters, fighterOf } from './text-fighters';
import { type Inflected, type Values, fill, wordOf } from './words';

const HEALTH: Partial<Record<V, AttributeWord>> = {
  [V.hpMax]: 'MaxHp',
  [V.hpLost]: 'LostHp',
  [V.hpNow]: 'CurrentHp',
};

/**
 * `includes` compares objects by identity, so a getter counts as standard only if it is the same
 * object as in these lists. An equal copy would be described as an additional amount.
 */
const isStandard = (value: SkillValue) => DAMAGE_GETTERS.includes(value) || HEAL_GETTERS.includes(value);

/** Whether the damage only depends on attributes, such as the attack. */
export const isPlainHit = ({ getters }: AmountFormula) =>
  getters.every((value) => isStandard(value) || value.type === V.select);

/** Inserts the name of an attribute into `pattern`: "the target's {what}" becomes "the target's DEF". */
export const fillAttribute =
  (word: AttributeWord, pattern: string, { attributes }: SkillClauses, values?: Values): Inflected =>
  (form) =>
    fill(pattern, { amount: '', ...values, what: (innerForm) => wordOf(attributes, word, innerForm, form) });

/** Describes damage or healing, such as "125% ATK DMG". */
export function describeAmount(
  request: AmountFormula,
  fighters: TextFighters,
  clauses: SkillClauses,
  healing: boolean,
) {
  const { amounts } = clauses;
  let text = '';
  // Later amounts are joined to the whole text so far. If the text is still empty, the new amount
  // simply becomes the text.
  const add = (amount: string) => {
    text = text ? clauses.and([text, amount]) : amount;
  };
  for (const value of request.getters) {
    if (isStandard(value)) continue;
    // A getter without a `delta` counts with the factor 1.
    const number = value.delta?.value ?? 1;
    if (value.type === V.select) {
      // Checks whether the value belongs to the very fighter object that `fighters` holds as
      // target. Healing never takes this branch.
      const byTarget = !healing && fighterOf(value.ref, fighters) === fighters.target;
      if (byTarget) add(fill(amounts.targetAtk, { percent: percentValue(number) }));
      else if (healing) add(fill(clauses.atkShare, { percent: percentValue(number) }));
      else add(argPosition(number) ? `<atkDamage:${argPosition(number)}>` : '');
    } else if (value.type === V.constant) {
      // True damage is one more amount in the list. The other constants wrap the text collected so
      // far, so they affect only the getters before them.
      if (value.attr === Attribute.damage) add(`<trueDamage:${argPosition(number)}>`);
      else text = fill(value.attr === Attribute.crit ? amounts.sureCrit : amounts.pierce, { amount: text });
    } else if (value.type === V.buffTypeCnt) {
      add(fill(amounts.eachBuff, { percent: percentValue(number) }));
    } else if (value.type === V.damage) {
      add(fill(clauses.damageShare, { percent: percentValue(number) }));
    } else {
      const health = HEALTH[value.type];
      if (!health) throw new Error(`No clause describes an amount by value ${value.type}`);
      // Values without a `ref` are described as those of the skill's owner.
      const whose = 'ref' in value ? fighterOf(value.ref, fighters).person : 'self';
      const what = fillAttribute(health, clauses.attributeOf[whose], clauses);
      const share = fill(amounts.shareOf, { percent: percentValue(number), what });
      // Healing names the bare share, such as a part of the maximum HP, while damage needs words
      // that say it is dealt as damage.
      add(healing ? share : fill(amounts.asDamage, { amount: share }));
    }
  }
  // The limit comes last because it wraps the finished text. It is left out if there is none or if
  // `argPosition` finds no position for it.
  const limit = request.valueLimit?.delta?.value;
  return limit !== undefined && argPosition(limit)
    ? fill(amounts.limit, { amount: text, times: `<times:${argPosition(limit)}>` })
    : text;
}

/** Returns only the number, for clauses that already name the type of damage. */
export function describePlainAmount({ getters }: AmountFormula) {
  // Only the first getter that isn't standard counts. If there is none, the number is 1 and is
  // written as a percentage.
  const value = getters.find((getter) => !isStandard(getter));
  const number = value?.delta?.value ?? 1;
  return value?.type === V.constant ? plainValue(number) : percentValue(number);
}
