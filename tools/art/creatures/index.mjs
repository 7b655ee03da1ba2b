import { beast } from './beast.mjs';
import { bird } from './bird.mjs';
import { drake } from './drake.mjs';
import { beetle, crab, horror, ooze } from './slime.mjs';
import { elemental, skull, spectre } from './spirits.mjs';
import { steed } from './steed.mjs';
import { golem, treant } from './stone-and-wood.mjs';

/** Functions that draw the heads of creatures. The `kind` of a character selects one. */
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
