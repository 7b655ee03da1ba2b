/*
 * Paints a village in the morning, with a windmill behind it and a notice board and a well in
 * front. The way function gives the middle of the village street for a z; the ground is smoothed
 * along it, trees keep their distance from it and the lanterns follow it. Larger objects are
 * modelled around their own origin and then set on the terrain through m.at.
 */
import { bird } from '../kit/figures.js';
import { lantern } from '../kit/fires.js';
import { hills } from '../kit/ground.js';
import { house, wagon } from '../kit/houses.js';
import { bush } from '../kit/nature.js';
import { sphere, box, cone, cylinder, plate, lathe } from '../kit/shapes.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(49);
const way = (z) => Math.sin(z * 0.13 + 1) * 2.4;
/**
 * Noise is 0 on the street and at full strength 5 units beside it. Behind z -8 the land climbs by
 * 0.2 a unit, which lifts the far houses into view above the near ones.
 */
const height = (x, z) =>
  Math.max(0, -z - 8) * 0.2 + (land(x * 0.08, z * 0.08) - 0.5) * 3 * Math.min(1, Math.abs(x - way(z)) * 0.2);

/**
 * Models the mill around its foot, so that one position and one size move and scale it whole.
 * Body, cap, hub and sails share this local space.
 */
function windmill(m, at, size) {
  m.at(at, { size, turn: 0.35 }, () => {
    m.part(
      lathe(
        [
          [1.5, 0],
          [1.25, 1.6],
          [0.95, 4.4],
        ],
        9,
      ),
      '#b8a48e',
      [0, 0, 0],
      { fade: 0.35 },
    );
    m.part(cone(1.2, 1.4, 9), '#7a3c3a', [0, 4.4, 0]);
    m.part(box(0.5, 0.9, 0.1), '#ffc46b', [0, 0, 1.42], { glow: 1.8 });
    // The window must sit on the tapering wall: at y 2.4 the radius is 1.25 - 0.3 * 0.8 / 2.8,
    // about 1.16. Change the profile above and this z has to follow.
    m.part(box(0.3, 0.4, 0.1), '#ffc46b', [0, 2.4, 1.16], { glow: 1.8 });
    m.part(sphere(0.22, 0), '#4b342b', [0, 4.5, 1.25]);
    // Each arm is modelled pointing up and then rolled by a quarter turn more than the last, so
    // the four share the same coordinates. The cloth lies on one side of its arm, and the 0.4
    // keeps the cross from standing upright.
    for (let i = 0; i < 4; i++)
      m.at([0, 4.5, 1.35], { roll: i * (Math.PI / 2) + 0.4 }, () => {
        m.part(box(0.1, 3.2, 0.08), '#5a3f2e');
        m.part(
          plate(
            [
              [0.05, 0.8],
              [0.75, 0.8],
              [0.75, 3.1],
              [0.05, 3.1],
            ],
            0.04,
          ),
          '#d8c6a4',
        );
      });
  });
}

/** The background of the daily quests: a village with a windmill in the morning. */
export default (exposures) =>
  outdoors({
    light: 'dawn',
    tune: { air: { power: 0.52, mist: { density: 0.005, depth: 5, low: 0.016 } }, look: { shafts: 0.25 } },
    seed: 49,
    camera: { fov: 48, from: [0, 5.4, 16], to: [0, 6.4, -12] },
    focus: { at: [0, 5, -12], radius: 32 },
    height,
    path: (x, z) => Math.abs(x - way(z)) * 0.7,
    mountains: [{ z: -95, height: 30, dip: 0.4 }],
    trees: {
      count: 1700,
      // Trees grow only behind z -22 or more than 12 units to the side, so the houses and the
      // square stay clear.
      free: (x, z) => Math.abs(x - way(z)) > 5 && (z < -22 || Math.abs(x) > 12),
      mix: 0.4,
      others: ['#a3832e', '#8a8238', '#5f7a3c'],
      size: [1.1, 2],
    },
    build(m) {
      const { random } = m;
      windmill(m, [3.4, height(3.4, -19) - 0.2, -19], 1.9);
      for (const [x, z, turn, tone] of [
        [-6.4, -6, 0.7, '#7a3c3a'],
        [-7.4, -15, 0.5, '#3c5a78'],
        [8.2, -7, -0.7, '#5a6a34'],
        [-3.6, -27, 0.1, '#6a5a34'],
        [11, -20, -0.5, '#7a3c3a'],
      ])
        house(m, [x, height(x, z), z], { w: 2.8, d: 3.2, h: 2.2, turn, roof: tone });
      m.at([-2.6, height(-2.6, 3), 3], { turn: 0.35 }, () => {
        for (const x of [-1.1, 1.1]) m.part(cylinder(0.08, 0.1, 2.7, 5), '#5a3f2e', [x, 0, 0]);
        m.part(box(2.3, 1.4, 0.12), '#8f6b48', [0, 0.95, 0]);
        m.part(box(2.7, 0.14, 0.6), '#7a3c3a', [0, 2.6, 0]);
        // Four notes fill the lower row and three the upper one. Note 5, for example, gets column
        // 1 and row 1, so x is -0.28 and y is 1.68. The z of 0.09 keeps the paper in front of the
        // board, whose face is at 0.06.
        for (let i = 0; i < 7; i++)
          m.part(
            box(0.42, 0.54, 0.04),
            random.pick(['#eadbb6', '#f0e6cc', '#d8c49a']),
            [(i % 4) * 0.54 - 0.82, 1.02 + Math.floor(i / 4) * 0.66, 0.09],
            { roll: random.between(-0.08, 0.08) },
          );
      });
      m.at([3.6, height(3.6, 1.5), 1.5], {}, () => {
        m.part(cylinder(0.9, 0.95, 0.9, 10), '#8d8088');
        // The water is 0.02 taller than the stone ring; at equal height the two tops would lie in
        // one plane and the water would not show cleanly.
        m.part(cylinder(0.7, 0.7, 0.92, 10), '#2b4d6e');
        for (const x of [-0.8, 0.8]) m.part(cylinder(0.07, 0.07, 2.2, 5), '#5a3f2e', [x, 0, 0]);
        // A cone with four sides is a pyramid, and the eighth of a turn sets its edges parallel to
        // the posts.
        m.part(cone(1.3, 0.8, 4), '#7a3c3a', [0, 2.15, 0], { turn: Math.PI / 4 });
      });
      wagon(m, [6, height(6, 2), 2], { turn: -0.9, size: 1.3 });
      for (let z = 4; z > -24; z -= 5)
        lantern(m, [way(z) + 2.2, height(way(z) + 2.2, z), z], { height: 1.9 });
      for (let i = 0; i < 40; i++)
        bush(
          m,
          [random.between(-12, 12), 0.1, random.between(-3, 9)],
          random.between(0.4, 0.9),
          random.pick(['#5f7a3c', '#7a7a3c']),
        );
      for (let i = 0; i < 7; i++)
        bird(m, [random.between(-6, 6), random.between(11, 17), -14], { size: 0.3, turn: random() * 3 });
    },
  }).paint(exposures);
