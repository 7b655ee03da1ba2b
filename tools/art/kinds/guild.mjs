/*
 * Describes two sets of guild icons: 16 badges and 40 buffs, eight for each of five classes. A
 * badge is a two-colored shield in a gold rim with an emblem on it; a buff is an emblem on a
 * framed, class-colored tile. The tables supply colors and icon names by position, and the icon
 * names are derived from those positions, so reordering rows changes which picture a name gets.
 * Layers are built only when an icon's draw() is called.
 */
import { color } from '../engine/colors.mjs';
import { emblem, glow } from '../engine/emblem.mjs';

/** For each badge: the colors of its two halves, the icon, and the icon's colors. */
const BADGES = [
  ['crimson', 'red', 'lion', 'gold amber'],
  ['navy', 'blue', 'eagle-emblem', 'white silver'],
  ['forest', 'green', 'wolf-head', 'silver white'],
  ['plum', 'purple', 'dragon-head', 'gold amber'],
  ['black', 'ash', 'skull-crossed-bones', 'bone white'],
  ['gold', 'amber', 'bear-head', 'leather darkLeather'],
  ['teal', 'cyan', 'trident', 'white gold'],
  ['crimson', 'black', 'crossed-swords', 'silver gold'],
  ['indigo', 'violet', 'moon-orbit', 'yellow white'],
  ['orange', 'red', 'fire-silhouette', 'yellow gold'],
  ['white', 'sky', 'unicorn', 'navy blue'],
  ['green', 'lime', 'oak', 'white bone'],
  ['navy', 'indigo', 'castle', 'gold paleGold'],
  ['magenta', 'plum', 'rose', 'white rose'],
  ['iron', 'steel', 'anvil', 'amber gold'],
  ['blue', 'white', 'griffin-symbol', 'gold red'],
];
/**
 * The outline serves three times in a badge: at full size in gold, and twice at 84 percent for the
 * colored halves. Its middle lies at x 50, where the halves meet.
 */
const SHIELD = 'M50 4Q68 14 90 12C94 48 84 80 50 97C16 80 6 48 10 12Q32 14 50 4z';

/**
 * The left color fills the whole small shield and the right color is painted over it, clipped to x
 * 50 and beyond, so no gap can show along the middle. The scaling is about the center (50, 50),
 * which leaves gold visible all around as a rim.
 */
const badge = ([left, right, icon, tint]) => ({
  width: 100,
  height: 100,
  layers: [
    { form: `<path d="${SHIELD}" fill="#e8b64a"/>`, depth: 5, gloss: 0.6, carve: 0, outline: 1.6 },
    {
      form: `<clipPath id="half"><path d="M50 0H100V100H50z"/></clipPath><g transform="translate(50 50) scale(.84) translate(-50 -50)"><path d="${SHIELD}" fill="${color(left)}"/><path clip-path="url(#half)" d="${SHIELD}" fill="${color(right)}"/></g>`,
      depth: 8,
      gloss: 0.3,
      carve: 0,
      outline: 0.8,
    },
    { form: emblem(icon, tint, { size: 52, y: 47 }), depth: 4, gloss: 0.5, carve: 0, outline: 1.3 },
  ],
});

/**
 * Light and dark end of the background gradient, one row per class. The number of rows decides how
 * many classes get buffs, and BUFF_ICONS needs a row at the same index.
 */
const CLASS_TONES = [
  ['#d8503a', '#4a1218'],
  ['#4a7af0', '#121c50'],
  ['#e8b640', '#4a3008'],
  ['#9a58e0', '#281048'],
  ['#4fae4c', '#103a1a'],
];
/**
 * One row per class, as a flat list in which icon and colors alternate. Place n starts at index
 * 2n, so a string added or removed alone shifts the pairs after it.
 */
const BUFF_ICONS = [
  [
    'heart-plus',
    'red white',
    'broadsword',
    'silver gold',
    'bullseye',
    'amber red',
    'checked-shield',
    'steel white',
    'bright-explosion',
    'yellow orange',
    'wingfoot',
    'white gold',
    'muscular-torso',
    'skin copper',
    'brain',
    'rose white',
  ],
  [
    'heart-plus',
    'red white',
    'wizard-staff',
    'wood cyan',
    'bullseye',
    'amber red',
    'on-target',
    'cyan white',
    'fireball',
    'yellow red',
    'wingfoot',
    'white gold',
    'muscular-torso',
    'skin copper',
    'brain',
    'rose white',
  ],
  [
    'heart-plus',
    'red white',
    'holy-symbol',
    'gold white',
    'bullseye',
    'amber red',
    'wingfoot',
    'white gold',
    'sunbeams',
    'yellow white',
    'winged-leg',
    'white sky',
    'muscular-torso',
    'skin copper',
    'brain',
    'rose white',
  ],
  [
    'heart-plus',
    'red white',
    'bleeding-wound',
    'red crimson',
    'bullseye',
    'amber red',
    'cracked-shield',
    'steel white',
    'dripping-knife',
    'silver red',
    'wingfoot',
    'white gold',
    'muscular-torso',
    'skin copper',
    'brain',
    'rose white',
  ],
  [
    'heart-plus',
    'red white',
    'high-shot',
    'wood steel',
    'checked-shield',
    'steel white',
    'on-target',
    'lime white',
    'striking-arrows',
    'yellow white',
    'wingfoot',
    'white gold',
    'muscular-torso',
    'skin copper',
    'brain',
    'rose white',
  ],
];

const buff = (classIndex, place) => {
  const [light, dark] = CLASS_TONES[classIndex];
  // Destructuring takes the first two strings of the slice: place 3 of class 0 starts at index 6
  // and gives 'checked-shield' with 'steel white'.
  const [icon, tint] = BUFF_ICONS[classIndex].slice(place * 2);
  // The glow grows from 0.25 at place 0 to 0.53 at place 7, and the frame turns from grey to gold
  // at place 4. The frame is a full square with a rounded hole, which the evenodd rule cuts out;
  // its outer corners are rounded by the clip.
  return {
    width: 100,
    height: 100,
    clip: '<rect width="100" height="100" rx="14"/>',
    layers: [
      {
        flat: `<radialGradient id="g" cy=".35" r=".8"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient><rect width="100" height="100" fill="url(#g)"/>${glow('white', { strength: 0.25 + place * 0.04, r: 44 })}`,
      },
      {
        form: `<path fill-rule="evenodd" d="M0 0H100V100H0zM6 12V88Q6 94 12 94H88Q94 94 94 88V12Q94 6 88 6H12Q6 6 6 12z" fill="${place < 4 ? '#aab4c6' : '#e8b64a'}"/>`,
        depth: 3,
        gloss: 0.5,
        carve: 0,
        outline: 0.6,
      },
      { form: emblem(icon, tint, { size: 66 }), depth: 5, gloss: 0.45, carve: 0, outline: 1.6 },
    ],
  };
};

/**
 * Badge names run from 1001 to 1016. Buff names join class and place, both counted from 1: class
 * index 1 with place 2 becomes guild-buff-2003.
 */
export const guild = {
  name: 'guild',
  icons: [
    ...BADGES.map((row, i) => ({
      name: `guild-badge-${1001 + i}`,
      cell: [100, 100],
      draw: () => badge(row),
    })),
    ...CLASS_TONES.flatMap((_, c) =>
      Array.from({ length: 8 }, (_x, n) => ({
        name: `guild-buff-${(c + 1) * 1000 + n + 1}`,
        cell: [85, 85],
        // The indexes stay zero-based here, unlike in the name, because they address the tables
        // directly.
        draw: () => buff(c, n),
      })),
    ),
  ],
};
