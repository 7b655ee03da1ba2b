/*
 * Paints a forest at dawn around a path that winds to a ruined gate. `way` gives the x of the
 * path's middle at a depth z, and `height` gives the ground there. The terrain, the path, the free
 * space between trees and the placed objects all use these two functions, so a change to either
 * moves them together.
 */
import { knight } from '../kit/figures.js';
import { hills } from '../kit/ground.js';
import { wildGate } from '../kit/landmarks-wild.js';
import { bush, leafTree } from '../kit/nature.js';
import { particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(41);
const way = (z) => Math.sin(z * 0.16) * 1.6;
/**
 * Three parts: a rise behind z = -14, bumps, and banks beyond 8 units to each side. The bumps
 * vanish in the middle of the path and reach full strength 5 units away from it (5 * 0.2 = 1).
 */
const height = (x, z) =>
  Math.max(0, -z - 14) * 0.1 +
  (land(x * 0.1, z * 0.1) - 0.5) * 3 * Math.min(1, Math.abs(x - way(z)) * 0.2) +
  Math.max(0, Math.abs(x) - 8) * 0.2;

/** The background of the adventure: a ruined gate in a forest. */
export default (exposures) =>
  outdoors({
    light: 'dawn',
    tune: {
      air: {
        sun: [0.25, 0.16, -1],
        power: 0.55,
        horizon: '#c8a27c',
        middle: '#4f7a86',
        zenith: '#16344e',
        mist: { density: 0.005, depth: 5, low: 0.018, color: '#4a7a72' },
      },
      look: { shafts: 0.35 },
    },
    seed: 41,
    camera: { fov: 50, from: [0, 4.2, 15], to: [0, 6, -8] },
    focus: { at: [0, 5, -10], radius: 28 },
    area: { x: [-45, 45], z: [-70, 17] },
    cell: 0.7,
    height,
    path: (x, z) => Math.abs(x - way(z)) * 0.75,
    mountains: [
      { z: -74, height: 30, dip: 0.5 },
      { z: -110, height: 54, dip: 0.2 },
    ],
    trees: {
      count: 2600,
      // Keeps trees off the path and out of a circle of 6 units around the gate at z = -6.
      free: (x, z) => Math.abs(x - way(z)) > 3.4 && Math.hypot(x, z + 6) > 6,
      size: [1.2, 2.4],
      mix: 0.4,
      others: ['#7f8a3c', '#6b7f3c', '#a38a3c'],
    },
    build(m) {
      const { random } = m;
      m.at([0, height(0, -6), -6], { size: 2.2 }, () => wildGate(m));
      for (const [x, z, s] of [
        [-7.6, 5, 3.6],
        [8.2, 3.6, 3.9],
        [-9.4, -1, 4.4],
        [10, -4, 4.6],
      ])
        leafTree(m, [x, height(x, z), z], s, '#6f7f3a');
      for (let i = 0; i < 60; i++) {
        const [x, z] = [random.between(-9, 9), random.between(-6, 12)];
        // Places too close to the path are dropped, not drawn again, so there are at most 60
        // bushes.
        if (Math.abs(x - way(z)) > 2)
          bush(
            m,
            [x, height(x, z), z],
            random.between(0.5, 1.3),
            random.pick(['#4c6b3a', '#5f7a3c', '#3d5f44']),
          );
      }
      knight(m, [way(4) - 0.4, height(way(4), 4), 4], { turn: Math.PI, cape: '#2f6a4c' });
      particles(m, { x: [-8, 8], y: [0.4, 8], z: [-12, 8], count: 120, color: '#c9ff9a', glow: 3 });
    },
  }).paint(exposures);
