import { DEMON_AND_NATURE } from './looks-demon-nature.mjs';
import { SHADOW_AND_LIGHT } from './looks-shadow-light.mjs';
import { UNDEAD_AND_ARCANE } from './looks-undead-arcane.mjs';

/**
 * The look of each hero by id. For a new hero, copy the entry of a similar hero and change its fields:
 *
 * - `kind` is a creature from `../creatures`. Without it, the hero has a human head from `face.mjs`.
 * - `hair`, `headgear`, `back` and `marks` have shapes from `hair.mjs`, `gear.mjs` and `face.mjs`, followed by their
 *   colors.
 * - `body` is from `bodies.mjs`.
 * - `weapons` have an icon of game-icons.net, its colors and a place.
 * - `skills` have a set of colors from `../kinds/skill.mjs` and an icon of game-icons.net. The active skill is first.
 *
 * Colors are names from `../engine/colors.mjs` or #rrggbb. If a word is unknown, `npm run art` lists the known ones.
 */
const LOOKS = { ...UNDEAD_AND_ARCANE, ...DEMON_AND_NATURE, ...SHADOW_AND_LIGHT };
const FILES = ['undead-arcane', 'demon-nature', 'shadow-light'];

/** Returns where a hero's look is defined, for error messages. */
export const sourceOf = (id) =>
  `tools/art/heroes/looks-${FILES[Math.floor((id / 1000 - 1) / 2)]}.mjs: hero ${id}`;

export function lookOf(id) {
  if (!LOOKS[id]) throw new Error('no look');
  return LOOKS[id];
}

/** Returns the colors and the icon of a hero's skill. Slot 1 is the active skill. */
export function skillEmblemOf(id, slot) {
  const emblem = lookOf(id).skills?.[slot - 1];
  if (!emblem) throw new Error(`no emblem for skill ${slot}`);
  return emblem;
}
