/*
 * Describes a moonlit cliff top above clouds to outdoors and passes the exposures to paint. The
 * function cliff shapes the ground and also gives the heights for the hut, the tree and the
 * knight, so they follow when it changes. With area set to null, build adds its own small ground
 * mesh, and the cloud sea covers what lies beyond its edge.
 */
import { bird, knight } from '../kit/figures.js';
import { ground, hills } from '../kit/ground.js';
import { blend } from '../kit/ground.js';
import { hermitHut } from '../kit/landmarks-wild.js';
import { bareTree, crag } from '../kit/nature.js';
import { cloudSea } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(63);
/**
 * With the noise at 0.5, the top stays at 2.4 up to 5 units from (0, -2), then drops steeply: at 9
 * units it is 2.4 - 4 ** 1.5 * 1.4 = -8.8, below the cloud level of -7. Math.max must come before
 * the power, because a negative base with exponent 1.5 gives NaN.
 */
const cliff = (x, z) =>
  2.4 -
  Math.max(0, Math.hypot(x * 0.8, z + 2) + (land(x * 0.4, z * 0.4) - 0.5) * 2.4 - 5) ** 1.5 * 1.4 +
  (land(x * 0.7, z * 0.7) - 0.5) * 0.5;

/** The background of the solitary dungeon: a hut and a tree above the clouds. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: {
      air: {
        sun: [0.03, 0.3, -1],
        disc: '#5f6f9c',
        discSize: 0.0075,
        power: 0.8,
        mist: { density: 0.003, floor: -8, depth: 7, low: 0.006 },
      },
      look: { bloom: 0.4 },
    },
    seed: 63,
    camera: { fov: 48, from: [0, 5, 18], to: [0, 7.2, -8] },
    focus: { at: [0, 3, -4], radius: 24 },
    area: null,
    mountains: [{ z: -140, height: 20, wide: 220, foot: -18 }],
    build(m, stage) {
      stage.add(
        ground({
          x: [-16, 16],
          z: [-16, 10],
          cell: 0.55,
          random: m.random,
          height: cliff,
          paint: (x, y, z, steep) => blend('#4f5a54', ['#5c6a48', 0.6 - steep], ['#454a60', steep * 1.3]),
        }),
      );
      m.at([-2, cliff(-2, -2.4), -2.4], { size: 1.5 }, () => hermitHut(m));
      bareTree(m, [3, cliff(3, -3), -3], 2.8, '#2f2a3a');
      knight(m, [1.6, cliff(1.6, 0.6), 0.6], { turn: Math.PI, cape: '#4a4466' });
      // These crags start at -13, well under the cloud level of -7, so that no foot shows.
      for (const [x, z, w, h] of [
        [-17, -30, 5, 15],
        [19, -40, 6, 18],
        [-28, -64, 8, 24],
        [34, -70, 9, 26],
      ])
        crag(m, [x, -13, z], w, h, '#3c4264');
      cloudSea(stage, {
        x: [-130, 130],
        z: [-140, 17],
        level: -7,
        swell: 4.6,
        cell: 2.2,
        color: '#8fa0d4',
        random: m.random,
      });
      for (let i = 0; i < 6; i++)
        bird(m, [m.random.between(-3, 5), m.random.between(9, 14), -10], { size: 0.3, turn: m.random() * 2 });
    },
  }).paint(exposures);
