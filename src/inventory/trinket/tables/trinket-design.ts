import {
  type AttrDelta,
  attackFlat,
  dmgAssassinBonus,
  dmgMageBonus,
  dmgPriestBonus,
  dmgRangerBonus,
  dmgWarriorBonus,
  healthFlat,
} from '@/hero/attributes/attr-delta';
import type { FactionType } from '@/proto-enums';

type CreateDelta = (value: number) => AttrDelta;

/**
 * An attribute with its value at each level. The value 0 means that the trinket doesn't have the attribute. The last
 * value also applies to all higher levels.
 */
export type Growth = readonly [delta: CreateDelta, values: readonly number[]];

/** The attributes of one kind of trinket at all levels. */
export interface Design {
  attrs: readonly Growth[];
  /** Heroes of this faction also get `factionAttrs`. */
  faction?: FactionType;
  factionAttrs?: readonly Growth[];
}

export const growthAt = (growths: readonly Growth[] | undefined, level: number): AttrDelta[] =>
  (growths ?? []).flatMap(([delta, values]) => {
    const value = values[Math.min(level, values.length) - 1]!;
    return value ? [delta(value)] : [];
  });

/** Damage bonuses against each class, in the order of `ClassType`. */
export const CLASS_BONUSES: readonly CreateDelta[] = [
  dmgWarriorBonus,
  dmgMageBonus,
  dmgPriestBonus,
  dmgAssassinBonus,
  dmgRangerBonus,
];

/** One kind of trinket for each class, with a damage bonus against this class. */
export const againstClasses = (attr: Growth, ...bonusValues: (readonly number[])[]): Design[] =>
  CLASS_BONUSES.map((bonus, index) => ({ attrs: [attr, [bonus, bonusValues[index % bonusValues.length]!]] }));

export const attack = (...values: number[]): Growth => [attackFlat, values];
export const health = (...values: number[]): Growth => [healthFlat, values];
