/*
 * Describes a snowy hollow around a sword shrine at z = -9.4, for outdoors to paint. The hollow is
 * centred on z = -9, and a lane along x = 0 stays open towards the camera. Terrain and braziers
 * share height, and the tree filter uses the same centre, so these must be changed together.
 */
import { knight } from '../kit/figures.js';
import { brazier } from '../kit/fires.js';
import { hills } from '../kit/ground.js';
import { stairs } from '../kit/hall.js';
import { swordShrine } from '../kit/landmarks-wild.js';
import { crag } from '../kit/nature.js';
import { beam, particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(65);
/**
 * The rim rises 0.3 per unit beyond 9 units from the centre. In front of z = 0 it is also scaled
 * by the distance from the middle: at (0, 15) it would be 4.5, almost up to the camera at 4.8, but
 * the factor of 0 keeps it flat. The full rim returns from about 8.3 units to the side.
 */
const height = (x, z) =>
  Math.max(0, Math.hypot(x, z + 9) - 9) * 0.3 * (z > 0 ? Math.min(1, Math.abs(x) * 0.12) : 1) +
  (land(x * 0.16, z * 0.16) - 0.5) * 1.4 * Math.min(1, Math.abs(x) * 0.2);

/** The background of the trial: a giant sword in the snow. */
export default (exposures) =>
  outdoors({
    light: 'snow',
    tune: {
      air: {
        power: 0.45,
        horizon: '#6f8cc0',
        sun: [-0.35, 0.2, -1],
        mist: { density: 0.005, depth: 6, low: 0.014, color: '#5c78b0' },
      },
      light: { power: 2.2 },
    },
    seed: 65,
    camera: { fov: 48, from: [0, 4.8, 15], to: [0, 7.8, -9] },
    focus: { at: [0, 5, -9], radius: 28 },
    area: { x: [-45, 45], z: [-70, 17] },
    cell: 0.75,
    colors: { low: '#b4c0dc', dry: '#c8d0e4', cliff: '#565c78', path: '#a4b0d0' },
    height,
    mountains: [
      { z: -70, height: 36, dip: 0.4 },
      { z: -110, height: 60 },
    ],
    rock: '#5a6488',
    snow: 6,
    trees: {
      count: 900,
      // Keeps trees 12 units away from the shrine and out of the lane in front of it. At (0, 10)
      // the lane rule forbids a tree, while at (0, -25) one may stand.
      free: (x, z) => Math.hypot(x, z + 9) > 12 && (Math.abs(x) > 7 || z < -14),
      mix: 0,
      firs: ['#6a86a0', '#5a7890', '#8ca4c0'],
      size: [1.4, 2.6],
    },
    build(m, stage) {
      stairs(m, { from: [0, 0, -3], width: 5, count: 5, rise: 0.3, run: 0.7, color: '#8f98b4' });
      m.at([0, 1.2, -9.4], { size: 2 }, () => swordShrine(m));
      m.lamp([0, 6, -5], '#6fc0ff', 90, 16);
      // Mirrors the braziers and crags. The braziers need height because the rim already rises at
      // z = 1.6, whereas the crags start at -1 and are sunk into the ground.
      for (const s of [-1, 1]) {
        for (const z of [1.6, -4])
          brazier(m, [s * 3.9, height(s * 3.9, z), z], { size: 1.3, color: '#58b4ff', power: 30, reach: 10 });
        for (const [x, z, h] of [
          [9, -12, 12],
          [12, -5, 9],
          [6.6, -19, 15],
        ])
          crag(m, [s * x, -1, z], 3.2, h, '#525a7a');
      }
      knight(m, [0.5, 0.05, 2.8], { turn: Math.PI, cape: '#8c2b30' });
      // Uses the same x and z as the shrine.
      beam(stage, {
        from: [0, 4, -9.4],
        to: [0, 40, -9.4],
        radius: [0.8, 2.4],
        color: '#7fc4ff',
        power: 0.4,
      });
      particles(m, {
        x: [-9, 9],
        y: [0.5, 16],
        z: [-12, 10],
        count: 260,
        color: '#e8f0ff',
        size: [0.02, 0.05],
        glow: 1.1,
      });
    },
  }).paint(exposures);
