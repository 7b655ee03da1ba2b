/*
 * Builds small landmarks by adding parts to a builder `m`. Some exports, such as `clouds` and
 * `bones`, draw as soon as they get `m`; others, such as `mesas` and `trees`, first take colors or
 * options and return the function that draws. Parts inside an `m.at` callback use the coordinates
 * of that group, so its size and turn apply to them together.
 */
import { dragon } from './figures.js';
import { flame } from './fires.js';
import { crag, crystals, rock } from './nature.js';
import { sphere, box, cone, cylinder, tube, ring, lathe } from './shapes.js';

// Natural landmarks of the world map. They are about 3 units wide and 2 high. On the map they are tiny, so they have
// simple shapes and clear colors.

/** Mountains. `head` is the color of their tops. */
export const range =
  ({ color = '#7d89a4', head = '#f6f8fd' } = {}) =>
  (m) => {
    for (const [x, z, size] of [
      [-0.85, -0.3, 0.9],
      [0.75, -0.4, 1.1],
      [-0.1, 0.05, 0.72],
      [1.5, 0.1, 0.55],
      [-1.55, 0.1, 0.55],
    ]) {
      // Both cones share this turn, so the seven sides of the top line up with those of the
      // mountain.
      const turn = m.random() * 6;
      m.at([x, 0, z], { size, turn }, () => {
        m.part(cone(1.05, 1.9, 7), color, [0, 0, 0], { fade: 0.3, vary: 0.16 });
        // At height 0.97 the mountain's radius is 1.05 * (1 - 0.97 / 1.9) = 0.51. The top starts
        // there with 0.56 and ends at 1.92 instead of 1.9, so it covers the peak completely.
        m.part(cone(0.56, 0.95, 7), head, [0, 0.97, 0], { fade: 0.1, vary: 0.05 });
      });
    }
  };

export const crags = (color) => (m) => {
  for (const [x, z, size] of [
    [-1, -0.2, 0.9],
    [0.9, -0.3, 1.1],
    [-0.2, 0.1, 0.6],
    [1.6, 0.2, 0.5],
    [-1.7, 0.2, 0.5],
  ])
    crag(m, [x, 0, z], 0.65 * size, 1.9 * size, color);
};

/** Hills with flat tops. */
export const mesas = (color, top) => (m) => {
  for (const [x, z, size] of [
    [-1.05, -0.2, 1],
    [1.15, -0.25, 1.15],
    [0.1, 0.25, 0.55],
  ])
    m.at([x, 0, z], { size }, () => {
      m.part(cylinder(0.62, 0.95, 0.8, 8), color, [0, 0, 0], { fade: 0.4, vary: 0.12 });
      // Slightly wider than the upper end of the hill (0.63 against 0.62), so the slab covers its
      // edge.
      m.part(cylinder(0.63, 0.64, 0.12, 8), top, [0, 0.8, 0]);
    });
};

/** A hill with a lit cave. */
export const cavern = (color, light) => (m) => {
  rock(m, [-0.85, 0.2, -0.35], 0.8, color);
  rock(m, [0.9, 0.25, -0.4], 0.9, color);
  crag(m, [0.1, 0, -0.45], 1, 1.7, color);
  // As wide as the disc above it (0.76 = 2 * 0.38), whose center lies on the upper edge of this
  // box. Together they form an arched opening.
  m.part(box(0.76, 0.4, 0.3), light, [0, 0, 0.5], { glow: 1 });
  m.part(cylinder(0.38, 0.38, 0.3, 14), light, [0, 0.4, 0.35], { tilt: Math.PI / 2, glow: 1 });
  // The half ring rests on the two posts below. Its inner edge at 0.48 - 0.14 = 0.34 overlaps the
  // light's 0.38.
  m.part(ring(0.48, 0.14, 9, Math.PI), color, [0, 0.4, 0.68], { vary: 0.14 });
  for (const s of [-1, 1]) m.part(box(0.24, 0.42, 0.24), color, [s * 0.48, 0, 0.68]);
};

export const clouds = (m) => {
  for (const [x, z, size] of [
    [-0.95, 0.2, 0.36],
    [-0.5, 0.3, 0.25],
    [0.95, 0.1, 0.38],
    [0.55, 0.25, 0.24],
    [1.4, 0.2, 0.24],
  ])
    m.part(sphere(size), '#f4f6ff', [x, 1.1, z], { size: [1.3, 0.7, 1], fade: 0.1 });
};

/** A forest. `kind` is a tree from `nature.js`, for example `fir`. */
export const trees =
  (kind, leaves, { size = 0.55, count = 13 } = {}) =>
  (m) => {
    for (let i = 0; i < count; i++)
      kind(
        m,
        [m.random.between(-1.7, 1.7), 0, m.random.between(-0.7, 0.5)],
        size * m.random.between(0.75, 1.25),
        m.random.pick(leaves),
      );
  };

export const ice = (color) => (m) => {
  for (const [x, z, size] of [
    [-0.8, 0, 0.8],
    [0.1, -0.25, 1.15],
    [0.95, 0.05, 0.75],
  ])
    crystals(m, [x, 0, z], size, color, 0.8);
};

export const volcanoes = (m) => {
  for (const [x, z, size] of [
    [-0.95, -0.1, 0.95],
    [0.75, -0.3, 1.2],
  ])
    m.at([x, 0, z], { size }, () => {
      // Pairs of radius and height, from the foot to the rim. The last point goes inward and down,
      // which makes a crater for the glowing disc.
      const slope = [
        [1, 0],
        [0.55, 0.8],
        [0.28, 1.4],
        [0.18, 1.34],
      ];
      m.part(lathe(slope, 8), '#5d3f42', [0, 0, 0], { fade: 0.2, vary: 0.16 });
      m.part(cylinder(0.24, 0.24, 0.04, 8), '#ff7a28', [0, 1.34, 0], { glow: 2.4 });
      // Streams of lava. `Math.PI - 0.42` turns a box almost upside down, and 0.42 is the angle of
      // the upper slope: atan((0.55 - 0.28) / (1.4 - 0.8)). If the slope changes, this angle must
      // follow.
      for (const [turn, length] of [
        [0.15, 0.85],
        [-0.75, 0.6],
        [0.95, 0.5],
      ])
        m.at([0, 1.36, 0], { turn }, () =>
          m.part(box(0.1, length, 0.06), '#ff6a20', [0, 0, 0.27], { tilt: Math.PI - 0.42, glow: 1.7 }),
        );
      flame(m, [0, 1.34, 0], 0.32);
    });
};

export const ringMountain = (m) => {
  crag(m, [0, 0, -0.2], 1.15, 2.1, '#8a7468');
  m.part(ring(0.98, 0.12, 20), '#c98650', [0, 0.85, -0.2], { tilt: Math.PI / 2 + 0.16 });
  crag(m, [-1.4, 0, 0.1], 0.5, 1, '#7a6660');
  crag(m, [1.45, 0, 0.05], 0.55, 1.1, '#7a6660');
};

export const crownRock = (m) => {
  m.part(cylinder(0.75, 1.25, 0.9, 9), '#9a8262', [0, 0, -0.1], { fade: 0.35, vary: 0.14 });
  for (let i = 0; i < 9; i++) {
    // A ninth of a full turn, so it belongs to the count of 9. The lean below grows with x and z,
    // which tips the spikes outward.
    const a = i * 0.698;
    const [x, z] = [Math.sin(a), Math.cos(a)];
    m.part(cone(0.19, 0.85, 5), '#dcb058', [x * 0.62, 0.86, z * 0.62 - 0.1], {
      tilt: z * 0.2,
      roll: -x * 0.2,
    });
  }
};

/** The ribs and the skull of a giant animal. */
export const bones = (m) => {
  for (let i = 0; i < 5; i++)
    for (const s of [-1, 1]) {
      const rib = [
        [0, 0.05, 0],
        [s * 0.5, 0.7, 0],
        [s * 0.38, 1.25 - i * 0.08, 0],
        [s * 0.05, 1.4 - i * 0.08, 0],
      ];
      m.part(tube(rib, 0.1, 0.05), '#efe6d0', [-1.1 + i * 0.42, 0, -0.1], { turn: Math.PI / 2 - 0.35 });
    }
  m.part(sphere(0.44, 1), '#f4ecd8', [1.2, 0.4, 0.1], { size: [1.15, 0.9, 0.9] });
  for (const x of [1.05, 1.4]) m.part(sphere(0.12, 0), '#2a2028', [x, 0.46, 0.46]);
};

export const wyrm = (at) => (m) =>
  dragon(m, at, { size: 0.26, turn: 0.5, tilt: -0.25, color: '#5a3440', wing: '#a0464a' });

export const serpent = (m) => {
  const skin = { vary: 0.16 };
  for (const [x, r] of [
    [-1.45, 0.4],
    [-0.35, 0.58],
  ])
    m.part(ring(r, 0.2, 12, Math.PI), '#58b89a', [x, -0.1, 0], skin);
  const neck = [
    [0.55, -0.3, 0],
    [0.75, 0.75, 0],
    [1.15, 1.4, 0],
    [1.65, 1.2, 0.1],
  ];
  m.part(tube(neck, 0.25, 0.17, 6), '#58b89a', [0, 0, 0], skin);
  m.part(cone(0.25, 0.65, 5), '#74cfae', [1.5, 1.26, 0.1], { roll: -1.75 });
  m.part(sphere(0.08, 0), '#ffd060', [1.6, 1.4, 0.3], { glow: 2.5 });
  for (const z of [-0.12, 0.2]) m.part(cone(0.07, 0.5, 4), '#efe6d0', [1.3, 1.32, z], { roll: 0.7 });
  // Discs where the body meets the ground: the center of each loop minus and plus its radius, for
  // example -1.45 - 0.4 = -1.85. The last one is at the foot of the neck.
  for (const x of [-1.85, -1.05, -0.93, 0.23, 0.55])
    m.part(cylinder(0.32, 0.36, 0.05, 9), '#dff0ea', [x, 0.02, 0], { size: [1, 1, 0.7] });
};
