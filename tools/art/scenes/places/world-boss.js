/*
 * Describes a stone ring at night with knights in front of it, for outdoors to paint. The ring is
 * centred on (0, -10), and so are the hollow in height and the beam of light. One loop over s
 * mirrors braziers, crags, banners and trees to both sides. What stands on the ground away from
 * the middle asks height for its level, with the same x and z as its position.
 */
import { bird, knight } from '../kit/figures.js';
import { brazier } from '../kit/fires.js';
import { hills } from '../kit/ground.js';
import { banner, stoneRing } from '../kit/monuments.js';
import { bareTree, crag } from '../kit/nature.js';
import { beam, particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(94);
/**
 * Both terms are multiplied by the distance from x = 0, so a level lane runs through the middle
 * from front to back. The slope begins 10 units from the centre, outside the ring with its radius
 * of 6.4, and has full strength from about 8.3 units to the side. At (5, 10) it gives 10.6 * 0.22
 * * 0.6, about 1.4, before the noise.
 */
const height = (x, z) =>
  Math.max(0, Math.hypot(x, z + 10) - 10) * 0.22 * Math.min(1, Math.abs(x) * 0.12) +
  (land(x * 0.16, z * 0.16) - 0.5) * 1.2 * Math.min(1, Math.abs(x) * 0.2);

/** The background of the world bosses: a circle of stones with the banners of many players. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: {
      air: {
        sun: [0.05, 0.3, -1],
        glow: '#7fd8c8',
        disc: '#6fb8ac',
        discSize: 0.0022,
        mist: { density: 0.006, depth: 7, low: 0.016, color: '#2f5266' },
      },
      light: { power: 2.2 },
    },
    seed: 94,
    camera: { fov: 50, from: [0, 5, 16], to: [0, 7.6, -10] },
    focus: { at: [0, 5, -9], radius: 30 },
    area: { x: [-45, 45], z: [-70, 18] },
    cell: 0.75,
    colors: { low: '#3e4a4c', dry: '#4e5250', cliff: '#464e60', path: '#626a72' },
    height,
    mountains: [
      { z: -60, height: 30, dip: 0.5 },
      { z: -105, height: 56, dip: 0.3 },
    ],
    rock: '#3c4a6a',
    build(m, stage) {
      const { random } = m;
      stoneRing(m, [0, 0, -10], { radius: 6.4, count: 11, height: 4.6, color: '#6a7080', light: '#8fe8d4' });
      m.lamp([0, 4, -9], '#6fd8c0', 90, 20);
      for (const s of [-1, 1]) {
        brazier(m, [s * 4.4, height(s * 4.4, 1), 1], { size: 1.4, power: 60, reach: 12 });
        // The fixed base of -1 sinks the crags into the ground, so they need no call to height.
        for (const [x, z, h] of [
          [11, -9, 10],
          [14, -20, 17],
          [9, -27, 13],
        ])
          crag(m, [s * x, -1, z], 3.6, h, '#4a5268');
        // Further out the banners stand further back, which forms an arc that opens towards the
        // camera. The factor s in the turn mirrors their angle as well.
        for (const [x, z, color] of [
          [3, 4.6, '#8e2f35'],
          [5.2, 3.2, '#3f5f86'],
          [7.2, 1.4, '#8d6a34'],
        ])
          banner(m, [s * x, height(s * x, z), z], { height: 3.2, color, turn: s * -0.2 });
        bareTree(m, [s * 8.4, height(s * 8.4, -3), -3], 3.2, '#2c2436');
      }
      for (const [x, z, cape] of [
        [-1.7, 3.6, '#8c2b30'],
        [0.1, 2.9, '#3f5f86'],
        [1.8, 3.7, '#6a5a34'],
      ])
        knight(m, [x, 0.05, z], { turn: Math.PI, cape });
      beam(stage, { from: [0, 0, -10], to: [0, 46, -10], radius: [3.2, 5.4], color: '#7fe0cc', power: 0.2 });
      particles(m, {
        x: [-7, 7],
        y: [0.5, 18],
        z: [-16, 4],
        count: 130,
        color: '#c8fff0',
        size: [0.03, 0.08],
      });
      // The birds circle over the ring: their z range of -14 to -8 surrounds its centre at -10.
      for (let i = 0; i < 9; i++)
        bird(m, [random.between(-6, 6), random.between(10, 17), random.between(-14, -8)], {
          size: 0.3,
          turn: random() * 6,
        });
    },
  }).paint(exposures);
