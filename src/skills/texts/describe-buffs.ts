/*
 * Describes the buffs that a skill applies. Buffs that change attributes take their own path:
 * `leadingChanges` collects those that fit into one clause and `describeChanges` words them
 * together. Other buffs go through `describeBuff`, which picks the most specific clause available.
 * Both paths end in `addDuration`, so the duration is worded in one place. `buffsToDescribe` is
 * separate from this and collects the configs of the buffs that need an explanation of their own.
 */
import { Attribute, BuffClass, BuffType, EffectType as E, ValueDeltaType } from '@/proto-enums';
import type { BuffCfg, SkillEffect, AmountFormula } from '../effect-nodes';
import { REST_OF_BATTLE } from '../effects';
import type { AttributeWord, EffectClause, SkillClauses } from './clauses';
import { fillAttribute, describeAmount, describePlainAmount } from './describe-amounts';
import { percentValue, plainValue, roundsValue } from './positions';
import { type TextFighter, SELF, nextWords } from './text-fighters';
import { fill } from './words';

/** Adds the duration to a clause, unless the buff lasts until the end of the battle. */
export function addDuration(clause: string, rounds: number, clauses: SkillClauses) {
  const time = rounds === REST_OF_BATTLE ? '' : fill(clauses.lasting, { rounds: roundsValue(rounds) });
  // The clauses are filled without a value for `lasting`, so the placeholder can still be there at
  // this point. For the rest of the battle, `time` is empty, which removes the placeholder and
  // adds nothing.
  return clause.includes('{lasting}') ? clause.replace('{lasting}', time) : clause + time;
}

/**
 * One attribute change, reduced to what a clause needs. `amount` is already formatted and has no
 * sign, because `falls` holds the direction.
 */
interface Change {
  word: AttributeWord;
  amount: string;
  falls: boolean;
  rounds: number;
}

/** Returns null unless the effect is a buff that raises or lowers an attribute. */
function changeOf(effect?: SkillEffect): Change | null {
  if (effect?.type !== E.addBuff) return null;
  const { type, turn, effects = [] } = effect.cfg;
  const name = BuffType[type];
  // The name of the buff type decides whether this is an attribute change and in which direction.
  // The capital letter after the prefix marks the start of the attribute.
  if (!/^(add|dec)[A-Z]/.test(name)) return null;
  const [first] = effects;
  // The change may depend on a condition inside the buff. Then the first effect of the "then"
  // branch supplies the amount.
  const attr = first?.type === E.ternary ? first.effects[0] : first;
  if (attr?.type !== E.attr) return null;
  const { type: kind, value } = attr.delta;
  // A name such as `addAtk` gives the word `Atk`. The cast isn't checked, so the rest of the name
  // must be an `AttributeWord`. For a `dec` buff with the value -0.2, `amount` is made from 0.2
  // and `falls` is true.
  return {
    word: name.slice(3) as AttributeWord,
    amount: kind === ValueDeltaType.flat ? plainValue(Math.abs(value)) : percentValue(Math.abs(value)),
    falls: name.startsWith('dec'),
    rounds: turn,
  };
}

/**
 * A clause has one verb and one duration, so both must agree.
 */
const fitsIntoSameClause = (one: Change, other: Change) =>
  one.falls === other.falls && one.rounds === other.rounds;

/**
 * Returns the attribute changes at the start of `effects` that can be described together, as in "increase ATK by 10%
 * and DEF by 20% for 2 rounds".
 */
export function leadingChanges(effects: readonly SkillEffect[]): Change[] {
  const changes: Change[] = [];
  for (const effect of effects) {
    const change = changeOf(effect);
    // The first change is compared with itself and therefore fits. Stopping at the first effect
    // that doesn't fit keeps the result a gapless start of `effects`, so its length tells how many
    // effects it covers.
    if (!change || !fitsIntoSameClause(change, changes[0] ?? change)) break;
    changes.push(change);
  }
  return changes;
}

export function describeChanges(changes: readonly Change[], fighter: TextFighter, clauses: SkillClauses) {
  const { attributeOf, nextAttributeOf, changes: usual, groupChanges } = clauses;
  // `changes` must not be empty. The first element speaks for all, which holds for lists from
  // `leadingChanges`.
  const { falls, rounds } = changes[0]!;
  const owner = fighter.phrase ? 'group' : fighter.person;
  const words = (fighter.phrase && groupChanges) || usual;
  const who = nextWords(fighter, clauses);
  const parts = changes.map(({ word, amount }, index) => {
    // Only the first attribute names its owner, unless the language has a pattern for the later
    // ones. With "the target's {what}", two changes give "the target's ATK" and then just "DEF".
    const pattern = index ? (nextAttributeOf?.[owner] ?? '{what}') : attributeOf[owner];
    const attribute = fillAttribute(word, pattern, clauses, { who, amount });
    return fill(falls ? words.loweredAttribute : words.raisedAttribute, { amount, attribute });
  });
  const clause = fill(falls ? words.lower : words.raise, { who, changes: clauses.and(parts) });
  return addDuration(clause, rounds, clauses);
}

/** Special clauses for some buffs, such as "freeze the target" instead of "apply Frozen to the target". */
const SPECIAL_CLAUSES: Partial<Record<BuffType, EffectClause>> = {
  [BuffType.stun]: 'stun',
  [BuffType.frozen]: 'frozen',
  [BuffType.petrify]: 'petrify',
  [BuffType.silence]: 'silence',
  [BuffType.lanternMark]: 'lanternMark',
};
const EACH_ROUND: Partial<Record<BuffType, EffectClause>> = {
  [BuffType.bleed]: 'bleed',
  [BuffType.burn]: 'burn',
  [BuffType.poison]: 'poison',
};

/**
 * The recursive calls share `found`, so a type is kept once across all levels, in the order in
 * which the types are first met.
 */
export function buffsToDescribe(effects: readonly SkillEffect[], found = new Map<BuffType, BuffCfg>()) {
  for (const effect of effects) {
    if (effect.type === E.addBuff) {
      const { cfg } = effect;
      // A buff with `descValues` null gets no description itself, but the buffs inside it are
      // still visited.
      if (cfg.descValues !== null && !found.has(cfg.type)) found.set(cfg.type, cfg);
      buffsToDescribe(cfg.effects ?? [], found);
    }
    // Visit the "else" branch first: it has the normal values, and only the first buff of each type is kept.
    if (effect.type === E.ternary) buffsToDescribe(effect.others ?? [], found);
    // For a condition, this is the "then" branch. Its buffs are added only if the "else" branch
    // had none of the same type.
    if ('effects' in effect) buffsToDescribe(effect.effects, found);
  }
  return found;
}

/** Finds the damage or healing of a buff in its effects. */
const formulaOf = (effects: readonly SkillEffect[] = []): AmountFormula | undefined => {
  // Searches depth first and returns the first match. In a condition it looks only at the "then"
  // branch, and it doesn't enter buffs that are added by the buff.
  for (const effect of effects) {
    if (effect.type === E.damage || effect.type === E.heal) return effect.request;
    const inner = 'effects' in effect ? formulaOf(effect.effects) : undefined;
    if (inner) return inner;
  }
  return undefined;
};

/** The name of a buff. Some shields also mention the amount of damage that they absorb. */
function nameOf({ type, factor = 0 }: BuffCfg, { atkShare, damageShare, shieldOf }: SkillClauses) {
  const buff = `[buff:${BuffType[type]}]`;
  // Just these two shield types have an amount that is a share, one of the attack and one of the
  // damage. `factor` is that share.
  const share = type === BuffType.shield2 ? atkShare : type === BuffType.shield4 ? damageShare : null;
  return share ? fill(shieldOf, { buff, amount: fill(share, { percent: percentValue(factor) }) }) : buff;
}

/**
 * Tries the clauses from specific to general: damage each round, healing each round, stolen
 * attributes, special verbs, and finally the name of the buff. Buffs of the first two kinds must
 * contain a damage or heal effect, because its formula is used without a check.
 */
const describeWithoutDuration = (cfg: BuffCfg, fighter: TextFighter, clauses: SkillClauses): string => {
  const { effects: words } = clauses;
  const each = EACH_ROUND[cfg.type];
  if (each) {
    const amount = describePlainAmount(formulaOf(cfg.effects)!);
    return fill(words[each], { amount, who: nextWords(fighter, clauses) });
  }
  if (cfg.clazz === BuffClass.hot) {
    // Without the limit, `describeAmount` returns only the amount, which then fits into the clause
    // for healing each round.
    const formula = { ...formulaOf(cfg.effects)!, valueLimit: null };
    const who = nextWords(fighter, clauses);
    // The bearer of the buff is both subject and target, while the skill's owner is the actor. So
    // a share of health is attributed to whichever of them the value refers to.
    const amount = describeAmount(formula, { subject: fighter, actor: SELF, target: fighter }, clauses, true);
    return fill(words.healEachRound, { who, amount });
  }
  const [steal] = cfg.effects ?? [];
  if (steal?.type === E.stealAttr) {
    const { attr, delta } = steal.sourceGetter;
    // Any stolen attribute other than the attack is worded as defence.
    const clause = attr === Attribute.attack ? words.stealAtk : words.stealDef;
    return fill(clause, { who: nextWords(fighter, clauses), percent: percentValue(delta!.value) });
  }
  const special = SPECIAL_CLAUSES[cfg.type];
  if (special) return fill(words[special], { who: nextWords(fighter, clauses) });
  const buff = nameOf(cfg, clauses);
  // The owner of the skill "gains" a buff, so that clause needs no name for the receiver.
  return fighter.person === 'self'
    ? fill(words.gain, { buff })
    : fill(words.give, { buff, who: nextWords(fighter, clauses) });
};

export const describeBuff = (cfg: BuffCfg, fighter: TextFighter, clauses: SkillClauses) =>
  addDuration(describeWithoutDuration(cfg, fighter, clauses), cfg.turn, clauses);
