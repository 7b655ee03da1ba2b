/*
 * Builds the shared properties of each buff type from one compact table. A row holds only what
 * can't be derived: the class, the way of stacking and, for some types, an animation. The icon and
 * the prompt flag come from the name of the enum member, so renaming a member also changes its
 * icon and can change whether its name is shown in battle. The table class turns an enum value
 * back into that name, finds the row by it and puts the full record together.
 */
import { ConfigTable } from '@/core/config-table';
import { BuffClass, BuffStackType, BuffType } from '@/proto-enums';
import { enumValues } from '@/proto-enums/members';
import { AnimSet } from '../anim-set';

/** The properties that all buffs of a type share. */
export interface BuffTypeCfg {
  type: BuffType;
  /**
   * Spelled this way because class is a reserved word and couldn't be a variable in the
   * destructuring below.
   */
  clazz: BuffClass;
  stack: BuffStackType;
  /**
   * An icon name such as buff-shield-4 for shield4. It is derived from the enum name, and a final
   * digit gets its own hyphen.
   */
  icon: string;
  /** Whether the name of the buff appears above a fighter that receives it. */
  prompt: boolean;
  /**
   * Null for types whose row names no animation, such as petrify and the attribute buffs.
   */
  animSet: AnimSet | null;
}

/**
 * Short names keep each row on one line. These are values of BuffClass, so buff here is a class
 * and not a buff type.
 */
const { buff, debuff, hot, dot, control } = BuffClass;
const { exclusive, repeatable, override } = BuffStackType;

/**
 * The animation is optional, so a row of two items is complete.
 */
type Row = readonly [clazz: BuffClass, stack: BuffStackType, animSet?: AnimSet];

/**
 * The key type covers each member of BuffType, so a new member without a row fails to compile, and
 * so does a row whose name isn't a member. Rows are found by name, so their order has no effect.
 */
const ROWS: Readonly<Record<keyof typeof BuffType, Row>> = {
  addAtk: [buff, repeatable],
  addBlock: [buff, repeatable],
  addCrit: [buff, repeatable],
  addCtrlImmunity: [buff, repeatable],
  addDef: [buff, repeatable],
  addDefBreak: [buff, repeatable],
  addDmg: [buff, repeatable],
  addDmgActive: [buff, repeatable],
  addDmgBleed: [buff, repeatable],
  addDmgBurn: [buff, repeatable],
  addDmgCrit: [buff, repeatable],
  addDmgPoison: [buff, repeatable],
  addDmgRed: [buff, repeatable],
  addDmgToAssassin: [buff, repeatable],
  addDmgToMage: [buff, repeatable],
  addDmgToPriest: [buff, repeatable],
  addDmgToRanger: [buff, repeatable],
  addDmgToWarrior: [buff, repeatable],
  addDodge: [buff, override],
  addHeal: [buff, repeatable],
  addHealTaken: [buff, repeatable],
  addHit: [buff, repeatable],
  addSpeed: [buff, repeatable],
  balanceMark: [debuff, exclusive],
  bleed: [dot, exclusive, AnimSet.buffBleed],
  burn: [dot, exclusive, AnimSet.buffBurn],
  charging: [buff, exclusive],
  cobweb: [debuff, exclusive],
  critMark: [debuff, repeatable, AnimSet.buffCritMark],
  darkPower: [buff, repeatable],
  darkScale: [buff, repeatable],
  darkSoul: [buff, exclusive],
  dazzling: [debuff, exclusive],
  deathMark: [debuff, repeatable],
  decAtk: [debuff, exclusive],
  decBlock: [debuff, exclusive],
  decCrit: [debuff, exclusive],
  decCtrlImmunity: [debuff, exclusive],
  decDef: [debuff, exclusive],
  decDefBreak: [debuff, exclusive],
  decDmg: [debuff, exclusive],
  decDmgActive: [debuff, exclusive],
  decDmgCrit: [debuff, exclusive],
  decDmgRed: [debuff, exclusive],
  decDmgToAssassin: [debuff, exclusive],
  decDmgToMage: [debuff, exclusive],
  decDmgToPriest: [debuff, exclusive],
  decDmgToRanger: [debuff, exclusive],
  decDmgToWarrior: [debuff, exclusive],
  decHeal: [debuff, exclusive],
  decHealTaken: [debuff, exclusive],
  decHit: [debuff, exclusive],
  decSpeed: [debuff, exclusive],
  eagleMark: [debuff, repeatable],
  flameMark: [debuff, exclusive],
  freedom: [buff, exclusive],
  frozen: [control, exclusive, AnimSet.buffFrozen],
  fury: [buff, exclusive],
  hotAtk: [hot, repeatable],
  hotMaxHp: [hot, repeatable],
  inversion: [buff, repeatable],
  judgePower: [debuff, repeatable],
  judgeSeal: [debuff, exclusive],
  killing: [buff, repeatable],
  lanternMark: [buff, override, AnimSet.buffLanternMark],
  lightArrow: [buff, repeatable],
  naturePower: [buff, exclusive, AnimSet.buffResistShield],
  natureShelter: [buff, exclusive],
  petrify: [control, exclusive],
  poison: [dot, exclusive, AnimSet.buffPoison],
  polymorph: [control, exclusive],
  protect: [buff, exclusive],
  reflectShield: [buff, repeatable, AnimSet.buffReflectShield],
  resistShield: [buff, repeatable],
  revengeMark: [debuff, repeatable],
  roundMark: [dot, exclusive, AnimSet.buffRoundMark],
  seed: [control, exclusive, AnimSet.buffSeed],
  shadowAbsorb: [debuff, repeatable],
  shadowCurse: [debuff, exclusive, AnimSet.buffShadowCurse],
  shadowShelter: [buff, repeatable],
  shield: [buff, exclusive, AnimSet.buffShield],
  shield2: [buff, exclusive, AnimSet.buffShield],
  shield4: [buff, exclusive, AnimSet.buffShield],
  shrink: [debuff, exclusive],
  silence: [control, exclusive, AnimSet.buffSilence],
  soulHarm: [debuff, exclusive],
  soulStand: [buff, repeatable],
  stealAttr: [debuff, exclusive],
  stun: [control, exclusive, AnimSet.buffStun],
  submerge: [buff, exclusive],
  swapAtk: [debuff, exclusive],
  swapSpeed: [debuff, exclusive],
  taunt: [debuff, exclusive],
  tideScale: [buff, repeatable],
  tremble: [debuff, exclusive],
  trollCurse: [debuff, repeatable],
  trollMark: [debuff, exclusive, AnimSet.buffTrollMark],
  twine: [debuff, exclusive, AnimSet.buffTwine],
  weak: [debuff, exclusive],
};

/** Names of these buffs aren't shown in battle, because there are too many of them. */
const isAttributeBuff = (name: string) => /^(add|dec)[A-Z]/.test(name);

/** For example, "addDmgToMage" becomes "buff-add-dmg-to-mage". A `seed` has the icon of the buff that it turns into. */
const iconOf = (name: string) =>
  name === 'seed' ? 'buff-twine' : `buff-${name.replace(/[A-Z]|\d$/g, (sign) => `-${sign.toLowerCase()}`)}`;

/**
 * Supplies the two parts that the base table needs: the list of keys and the record for one key.
 */
export class BuffTypeTable extends ConfigTable<BuffType, BuffTypeCfg> {
  protected createKeys() {
    // The keys come from the enum and not from ROWS, because the keys of ROWS are names while
    // callers look up by enum value.
    return [...enumValues(BuffType)];
  }

  protected createConfig(type: BuffType): BuffTypeCfg {
    // Uses the reverse mapping that TypeScript gives numeric enums, from value to member name.
    // Members with string values have no such mapping, so the lookup depends on BuffType staying
    // numeric. The cast is needed because the mapping returns a plain string.
    const name = BuffType[type] as keyof typeof BuffType;
    // The default replaces the undefined of a two-item row, so animSet is null and never
    // undefined. For example, stun gets AnimSet.buffStun, and petrify gets null.
    const [clazz, stack, animSet = null] = ROWS[name];
    // The prompt is false for names such as addAtk or decSpeed, where add or dec is followed by a
    // capital letter, and true for the rest, such as stun.
    return { type, clazz, stack, icon: iconOf(name), prompt: !isAttributeBuff(name), animSet };
  }
}

/**
 * One instance for all importers. It has to come after the class, which can't be used before its
 * declaration has run.
 */
export const buffTypeTable = new BuffTypeTable();
