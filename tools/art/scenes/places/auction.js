import { brazier, lantern } from '../kit/fires.js';
import { garland } from '../kit/goods.js';
import { floor, stairs } from '../kit/hall.js';
import { crates } from '../kit/houses.js';
import { goldenDome } from '../kit/landmarks-town.js';
import { banner, chest } from '../kit/monuments.js';
import { outdoors } from '../stage/outdoors.js';

/** The background of the auctions: the auction house at night. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: {
      air: { horizon: '#5a4a84', middle: '#2a2c66', sun: [-0.5, 0.5, -1] },
      light: { power: 1.8 },
      look: { saturation: 0.98 },
    },
    seed: 37,
    camera: { fov: 50, from: [0, 4.4, 18], to: [0, 8.2, -10] },
    focus: { at: [0, 6, -10], radius: 26 },
    area: { x: [-50, 50], z: [-70, 16] },
    cell: 1.4,
    height: (x, z) => -0.35 + Math.max(0, -z - 34) * 0.12,
    mountains: [{ z: -72, height: 26 }],
    trees: { count: 500, free: (x, z) => Math.abs(x) > 13 || z < -30, size: [1.6, 2.6] },
    build(m) {
      floor(m, { half: 9, z: [-30, 14], tile: 1.6, tones: ['#5d5570', '#4c4660'], carpet: '#57306e' });
      stairs(m, { from: [0, 0, -4], width: 10, count: 6, rise: 0.3, run: 0.7, carpet: '#57306e' });
      m.at([0, 1.8, -14], { size: 2.5 }, () => goldenDome(m));
      m.lamp([0, 13, 2], '#ffb060', 420, 34);
      for (const s of [-1, 1]) {
        for (const z of [4, -3]) brazier(m, [s * 5.6, 0, z], { size: 1.4, power: 40, reach: 12 });
        banner(m, [s * 7.6 - 0.7, 0, -7], { height: 7.4, width: 1.5, color: '#6a3f8a' });
        garland(m, [s * 7.6, 7, -7], [s * 2.4, 9.6, -10], { count: 6 });
        chest(m, [s * 3.3, 0, 0.6], { size: 0.75, turn: -s * 0.5 });
        crates(m, [s * 4.8, 0, 1.8], 6);
        lantern(m, [s * 2.2, 0, 6], { height: 2, power: 8 });
      }
    },
  }).paint(exposures);
