import type { BuffType } from '@/proto-enums';

/** How skill texts refer to a fighter, for example as "the target". */
export type Person = 'self' | 'target' | 'them' | 'attacker' | 'ally';

export type AttributeWord =
  | 'Atk'
  | 'Block'
  | 'Crit'
  | 'CtrlImmunity'
  | 'CurrentHp'
  | 'Def'
  | 'DefBreak'
  | 'Dmg'
  | 'DmgActive'
  | 'DmgBleed'
  | 'DmgBurn'
  | 'DmgCrit'
  | 'DmgRed'
  | 'DmgToRanger'
  | 'Heal'
  | 'HealTaken'
  | 'Hit'
  | 'LostHp'
  | 'MaxHp'
  | 'Speed';

type AmountName = 'asDamage' | 'targetAtk' | 'shareOf' | 'eachBuff' | 'sureCrit' | 'pierce' | 'limit';

export type EffectClause =
  | 'damage'
  | 'moreDamage'
  | 'extraDamage'
  | 'heal'
  | 'healEachRound'
  | 'bleed'
  | 'burn'
  | 'poison'
  | 'stun'
  | 'frozen'
  | 'petrify'
  | 'silence'
  | 'lanternMark'
  | 'give'
  | 'gain'
  | 'cleanse'
  | 'cleanseControl'
  | 'cleanseSome'
  | 'dispel'
  | 'dispelSome'
  | 'spend'
  | 'layers'
  | 'energy'
  | 'gainEnergy'
  | 'loseEnergy'
  | 'revive'
  | 'reviveCharged'
  | 'stealAtk'
  | 'stealDef'
  | 'sacrifice'
  | 'counterattack';

export type EventName =
  | 'battleStart'
  | 'roundStart'
  | 'roundEnd'
  | 'hit'
  | 'basicHit'
  | 'crit'
  | 'hitTaken'
  | 'critTaken'
  | 'block'
  | 'everyBlock'
  | 'allyHits'
  | 'allyHitTaken'
  | 'anyDeath'
  | 'allyDeath'
  | 'enemyDeath'
  | 'ownDeath'
  | 'basic'
  | 'active'
  | 'allySkill'
  | 'hpBelow'
  | 'controlled';

type ConditionClause =
  | 'state'
  | 'buff'
  | 'ownBuff'
  | 'class'
  | 'hpBelow'
  | 'hpAbove'
  | 'energyAtLeast'
  | 'energyBelow'
  | 'firstRounds'
  | 'fromRound'
  | 'timesARound'
  | 'moreHp'
  | 'lessHp'
  | 'moreDamage'
  | 'once';

/**
 * Words such as `target: 'das Ziel'`. Some languages add grammatical forms, such as `'target.dat': 'dem Ziel'` for the
 * dative.
 */
type Words<Name extends string> = Readonly<Record<Name | `${Name}.${string}`, string>>;

/**
 * Patterns for changes of attributes. For example, "increase ATK by 10% and DEF by 20%" is made from `raise` ("increase
 * {changes}") and, for each attribute, `raisedAttribute` ("{attribute} by {amount}").
 */
interface ChangeClauses {
  raise: string;
  raisedAttribute: string;
  lower: string;
  loweredAttribute: string;
}

/**
 * The clauses from which the skill texts of a language are composed. English clauses start with a verb such as "deal",
 * which `joinClauses` changes to "deals".
 */
export interface SkillClauses {
  /**
   * Returns the start of a skill text, such as "<active>: ". Players see "Active Skill: ", because the tag `<active>`
   * is replaced later.
   */
  label(tag: string, id: number): string;
  /** Joins clauses that belong together: "deals damage, and stuns the target". */
  joinClauses(clauses: readonly string[]): string;
  joinSentences(all: readonly string[]): string;
  /** Returns a clause such as "have a 30% chance to do this and do that". */
  chance(percent: string, clauses: readonly string[]): string;
  /** Joins an event and conditions with their effect: "when attacked, if ..., does this". */
  consequence(ifs: readonly string[], what: string): string;
  /** Joins nouns: "this and that". */
  and(things: readonly string[]): string;
  /** Changes the complete text, for example to add a capital letter and a full stop. */
  finish(text: string): string;

  who: Words<Person>;
  attributes: Words<AttributeWord>;
  /**
   * Patterns for an attribute with its owner. For example, `target` is "the target's {what}". `group` is for several
   * fighters: "{what} of {who}" becomes "ATK of all allies".
   */
  attributeOf: Readonly<Record<Person | 'group', string>>;
  /**
   * Replaces `attributeOf` for the second and all later attributes in a list. By default, the text doesn't repeat their
   * owner: "the target's ATK and DEF".
   */
  nextAttributeOf?: Readonly<Partial<Record<Person | 'group', string>>>;
  changes: ChangeClauses;
  /** Used instead of `changes` for groups: "grant all allies 10% more ATK", not "increase own ATK by 10%". */
  groupChanges?: ChangeClauses;
  /**
   * The duration, such as " for {rounds}". It replaces `{lasting}` in a clause. Clauses without `{lasting}` have the
   * duration at the end.
   */
  lasting: string;
  atkShare: string;
  damageShare: string;
  shieldOf: string;
  amounts: Readonly<Record<AmountName, string>>;
  effects: Readonly<Record<EffectClause, string>>;
  events: Readonly<Record<EventName, string>>;
  conditions: Readonly<Record<ConditionClause, string>>;
  /** A sentence about a skill that replaces the basic attack: "Basic attack becomes: {what}". */
  becomes: string;
  /** Adjectives, such as "frozen". */
  states: Readonly<Partial<Record<keyof typeof BuffType, string>>>;
  /** Whether descriptions of the skill's buffs are shown below the skill text. Default: true. */
  buffDescs?: boolean;
}
