/*
 * Builds small landmarks for a map out of the kit's houses, towers, walls and plain shapes.
 * `castle`, `temple`, `abbey` and `village` take their options first and return a function that
 * draws into a model `m`, while `harbor`, `statue` and others are such functions themselves, so
 * both kinds can be used alike once the options are given. `walledCity` stands apart: it draws at
 * once and gets its ground points from the caller's `on`.
 */
import { flame } from './fires.js';
import { house } from './houses.js';
import { arch } from './monuments.js';
import { bareTree, crag } from './nature.js';
import { sphere, box, cone, cylinder, tube, ring, lathe } from './shapes.js';
import { halo, roof, tower, wall } from './towers.js';
import { ship } from './vessels.js';

// Buildings of the world map. They are as simple as the landmarks in `world-map-nature.js`.

const WHITE = { wall: '#e3dccf', trim: '#b5aca6' };

export const castle =
  ({ roof: color, wall: stone = WHITE.wall, trim = WHITE.trim, style = 'bell', wide = 1 }) =>
  (m) => {
    m.part(box(1.1 * wide, 0.65, 0.5), stone, [0, 0, -0.2]);
    // Each row holds x, z, radius, height and roof style. `wide` moves the towers apart but
    // doesn't make them thicker, and the two outer ones keep the 'hat' roof whatever `style` says.
    for (const [x, z, r, h, form] of [
      [0, -0.4, 0.36, 1.35, style],
      [-0.62, -0.2, 0.24, 1, style],
      [0.62, -0.2, 0.24, 0.9, style],
      [-1.15, 0.1, 0.2, 0.55, 'hat'],
      [1.15, 0.1, 0.2, 0.55, 'hat'],
    ])
      tower(m, [x * wide, 0, z], { r, h, style: form, roof: color, wall: stone, trim, sides: 7 });
    // The walls start at the outer towers and stop at x = ±0.2, which isn't scaled by `wide`, so
    // the entrance between them is 0.4 wide in every castle.
    for (const s of [-1, 1])
      wall(m, [s * 1.15 * wide, 0, 0.1], [s * 0.2, 0, 0.3], { height: 0.4, thick: 0.16, color: stone, trim });
  };

/** A dome on columns. `symbol` adds a symbol above the dome, for example `moon`. */
export const temple = (dome, symbol) => (m) => {
  m.part(cylinder(1.15, 1.25, 0.16, 12), WHITE.trim);
  // 0.628 is a tenth of a full circle. The columns stand on the base at 0.16 and are 0.7 tall, so
  // they end at 0.86, where the slab for the dome begins.
  for (let i = 0; i < 10; i++)
    m.part(cylinder(0.08, 0.1, 0.7, 6), WHITE.wall, [
      Math.sin(i * 0.628) * 0.92,
      0.16,
      Math.cos(i * 0.628) * 0.92,
    ]);
  m.part(cylinder(0.6, 0.6, 0.75, 10), WHITE.wall, [0, 0.16, 0]);
  m.part(cylinder(1.05, 1.05, 0.14, 12), WHITE.trim, [0, 0.86, 0]);
  const round = [
    [0.82, 0],
    [0.78, 0.3],
    [0.5, 0.62],
    [0, 0.75],
  ];
  m.part(lathe(round, 10), dome, [0, 1, 0], { vary: 0.1 });
  // The symbol draws into the same model and isn't told the dome's height. `moon` and `star`
  // therefore carry fixed heights above the dome's top at 1.75.
  symbol?.(m);
};
/**
 * The ring covers 4.2 of about 6.28 radians. The open third makes the crescent.
 */
export const moon = (m) =>
  m.part(ring(0.34, 0.1, 16, 4.2), '#e6efff', [0, 2.15, 0.1], { roll: -0.6, glow: 1.5 });
export const star = (m) => {
  halo(m, [0, 2, 0], 0.75, '#ffdf9a', 1.6, 0.05);
  m.part(sphere(0.16, 0), '#fff0c0', [0, 2.05, 0], { glow: 2.6 });
};

/** A church with a tower. */
export const abbey = (color) => (m) => {
  const nave = { w: 0.75, d: 1.5, h: 0.7, roof: color, plaster: WHITE.wall, chimney: false };
  house(m, [0.3, 0, -0.1], { ...nave, turn: Math.PI / 2 - 0.25 });
  tower(m, [-0.85, 0, -0.15], { r: 0.28, h: 1.2, style: 'hat', roof: color, wall: WHITE.wall });
};

/**
 * Used when `village` gets only a colour. The turns of the houses repeat after three, so a longer
 * list still works.
 */
const STREET = [
  [-0.95, 0, 0.62],
  [0, -0.35, 0.72],
  [0.95, 0.05, 0.6],
];
/** `places` has x, z and size of each house. */
export const village =
  (color, places = STREET) =>
  (m) =>
    places.forEach(([x, z, size], i) =>
      m.at([x, 0, z], { size, turn: [0.4, -0.25, -0.5][i % 3] }, () => house(m, [0, 0, 0], { roof: color })),
    );

/** Four watchtowers around a field. */
export const watch = (m) => {
  for (const [x, z] of [
    [-2.5, 0.2],
    [2.4, 0.5],
    [-2.2, 4.2],
    [2.5, 4],
  ])
    tower(m, [x, 0, z], { r: 0.24, h: 1, style: 'crown', wall: '#cbbba2', trim: '#94846f' });
};

export const tombs = (m) => {
  m.part(box(1, 0.75, 0.8), '#847c94', [0, 0, -0.25], { fade: 0.4 });
  // Four sides turn the round roof into a pyramid that fits the box below, whose top is at 0.75.
  roof(m, 'hat', 0.66, 0.7, '#54496c', [0, 0.75, -0.25], 4);
  m.part(box(0.4, 0.55, 0.06), '#b57aff', [0, 0, 0.17], { glow: 1.5 });
  for (const [x, z] of [
    [-1.35, 0.1],
    [-0.9, 0.35],
    [0.95, 0.35],
    [1.4, 0.05],
    [1.65, -0.35],
  ])
    m.part(box(0.24, 0.46, 0.1), '#a9a2b6', [x, 0, z], { roll: m.random.between(-0.12, 0.12) });
  bareTree(m, [-1.4, 0, -0.35], 0.65, '#3a2c3a');
};

export const underworldGate = (m) => {
  crag(m, [-1.4, 0, -0.35], 0.62, 2, '#3f3440');
  crag(m, [1.4, 0, -0.35], 0.66, 2.2, '#3b303c');
  m.at([0, 0, 0], { size: 0.62 }, () => {
    // The opening is 1.9 wide and its curve begins at 3 - 0.95 = 2.05. The glowing disc and box
    // below use the same numbers to fill it, so they have to change together.
    arch(m, [0, 0, 0], { width: 1.9, height: 3, thick: 0.55, color: '#4b3e4a' });
    m.part(cylinder(0.95, 0.95, 0.05, 18), '#ff4a1c', [0, 2.05, -0.1], { tilt: Math.PI / 2, glow: 1.3 });
    m.part(box(1.9, 2.05, 0.05), '#ff4a1c', [0, 0, -0.1], { glow: 1.3 });
    const heart = { tilt: Math.PI / 2, size: [1, 1, 1.5], glow: 1.4 };
    m.part(cylinder(0.55, 0.55, 0.05, 14), '#ffc070', [0, 1.6, -0.04], heart);
  });
  // These stand outside the scaled group and use map units: 0.95 is just beyond the pillars, whose
  // outer faces are at 1.5 * 0.62 = 0.93.
  for (const s of [-1, 1]) flame(m, [s * 0.95, 0, 0.4], 0.35);
};

export const harbor = (m) => {
  tower(m, [-1.35, 0, -0.3], {
    r: 0.22,
    h: 1.25,
    style: 'hat',
    roof: '#b5463e',
    wall: '#f0e9dc',
    trim: '#b5463e',
  });
  // The lamp sits at the front of the tower's gallery, which spans heights of 1.25 to about 1.46.
  m.part(sphere(0.16, 0), '#ffe2a0', [-1.35, 1.42, -0.05], { glow: 3 });
  // `village` only returns a function, so it is called at once with `m`.
  village('#a8523c', [
    [-0.55, -0.35, 0.48],
    [0.2, -0.45, 0.52],
    [0.95, -0.35, 0.48],
  ])(m);
  for (const x of [-1.1, 0.1, 1.2]) {
    m.part(box(0.26, 0.1, 1.5), '#8a6446', [x, 0.06, 2.2]);
    m.part(box(0.7, 0.1, 0.24), '#8a6446', [x, 0.06, 2.85]);
  }
  // The columns are x, z, size, turn and sail colour. The ships are lowered by 0.12 so that the
  // hulls lie in the water.
  for (const [x, z, size, turn, sail] of [
    [-0.5, 2.75, 0.32, 1.8, '#ecdcc0'],
    [0.7, 2.95, 0.36, 1.2, '#c9584a'],
    [1.85, 2.7, 0.3, 1.8, '#ecdcc0'],
  ])
    ship(m, [x, -0.12, z], { size, turn, sail });
};

export const statue = (m) => {
  m.part(cylinder(0.42, 0.52, 0.35, 8), '#a9a0a2');
  const robe = [
    [0.38, 0],
    [0.22, 0.75],
    [0.26, 1],
    [0.1, 1.2],
  ];
  m.part(lathe(robe, 8), '#f4eee4', [0, 0.35, 0]);
  // The robe ends at 0.35 + 1.2 = 1.55, and the head's centre is one radius of 0.17 above that.
  m.part(sphere(0.17), '#f4eee4', [0, 1.72, 0]);
  for (const s of [-1, 1]) {
    const arm = [
      [0, 1.4, 0],
      [s * 0.35, 1.35, 0.15],
      [s * 0.6, 1.6, 0.2],
    ];
    m.part(tube(arm, 0.1, 0.06), '#f4eee4');
  }
  m.part(ring(0.27, 0.035, 16), '#ffe0a0', [0, 1.78, -0.1], { glow: 1.8 });
};

/** A cauldron with a boiling potion. */
export const crucible = (m) => {
  // The outline narrows to 0.72 at a height of 1.1 before the rim flares. The potion's disc has
  // that same radius, so it fills the neck without poking through.
  const belly = [
    [0.3, 0.15],
    [0.75, 0.4],
    [0.85, 0.8],
    [0.72, 1.1],
    [0.82, 1.2],
  ];
  m.part(lathe(belly, 10), '#6a6280', [0, 0, 0], { vary: 0.1 });
  m.part(cylinder(0.72, 0.72, 0.05, 10), '#74f08a', [0, 1.08, 0], { glow: 1.2 });
  for (const [x, y, r] of [
    [-0.25, 1.3, 0.13],
    [0.2, 1.45, 0.17],
    [0, 1.8, 0.1],
  ])
    m.part(sphere(r, 0), '#b4ffba', [x, y, 0], { glow: 1.3 });
  for (const x of [-0.5, 0, 0.5]) flame(m, [x, 0, 0.5], 0.3);
  m.part(cone(0.3, 0.1, 5), '#4a4258', [0, 0, 0.5]);
};

/** A city within white walls. Its corners are [x, row] pairs. `on(x, r)` returns the point on the ground in row r. */
export function walledCity(m, [left, top], [right, bottom], on) {
  const { random } = m;
  const gate = (left + right) / 2;
  // The order follows the wall from the right of the gate around to its left. Each corner is
  // joined only to the one before it and the ends aren't joined, so six towers and five walls
  // leave a gate one unit wide.
  const corners = [
    [gate + 0.5, bottom],
    [right, bottom],
    [right, top],
    [left, top],
    [left, bottom],
    [gate - 0.5, bottom],
  ].map(([x, r]) => on(x, r));
  corners.forEach((corner, i) => {
    tower(m, corner, { ...WHITE, r: 0.24, h: 0.7, style: 'hat', roof: '#3f6ea8' });
    if (i) wall(m, corners[i - 1], corner, { height: 0.5, thick: 0.2, color: WHITE.wall, trim: WHITE.trim });
  });
  for (let i = 0; i < 60; i++) {
    // The margins keep houses off the walls. They need a city wider than 0.8 and more than 1.45
    // rows deep, or the bounds would swap.
    const at = on(random.between(left + 0.4, right - 0.4), random.between(top + 1.2, bottom - 0.25));
    const color = random.pick(['#4a6f9e', '#5d7fa8', '#9a6450']);
    m.at(at, { size: 0.27, turn: random.between(-0.6, 0.6) }, () =>
      house(m, [0, 0, 0], { roof: color, plaster: WHITE.wall }),
    );
  }
}
