/*
 * Turns each row of a table of emblems and tints into a mount icon with a halo behind it. The
 * halo's level comes from a speed that rises with the row's position, so moving a row changes its
 * name and can change its halo.
 */
import { object } from '../engine/emblem.mjs';
import { halo } from './items.mjs';

const MOUNTS = [
  ['horse-head', 'copper>leather wood'],
  ['stag-head', 'cloth>leather bone'],
  ['wolf-head', 'iron>ash white'],
  ['goat', 'cloth>leather bone'],
  ['horse-head', 'wood>darkLeather cloth'],
  ['horse-head', 'white>stone leather'],
  ['deer-head', 'copper>red bone'],
  ['wolf-howl', 'amber>leather white'],
  ['ram-profile', 'ash>black bone'],
  ['chess-knight', 'steel>navy gold'],
  ['unicorn', 'white>lime gold'],
  ['camel-head', 'paleGold>leather wood'],
  ['horse-head', 'yellow>orange red'],
  ['stag-head', 'white>sky ice'],
  ['wolf-head', 'plum>black magenta'],
  ['goat', 'silver>steel cyan'],
  ['unicorn', 'ice>indigo white'],
  ['velociraptor', 'lime>teal amber'],
  ['horse-head', 'cyan>indigo yellow'],
  ['stag-head', 'ice>teal white'],
  ['wolf-howl', 'white>ice sky'],
  ['trojan-horse', 'steel>iron gold'],
  ['unicorn', 'purple>black magenta'],
  ['direwolf', 'red>black amber'],
  ['pegasus', 'white>gold yellow'],
  ['stag-head', 'gold>green white'],
  ['direwolf', 'lime>forest amber'],
  ['sheep', 'indigo>navy yellow'],
  ['unicorn', 'white>magenta gold'],
  ['dinosaur-rex', 'orange>crimson yellow'],
];

export const mount = {
  name: 'mount',
  icons: MOUNTS.map(([icon, tint], i) => {
    const speed = Math.min(500, 80 + 15 * i);
    // Counts the thresholds that the speed has reached, which gives 0 to 5. The first row has 80
    // and gets 0, the eighth has 185 and gets 1, and the last is capped at 500 and gets 5.
    const quality = [180, 280, 370, 440, 500].filter((least) => speed >= least).length;
    return {
      name: `mount-${10001 + i}`,
      cell: [100, 100],
      draw: () => object(icon, tint, { behind: halo(quality), depth: 7 }),
    };
  }),
};
