/*
 * Describes a dawn scene to outdoors() and paints it. build first sets up three pedestals with
 * their figures, then the round platform around their feet, and last the rocks and the clouds. The
 * pieces fit together by height alone: the rocks and mountains start far below the cloud level of
 * -6.5, so that their feet don't show.
 */
import { knight } from '../kit/figures.js';
import { brazier } from '../kit/fires.js';
import { crown } from '../kit/goods.js';
import { banner } from '../kit/monuments.js';
import { crag } from '../kit/nature.js';
import { box, cylinder } from '../kit/shapes.js';
import { beam, cloudSea, particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

/** The background of the leaderboards: statues of three champions above the clouds. */
export default (exposures) =>
  outdoors({
    light: 'dawn',
    tune: {
      air: {
        sun: [0, 0.3, -1],
        power: 0.4,
        haze: 0.24,
        disc: '#ffd090',
        discSize: 0.0016,
        mist: { density: 0.003, floor: -6, depth: 8, low: 0.008 },
      },
      look: { shafts: 0.25, contrast: 0.5, saturation: 1.2 },
    },
    seed: 57,
    camera: { fov: 50, from: [0, 5, 20], to: [0, 8.4, -10] },
    focus: { at: [0, 6, -8], radius: 26 },
    area: null,
    mountains: [{ z: -140, height: 34, wide: 220, foot: -18, dip: 0.4 }],
    build(m, stage) {
      // Each row holds the position, the pedestal height, the metal tone and the cape. The tone is
      // used for the cap, the plate, the figure and the beam, so one value recolors a whole
      // champion.
      for (const [x, z, h, tone, cape] of [
        [0, -9, 6, '#d8a24a', '#8c2b30'],
        [-3.9, -7, 3.8, '#b4bcc8', '#3f5f96'],
        [3.9, -6.6, 2.6, '#b5764a', '#4c6a44'],
      ]) {
        m.part(cylinder(1.7, 1.9, h, 8), '#8f8088', [x, 0, z], { fade: 0.4 });
        m.part(cylinder(2, 2, 0.45, 8), tone, [x, h, z]);
        m.part(box(1.1, 0.9, 0.1), tone, [x, h * 0.55, z + 1.72]);
        // 0.45 is the thickness of the cap, so the middle figure stands at 6.45. The turn of -x *
        // 0.05 is 0 in the middle and opposite on the two sides.
        knight(m, [x, h + 0.45, z], { size: 2.1, turn: -x * 0.05, cape, steel: tone });
        beam(stage, {
          from: [x, h + 16, z],
          to: [x, h, z],
          radius: [0.8, 2],
          color: tone,
          power: 0.3,
          fade: 'both',
        });
      }
      m.at([0, 11, -9], { size: 1 }, () => crown(m, [0, 0, 0], { glow: 1 }));
      m.part(cylinder(10.5, 11, 1.4, 10), '#6a6070', [0, -1.3, -6], { vary: 0.1 });
      // Reaches from 0 to 0.2. The fires and banners start at 0.2 to stand on it, so they have to
      // move along with its thickness.
      m.part(cylinder(8.6, 8.6, 0.2, 10), '#7c7080', [0, 0, -6]);
      for (const s of [-1, 1]) {
        brazier(m, [s * 4, 0.2, 0.6], { size: 1.4, power: 34, reach: 11 });
        banner(m, [s * 7.6 - 0.6, 0.2, -4], { height: 7, width: 1.3, color: '#8c2b30' });
      }
      crag(m, [0, -16, -6], 12, 17, '#5b5468');
      for (const [x, z, w, h] of [
        [-20, -36, 6, 18],
        [22, -44, 7, 22],
        [-30, -60, 8, 26],
      ])
        crag(m, [x, -14, z], w, h, '#575266');
      cloudSea(stage, {
        x: [-130, 130],
        z: [-140, 16],
        level: -6.5,
        swell: 5,
        cell: 2.4,
        color: '#b0aed4',
        random: m.random,
      });
      particles(m, { x: [-7, 7], y: [1, 16], z: [-12, 4], count: 70, color: '#ffe0a0' });
    },
  }).paint(exposures);
