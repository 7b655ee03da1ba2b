/*
 * Describes a dusk scene to outdoors() and paints it with the given exposures; the ramp in height
 * carries the staircase, fires and banners that build places along the middle.
 */
import { brazier } from '../kit/fires.js';
import { stairs } from '../kit/hall.js';
import { castle } from '../kit/landmarks-town.js';
import { banner } from '../kit/monuments.js';
import { tower } from '../kit/towers.js';
import { outdoors } from '../stage/outdoors.js';

/**
 * The two z terms cancel each other's growth from z = -22 on: the ground rises by 0.3 per unit
 * from z = -6 and then stays level at 4.8, just under the castle at 4.9. Beyond 10 to either side
 * it climbs by another 0.1 per unit.
 */
const height = (x, z) =>
  Math.max(0, -z - 6) * 0.3 - Math.max(0, -z - 22) * 0.3 + Math.max(0, Math.abs(x) - 10) * 0.1;

/** The background of the guild: its castle at the end of a long staircase. */
export default (exposures) =>
  outdoors({
    light: 'dusk',
    tune: {
      air: { sun: [0.3, 0.16, -1], mist: { density: 0.004, depth: 6, low: 0.01 } },
      light: { power: 2.8 },
    },
    seed: 19,
    camera: { fov: 48, from: [0, 5, 16], to: [0, 8.6, -16] },
    focus: { at: [0, 7, -18], radius: 32 },
    height,
    path: (x) => Math.abs(x) * 0.3,
    mountains: [{ z: -80, height: 40, dip: 0.3 }],
    trees: { count: 2200, free: (x, z) => Math.abs(x) > 9 && z < 2 },
    build(m) {
      stairs(m, { from: [0, 0, -5], width: 5.4, count: 17, rise: 0.3, run: 0.95 });
      m.at([0, 4.9, -28], { size: 2.6 }, () => castle(m));
      for (const [z, y] of [
        [-4, 0],
        [-11, 1.9],
        [-18, 4],
      ])
        for (const s of [-1, 1]) {
          brazier(m, [s * 3.7, y, z], { size: 1.3, power: 34, reach: 11 });
          banner(m, [s * 5.6 - 0.5, y, z - 1.5], { height: 5.4, width: 1.2, color: '#9c2f34' });
        }
      for (const s of [-1, 1]) tower(m, [s * 8.6, 0, -8], { r: 1.4, h: 6, style: 'crown' });
    },
  }).paint(exposures);
