/*
 * Puts triggers and their conditions into words. `describeEvent` splits the conditions of a
 * trigger in two: those that `conditionWord` knows identify the event in `EVENTS`, and the rest
 * are returned in `conds`, in a form that `describeCondition` can word. The event also determines
 * who acts and who is the target, and these fighters are needed to word the remaining conditions
 * and the effects. Combinations without a clause throw an error instead of producing an incomplete
 * text.
 */
import {
  BuffClass,
  BuffType,
  CompareOp,
  EffectType,
  SkillCondType as C,
  SkillSelectorType as S,
  TriggerTiming as T,
} from '@/proto-enums';
import type { SkillCond, SkillEffect, SkillSelector } from '../effect-nodes';
import type { EventName, Person, SkillClauses } from './clauses';
import { percentValue, plainValue, argPosition } from './positions';
import { type TextFighters, SELF, createFighter, fighterOf, nextWords } from './text-fighters';
import { fill } from './words';

/**
 * Nested `and` conditions become one list: a and (b and c) gives [a, b, c]. Any other condition
 * stays whole, even if it contains further ones.
 */
export const flatConds = (cond: SkillCond): SkillCond[] =>
  cond.type === C.and ? cond.conds.flatMap(flatConds) : [cond];

/**
 * Reduces the operators to two directions. Everything except `ge` and `gt` is worded as "below" or
 * as its counterpart.
 */
const atLeast = (op: CompareOp) => op === CompareOp.ge || op === CompareOp.gt;

/** Returns an empty string for conditions that the skill's text doesn't mention. */
export function describeCondition(cond: SkillCond, fighters: TextFighters, clauses: SkillClauses): string {
  const { conditions, states } = clauses;
  const toText = (pattern: string, selector: SkillSelector, values: Record<string, string> = {}) =>
    fill(pattern, { who: nextWords(fighterOf(selector, fighters), clauses), ...values });
  switch (cond.type) {
    case C.alive:
    case C.not:
    case C.role:
    case C.prob:
      return '';
    case C.hasBuff: {
      // Only the first type is mentioned, even if the condition accepts several.
      const [type] = cond.types;
      const state = states[BuffType[type!] as keyof typeof BuffType];
      const buff = `[buff:${BuffType[type!]}]`;
      // The clause for the owner's buffs contains no person, so it is chosen before the adjectives
      // in `states` are considered.
      if (fighterOf(cond.selector, fighters).person === 'self') return fill(conditions.ownBuff, { buff });
      return state
        ? toText(conditions.state, cond.selector, { state })
        : toText(conditions.buff, cond.selector, { buff });
    }
    case C.classType:
      return fill(conditions.class, { class: `[enum:classType.${cond.classType}]` });
    case C.hpPct:
      return toText(atLeast(cond.op) ? conditions.hpAbove : conditions.hpBelow, cond.selector, {
        percent: percentValue(cond.target),
      });
    case C.hasEnergy:
      return toText(atLeast(cond.op) ? conditions.energyAtLeast : conditions.energyBelow, cond.selector, {
        number: plainValue(cond.target),
      });
    case C.round:
      // A lower bound reads like "from round 3", an upper bound like "in the first 3 rounds".
      return fill(atLeast(cond.op) ? conditions.fromRound : conditions.firstRounds, {
        number: plainValue(cond.target),
      });
    case C.trigCnt:
      return cond.perRound
        ? fill(conditions.timesARound, { number: plainValue(cond.target) })
        : conditions.once;
    case C.cmpHp:
      // The sentence is about the right side, so the comparison is turned round: if the left
      // fighter has at least as much HP, the right one is said to have less.
      return toText(atLeast(cond.op) ? conditions.lessHp : conditions.moreHp, cond.right);
    default:
      // Conditions about the event itself, such as `crit` or `basic`, also end here.
      // `describeEvent` has to remove them first.
      throw new Error(`No clause describes a condition of type ${cond.type}`);
  }
}

/**
 * Returns a keyword such as "crit" or "isActor" if the condition is about the event that a trigger reacts to. For all
 * other conditions, returns an empty string.
 */
function conditionWord(cond: SkillCond): string {
  switch (cond.type) {
    case C.role:
      // A reference to anyone but the actor or the target counts as the holder.
      return cond.ref.type === S.actor ? 'isActor' : cond.ref.type === S.target ? 'isTarget' : 'isHolder';
    case C.ally:
      return cond.selector.type === S.actor ? 'allyIsActor' : 'allyIsTarget';
    case C.enemy:
      return cond.selector.type === S.target ? 'enemyIsTarget' : '';
    case C.basic:
      return 'basic';
    case C.active:
      return 'active';
    case C.crit:
      return 'crit';
    case C.block:
      return 'block';
    case C.trigCnt:
      // With `mod`, the count means "every so many times" and belongs to the event. With other
      // operators it is a limit, which `describeCondition` words.
      return cond.op === CompareOp.mod ? 'every' : '';
    case C.buffClass:
      return cond.classes.includes(BuffClass.control) ? 'control' : '';
    default:
      return '';
  }
}

/** An event that skill texts can mention. `conditions` contains words from `conditionWord`, in alphabetical order. */
type EventRow = readonly [name: EventName, timing: T, conditions: string, actor: Person, target: Person];

/**
 * A row matches only if timing and words are exactly equal, so one word too many already prevents
 * a match. The words must be sorted as `sort` does it, and no two rows may share timing and words,
 * because `find` returns the first. The two persons say who acts and who is affected: for
 * `hitTaken`, the owner is the target and the other fighter is the attacker.
 */
const EVENTS: readonly EventRow[] = [
  ['battleStart', T.preBattle, '', 'self', 'target'],
  ['roundStart', T.preRound, '', 'self', 'target'],
  ['roundEnd', T.postRound, '', 'self', 'target'],
  ['hit', T.postDamage, 'isActor', 'self', 'target'],
  ['basicHit', T.postDamage, 'basic isActor', 'self', 'target'],
  ['crit', T.postDamage, 'crit isActor', 'self', 'target'],
  ['hitTaken', T.postDamage, 'isTarget', 'attacker', 'self'],
  ['critTaken', T.postDamage, 'crit isTarget', 'attacker', 'self'],
  ['block', T.postDamage, 'block isTarget', 'attacker', 'self'],
  ['everyBlock', T.postDamage, 'block every isTarget', 'attacker', 'self'],
  ['allyHits', T.postDamage, 'allyIsActor', 'ally', 'target'],
  ['allyHitTaken', T.postDamage, 'allyIsTarget', 'attacker', 'ally'],
  ['anyDeath', T.postDeath, '', 'attacker', 'target'],
  ['allyDeath', T.postDeath, 'allyIsTarget', 'attacker', 'target'],
  ['enemyDeath', T.postDeath, 'enemyIsTarget', 'ally', 'target'],
  ['ownDeath', T.postDeath, 'isTarget', 'attacker', 'self'],
  ['basic', T.postSkill, 'basic isActor', 'self', 'target'],
  ['active', T.postSkill, 'active isActor', 'self', 'target'],
  ['allySkill', T.postSkill, 'allyIsActor', 'ally', 'target'],
  ['hpBelow', T.hpLost, 'isTarget', 'attacker', 'self'],
  ['controlled', T.preAddBuff, 'control isHolder', 'attacker', 'self'],
];

/**
 * Returns 0 for a missing condition, so `describeEvent` can fill all placeholders without checking
 * which ones the pattern has.
 */
const numberOf = (cond?: SkillCond) => (cond && 'target' in cond ? cond.target : 0);

/**
 * The trigger split into the parts of a sentence. All parts must be used together, since `conds`
 * and `effects` refer to persons that only `fighters` explains.
 */
interface SkillEvent {
  /** The words for the event, such as "when attacked". */
  when: string;
  fighters: TextFighters;
  /** Additional conditions, such as "if the target is burning". */
  conds: SkillCond[];
  /**
   * The effects without the condition around them, because `when` and `conds` already express it.
   */
  effects: readonly SkillEffect[];
}

export function describeEvent(
  timing: T,
  effects: readonly SkillEffect[],
  { events }: SkillClauses,
): SkillEvent {
  const [only] = effects;
  // Only a single condition without an "else" branch can move into the "when" part. Otherwise it
  // stays among the effects and `words` is empty, which matches only events without conditions,
  // such as `roundStart`.
  const conditional = effects.length === 1 && only?.type === EffectType.ternary && !only.others ? only : null;
  const all = conditional ? flatConds(conditional.cond) : [];
  const parts = all.filter((cond) => conditionWord(cond));
  // Example: after damage, the conditions `crit`, "the actor is the owner" and `hasBuff` give the
  // words "crit isActor". That selects the event `crit`, and `hasBuff` remains in `conds`.
  const words = parts.map(conditionWord).sort().join(' ');
  const known = EVENTS.find(([, time, conditions]) => time === timing && conditions === words);
  if (!known) throw new Error(`No clause describes the event ${timing} with the conditions "${words}"`);
  const [name, , , actor, target] = known;
  // When HP is lost, the threshold is part of the event, as in "when HP falls below 50%". It has
  // no word in `EVENTS`, so it is found separately and must be kept out of `conds`.
  const health = timing === T.hpLost ? all.find((cond) => cond.type === C.hpPct) : undefined;
  const every = all.find((cond) => cond.type === C.trigCnt && cond.op === CompareOp.mod);
  // `conds` leaves out what `when` already says. For an event with an HP threshold, the trigger
  // count is dropped too, so the text doesn't mention how often it can happen.
  return {
    when: fill(events[name], {
      percent: percentValue(numberOf(health)),
      blocks: `<blocks:${argPosition(numberOf(every))}>`,
    }),
    fighters: { subject: SELF, actor: createFighter(actor), target: createFighter(target) },
    conds: all.filter(
      (cond) => !parts.includes(cond) && cond !== health && !(health && cond.type === C.trigCnt),
    ),
    effects: conditional ? conditional.effects : effects,
  };
}
