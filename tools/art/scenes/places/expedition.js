/*
 * Paints floating islands and airships in the morning, without a terrain: area is null, and a sea
 * of clouds at y -8 takes the place of the ground. The mist has its floor at the same level, so
 * the two should change together. One local helper makes the islands, and they differ in place,
 * radius and buildings.
 */
import { bird } from '../kit/figures.js';
import { house } from '../kit/houses.js';
import { crag, fir } from '../kit/nature.js';
import { cylinder } from '../kit/shapes.js';
import { tower } from '../kit/towers.js';
import { airship } from '../kit/vessels.js';
import { cloudSea } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

/** The background of the expeditions: airships between islands in the sky. */
export default (exposures) =>
  outdoors({
    light: 'dawn',
    tune: {
      air: { sun: [0.16, 0.17, -1], power: 0.6, mist: { density: 0.004, floor: -8, depth: 9, low: 0.008 } },
      look: { shafts: 0.35 },
    },
    seed: 27,
    camera: { fov: 52, from: [0, 10, 24], to: [0, 10.5, -20] },
    focus: { at: [0, 8, -12], radius: 40 },
    area: null,
    mountains: [{ z: -150, height: 30, wide: 240, foot: -20 }],
    build(m, stage) {
      const { random } = m;
      // Makes an island around its own origin: an upside-down cliff below, a disc of grass on top
      // and a ring of firs. The optional callback runs inside the same local space, so buildings
      // are placed relative to the island.
      const isle = (at, r, make) =>
        m.at(at, {}, () => {
          m.at([0, 0, 0], { size: [1, -1, 1] }, () => crag(m, [0, 0.4, 0], r * 0.98, r * 1.9, '#5f5a70'));
          // The disc reaches from y -0.5 to 0.3, which is why firs and houses stand at 0.3 and
          // towers slightly sunk at 0.2.
          m.part(cylinder(r * 0.96, r * 1.02, 0.8, 11), '#5f7a48', [0, -0.5, 0], { vary: 0.1 });
          // The number of firs grows with the radius; 4.2 * 7 = 29.4 gives 30 of them, because i
          // also takes the value 29.
          for (let i = 0; i < r * 7; i++) {
            const a = random() * 6.3;
            // Starting at 0.55 of the radius leaves the middle free for buildings, and stopping at
            // 0.9 keeps the trunks on the disc.
            const far = r * random.between(0.55, 0.9);
            fir(m, [Math.cos(a) * far, 0.3, Math.sin(a) * far], random.between(0.7, 1.15));
          }
          make?.();
        });
      isle([-6.5, 3, -6], 4.2, () => {
        tower(m, [-0.6, 0.2, -0.6], { r: 0.9, h: 4.6 });
        house(m, [1.2, 0.3, 0.8], { w: 1.5, d: 1.7, h: 1.3, turn: 0.5 });
      });
      isle([9.5, 7, -20], 4.4, () => tower(m, [0, 0.2, 0], { r: 0.9, h: 5.5, roof: '#8f3434' }));
      isle([-11, 13, -42], 5);
      isle([3.5, -2.5, -32], 4, () => house(m, [0, 0.3, 0.6], { w: 1.8, d: 2, h: 1.5, roof: '#3f5f86' }));
      airship(m, [3.4, 10.4, -5], { size: 1.35, turn: -2.2 });
      airship(m, [-2.5, 17, -34], { size: 1.5, turn: -2.5, stripe: '#3f5f86' });
      airship(m, [12, 18, -60], { size: 1.6, turn: -2.4 });
      cloudSea(stage, {
        x: [-150, 150],
        z: [-150, 22],
        level: -8,
        swell: 6,
        cell: 2.6,
        color: '#aab0d8',
        random,
      });
      for (let i = 0; i < 12; i++)
        bird(m, [random.between(-9, 9), random.between(8, 20), random.between(-16, 2)], {
          size: 0.28,
          turn: random() * 3,
        });
    },
  }).paint(exposures);
