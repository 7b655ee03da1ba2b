/*
 * Describes a moonlit hall to indoors() and paints it; build adds pairs of statues and fires along
 * both sides, then fills the far end with stairs, banners and a beam.
 */
import { knight } from '../kit/figures.js';
import { brazier } from '../kit/fires.js';
import { stairs } from '../kit/hall.js';
import { banner } from '../kit/monuments.js';
import { box } from '../kit/shapes.js';
import { beam, particles } from '../kit/vista.js';
import { indoors } from '../stage/indoors.js';

/** The background of the heroes: a hall with giant statues. */
export default (exposures) =>
  indoors({
    light: 'moon',
    tune: {
      air: {
        sun: [0, 0.3, -1],
        horizon: '#5a5a96',
        disc: '#000',
        mist: { density: 0.003, floor: 0, depth: 5, low: 0.012, color: '#3a4a80' },
      },
      light: { from: [0.3, 0.8, 0.5], power: 1.8 },
    },
    seed: 8,
    camera: { fov: 56, from: [0, 4.4, 12], to: [0, 6.6, -20] },
    room: { half: 6.4, z: [-40, 8], bay: 8, height: 9, rise: 5.5, carpet: '#6b2430' },
    build(m, stage) {
      // Steps by 8, the bay length of the room, so a new bay value has to be changed here as well.
      // s mirrors each item across the middle.
      for (let z = -32; z < 6; z += 8)
        for (const s of [-1, 1]) {
          m.part(box(2.3, 1.5, 2.3), '#5d5563', [s * 4.7, 0, z + 2]);
          // Stands on the 1.5 high plinth. The sign of s turns the two figures of a pair opposite
          // ways, each 0.4 radians short of a quarter turn.
          knight(m, [s * 4.7, 1.5, z + 2], {
            size: 3,
            turn: -s * (Math.PI / 2 - 0.4),
            cape: '#7c7482',
            steel: '#8f8794',
          });
          brazier(m, [s * 2.7, 0, z + 4.4], { size: 1, power: 26, reach: 10 });
        }
      stairs(m, { from: [0, 0, -32], width: 9, count: 14, rise: 0.26, run: 0.6, carpet: '#6b2430' });
      for (const s of [-1, 1])
        banner(m, [s * 3.4 - 0.7, 3.6, -41], { height: 8, width: 1.8, color: '#8c2b30' });
      beam(stage, {
        from: [0, 16, -52],
        to: [0, 1, -22],
        radius: [1, 6],
        color: '#ffb480',
        power: 0.35,
        fade: 'both',
      });
      particles(m, { x: [-5, 5], y: [1, 11], z: [-28, 4], count: 70, color: '#ffc88a' });
    },
  }).paint(exposures);
