import { attackFlat, healthFlat } from '@/hero/attributes/attr-delta';
import { CLASS_BONUSES, type Design, type Growth } from './trinket-design';
import { LEGENDARY_DESIGNS } from './trinket-designs';

/** Factors for deriving the attributes of artifact trinkets from those of legendary ones. */
const GENERAL_SCALE = 1.6;
const FACTION_SCALE = 1.5;

/** Rounds percentages to 0.1 % and other values to whole numbers. */
const scaled =
  (factor: number) =>
  ([delta, values]: Growth): Growth => [
    delta,
    values.map((value) =>
      value < 1 ? Math.round(value * factor * 1000) / 1000 : Math.round(value * factor),
    ),
  ];

/**
 * Artifact is the quality above legendary. Many artifact trinkets have the same attributes as a legendary trinket, but
 * with higher values.
 */
export function deriveFromLegendary(
  attack: Growth,
  health: Growth,
  againstClass: readonly (readonly number[])[],
) {
  const toArtifact = (growth: Growth): Growth => {
    const [delta] = growth;
    if (delta === attackFlat) return attack;
    if (delta === healthFlat) return health;
    const classIndex = CLASS_BONUSES.indexOf(delta);
    return classIndex < 0
      ? scaled(GENERAL_SCALE)(growth)
      : [delta, againstClass[classIndex % againstClass.length]!];
  };
  return (...kinds: number[]): Design[] =>
    kinds.map((kind) => {
      const { attrs, faction, factionAttrs } = LEGENDARY_DESIGNS[kind - 1]!;
      return {
        attrs: attrs.map(toArtifact),
        faction,
        factionAttrs: factionAttrs?.map(scaled(FACTION_SCALE)),
      };
    });
}
