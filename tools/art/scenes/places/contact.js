/*
 * Paints a camp at dusk on the near shore of a lake. The terrain shapes the shore, while the water
 * is one flat sheet at y 0 that reaches in under the bank, so the waterline lies where the ground
 * dips below 0. Figures and tents use a fixed y of 0.7, the mean level of the ground there.
 */
import { knight } from '../kit/figures.js';
import { flame, lantern } from '../kit/fires.js';
import { garland } from '../kit/goods.js';
import { hills } from '../kit/ground.js';
import { house, tent } from '../kit/houses.js';
import { box, cylinder } from '../kit/shapes.js';
import { particles } from '../kit/vista.js';
import { water } from '../kit/water.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(47);
/**
 * Behind z -1 the shore falls by 0.4 a unit and meets the water at z -2.75, since 0.7 - 1.75 * 0.4
 * = 0. The sides begin to rise at 12 units from the middle at z -10, but already at 8 units at z
 * 0, which closes the camp in.
 */
const height = (x, z) =>
  (z > -1 ? 0.7 + (land(x * 0.3, z * 0.3) - 0.5) * 0.4 : 0.7 - (-1 - z) * 0.4) +
  Math.max(0, Math.abs(x) - 12 + Math.max(0, z + 10) * 0.4) * 0.5 +
  Math.max(0, -z - 38) * 0.35;

/** The background of the friends: four people at a campfire by a lake. */
export default (exposures) =>
  outdoors({
    light: 'dusk',
    tune: {
      air: { haze: 0.16, sun: [-0.2, 0.1, -1], mist: { density: 0.004, depth: 4, low: 0.02 } },
      light: { power: 1.8 },
    },
    seed: 47,
    camera: { fov: 50, from: [0, 5, 14.5], to: [0, 5.2, -12] },
    focus: { at: [0, 3, -14], radius: 36 },
    area: { x: [-50, 50], z: [-75, 16] },
    cell: 0.8,
    height,
    mountains: [
      { z: -78, height: 34, dip: 0.4 },
      { z: -115, height: 50 },
    ],
    trees: { count: 2600, free: (x, z) => height(x, z) > 1 && (Math.abs(x) > 7 || z < -20) },
    build(m, stage) {
      stage.add(water({ at: [0, 0, -30], size: [140, 66], color: '#141c3c', clear: 0.4 }));
      flame(m, [0, 0.9, 3.4], 1.3);
      // Five steps of 1.25 make almost a full turn (6.25 of 6.28), and the tilt of 1.4 lays the
      // logs nearly flat around the flame.
      for (let i = 0; i < 5; i++)
        m.part(cylinder(0.12, 0.12, 1.3, 5), '#4a3328', [Math.sin(i) * 0.3, 0.8, 3.4 + Math.cos(i) * 0.3], {
          tilt: 1.4,
          turn: i * 1.25,
        });
      m.lamp([0, 2.2, 3.8], '#ff8a40', 15, 12);
      // The turns point the figures at the fire at (0, 3.4). Measured from +z, the direction from
      // (-1.1, 5.4) is atan2(1.1, -2), about 2.64, close to the 2.7 given.
      for (const [x, z, turn, cape] of [
        [-2.1, 3, 1.6, '#8c2b30'],
        [2, 3.3, -1.7, '#2f4f8c'],
        [-1.1, 5.4, 2.7, '#3f6a4c'],
        [1.4, 5.6, -2.6, '#6a3f8a'],
      ])
        knight(m, [x, 0.7, z], { size: 1.05, turn, cape, sword: false });
      tent(m, [-5.4, 0.7, 1.4], { size: 2, turn: 0.7, color: '#8d5a44' });
      tent(m, [5.7, 0.7, 1.8], { size: 2.1, turn: -0.7, color: '#5a5f8c' });
      garland(m, [-5.4, 4.2, 1.4], [5.7, 4.4, 1.8], { count: 10, sag: 1.1 });
      // The pier runs from z -0.5 to -9.5, so its near end rests on the shore before the ground
      // drops.
      m.part(box(1.6, 0.14, 9), '#6b4a35', [3.4, 0.55, -5]);
      for (const z of [-1.5, -5, -9]) lantern(m, [4.1, 0.6, z], { height: 1.2, power: 7 });
      for (const [x, z] of [
        [-13, -39],
        [-8, -42],
        [9, -41],
        [15, -40],
      ]) {
        house(m, [x, height(x, z), z], {
          w: 2.2,
          d: 2.4,
          h: 1.8,
          turn: m.random.between(-0.4, 0.4),
          roof: '#5a3f5a',
        });
        m.lamp([x, 3, z + 3], '#ffa858', 30, 10);
      }
      particles(m, {
        x: [-2, 2],
        y: [1.6, 5.5],
        z: [2, 5],
        count: 60,
        color: '#ff9a4a',
        size: [0.02, 0.045],
      });
    },
  }).paint(exposures);
