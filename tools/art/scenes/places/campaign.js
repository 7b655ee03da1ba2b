/*
 * Paints a winding road at dusk that leads past watchtowers, tents and knights to a castle. The
 * road function gives the middle of the way for a z, and the ground, trees, towers, lanterns,
 * knights and castle are placed by it, so a change there moves them together. The tents have fixed
 * spots and take only their y from the ground.
 */
import { knight } from '../kit/figures.js';
import { brazier, lantern } from '../kit/fires.js';
import { hills } from '../kit/ground.js';
import { tent } from '../kit/houses.js';
import { banner } from '../kit/monuments.js';
import { crag } from '../kit/nature.js';
import { tower, wall } from '../kit/towers.js';
import { particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(21);
/**
 * The bends widen with distance so that they still show far from the camera: the swing is 3 units
 * at z 0 and about 12.7 at z -88 (3 + 88 * 0.11).
 */
const road = (z) => Math.sin(z * 0.09 + 0.4) * (3 + Math.max(0, -z) * 0.11);
/**
 * On the road the noise is multiplied by 0, so the way stays smooth. It reaches full strength 6.25
 * units to the side. Past 9 units the land rises as banks, and behind z -18 everything climbs by
 * 0.16 a unit.
 */
const height = (x, z) =>
  Math.max(0, -z - 18) * 0.16 +
  (land(x * 0.07, z * 0.07) - 0.5) * 5 * Math.min(1, Math.abs(x - road(z)) * 0.16) +
  Math.max(0, Math.abs(x - road(z)) - 9) * 0.32;

/** The background of the campaign: a road through enemy country to a castle. */
export default (exposures) =>
  outdoors({
    light: 'dusk',
    tune: {
      air: {
        sun: [0.06, 0.14, -1],
        haze: 0.34,
        mist: { density: 0.0028, floor: 0, depth: 8, low: 0.007, banks: 0.85 },
      },
      look: { shafts: 0.35 },
    },
    seed: 21,
    camera: { fov: 52, from: [0, 11, 20], to: [0, 9.2, -30] },
    focus: { at: [0, 6, -32], radius: 58 },
    area: { x: [-70, 70], z: [-105, 18] },
    height,
    path: (x, z) => Math.abs(x - road(z)) * 0.55,
    mountains: [
      { z: -112, height: 46, dip: 0.75, wide: 170 },
      { z: -150, height: 62, wide: 220, dip: 0.5 },
    ],
    trees: {
      count: 5200,
      // The noise test leaves clearings between groups of trees, and the limit on z keeps trunks
      // away from the camera.
      free: (x, z) => Math.abs(x - road(z)) > 4.4 && land(x * 0.1, z * 0.1) > 0.4 && z < 4,
    },
    build(m) {
      const { random } = m;
      m.at([road(-88) + 1, height(0, -88) - 1, -88], { size: 2.1 }, () => {
        const dark = { wall: '#6b5a64', trim: '#4f4350', roof: '#3a3050' };
        for (const [x, z, w, h] of [
          [-6, -1, 4, 9],
          [6.4, -1, 4.4, 10],
          [-9, 0, 4, 7],
          [10, 0, 4, 7],
        ])
          crag(m, [x, -2, z], w, h, '#4a4258');
        for (const [x, z, r, h] of [
          [-2.2, 0, 0.9, 5],
          [2.2, 0, 0.9, 5.6],
          [-4.4, -0.6, 0.7, 3.6],
          [4.4, -0.6, 0.7, 4],
          [0, -2, 1.2, 8],
        ])
          tower(m, [x, 0, z], { ...dark, r, h, style: 'bell' });
        wall(m, [-2.2, 0.4, 0.6], [2.2, 0.4, 0.6], { height: 2.6, color: dark.wall, trim: dark.trim });
        m.lamp([0, 2, 4], '#ff7a3a', 50, 12);
      });
      for (const [z, side] of [
        [-12, -1],
        [-27, 1],
        [-44, -1],
        [-62, 1],
      ]) {
        // Each tower stands 4.6 units from the road, on alternating sides. Its foot is sunk by 0.3
        // to hide gaps on uneven ground, and the banner moves 1.7 back towards the road.
        const x = road(z) + side * 4.6;
        const y = height(x, z);
        tower(m, [x, y - 0.3, z], { r: 0.8, h: 3.4, style: 'crown' });
        brazier(m, [x, y + 4, z], { size: 0.9, power: 30, reach: 12 });
        banner(m, [x - side * 1.7, y, z + 0.6], { height: 3, color: '#9c2f34' });
      }
      for (const [x, z] of [
        [5.6, -7],
        [7.4, -9.5],
        [-8, -22],
        [-9.5, -19],
      ])
        tent(m, [x, height(x, z), z], {
          size: 1.3,
          color: random.pick(['#8d5a44', '#5a5f7c']),
          turn: -x * 0.1,
        });
      // The lantern stands beside the road, so the height is taken at its own x and not at the
      // middle of the way.
      for (let z = 0; z > -70; z -= 6)
        lantern(m, [road(z) + 2.3, height(road(z) + 2.3, z), z], { height: 1.3 });
      for (const [dx, z] of [
        [-0.8, -2],
        [0.7, -3.4],
        [-0.3, -5.2],
      ])
        knight(m, [road(z) + dx, height(road(z) + dx, z), z], {
          turn: Math.PI + random.between(-0.2, 0.2),
          cape: '#2f4f8c',
        });
      particles(m, { x: [-16, 16], y: [2, 16], z: [-40, 8], count: 70, color: '#ff9a4a' });
    },
  }).paint(exposures);
