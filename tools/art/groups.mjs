/*
 * Collects the icon groups in one list and checks that they cover the icons the game asks for. The
 * names in the groups are compared with those from the game data, and each gap becomes a message
 * with the path of the file to edit. An empty result means that nothing is missing.
 */
import { spriteGroup } from '@/kit/sprites';
import { gameIcons } from './game.mjs';
import { buff } from './kinds/buff.mjs';
import { asset, core } from './kinds/core.mjs';
import { figure } from './kinds/figure.mjs';
import { gear } from './kinds/gear.mjs';
import { guild } from './kinds/guild.mjs';
import { hero } from './kinds/hero.mjs';
import { item } from './kinds/item.mjs';
import { map } from './kinds/map.mjs';
import { mount } from './kinds/mount.mjs';
import { pile } from './kinds/pile.mjs';
import { skill } from './kinds/skill.mjs';
import { trinket } from './kinds/trinket.mjs';
import { ui } from './kinds/ui.mjs';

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

/**
 * The groups `core` and `asset` share one file, so `asset` can't be turned into a path directly.
 */
const fileOf = (groupName) => `tools/art/kinds/${groupName === 'asset' ? 'core' : groupName}.mjs`;

/** Returns where the look of an icon is defined, for error messages. */
export const sourceOf = (group, { name, source }) => source ?? `${fileOf(group.name)}: ${name}`;

/** Returns an error message for each icon without a picture. The message names the file to change. */
export function findMissingPictures() {
  // An alias counts as a picture, because its key is an icon name too.
  const names = groups.flatMap(({ icons, aliases = {} }) => [
    ...icons.map(({ name }) => name),
    ...Object.keys(aliases),
  ]);
  const missing = [...gameIcons()].filter(([icon]) => !names.includes(icon));
  return missing.map(([icon, id]) => {
    const group = spriteGroup(icon);
    if (!group) return `src/kit/sprites.ts: no group for ${icon}, the icon of ${id}`;
    return `${fileOf(group)}: no picture for ${icon}`;
  });
}
