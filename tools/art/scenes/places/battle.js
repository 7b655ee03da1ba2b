/*
 * Paints a battlefield by moonlight from a high camera. The field is an oval, longer in depth than
 * in width: `height`, `path` and the free area for rocks measure distance with x stretched by
 * 1.55, while the tiles, pillars and crags use a smaller radius for x than for z. All these
 * numbers have to fit each other if the field changes its shape.
 */
import { brazier } from '../kit/fires.js';
import { hills } from '../kit/ground.js';
import { pillar } from '../kit/hall.js';
import { banner } from '../kit/monuments.js';
import { crag } from '../kit/nature.js';
import { box, ring } from '../kit/shapes.js';
import { particles, scatterRocks } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(6);
/**
 * Almost flat up to a stretched distance of 12.5, which is 8.1 units to the side (12.5 / 1.55) and
 * 12.5 in depth. Beyond it the ground rises, by an amount that varies with `land`.
 */
const height = (x, z) =>
  Math.max(0, Math.hypot(x * 1.55, z) - 12.5) * 0.5 * (0.5 + land(x * 0.25, z * 0.25)) +
  (land(x * 0.5, z * 0.5) - 0.5) * 0.25;

/** The background of battles, seen from above: old stone tiles within a ring of pillars and fires. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: {
      air: { mist: { density: 0.002, depth: 3, low: 0.006, color: '#2c3a66' } },
      light: { from: [-0.5, 0.8, -0.3], power: 1.9, fill: 0.6 },
      look: { bloom: 0.5, vignette: 0.6, exposure: 0.95 },
    },
    seed: 6,
    camera: { fov: 44, from: [0, 30, 19], to: [0, 0, -1.6] },
    focus: { at: [0, 1, -2], radius: 24 },
    area: { x: [-26, 26], z: [-34, 24] },
    cell: 0.6,
    colors: { low: '#4c4450', dry: '#5d4c4c', cliff: '#3f3844', path: '#5a5058' },
    path: (x, z) => Math.hypot(x * 1.55, z) * 0.09,
    height,
    mountains: [],
    calm: [0, 0.5, 1],
    build(m) {
      const { random } = m;
      for (let r = 1; r < 8; r++)
        for (let i = 0; i < r * 7; i++) {
          // Ring r has 7 * r tiles. Adding r turns each ring by a different amount, so the joints
          // don't line up.
          const a = (i / (r * 7)) * Math.PI * 2 + r;
          // Tiles are missing more often toward the edge: 6% in the first ring, 42% in the
          // seventh.
          if (random() < 0.06 * r) continue;
          m.part(
            box(1.25, 0.2, 0.8),
            r === 5 ? '#6e5a52' : '#5c5460',
            [Math.sin(a) * r * 0.95, -0.02 + random() * 0.05, Math.cos(a) * r * 1.42],
            { turn: a + random.between(-0.06, 0.06), vary: 0.16 },
          );
        }
      for (const r of [2.6, 2.9])
        m.part(ring(r, 0.05, 40), '#ff8a3c', [0, 0.24, 0], { tilt: Math.PI / 2, glow: 0.9 });
      // Eight lines from 1.5 to 2.5, which end just inside the glowing rings.
      for (let i = 0; i < 8; i++)
        m.part(
          box(0.1, 0.05, 1),
          '#ff8a3c',
          [Math.sin((i * Math.PI) / 4) * 2, 0.22, Math.cos((i * Math.PI) / 4) * 2],
          { turn: (i * Math.PI) / 4, glow: 0.9 },
        );
      for (let i = 0; i < 14; i++) {
        // 0.22 is about half the distance between two neighbors, so none stands in the middle in
        // front of the camera.
        const a = (i / 14) * Math.PI * 2 + 0.22;
        const [x, z] = [Math.sin(a) * 8.3, Math.cos(a) * 12.8];
        if (i % 2)
          pillar(m, [x, height(x, z) - 0.2, z], {
            r: 0.5,
            h: random.between(0.8, 4),
            broken: true,
            color: '#6f626a',
            trim: '#57505c',
          });
        else brazier(m, [x * 0.94, height(x, z) - 0.1, z * 0.96], { size: 1.25, power: 30, reach: 9 });
      }
      for (const [x, z] of [
        [-7.6, -9],
        [7.6, -9],
        [-7.6, 9],
        [7.6, 9],
      ])
        banner(m, [x, height(x, z), z], { height: 3.4, color: z < 0 ? '#8c2b30' : '#2f4f8c' });
      // The crags form a wider oval outside the pillars and start at y = -1, below the ground, so
      // that no gap shows at their feet.
      for (let i = 0; i < 22; i++) {
        const a = (i / 22) * Math.PI * 2;
        crag(m, [Math.sin(a) * 14, -1, Math.cos(a) * 20], 3, random.between(4, 8), '#3d3644');
      }
      scatterRocks(m, {
        x: [-10, 10],
        z: [-15, 15],
        count: 90,
        height,
        size: [0.06, 0.35],
        color: '#544c58',
        // Keeps the middle of the field clear of rocks.
        free: (x, z) => Math.hypot(x * 1.55, z) > 10,
      });
      particles(m, {
        x: [-10, 10],
        y: [1, 12],
        z: [-14, 14],
        count: 80,
        size: [0.03, 0.07],
        color: '#ff8a3c',
        glow: 3,
      });
    },
  }).paint(exposures);
