/*
 * Describes a moonlit scene to outdoors() and paints it; build asks height for the ground below
 * the stable, the horses and the fence, so they follow the land when it changes.
 */
import { horse } from '../kit/figures.js';
import { lantern } from '../kit/fires.js';
import { hills } from '../kit/ground.js';
import { house } from '../kit/houses.js';
import { box, cylinder } from '../kit/shapes.js';
import { particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(61);
const height = (x, z) => Math.max(0, -z - 16) * 0.14 + (land(x * 0.09, z * 0.09) - 0.5) * 2.2;

/** The background of the mounts: horses in front of a stable at night. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: { air: { sun: [0.1, 0.36, -1], discSize: 0.0012, mist: { density: 0.004, depth: 4, low: 0.018 } } },
    seed: 61,
    camera: { fov: 46, from: [0, 4, 17], to: [0, 6.6, -10] },
    focus: { at: [0, 3, -8], radius: 28 },
    colors: { low: '#4a6a4c', dry: '#5f7450' },
    path: (x, z) => Math.abs(x + 2 + z * 0.3) * 0.6,
    height,
    mountains: [
      { z: -92, height: 32, dip: 0.5 },
      { z: -130, height: 48 },
    ],
    trees: { count: 1500, free: (x, z) => z < -24 || Math.abs(x) > 14 },
    build(m) {
      m.at([-4.8, height(-4.6, -17), -17], { turn: 0.4 }, () => {
        house(m, [0, 0, 0], { w: 6, d: 7, h: 4, roof: '#7a3c3a', plaster: '#8d6b52', chimney: false });
        // Half the depth of 7 is 3.5, so at 3.75 the bright gate lies just in front of the wall.
        m.part(box(2.2, 2.7, 0.2), '#ffb45a', [0, 0, 3.75], { glow: 1.1 });
        m.lamp([0, 2, 6], '#ffa24a', 90, 13);
      });
      for (const [x, z, turn, size, coat, mane] of [
        [2.6, 0.6, -1.75, 1.5, '#d8d4e0', '#a8a4bc'],
        [-1.2, -4, 1.35, 1.5, '#6a4a3c', '#2c2226'],
        [4.4, -7, -1, 1.5, '#8a5f42', '#3b2822'],
      ])
        horse(m, [x, height(x, z), z], { turn, size, coat, mane });
      // Each pass sets a post and two rails towards the next one. A rail lies at the mean height
      // of its ends and rolls with the slope: ground at 1 and 1.24 gives 1.12 and atan2(0.24,
      // 2.4), about 0.1. Its length of 2.5 exceeds the spacing by 0.1, so that neighbors overlap
      // at the posts.
      for (let x = -12; x <= 12; x += 2.4) {
        const y = height(x, 5.2);
        m.part(cylinder(0.11, 0.13, 1.5, 5), '#6b4a35', [x, y - 0.1, 5.2]);
        for (const h of [0.55, 1.1])
          m.part(box(2.5, 0.13, 0.08), '#7a5640', [x + 1.2, (y + height(x + 2.4, 5.2)) / 2 + h, 5.2], {
            roll: Math.atan2(height(x + 2.4, 5.2) - y, 2.4),
          });
      }
      m.lamp([1.5, 2.6, 4], '#ffd0a0', 12, 10);
      // Both x values are multiples of the spacing of 2.4, so the lanterns stand at posts.
      for (const x of [-2.4, 4.8]) lantern(m, [x, height(x, 5.2) + 0.2, 5.2], { height: 1.7, power: 9 });
      particles(m, { x: [-9, 9], y: [0.6, 4], z: [-9, 6], count: 70, color: '#d8ffa0', size: [0.02, 0.05] });
    },
  }).paint(exposures);
