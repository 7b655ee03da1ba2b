/*
 * Holds three attribute bonuses for each artifact and expands them into configs that name the tier
 * of each bonus. The tier follows from a bonus's position in its row, so the order within a row
 * matters.
 */
import { ConfigTable } from '@/core/config-table';
import {
  type AttrDelta,
  blockBonus,
  critBonus,
  damageBonus,
  defBreakBonus,
  defenseBonus,
  dmgCritBonus,
  expertiseBonus,
  speedFlat,
} from '../../attributes/attr-delta';

/** Attribute bonuses at tiers 8, 16 and 24, by artifact id. */
const ROWS: Readonly<Record<number, readonly [AttrDelta, AttrDelta, AttrDelta]>> = {
  1: [defBreakBonus(0.2), expertiseBonus(0.1), speedFlat(40)],
  2: [damageBonus(0.2), expertiseBonus(0.1), speedFlat(40)],
  3: [defenseBonus(0.2), blockBonus(0.15), speedFlat(40)],
  4: [damageBonus(0.2), expertiseBonus(0.1), speedFlat(40)],
  5: [critBonus(0.1), dmgCritBonus(0.2), speedFlat(40)],
};
const TIERS_PER_BONUS = 8;

export interface ArtifactCfg {
  id: number;
  icon: string;
  /** Each bonus applies from its tier on. */
  attrs: readonly { tier: number; attrs: readonly AttrDelta[] }[];
}

export class ArtifactConfig extends ConfigTable<number, ArtifactCfg> {
  protected createKeys() {
    // Object keys are strings, but the table is keyed by number.
    return Object.keys(ROWS).map(Number);
  }

  /**
   * Indexes 0, 1 and 2 become tiers 8, 16 and 24. Artifact 3 gets the icon `artifact-1003`.
   */
  protected createConfig(id: number): ArtifactCfg {
    return {
      id,
      icon: `artifact-${1000 + id}`,
      attrs: ROWS[id]!.map((delta, index) => ({ tier: TIERS_PER_BONUS * (index + 1), attrs: [delta] })),
    };
  }
}
