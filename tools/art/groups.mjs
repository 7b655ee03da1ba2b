import { buff } from './kinds/buffs.mjs';
import { asset, core } from './kinds/core.mjs';
import { figure } from './kinds/figures.mjs';
import { gear } from './kinds/gear.mjs';
import { guild } from './kinds/guild.mjs';
import { hero } from './kinds/heroes.mjs';
import { item } from './kinds/items.mjs';
import { map } from './kinds/maps.mjs';
import { mount } from './kinds/mounts.mjs';
import { pile } from './kinds/piles.mjs';
import { skill } from './kinds/skills.mjs';
import { trinket } from './kinds/trinkets.mjs';
import { ui } from './kinds/ui.mjs';

/** Every sheet group; see the names and boxes in each kind's file. */
export const groups = [
  core,
  asset,
  hero,
  item,
  gear,
  trinket,
  mount,
  skill,
  buff,
  guild,
  figure,
  map,
  pile,
  ui,
];
