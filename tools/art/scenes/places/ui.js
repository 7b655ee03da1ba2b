/*
 * Describes a lake valley at night for outdoors to paint. The lake is a flat sheet of water at y =
 * 0, and its shore appears where height crosses that level. The tree filter and the floor of the
 * mist depend on the same level.
 */
import { hills } from '../kit/ground.js';
import { tower } from '../kit/towers.js';
import { water } from '../kit/water.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(31);
/**
 * The bed sinks towards x = -2, down to -2.25 before the noise. The banks start 9 units from there
 * at z = 0, but 12 units at z = -60, so the valley widens with distance.
 */
const height = (x, z) =>
  Math.max(0, Math.abs(x + 2) - 9 + z * 0.05) * 0.32 +
  (land(x * 0.1, z * 0.1) - 0.55) * 3 -
  Math.max(0, 9 - Math.abs(x + 2)) * 0.25;

/** The background of pages without their own picture: a lake at night. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: {
      air: {
        power: 0.5,
        sun: [0.9, 0.7, -1],
        discSize: 0.0012,
        mist: { density: 0.004, floor: 0, depth: 7, low: 0.016, banks: 0.7 },
      },
      look: { exposure: 1.1 },
    },
    seed: 31,
    camera: { fov: 50, from: [0, 6, 16], to: [0, 8.5, -30] },
    focus: { at: [0, 4, -25], radius: 48 },
    height,
    mountains: [
      { z: -95, height: 34, dip: 0.55 },
      { z: -140, height: 54, dip: 0.4 },
    ],
    trees: { count: 4200, free: (x, z) => height(x, z) > 0.5 },
    calm: [0.25, 0.9, 0.5],
    build(m, stage) {
      // The towers are placed relative to this point, so they move and scale as a pair.
      m.at([-7, 1.2, -52], { size: 1.3 }, () => {
        tower(m, [0, 0, 0], { r: 0.9, h: 5 });
        tower(m, [1.8, 0, 0.4], { r: 0.6, h: 3 });
      });
      stage.add(water({ at: [0, 0, -30], size: [160, 130], color: '#0d1730', clear: 0.3 }));
    },
  }).paint(exposures);
