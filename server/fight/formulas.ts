/*
 * Turns the formula of a skill effect into an amount of damage or healing. The getters of a
 * formula are first read from the fighters and sorted into attributes, flat amounts and bonuses.
 * The damage and healing functions then combine these with the fighters' own attributes, apply the
 * limit and round the result. Nothing here changes a fighter's health; applying the amount is left
 * to the caller.
 */
import { resolve } from '@/core/container';
import { FactionCounterConfig } from '@/hero/tables/faction-counters';
import { Attribute, BuffType, ClassType, SkillValueType as V, ValueDeltaType } from '@/proto-enums';
import type { AmountFormula, SkillValue } from '@/skills/effect-nodes';
import { isCondMet } from './conditions';
import type { Hit, EffectContext } from './effect-context';
import type { Fight } from './fight';
import type { Fighter } from './fighter';
import { findFighter } from './selectors';

/**
 * Damage per point of attack against an enemy without defense, by the attacker's star. With these values, a battle
 * between equal teams lasts about seven rounds.
 */
const DAMAGE_PER_ATTACK_POINT = [1.9, 5, 7.4, 9, 9.5, 10, 9, 8.2, 7.5, 6.8];
/**
 * Stars start at 1. Stars above 10 use the last entry: star 12 reads index 9, which is 6.8.
 */
const damagePerAttackPoint = ({ setup: { cfg } }: Fighter) =>
  DAMAGE_PER_ATTACK_POINT[Math.min(cfg.star, DAMAGE_PER_ATTACK_POINT.length) - 1]!;

const BASE_CRIT = 0.05;
const BASE_BLOCK = 0.05;
const CRIT_FACTOR = 1.5;
const BLOCKED_SHARE = 0.6;
/**
 * The bonus share and the received share each have this floor, so together they can't reduce
 * damage below 0.2 * 0.2 = 4 %.
 */
const LEAST_SHARE = 0.2;
/**
 * Extra damage to weakened fighters. The game's texts say 50 %, so this is used instead of the different number in the
 * effect of `weak`.
 */
const WEAK_BONUS = 0.5;

const { damage, heal, attack, defense, defBreak, crit, critResist, dmgCrit, expertise, block, dmgRed } =
  Attribute;

const DAMAGE_TO: Readonly<Record<ClassType, Attribute>> = {
  [ClassType.warrior]: Attribute.dmgWarrior,
  [ClassType.mage]: Attribute.dmgMage,
  [ClassType.priest]: Attribute.dmgPriest,
  [ClassType.assassin]: Attribute.dmgAssassin,
  [ClassType.ranger]: Attribute.dmgRanger,
};

interface Inputs {
  attrs: Map<Attribute, number>;
  /** Damage or healing that is independent of attack and defense. */
  flat: number;
  /** Extra damage from energy or buffs, as a share of the `attack` attribute. */
  bonus: number;
}

function readValue(fight: Fight, context: EffectContext, value: SkillValue): number {
  const scale = value.delta?.type === ValueDeltaType.scale ? value.delta.value : 1;
  // Values without a reference to a fighter are either the damage of the hit that caused this
  // effect, or a constant. Without such a hit, the damage is 0.
  if (!('ref' in value))
    return value.type === V.damage ? (context.hit?.value ?? 0) * scale : value.delta.value;
  const fighter = findFighter(context, value.ref);
  if (!fighter) return 0;
  // Conditions are checked from the view of the fighter whose attribute is read, not of the
  // context's subject.
  const conditional = (cond: Parameters<typeof isCondMet>[2]) =>
    isCondMet(fight, { ...context, subject: fighter }, cond);
  switch (value.type) {
    case V.select:
      return fighter.attr(value.attr, conditional) * scale;
    case V.energy:
      return fighter.energy * scale;
    case V.hpLost:
      return (fighter.maxHealth - fighter.health) * scale;
    case V.hpMax:
      return fighter.maxHealth * scale;
    case V.hpNow:
      // Health can be negative after a fatal hit, which would otherwise turn the amount negative.
      return Math.max(0, fighter.health) * scale;
    case V.buffTypeCnt:
      return fighter.buffs.filter(({ cfg }) => value.types.includes(cfg.type)).length * scale;
    case V.buffClassCnt:
      return fighter.buffs.filter(({ cfg }) => value.classes.includes(cfg.clazz)).length * scale;
    default:
      return 0;
  }
}

const BONUS_TYPES: ReadonlySet<V> = new Set([V.buffClassCnt, V.buffTypeCnt, V.energy]);
const FLAT_TYPES: ReadonlySet<V> = new Set([V.damage, V.hpLost, V.hpMax, V.hpNow]);

/**
 * Sorts each value by its attribute and type. For the damage attribute, 10 % of a maximum health
 * of 2000 adds 200 to `flat`, and a buff count adds to `bonus`. Everything else is summed by
 * attribute, so two getters of the same attribute add up.
 */
function readInputs(fight: Fight, context: EffectContext, { getters }: AmountFormula): Inputs {
  const inputs: Inputs = { attrs: new Map(), flat: 0, bonus: 0 };
  for (const getter of getters) {
    const value = readValue(fight, context, getter);
    const isAmount = getter.attr === damage || getter.attr === heal;
    if (isAmount && (FLAT_TYPES.has(getter.type) || getter.delta?.type === ValueDeltaType.flat))
      inputs.flat += value;
    else if (isAmount && BONUS_TYPES.has(getter.type)) inputs.bonus += value;
    else inputs.attrs.set(getter.attr, (inputs.attrs.get(getter.attr) ?? 0) + value);
  }
  return inputs;
}

/** The damage bonus from marks on the target, minus the penalty of a curse on the attacker. */
function markBonus(actor: Fighter, target: Fighter) {
  let share = 0;
  // Each mark adds its factor, but its limit caps the sum so far. Three marks with factor 0.15 and
  // limit 0.4 give 0.15, 0.3 and then 0.4. Kept apart from `share` so that the limit doesn't cut
  // the other bonuses.
  let eagleBonus = 0;
  for (const { cfg, source } of target.buffs) {
    if (cfg.type === BuffType.eagleMark)
      eagleBonus = Math.min(eagleBonus + (cfg.factor ?? 0), cfg.dmgLimit ?? 1);
    if (cfg.type === BuffType.weak) share += WEAK_BONUS;
    if (cfg.type === BuffType.trollMark && source === actor) share += cfg.factor ?? 0.2;
  }
  // The reverse direction: the curse is on the attacker and only counts against the fighter that
  // cast it.
  for (const { cfg, source } of actor.buffs)
    if (cfg.type === BuffType.trollCurse && source === target) share -= cfg.factor ?? 0.1;
  return share + eagleBonus;
}

/**
 * Undefined if the actor's faction has no advantage over the target's; the caller then adds 0.
 */
const factionCounterOf = (actor: Fighter, target: Fighter) =>
  resolve(FactionCounterConfig).cfgs.find(
    ({ faction, target: weaker }) =>
      faction === actor.setup.cfg.faction && weaker === target.setup.cfg.faction,
  );

/** Returns the maximum damage or healing. */
export const limitOf = (fight: Fight, context: EffectContext, maxAttackPoints?: SkillValue | null) =>
  maxAttackPoints
    ? readValue(fight, context, maxAttackPoints) * damagePerAttackPoint(context.actor)
    : Infinity;

/** The damage before shields absorb some of it. */
export function damageOf(fight: Fight, context: EffectContext, formula: AmountFormula): Hit {
  const { actor, target } = context;
  const { attrs, flat, bonus } = readInputs(fight, context, formula);
  const read = (attr: Attribute) => attrs.get(attr) ?? 0;
  // A formula that reads no attributes ignores defense, critical hits, blocks and variation. Its
  // result can be 0, while other damage is at least 1.
  const trueDamage = !attrs.size;
  if (trueDamage) return { value: Math.round(flat), crit: false, blocked: false };

  const counter = factionCounterOf(actor, target);
  const strength = actor.attr(attack);
  // Defense 500 with a defense break of 0.2 leaves 400. Against 1600 attack, 1600 / 2000 = 80 % of
  // the damage gets through. The `|| 1` avoids dividing 0 by 0.
  const armor = Math.max(0, read(defense) * (1 - read(defBreak)));
  const penetration = strength / (strength + armor || 1);
  // If the formula reads attack, the bonus increases it: 1200 with a bonus of 0.3 gives 1560.
  // Otherwise the bonus alone counts, as a share of the actor's attack: 0.3 of 1000 gives 300.
  const attackPoints = attrs.has(attack) ? read(attack) * (1 + bonus) : strength * bonus;

  const isCrit = fight.random.chance(BASE_CRIT + read(crit) - read(critResist));
  const blockReduction = read(expertise) + (counter?.expertise.value ?? 0);
  const blocked = fight.random.chance(BASE_BLOCK + read(block) - blockReduction);
  const receivedBonus = target.receivedBonus(damage, (cond) =>
    isCondMet(fight, { ...context, subject: target }, cond),
  );
  // These bonuses are added, not multiplied: 0.2, 0.1 and 0.25 give 1.55.
  const share =
    1 +
    read(damage) +
    receivedBonus +
    actor.attr(DAMAGE_TO[target.setup.cfg.classType]) +
    (counter?.damage.value ?? 0) +
    markBonus(actor, target);
  const receivedShare = 1 - target.attr(dmgRed);
  // Fractions from 0 to 1 give a factor from 0.95 to 1.05.
  const variation = 0.95 + fight.random.fraction() / 10;

  // The limit applies before the factors, so a critical hit can exceed it. 5000 points limited to
  // 3000 become 4500 with a factor of 1.5, and 2700 if the hit is also blocked.
  const value =
    Math.min(
      attackPoints * damagePerAttackPoint(actor) * penetration + flat,
      limitOf(fight, context, formula.valueLimit),
    ) *
    Math.max(LEAST_SHARE, share) *
    Math.max(LEAST_SHARE, receivedShare) *
    (isCrit ? CRIT_FACTOR + read(dmgCrit) : 1) *
    (blocked ? BLOCKED_SHARE : 1) *
    variation;
  return { value: Math.max(1, Math.round(value)), crit: isCrit, blocked };
}

/** The result can exceed the health that the target has lost. */
export function healingOf(fight: Fight, context: EffectContext, formula: AmountFormula) {
  const { attrs, flat } = readInputs(fight, context, formula);
  const { target } = context;
  const receivedBonus = target.receivedBonus(heal, (cond) =>
    isCondMet(fight, { ...context, subject: target }, cond),
  );
  // Healing uses the same scale per attack point as damage, but no defense, critical hits or
  // variation.
  const amount = Math.min(
    (attrs.get(attack) ?? 0) * damagePerAttackPoint(context.actor) + flat,
    limitOf(fight, context, formula.valueLimit),
  );
  // Penalties of more than 100 % give 0 instead of negative healing.
  return Math.max(0, Math.round(amount * Math.max(0, 1 + (attrs.get(heal) ?? 0) + receivedBonus)));
}
