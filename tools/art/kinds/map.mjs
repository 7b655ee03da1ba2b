/*
 * Builds a wide scenery picture for each row of the area table: a sky with a glowing light, small
 * specks, three bands of land with objects on them, and a tint that thickens towards the bottom.
 * One seeded number source runs through the scene builder, the ridge builder and the object
 * builders, so adding, removing or reordering a draw changes everything that is drawn after it.
 * The result is scene data made of SVG fragments, listed from back to front, and it is built when
 * an icon's draw is called.
 */
import { mix } from '../engine/colors.mjs';
import { createRandom } from '../engine/fields.mjs';

/**
 * For each campaign area: the colors of the upper and lower sky, of the far and near land, and of the light, and the
 * objects on the land.
 */
const AREAS = [
  ['#2c4a52', '#a8c8a8', '#4a6e58', '#14261e', '#e8f4c8', 'pines'],
  ['#5a3a34', '#e0a86a', '#8a5a40', '#2c1a16', '#ffd89a', 'deadwood'],
  ['#141c44', '#7a90c8', '#34507a', '#0c1428', '#e4ecff', 'reeds'],
  ['#2a0e10', '#f07a30', '#6a2418', '#160808', '#ffc84a', 'crags'],
  ['#2a4a7a', '#d0ecf8', '#7aa8d0', '#1c3252', '#ffffff', 'icicles'],
  ['#3a3448', '#d0a090', '#6a5a68', '#1c1824', '#ffe0b0', 'ruins'],
  ['#3a5aa0', '#f8d8c0', '#8a90b8', '#2a3458', '#fff4d8', 'islands'],
  ['#120a34', '#8a5ad0', '#44307a', '#0c0620', '#f4d8ff', 'pillars'],
];

/**
 * Makes a closed land outline whose top points lie between `base - rise` and `base`. It takes one
 * number per point, so a different `step` also shifts the numbers left for the light and the
 * specks.
 */
const ridge = (next, base, rise, step = 27) => {
  let path = `M-10 130V${base}`;
  for (let x = -10; x <= 420; x += step) path += `L${x} ${(base - next() * rise).toFixed(0)}`;
  return `${path}V130z`;
};

/**
 * The keys must match the last value of each AREAS row. Apart from the islands, the shapes stand
 * on y 122, just below the 120 high picture, so that the clip hides their feet.
 */
const OBJECTS = {
  pines: (next, x, h) =>
    `M${x} ${118 - h}L${x + h * 0.26} ${118 - h * 0.45}H${x + h * 0.12}L${x + h * 0.34} 122H${x - h * 0.34}L${x - h * 0.12} ${118 - h * 0.45}H${x - h * 0.26}z`,
  deadwood: (next, x, h) =>
    `M${x - 3} 122L${x - 1} ${122 - h * 0.5}L${x - h * 0.3} ${122 - h * 0.85}L${x} ${122 - h * 0.62}L${x + 2} ${122 - h}L${x + 4} ${122 - h * 0.6}L${x + h * 0.28} ${122 - h * 0.8}L${x + 5} ${122 - h * 0.45}L${x + 5} 122z`,
  reeds: (next, x, h) =>
    `M${x} 122Q${x + 2} ${122 - h * 0.5} ${x + 6} ${122 - h}L${x + 9} ${122 - h}Q${x + 5} ${122 - h * 0.4} ${x + 4} 122zM${x + 4} ${120 - h * 0.66}L${x + 6} ${114 - h}L${x + 11} ${114 - h}L${x + 10} ${120 - h * 0.66}zM${x + 2} 122Q${x - 14} ${122 - h * 0.4} ${x - 20} ${122 - h * 0.5}Q${x - 8} ${122 - h * 0.2} ${x + 6} 122z`,
  crags: (next, x, h) =>
    `M${x - h * 0.4} 122L${x - h * 0.1} ${122 - h}L${x + h * 0.08} ${122 - h * 0.7}L${x + h * 0.4} 122z`,
  icicles: (next, x, h) =>
    `M${x - h * 0.16} 122L${x - h * 0.12} ${122 - h * 0.7}L${x} ${122 - h}L${x + h * 0.14} ${122 - h * 0.6}L${x + h * 0.18} 122z`,
  ruins: (next, x, h) =>
    `M${x - 9} 122V${122 - h * 0.8}H${x - 12}V${116 - h * 0.8}H${x + 4}L${x + 12} ${110 - h * 0.6}V${122 - h * 0.5}H${x + 9}V122z`,
  islands: (next, x, h) => {
    // Islands float, so they take one more number than the other objects, for a height from 34 to
    // 92.
    const y = 34 + next() * 58;
    const w = h * 0.5;
    // With h = 40, w is 20: the island reaches 20 to each side of x, 24.8 above y and 20 below it.
    return `M${x - w} ${y}Q${x - w * 0.4} ${y - 7} ${x - w * 0.3} ${y - 4}L${x - w * 0.24} ${y - h * 0.45}L${x - w * 0.05} ${y - h * 0.62}L${x + w * 0.12} ${y - h * 0.45}L${x + w * 0.18} ${y - 5}Q${x + w * 0.7} ${y - 6} ${x + w} ${y}Q${x + w * 0.5} ${y + h * 0.2} ${x + w * 0.1} ${y + h * 0.5}Q${x - w * 0.4} ${y + h * 0.2} ${x - w} ${y}z`;
  },
  pillars: (next, x, h) =>
    `M${x - 6} 122L${x - 8} ${122 - h}L${x} ${112 - h}L${x + 8} ${122 - h}L${x + 6} 122z`,
};

function draw([top, horizon, far, near, light, object], seed) {
  const next = createRandom(seed * 13 + 5);
  const rows = [0.3, 0.62, 1].map((share, row) => {
    // The far color gets the weights 0.58, 0.772 and 1 from back to front, and the near color 0,
    // 0.42 and 0.84.
    const tone = mix(mix(horizon, far, 0.4 + share * 0.6), near, row * 0.42);
    // Sizes grow towards the front: 26 to 48, then 38 to 74, then 50 to 100. The arguments are
    // evaluated from left to right, so x takes its number before the size does.
    const objects = Array.from({ length: object === 'islands' ? 4 : 9 + row * 3 }, () =>
      OBJECTS[object](next, Math.round(next() * 405), 26 + row * 12 + next() * (22 + row * 14)),
    );
    return { tone, path: ridge(next, 78 + row * 18, 26 - row * 8), objects };
  });
  // This draw has to stay between the rows and the specks to keep the existing pictures.
  const sun = 90 + next() * 220;
  return {
    width: 405,
    height: 120,
    clip: '<rect width="405" height="120" rx="8"/>',
    light: { key: [-0.3, -0.8, 0.5] },
    layers: [
      {
        flat: `<linearGradient id="s" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".8" stop-color="${horizon}"/></linearGradient><rect width="405" height="120" fill="url(#s)"/><radialGradient id="m"><stop stop-color="${light}"/><stop offset=".2" stop-color="${light}" stop-opacity=".9"/><stop offset=".26" stop-color="${light}" stop-opacity=".4"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient><circle cx="${sun.toFixed(0)}" cy="42" r="74" fill="url(#m)"/>`,
      },
      {
        add: Array.from({ length: 30 }, () => {
          const r = 0.5 + next() * 1.1;
          return `<circle cx="${(next() * 405).toFixed(1)}" cy="${(next() * 110).toFixed(1)}" r="${r.toFixed(1)}" fill="${light}" opacity="${(0.4 + next() * 0.5).toFixed(2)}"/>`;
        }).join(''),
      },
      ...rows.flatMap(({ tone, path, objects }, row) => [
        {
          form: `<path d="${path}" fill="${tone}"/><path d="${objects.join('')}" fill="${mix(tone, near, 0.3)}"/>`,
          depth: 5 + row * 2,
          gloss: 0.05,
          outline: 0,
          shadow: 0.1,
          grain: 0.2,
          carve: 0.2,
        },
        {
          flat: `<linearGradient id="f" x2="0" y2="1"><stop offset=".45" stop-color="${horizon}" stop-opacity="0"/><stop offset="1" stop-color="${horizon}" stop-opacity="${row === 2 ? 0 : 0.5}"/></linearGradient><rect width="405" height="120" fill="url(#f)"/>`,
        },
      ]),
      {
        flat: `<linearGradient id="v" x2="0" y2="1"><stop offset=".5" stop-color="${near}" stop-opacity="0"/><stop offset="1" stop-color="${near}" stop-opacity=".7"/></linearGradient><rect width="405" height="120" fill="url(#v)"/>`,
      },
    ],
  };
}

/**
 * The position in AREAS gives both the name and the seed, so a new area belongs at the end;
 * inserting one renames and reshuffles those after it.
 */
export const map = {
  name: 'map',
  icons: AREAS.map((area, i) => ({
    name: `map-${1001 + i}`,
    cell: [405, 120],
    draw: () => draw(area, i + 1),
  })),
};
