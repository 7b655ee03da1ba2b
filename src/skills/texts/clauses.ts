import type { BuffType } from '@/proto-enums';

/** The role that an effect reaches, when it need not be told in full. */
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
  | 'struck'
  | 'critTaken'
  | 'block'
  | 'everyBlock'
  | 'allyHits'
  | 'allyStruck'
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
 * Words by name. A slot may ask for a form, `{who.dat}`: the word for it stands under `target.dat`, and the plain
 * one serves where there is none. Each language names the forms that it needs.
 */
type Words<Name extends string> = Readonly<Record<Name | `${Name}.${string}`, string>>;

/** How attributes change. Several may change at once, each told by `gain` or `loss`. */
interface ChangeClauses {
  raise: string;
  gain: string;
  lower: string;
  loss: string;
}

/**
 * The clauses of which a language tells what skills do. They stand in the form that the language's own functions
 * below start from, such as a dictionary's: "deal {amount} to {who}".
 */
export interface SkillClauses {
  /** What the text of a hero's skill begins with, colon included; `name` is the phrase `<active>` or `<passive>`. */
  label(name: string, id: number): string;
  /** Makes statements of clauses that belong to one thought: "does this, and does that". */
  thought(clauses: readonly string[]): string;
  thoughts(all: readonly string[]): string;
  /** "have a 30% chance to do this and do that", again a clause. */
  chance(percent: string, clauses: readonly string[]): string;
  /** After an event and conditions comes what follows from them: "when attacked, if ..., does this". */
  consequence(ifs: readonly string[], what: string): string;
  /** Of things: "this and that". */
  and(things: readonly string[]): string;
  /** The last touch, after the label: a capital, a full stop, words that melt into one. */
  finish(text: string): string;

  who: Words<Person>;
  attributes: Words<AttributeWord>;
  /** An attribute with its owner; `named` is one whom this very clause tells in full, as `{who}`. */
  of: Readonly<Record<Person | 'named', string>>;
  /** Where the attributes after the first tell their owner again. */
  ofNext?: Readonly<Partial<Record<Person | 'named', string>>>;
  changes: ChangeClauses;
  /** Where it is said in another way of one told in full: "grant all allies 10% more ATK". */
  changesOfNamed?: ChangeClauses;
  /** For how long. It follows a clause, or stands where the clause has `{lasting}`. */
  lasting: string;
  atkShare: string;
  damageShare: string;
  shieldOf: string;
  amounts: Readonly<Record<AmountName, string>>;
  effects: Readonly<Record<EffectClause, string>>;
  events: Readonly<Record<EventName, string>>;
  conditions: Readonly<Record<ConditionClause, string>>;
  /** Of a skill that takes the place of the basic attack. */
  becomes: string;
  /** As adjectives. */
  states: Readonly<Partial<Record<keyof typeof BuffType, string>>>;
  /** False in a language that does not explain the buffs of a skill below its text. */
  notes?: false;
}
