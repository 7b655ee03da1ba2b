import { lantern } from '../kit/fires.js';
import { hills } from '../kit/ground.js';
import { house } from '../kit/houses.js';
import { bareTree, bush, leafTree, rock } from '../kit/nature.js';
import { box, cylinder } from '../kit/shapes.js';
import { tower } from '../kit/towers.js';
import { particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(71);
const height = (x, z) => {
  const off = Math.max(0, Math.abs(z) - 1.7);
  return (
    Math.min(1, off * 0.4) * (land(x * 0.2, z * 0.2) - 0.35) * 1.1 +
    Math.max(0, -z - 7) * 0.16 * (0.5 + land(x * 0.05 + 9, z * 0.07))
  );
};

/**
 * The background of travel: a road that scrolls past. Every second copy of the picture is mirrored, so it must look
 * right in both directions.
 */
export default (exposures) =>
  outdoors({
    light: 'dusk',
    tune: {
      air: { sun: [0, 0.13, -1], haze: 0.22, mist: { density: 0.0028, depth: 6, low: 0.012 } },
      light: { from: [0.05, 0.7, 0.35], power: 3 },
    },
    seed: 71,
    size: [1200, 1600],
    camera: { fov: 26, from: [0, 4.6, 30], to: [0, 4.25, 0] },
    focus: { at: [0, 5, -14], radius: 40 },
    area: { x: [-44, 44], z: [-96, 20] },
    cell: 0.8,
    height,
    path: (x, z) => Math.abs(z) * 0.62,
    mountains: [
      { z: -100, height: 26, wide: 120 },
      { z: -140, height: 44, wide: 150 },
    ],
    trees: { count: 3000, free: (x, z) => z < -6, size: [1, 1.7], mix: 0.12 },
    calm: [0.82, 1, 0.35],
    build(m) {
      const { random } = m;
      for (const [x, z, s] of [
        [-4.6, -3.4, 2],
        [4.9, -4, 2.3],
      ])
        leafTree(m, [x, height(x, z), z], s, random.pick(['#a3532e', '#8a6a30']));
      bareTree(m, [1.6, height(1.6, -5), -5], 1.7);
      for (let x = -7; x <= 7; x += 1.4) {
        m.part(cylinder(0.06, 0.08, 0.9, 5), '#5a3f2e', [x, height(x, -2) - 0.05, -2]);
        if (Math.abs(x) > 2)
          for (const h of [0.35, 0.66])
            m.part(box(1.5, 0.08, 0.05), '#6b4a35', [x + 0.7, height(x + 0.7, -2) + h, -2]);
      }
      for (const x of [-3.2, 3.2]) lantern(m, [x, height(x, -1.9), -1.9], { height: 1.6, power: 9 });
      house(m, [-6, height(-6, -19), -19], { w: 2.6, d: 2.8, h: 2, turn: 0.3, roof: '#7a3c3a' });
      tower(m, [5.4, height(5.4, -30) - 0.3, -30], { r: 1.1, h: 6 });
      for (let i = 0; i < 70; i++) {
        const [x, z] = [
          random.between(-8, 8),
          random() < 0.5 ? random.between(-5, -2.2) : random.between(2.2, 6),
        ];
        if (random() < 0.3) rock(m, [x, height(x, z), z], random.between(0.08, 0.3));
        else
          bush(
            m,
            [x, height(x, z), z],
            random.between(0.4, 1),
            random.pick(['#46603c', '#5f6b38', '#3d5440']),
          );
      }
      particles(m, {
        x: [-7, 7],
        y: [0.3, 5],
        z: [-8, 3],
        count: 70,
        color: '#ffd08a',
        size: [0.015, 0.035],
      });
    },
  }).paint(exposures);
