/*
 * Builds a fair at night on a level bank, with a lake behind it and a Ferris wheel at the far edge
 * of the ground. Tents, stalls and lanterns use a fixed y of 0.5, which matches the terrain only
 * within 13 units of the middle and in front of z -20. Objects placed beyond that need their y
 * from the height function.
 */
import { lantern } from '../kit/fires.js';
import { garland, skyLantern } from '../kit/goods.js';
import { stall, tent } from '../kit/houses.js';
import { banner } from '../kit/monuments.js';
import { sphere, cylinder } from '../kit/shapes.js';
import { water } from '../kit/water.js';
import { outdoors } from '../stage/outdoors.js';

/**
 * Behind z -20 the ground falls by 0.3 a unit and dips under the water at about z -21.7. From z
 * -52 the steeper rise of 0.6 outweighs the fall, and land comes up again on the far side.
 */
const height = (x, z) =>
  0.5 + Math.max(0, Math.abs(x) - 13) * 0.25 - Math.max(0, -z - 20) * 0.3 + Math.max(0, -z - 52) * 0.6;

/** The background of the events: a fair at night, with lanterns in the sky. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: { air: { horizon: '#6a4a80', middle: '#2c2f72', sun: [0.5, 0.8, -1] }, light: { power: 1.5 } },
    seed: 53,
    camera: { fov: 52, from: [0, 5.4, 15], to: [0, 8.2, -12] },
    focus: { at: [0, 4, -8], radius: 26 },
    height,
    path: (x) => Math.abs(x) * 0.3,
    mountains: [{ z: -96, height: 30, dip: 0.5 }],
    trees: { count: 1300, free: (x, z) => (Math.abs(x) > 14 || z < -50) && height(x, z) > 0.3 },
    build(m, stage) {
      const { random } = m;
      stage.add(water({ at: [0, 0, -36], size: [150, 50], color: '#141838', clear: 0.45 }));
      for (const [x, z, size, color] of [
        [-5, -11, 2.7, '#8c3a46'],
        [5.4, -12, 2.9, '#3f5f96'],
        [-6, -2.6, 2.3, '#a8742c'],
        [6.2, -3, 2.3, '#5f3f86'],
      ]) {
        tent(m, [x, 0.5, z], { size, color, turn: -x * 0.08 });
        // The banner starts near the top of its tent, so its y grows with the size: for 2.7 it is
        // 0.5 + 3.78 = 4.28.
        banner(m, [x, 0.5 + size * 1.4, z], { height: 1.8, width: 0.7, color });
        m.lamp([x * 0.8, 2, z + 3.4], '#ffa458', 40, 11);
      }
      for (const [x, z, t] of [
        [-3.4, 2.4, 0.6],
        [3.6, 2, -0.6],
      ])
        stall(m, [x, 0.5, z], { size: 1.5, turn: t, stripes: ['#b5423c', '#f0dcb8'] });
      for (const z of [3, -4, -11])
        garland(m, [-8, 7, z], [8, 7, z - 1], {
          count: 12,
          sag: 1.7,
          size: 0.17,
          colors: ['#ffb45a', '#ff7a7a', '#8fc8ff', '#d9a4ff'],
        });
      // A Ferris wheel.
      m.at([0, 6.6, -17], {}, () => {
        // A roll of a moves the top of a spoke to (-sin a, cos a) * 4.9. Rim, cabins and bulbs
        // repeat this formula, so the radius must change in all of them together.
        for (let i = 0; i < 10; i++) {
          const a = (i / 10) * Math.PI * 2;
          m.part(cylinder(0.06, 0.06, 4.9, 4), '#8a7488', [0, 0, 0], { roll: a });
          // Closes the rim from this spoke to the next. The chord is 2 * 4.9 * sin(18°), about
          // 3.03, so a length of 3.1 overlaps a little. Its direction is a quarter turn plus 18
          // degrees from the spoke: 1.571 + 0.314 = 1.885.
          m.part(cylinder(0.05, 0.05, 3.1, 4), '#a88a98', [-Math.sin(a) * 4.9, Math.cos(a) * 4.9, 0], {
            roll: a + 1.885,
          });
          // The cabin hangs 0.7 straight below the rim at each angle and gets no roll, as it would
          // on a real wheel.
          m.part(
            sphere(0.46, 1),
            ['#c84a52', '#4a7ac8', '#d8a03c'][i % 3],
            [-Math.sin(a) * 4.9, Math.cos(a) * 4.9 - 0.7, 0],
            { glow: 0.5 },
          );
          m.part(sphere(0.13, 0), '#ffe0a0', [-Math.sin(a) * 4.9, Math.cos(a) * 4.9, 0.2], { glow: 3 });
        }
        // Half a turn makes the legs point down from the hub, spread by 0.35 to both sides. They
        // reach 7 * cos(0.35), about 6.6, which brings the feet from y 6.6 into the ground.
        for (const s of [-1, 1])
          m.part(cylinder(0.12, 0.16, 7, 5), '#6a5468', [0, 0, 0.3], { roll: Math.PI + s * 0.35 });
      });
      for (let i = 0; i < 60; i++)
        skyLantern(
          m,
          [random.between(-22, 22), random.between(9, 40), random.between(-60, -14)],
          random.between(0.35, 0.7),
        );
      for (const s of [-1, 1]) lantern(m, [s * 2, 0.5, 6], { height: 2, power: 8 });
    },
  }).paint(exposures);
