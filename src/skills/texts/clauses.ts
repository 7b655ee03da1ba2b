import type { BuffType } from '@/proto-enums';

/** Whom an effect reaches, when it need not be told in full. */
export type Person = 'self' | 'target' | 'them' | 'attacker' | 'ally';

export type AttributeWord =
  | 'Atk'
  | 'Block'
  | 'Crit'
  | 'CtrlImmunity'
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
  | 'Speed';

export type AmountName =
  | 'asDamage'
  | 'targetAtk'
  | 'maxHp'
  | 'lostHp'
  | 'currentHp'
  | 'eachBuff'
  | 'sureCrit'
  | 'pierce'
  | 'limit';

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

export type ConditionClause =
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
 * The clauses of which a language tells what skills do. They begin with their verb as a dictionary has it
 * ("deal {amount} to {who}"); `statement` makes "deals ..." of it, for languages that need it.
 */
export interface SkillClauses {
  statement(clause: string): string;
  /** The beginning of a sentence. */
  opening(sentence: string): string;
  /** Of whole clauses: "does this, and does that". */
  list(clauses: readonly string[]): string;
  /** Of shorter things: "this and that". */
  and(things: readonly string[]): string;
  /** Between thoughts. */
  next: string;
  who: Readonly<Record<Person, string>>;
  /** Something that belongs to somebody. */
  of: Readonly<Record<Person, string>>;
  attributes: Readonly<Record<AttributeWord, string>>;
  /** How one attribute changes, of somebody who has been named, and for somebody named with it. */
  change: string;
  gain: string;
  loss: string;
  raise: string;
  lower: string;
  raiseFor: string;
  lowerFor: string;
  lasting: string;
  atkShare: string;
  damageShare: string;
  shieldOf: string;
  amounts: Readonly<Record<AmountName, string>>;
  effects: Readonly<Record<EffectClause, string>>;
  chance: string;
  events: Readonly<Record<EventName, string>>;
  conditions: Readonly<Record<ConditionClause, string>>;
  /** After an event or a condition comes what follows from it. */
  consequence: string;
  /** As adjectives. */
  states: Readonly<Partial<Record<keyof typeof BuffType, string>>>;
}
