/*
 * Builds a street at dusk that runs away from the camera along z, and hands the scene to outdoors
 * to be painted. One loop walks down the street and fills both sides, with s as -1 or 1 to mirror
 * positions and turns. Garlands, lamps and a tower at the far end follow. The random values come
 * from one shared source, so an extra draw shifts the later ones.
 */
import { lantern } from '../kit/fires.js';
import { garland } from '../kit/goods.js';
import { floor } from '../kit/hall.js';
import { crates, house, stall } from '../kit/houses.js';
import { tower } from '../kit/towers.js';
import { outdoors } from '../stage/outdoors.js';

/** The background of the store: a street with market stalls in the evening. */
export default (exposures) =>
  outdoors({
    light: 'dusk',
    tune: {
      air: { sun: [0.1, 0.2, -1], mist: { density: 0.006, depth: 6, low: 0.014 } },
      light: { power: 2 },
    },
    seed: 17,
    camera: { fov: 54, from: [0, 3.4, 11], to: [0, 5, -10] },
    focus: { at: [0, 4, -8], radius: 24 },
    area: { x: [-40, 40], z: [-60, 14] },
    cell: 1.4,
    // Flat at -0.3, just under the street, up to z = -30. Beyond that it climbs 0.2 per unit, so z
    // = -40 gives 1.7.
    height: (x, z) => -0.3 + Math.max(0, -z - 30) * 0.2,
    mountains: [{ z: -62, height: 30 }],
    build(m) {
      const { random } = m;
      floor(m, { half: 4.6, z: [-36, 11], tile: 1.2, tones: ['#6a5a5c', '#5c4e56'] });
      const roofs = ['#7a3c3a', '#3c5a78', '#6a5a34', '#5d3f6e', '#2f6a64'];
      for (let z = -32, i = 0; z < 8; z += 4.6, i++)
        for (const s of [-1, 1]) {
          house(m, [s * (6 + random() * 0.6), 0, z + random()], {
            w: 3,
            d: 3.8,
            h: random.between(2.5, 3.4),
            roof: roofs[(i * 2 + (s > 0 ? 1 : 0)) % 5],
            turn: -s * Math.PI * 0.5,
          });
          // Stalls alternate: on the right in even rows and on the left in odd ones, with crates
          // opposite.
          if (i % 2 === (s > 0 ? 0 : 1))
            stall(m, [s * 3.4, 0, z + 0.8], {
              size: 1.5,
              turn: -s * 1.15,
              stripes: random.pick([
                ['#b5423c', '#e8d6b4'],
                ['#2f7a86', '#efe0c0'],
                ['#c78a2e', '#f1e4c4'],
                ['#6a4a9a', '#e6dcf0'],
              ]),
            });
          else crates(m, [s * 3.6, 0, z + 1.4], 5);
        }
      for (let z = -28; z < 6; z += 5.4)
        garland(m, [-5, 6.4, z], [5, 6.1, z + 1.4], { count: 9, sag: 1.4, size: 0.17 });
      for (let z = -26; z < 4; z += 9) m.lamp([0, 4.6, z], '#ffa45a', 60, 15);
      for (const s of [-1, 1]) lantern(m, [s * 2.2, 0, 2], { height: 2.1, power: 12 });
      // The ground is at 2.5 here, so the foot of the tower is buried.
      tower(m, [0.6, 0, -44], { r: 2, h: 12, style: 'double', roof: '#3f5f86', roofHeight: 7, rows: 3 });
    },
  }).paint(exposures);
