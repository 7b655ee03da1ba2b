/*
 * Turns attribute changes into skill effects. The functions from `attr-delta` create the change
 * for a number, and `attrEffect` wraps it in a record and marks a skill as its source. The buffs
 * in `attribute-buffs` are built from these functions, so the sign and size of a value pass
 * through unchanged.
 */
import {
  type AttrDelta,
  attackBonus,
  blockBonus,
  critBonus,
  ctrlImmunityBonus,
  damageBonus,
  defBreakBonus,
  defenseBonus,
  dmgCritBonus,
  dmgRedBonus,
  expertiseBonus,
  healBonus,
  healthBonus,
  initEnergyFlat,
  speedBonus,
  speedFlat,
} from '@/hero/attributes/attr-delta';
import { AttrSource, Attribute, EffectType as E } from '@/proto-enums';
import { flatDelta } from '@/rules/value-delta';
import type { SkillEffect } from '../effect-nodes';

/**
 * Changes an attribute. If a passive skill uses this effect directly, not in a trigger or buff, the change is
 * permanent.
 */
export const attrEffect = (delta: AttrDelta): SkillEffect => ({
  type: E.attr,
  delta: { ...delta, source: AttrSource.skill },
});

/**
 * Joins two steps: `attackBonusEffect(0.1)` first creates the change with `attackBonus(0.1)`, then
 * passes it to `attrEffect`.
 */
const effectOf = (delta: (value: number) => AttrDelta) => (value: number) => attrEffect(delta(value));
/**
 * For attributes whose flat change isn't taken from `attr-delta`: it combines the attribute with a
 * plain `flatDelta`.
 */
const flat = (attr: Attribute) => (value: number) => attrEffect({ attr, ...flatDelta(value) });

export const attackBonusEffect = effectOf(attackBonus);
export const defenseBonusEffect = effectOf(defenseBonus);
export const healthBonusEffect = effectOf(healthBonus);
export const speedBonusEffect = effectOf(speedBonus);
export const expertiseBonusEffect = effectOf(expertiseBonus);
export const blockBonusEffect = effectOf(blockBonus);
export const ctrlImmunityBonusEffect = effectOf(ctrlImmunityBonus);
export const critBonusEffect = effectOf(critBonus);
export const damageBonusEffect = effectOf(damageBonus);
export const dmgRedBonusEffect = effectOf(dmgRedBonus);
export const dmgCritBonusEffect = effectOf(dmgCritBonus);
export const defBreakBonusEffect = effectOf(defBreakBonus);
export const healBonusEffect = effectOf(healBonus);
export const speedFlatEffect = effectOf(speedFlat);
export const expertiseFlatEffect = flat(Attribute.expertise);
export const critFlatEffect = flat(Attribute.crit);
export const initEnergyFlatEffect = effectOf(initEnergyFlat);
