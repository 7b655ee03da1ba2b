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

type Build = (value: number) => AttrDelta;

/** An attribute by the trinket's level; the last value holds for all later levels, 0 leaves it out. */
export type Growth = readonly [delta: Build, values: readonly number[]];

/** What all levels of one kind of trinket have in common. */
export interface Design {
  attrs: readonly Growth[];
  /** Whose heroes it gives more. */
  faction?: FactionType;
  factionAttrs?: readonly Growth[];
}

export const growthAt = (growths: readonly Growth[] | undefined, level: number): AttrDelta[] =>
  (growths ?? []).flatMap(([delta, values]) => {
    const value = values[Math.min(level, values.length) - 1]!;
    return value ? [delta(value)] : [];
  });

/** Against each class. */
export const CLASS_BONUSES: readonly Build[] = [
  dmgWarriorBonus,
  dmgMageBonus,
  dmgPriestBonus,
  dmgAssassinBonus,
  dmgRangerBonus,
];

/** Five kinds, one against each class, that raise the same attribute; every other one has a rhythm of its own. */
export const againstClasses = (own: Growth, ...rhythms: (readonly number[])[]): Design[] =>
  CLASS_BONUSES.map((bonus, index) => ({ attrs: [own, [bonus, rhythms[index % rhythms.length]!]] }));

export const attack = (...values: number[]): Growth => [attackFlat, values];
export const health = (...values: number[]): Growth => [healthFlat, values];
