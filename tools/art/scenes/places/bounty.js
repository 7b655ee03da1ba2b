/*
 * Builds a moonlit scene around a lodge and has the outdoor stage paint it for the given
 * exposures. Ground, path and tree rules all measure from the point (0, -5), where the lodge
 * stands, so moving the lodge means changing all three.
 */
import { knight } from '../kit/figures.js';
import { hills } from '../kit/ground.js';
import { huntersLodge } from '../kit/landmarks-town.js';
import { bareTree } from '../kit/nature.js';
import { particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(45);
/**
 * The noise fades in between 7 and 12 units from (0, -5), so the middle is flat at y 0. The
 * knights at y 0 rely on this: the one at (2.1, 0.8) is about 6.2 units away.
 */
const height = (x, z) =>
  (land(x * 0.12, z * 0.12) - 0.5) * 2.6 * Math.min(1, Math.max(0, Math.hypot(x, z + 5) - 7) * 0.2) +
  Math.max(0, Math.hypot(x, z + 4) - 14) * 0.16;

/** The background of the bounties: the lodge of the hunters at night. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: {
      air: {
        sun: [0.28, 0.42, -1],
        discSize: 0.0018,
        horizon: '#2f5a74',
        middle: '#1d3f5c',
        mist: { density: 0.007, depth: 4, low: 0.03, color: '#24506a' },
      },
    },
    seed: 45,
    camera: { fov: 48, from: [0, 5.4, 16], to: [0, 5, -6] },
    focus: { at: [0, 4, -8], radius: 28 },
    area: { x: [-45, 45], z: [-65, 18] },
    cell: 0.8,
    height,
    path: (x, z) =>
      Math.min(Math.hypot(x, z + 5) * 0.17, Math.abs(x - Math.sin(z * 0.3)) * 0.6 + Math.max(0, -z)),
    mountains: [{ z: -68, height: 26 }],
    trees: {
      count: 2400,
      // Besides the circle around the lodge, a strip 8 units wide in front of it stays free of
      // trees, which keeps the view open from the camera at z 16.
      free: (x, z) => Math.hypot(x, z + 5) > 8.4 && (Math.abs(x) > 4 || z < 0),
      size: [1.8, 3.2],
      mix: 0,
    },
    build(m) {
      m.at([0, 0, -5], { size: 2 }, () => huntersLodge(m));
      m.lamp([0.6, 2.4, -0.6], '#ff8f3c', 34, 16);
      bareTree(m, [-6.4, 0, 2], 2.6);
      for (const [x, z, t] of [
        [-1.3, 0.6, 2.4],
        [2.1, 0.8, -2.2],
      ])
        knight(m, [x, 0, z], { turn: t, cape: '#3f4f3a', steel: '#6a6258' });
      particles(m, { x: [-3, 4], y: [0.6, 9], z: [-4, 2], count: 70, color: '#ff9a4a' });
    },
  }).paint(exposures);
