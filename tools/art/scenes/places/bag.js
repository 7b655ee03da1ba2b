/*
 * Paints a storeroom at dusk. No `room` is passed to `indoors`; instead, `build` puts up the
 * floor, back wall, side walls and beams itself, then fills them with goods and lamps. The
 * positions of the shelves follow from those walls, so they have to move together.
 */
import { lantern } from '../kit/fires.js';
import { barrel, shelf } from '../kit/goods.js';
import { floor } from '../kit/hall.js';
import { crates } from '../kit/houses.js';
import { chest } from '../kit/monuments.js';
import { sphere, box } from '../kit/shapes.js';
import { particles } from '../kit/vista.js';
import { indoors } from '../stage/indoors.js';

/** The background of the bag: a storeroom with shelves, barrels and a chest. */
export default (exposures) =>
  indoors({
    light: 'dusk',
    tune: {
      air: { power: 0.25, mist: { density: 0.006, low: 0.02, color: '#5a3a3a' } },
      light: { power: 0.5, sky: 1, fill: 0.9, above: '#5a6ab0' },
      look: { exposure: 0.85, vignette: 0.55 },
    },
    seed: 12,
    camera: { fov: 54, from: [0, 4.4, 9.5], to: [0, 3.5, -6] },
    focus: { at: [0, 3, -2], radius: 14 },
    build(m) {
      floor(m, { half: 7, z: [-7, 9], tile: 1.4, tones: ['#544a52', '#494048'] });
      m.part(box(16, 13, 0.8), '#5d5058', [0, 0, -7.4], { fade: 0.5 });
      // Every second row starts 0.9 farther right, half the distance of 1.8 between stones, so the
      // joints are staggered. The stones are 0.08 smaller than their spacing, and the wall behind
      // shows as the joints.
      for (let y = 0; y < 13; y += 1)
        for (let x = -8 + (y % 2) * 0.9; x < 8; x += 1.8)
          m.part(box(1.72, 0.92, 0.3), '#665864', [x, y, -6.95], { vary: 0.22, fade: 0.1 });
      for (const s of [-1, 1]) m.part(box(0.8, 13, 16), '#54495a', [s * 7.2, 0, 0], { fade: 0.5 });
      for (const x of [-4.6, 0, 4.6]) m.part(box(0.5, 0.6, 17), '#4d3527', [x, 11, 0]);
      shelf(m, [-3.6, 0, -6.3], { width: 3.8, rows: 9 });
      shelf(m, [3.6, 0, -6.3], { width: 3.8, rows: 9 });
      // The side shelves are turned a quarter in opposite directions, so that they face each
      // other.
      shelf(m, [-6.4, 0, -1.6], { width: 4.4, rows: 8, turn: Math.PI / 2 });
      shelf(m, [6.4, 0, -1.6], { width: 4.4, rows: 8, turn: -Math.PI / 2 });
      chest(m, [0, 0, -4.2], { size: 1.15 });
      for (const [x, z] of [
        [-4.9, 1.6],
        [-3.9, 2.4],
        [4.8, 1.2],
        [5.2, 2.6],
      ])
        barrel(m, [x, 0, z], { size: 1.25 });
      // Lies on top of the barrels at the left and has to move with them.
      barrel(m, [-4.6, 1.4, 1.7], { size: 1 });
      crates(m, [3.2, 0, -3.6], 7);
      crates(m, [-2.6, 0, -3.4], 6);
      for (const [x, y, z] of [
        [0, 8, -3],
        [-4, 7, -1],
        [4, 7.3, -2],
      ]) {
        // The rod reaches from the lamp up to the beams at 11: a lamp at y = 8 gets a rod of 3.
        m.part(box(0.03, 11 - y, 0.03), '#2c2430', [x, y, z]);
        m.part(sphere(0.24, 1), '#ffc66a', [x, y, z], { glow: 3 });
        m.lamp([x, y - 0.4, z], '#ffa858', 20, 12);
      }
      lantern(m, [1.9, 0, -2.6], { height: 0.9, power: 10 });
      particles(m, {
        x: [-5, 5],
        y: [1, 9],
        z: [-5, 5],
        count: 50,
        size: [0.015, 0.035],
        color: '#ffd9a0',
        glow: 1.6,
      });
    },
  }).paint(exposures);
