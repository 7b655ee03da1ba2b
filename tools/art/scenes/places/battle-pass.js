/*
 * Paints stairs that climb from the camera to an arch with a crown above a sea of clouds. `STEP`
 * sets both the stairs and `climb`, which gives their height at a depth z, so the fires, banners,
 * rocks and arch stay at the right level when the steps change. There is no ground area.
 */
import { brazier } from '../kit/fires.js';
import { crown } from '../kit/goods.js';
import { stairs } from '../kit/hall.js';
import { arch, banner } from '../kit/monuments.js';
import { crag } from '../kit/nature.js';
import { tower } from '../kit/towers.js';
import { beam, cloudSea, particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const STEP = { rise: 0.24, run: 0.66 };
/**
 * The stairs start at z = 12 and y = -1.5. At z = -30 this gives -1.5 + 42 / 0.66 * 0.24 = 13.8.
 */
const climb = (z) => -1.5 + ((12 - z) / STEP.run) * STEP.rise;

/** The background of the battle pass: stairs above the clouds lead to a golden crown. */
export default (exposures) =>
  outdoors({
    light: 'dusk',
    tune: {
      air: {
        sun: [0, 0.32, -1],
        haze: 0.34,
        glow: '#ffa050',
        mist: { density: 0.003, floor: -6, depth: 8, low: 0.006 },
      },
      look: { shafts: 0.25 },
    },
    seed: 43,
    camera: { fov: 52, from: [0, 4.6, 14], to: [0, 10.2, -14] },
    focus: { at: [0, 9, -16], radius: 32 },
    area: null,
    mountains: [{ z: -130, height: 30, wide: 200, foot: -16 }],
    build(m, stage) {
      // 64 steps of 0.66 cover 42.2 units and end at z = -30.2, just before the arch at -31.
      stairs(m, { from: [0, -1.5, 12], width: 6, count: 64, ...STEP, carpet: '#7a2430' });
      for (let i = 0; i < 6; i++) {
        const z = 4 - i * 5.6;
        const y = climb(z);
        for (const s of [-1, 1]) {
          // Fires and banners alternate, starting with a fire. Of the three pairs of banners, the
          // middle one has the second color.
          if (i % 2)
            banner(m, [s * 3.9 - 0.5, y - 0.8, z], {
              height: 5,
              width: 1,
              color: i % 4 === 1 ? '#8c2b30' : '#a8742c',
            });
          else brazier(m, [s * 3.7, y - 0.2, z], { size: 1.35, power: 34, reach: 10 });
          // The rock is 12.4 high and starts 12 below the stairs, so it ends about 0.4 above their
          // level.
          crag(m, [s * 6, y - 12, z - 2], 4.2, 12.4, '#574d60');
        }
      }
      const top = climb(-30);
      arch(m, [0, top, -31], { width: 5, height: 8, thick: 1.3, color: '#b08c6a' });
      for (const s of [-1, 1])
        tower(m, [s * 5.4, top - 1, -31], { r: 1.5, h: 10, style: 'bell', roof: '#8c2b30' });
      m.at([0, top + 11.4, -31], { size: 2.6 }, () => crown(m, [0, 0, 0], { glow: 1.5 }));
      beam(stage, {
        from: [0, 66, -40],
        to: [0, top, -32],
        radius: [2, 7],
        color: '#ffc878',
        power: 0.5,
        fade: 'both',
      });
      cloudSea(stage, {
        x: [-120, 120],
        z: [-130, 14],
        level: -7,
        swell: 5,
        cell: 2.4,
        color: '#8a80b0',
        random: m.random,
      });
      particles(m, { x: [-6, 6], y: [2, 24], z: [-30, 6], count: 90, color: '#ffc86a' });
    },
  }).paint(exposures);
