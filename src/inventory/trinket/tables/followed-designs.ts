import { attackFlat, healthFlat } from '@/hero/attributes/attr-delta';
import { CLASS_BONUSES, type Design, type Growth } from './trinket-design';
import { LEGENDARY_DESIGNS } from './trinket-designs';

/**
 * How far artifacts surpass legendary trinkets: in what they give every hero, and in what heroes of one
 * faction get.
 */
const OWN_SCALE = 1.6;
const FACTION_SCALE = 1.5;

/** Shares to a tenth of a per cent, amounts to the whole. */
const scaled =
  (factor: number) =>
  ([delta, values]: Growth): Growth => [
    delta,
    values.map((value) =>
      value < 1 ? Math.round(value * factor * 1000) / 1000 : Math.round(value * factor),
    ),
  ];

/**
 * Artifact kinds without values of their own: each is a legendary one, by its kind, lifted to the artifacts'
 * height. Attack, health and the bonus against a class are those of the settled artifacts.
 */
export function followLegendary(
  attack: Growth,
  health: Growth,
  againstClass: readonly (readonly number[])[],
) {
  const lift = (growth: Growth): Growth => {
    const [delta] = growth;
    if (delta === attackFlat) return attack;
    if (delta === healthFlat) return health;
    const classIndex = CLASS_BONUSES.indexOf(delta);
    return classIndex < 0
      ? scaled(OWN_SCALE)(growth)
      : [delta, againstClass[classIndex % againstClass.length]!];
  };
  return (...kinds: number[]): Design[] =>
    kinds.map((kind) => {
      const { attrs, faction, factionAttrs } = LEGENDARY_DESIGNS[kind - 1]!;
      return { attrs: attrs.map(lift), faction, factionAttrs: factionAttrs?.map(scaled(FACTION_SCALE)) };
    });
}
