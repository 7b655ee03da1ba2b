/*
 * Sets up a moonlit hall and returns the result of painting it with the given number of exposures.
 * `build` leads the eye between two rows of trophies to a large cup on a platform, lit by its own
 * lamp and beam.
 */
import { trophy } from '../kit/goods.js';
import { stairs } from '../kit/hall.js';
import { banner } from '../kit/monuments.js';
import { beam, particles } from '../kit/vista.js';
import { indoors } from '../stage/indoors.js';

/** The background of the achievements: a hall with trophies. */
export default (exposures) =>
  indoors({
    light: 'moon',
    tune: { air: { sun: [0, 0.35, -1], disc: '#000' } },
    seed: 33,
    room: { half: 6, z: [-36, 8], bay: 6, height: 8, rise: 5, carpet: '#2c3a74' },
    build(m, stage) {
      const kinds = ['cup', 'shield', 'star'];
      // The right side is one kind ahead, so facing trophies differ: a cup faces a shield, then a
      // shield faces a star.
      for (let i = 0; i < 6; i++)
        for (const s of [-1, 1])
          trophy(m, [s * 3.7, 0, 3 - i * 6], {
            kind: kinds[(i + (s > 0 ? 1 : 0)) % 3],
            size: 1.35,
            turn: -s * 0.45,
          });
      stairs(m, { from: [0, 0, -27], width: 6, count: 6, rise: 0.3, run: 0.6, carpet: '#2c3a74' });
      // Stands at the height of the stairs: 6 * 0.3 = 1.8.
      trophy(m, [0, 1.8, -32], { kind: 'cup', size: 3.2 });
      m.lamp([0, 7, -28], '#ffc86a', 160, 20);
      beam(stage, {
        from: [0, 24, -34],
        to: [0, 1.6, -32],
        radius: [1.2, 3.4],
        color: '#ffd48a',
        power: 0.5,
        fade: 'both',
      });
      for (const s of [-1, 1])
        banner(m, [s * 4.6 - 0.7, 2, -34], { height: 8, width: 1.4, color: '#2f4f8c' });
      particles(m, { x: [-5, 5], y: [1, 11], z: [-30, 4], count: 80, color: '#ffd98a', size: [0.02, 0.05] });
    },
  }).paint(exposures);
