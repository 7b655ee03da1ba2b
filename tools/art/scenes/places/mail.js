/*
 * Describes a dusk scene to outdoors() and paints it. The ground function and the curve of the
 * path serve twice: outdoors() receives them for the land, and build relies on them again to place
 * the house, the letter box and the lanterns. The tower is a stack of simple parts in local
 * coordinates, where each part starts at the height at which the one below ends.
 */
import { bird } from '../kit/figures.js';
import { lantern } from '../kit/fires.js';
import { hills } from '../kit/ground.js';
import { house } from '../kit/houses.js';
import { box, cone, cylinder, plate } from '../kit/shapes.js';
import { roof } from '../kit/towers.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(59);
/**
 * The noise is faded out around (0, -6) and has its full strength from about 8.3 units on, so the
 * tower gets nearly level ground. Behind z = -14 the land sinks by 0.25 per unit.
 */
const height = (x, z) =>
  (land(x * 0.09, z * 0.09) - 0.5) * 3 * Math.min(1, Math.hypot(x, z + 6) * 0.12) -
  Math.max(0, -z - 14) * 0.25;

/** The background of the mail: birds bring letters to a tower. */
export default (exposures) =>
  outdoors({
    light: 'dusk',
    tune: { air: { sun: [-0.3, 0.14, -1], mist: { density: 0.004, floor: -8, depth: 7, low: 0.014 } } },
    seed: 59,
    camera: { fov: 48, from: [0, 4.6, 23], to: [0, 8.2, -8] },
    focus: { at: [0, 5, -8], radius: 28 },
    height,
    path: (x, z) => Math.abs(x - Math.sin(z * 0.25) * 2) * 0.7,
    mountains: [
      { z: -95, height: 26, foot: -20, dip: 0.3 },
      { z: -140, height: 48, foot: -20 },
    ],
    trees: {
      count: 1600,
      free: (x, z) => Math.hypot(x, z + 6) > 9 && (Math.abs(x) > 7 || z < -12),
      mix: 0.25,
    },
    build(m) {
      const { random } = m;
      m.at([1, -0.2, -6], { size: 1.25, turn: 0.2 }, () => {
        m.part(cylinder(1.5, 1.8, 6, 9), '#a8978c', [0, 0, 0], { fade: 0.35 });
        m.part(cylinder(2, 1.5, 0.7, 9), '#75686c', [0, 6, 0]);
        // 0.698 is a ninth of a full circle. The posts start at 6.7, on the shaft of 6 and its
        // ring of 0.7, and their length of 1.7 puts the roof at 8.4.
        for (let i = 0; i < 9; i++)
          m.part(cylinder(0.1, 0.1, 1.7, 5), '#5a3f2e', [
            Math.sin(i * 0.698) * 1.75,
            6.7,
            Math.cos(i * 0.698) * 1.75,
          ]);
        m.part(cylinder(1.1, 1.1, 1.7, 9), '#ffc873', [0, 6.7, 0], { glow: 0.8 });
        roof(m, 'double', 1.9, 3.6, '#3f5f86', [0, 8.4, 0], 9);
        // The shaft narrows from 1.8 to 1.5 over 6 units, so each row of windows, one unit higher,
        // moves in by 0.05 to stay on the wall.
        for (let r = 0; r < 4; r++)
          for (let i = -2; i <= 2; i++)
            m.part(
              box(0.26, 0.34, 0.12),
              r === 1 && i === 0 ? '#ffc46b' : '#3b3340',
              [Math.sin(i * 0.5) * (1.68 - r * 0.05), 1.9 + r, Math.cos(i * 0.5) * (1.68 - r * 0.05)],
              { turn: i * 0.5, ...(r === 1 && i === 0 ? { glow: 2 } : {}) },
            );
        m.part(box(0.9, 1.5, 0.1), '#4b342b', [0, 0, 1.75]);
        m.lamp([0, 7.4, 2.6], '#ffb060', 50, 12);
      });
      house(m, [-5.2, height(-5.2, -5), -5], { w: 3, d: 3.2, h: 2.3, turn: 0.5, roof: '#7a3c3a' });
      m.at([-2.5, height(-2.5, 3.4), 3.4], { turn: 0.4 }, () => {
        m.part(cylinder(0.1, 0.12, 1.5, 5), '#5a3f2e');
        m.part(box(0.9, 0.7, 1.1), '#8c2b30', [0, 1.5, 0]);
        m.part(cone(0.75, 0.4, 4), '#6a2026', [0, 2.2, 0], { turn: Math.PI / 4, size: [1, 1, 1.2] });
        m.part(
          plate(
            [
              [-0.32, 0],
              [0.32, 0],
              [0.32, 0.42],
              [0, 0.2],
              [-0.32, 0.42],
            ],
            0.03,
          ),
          '#f4ead0',
          [0, 1.62, 0.57],
        );
      });
      for (let i = 0; i < 18; i++) {
        const p = [random.between(-7, 8), random.between(9, 19), random.between(-12, 2)];
        bird(m, p, { size: random.between(0.3, 0.5), turn: random.between(-0.6, 0.6), color: '#e8e0ee' });
        if (i % 2)
          m.part(box(0.3, 0.2, 0.03), '#f6ead0', [p[0], p[1] - 0.4, p[2]], {
            roll: random.between(-0.4, 0.4),
            glow: 0.7,
          });
      }
      // Repeats the middle line of path and adds 1.9 to stand beside it, so a new curve has to be
      // entered here too.
      for (const z of [5, 0, -4])
        lantern(m, [Math.sin(z * 0.25) * 2 + 1.9, height(2, z), z], { height: 1.8, power: 6 });
    },
  }).paint(exposures);
