import { DEMON_AND_NATURE } from './looks-demon-nature.mjs';
import { SHADOW_AND_LIGHT } from './looks-shadow-light.mjs';
import { UNDEAD_AND_ARCANE } from './looks-undead-arcane.mjs';

const LOOKS = { ...UNDEAD_AND_ARCANE, ...DEMON_AND_NATURE, ...SHADOW_AND_LIGHT };
const FILES = ['undead-arcane', 'demon-nature', 'shadow-light'];

export function lookOf(id) {
  if (LOOKS[id]) return LOOKS[id];
  const file = FILES[Math.floor((id / 1000 - 1) / 2)];
  throw new Error(`tools/art/heroes/looks-${file}.mjs: no look for hero ${id}`);
}
