import { beast } from './beast.mjs';
import { bird } from './bird.mjs';
import { drake } from './drake.mjs';
import { beetle, crab, horror, ooze } from './slime.mjs';
import { elemental, skull, spectre } from './spirits.mjs';
import { steed } from './steed.mjs';
import { golem, treant } from './stone-and-wood.mjs';

/** Heads of creatures. The `kind` in a hero's look selects one. */
export const CREATURES = {
  beast,
  beetle,
  bird,
  crab,
  drake,
  elemental,
  golem,
  horror,
  ooze,
  skull,
  spectre,
  steed,
  treant,
};
