import { DEMON_AND_NATURE } from './looks-demon-nature.mjs';
import { SHADOW_AND_LIGHT } from './looks-shadow-light.mjs';
import { UNDEAD_AND_ARCANE } from './looks-undead-arcane.mjs';

/**
 * The look of each hero by id. In `hair`, `wears`, `back` and `marks`, each shape is followed by its colors. For each
 * skill, the active one first, `skills` has a set of colors from `kinds/skill.mjs` and an icon of game-icons.net.
 */
const LOOKS = { ...UNDEAD_AND_ARCANE, ...DEMON_AND_NATURE, ...SHADOW_AND_LIGHT };
const FILES = ['undead-arcane', 'demon-nature', 'shadow-light'];

const fileOf = (id) => `tools/art/heroes/looks-${FILES[Math.floor((id / 1000 - 1) / 2)]}.mjs`;

export function lookOf(id) {
  if (!LOOKS[id]) throw new Error(`${fileOf(id)}: no look for hero ${id}`);
  return LOOKS[id];
}

/** Returns the colors and the icon of a hero's skill. Slot 1 is the active skill. */
export function skillEmblemOf(id, slot) {
  const emblem = lookOf(id).skills?.[slot - 1];
  if (!emblem) throw new Error(`${fileOf(id)}: no emblem for skill ${slot} of hero ${id}`);
  return emblem;
}
