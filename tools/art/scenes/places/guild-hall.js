/*
 * Furnishes a long hall: tables with benches on both sides, chandeliers above the aisle and, at
 * the far end, a throne on a platform. The indoor stage makes the room from its measures, and
 * build adds the contents in the coordinates of that room. Most things are mirrored with s as -1
 * or 1. The stairs, platform, throne and back wall fit each other by number, so moving one means
 * moving the rest.
 */
import { flame } from '../kit/fires.js';
import { trophy } from '../kit/goods.js';
import { stairs } from '../kit/hall.js';
import { banner } from '../kit/monuments.js';
import { sphere, box, cylinder, plate, ring } from '../kit/shapes.js';
import { particles } from '../kit/vista.js';
import { indoors } from '../stage/indoors.js';

/** The background of the pages of a guild: a hall with long tables and a throne. */
export default (exposures) =>
  indoors({
    light: 'dusk',
    tune: { air: { power: 0.4, sun: [0.3, 0.5, -1] }, light: { power: 1.2 } },
    seed: 55,
    room: {
      half: 6.4,
      z: [-34, 8],
      bay: 6.6,
      height: 8,
      rise: 5,
      carpet: '#7a2430',
      tones: ['#655648', '#584a42'],
    },
    build(m) {
      const { random } = m;
      for (const s of [-1, 1])
        for (const z of [-1, -9, -17]) {
          // The top starts at 1.15, exactly the height of the legs, and ends at 1.31. Cups and
          // candles stand at 1.3, sunk by a hair so that no gap shows.
          m.part(box(1.5, 0.16, 6), '#7a5236', [s * 3.7, 1.15, z]);
          for (const dz of [-2.4, 2.4]) m.part(box(1.1, 1.15, 0.2), '#5a3b2a', [s * 3.7, 0, z + dz]);
          // The benches leave 0.15 to the edge of the table. The inner ones end 2.3 units from the
          // middle of the hall, which keeps the aisle to the throne open.
          for (const dx of [-1.15, 1.15]) m.part(box(0.5, 0.66, 5.8), '#6b452f', [s * 3.7 + dx, 0, z]);
          // The random ranges are a little smaller than half the table, 0.75 by 3, so that no cup
          // hangs over the edge.
          for (let i = 0; i < 9; i++)
            m.part(cylinder(0.1, 0.08, 0.24, 7), random.pick(['#d8a24a', '#a8aeb8', '#b5423c']), [
              s * 3.7 + random.between(-0.55, 0.55),
              1.3,
              z + random.between(-2.7, 2.7),
            ]);
          for (const dz of [-1.4, 1.4])
            m.part(cylinder(0.05, 0.05, 0.4, 5), '#ffe0a0', [s * 3.7, 1.3, z + dz], { glow: 2.4 });
          m.lamp([s * 3.7, 2.6, z], '#ffa850', 20, 8);
        }
      for (const z of [-4, -14]) {
        // The quarter turn lays the ring flat. Ten lights at steps of 0.628 then go once around it
        // at the same radius of 1.5.
        m.part(ring(1.5, 0.1, 20), '#3b3a46', [0, 8.4, z], { tilt: Math.PI / 2 });
        m.part(cylinder(0.03, 0.03, 7, 4), '#3b3a46', [0, 8.4, z]);
        for (let i = 0; i < 10; i++)
          m.part(
            sphere(0.14, 0),
            '#ffcf80',
            [Math.sin(i * 0.628) * 1.5, 8.7, z + Math.cos(i * 0.628) * 1.5],
            {
              glow: 2.8,
            },
          );
        m.lamp([0, 7.6, z], '#ffab58', 70, 15);
      }
      // Five steps of 0.3 climb 1.5, the height of the platform, and five runs of 0.7 lead from z
      // -23 to -26.5, where its front edge lies. Changing count, rise or run opens a gap unless
      // the platform follows.
      stairs(m, { from: [0, 0, -23], width: 8, count: 5, rise: 0.3, run: 0.7, carpet: '#7a2430' });
      m.part(box(9, 1.5, 7), '#5d5563', [0, 0, -30]);
      m.part(box(13, 15, 0.8), '#6f6068', [0, 0, -34], { fade: 0.3 });
      m.at([0, 1.5, -30], { size: 1.9 }, () => {
        m.part(box(1.5, 0.8, 1.2), '#8a6040');
        m.part(
          plate(
            [
              [-0.75, 0],
              [0.75, 0],
              [0.75, 2.4],
              [0, 3.1],
              [-0.75, 2.4],
            ],
            0.2,
          ),
          '#a3343c',
          [0, 0.5, -0.5],
        );
        // This larger plate lies behind the red one and shows around it as a golden frame, 0.2
        // wide at the sides.
        m.part(
          plate(
            [
              [-0.95, 0],
              [0.95, 0],
              [0.95, 2.5],
              [0, 3.4],
              [-0.95, 2.5],
            ],
            0.12,
          ),
          '#d8a24a',
          [0, 0.4, -0.62],
        );
      });
      m.part(
        plate(
          [
            [-1.7, 2],
            [-1.7, 0],
            [0, -2.1],
            [1.7, 0],
            [1.7, 2],
            [0, 1.6],
          ],
          0.3,
        ),
        '#a3343c',
        [0, 11.4, -33.3],
      );
      // It shares its position with the red emblem but is 0.4 deep instead of 0.3, so that its
      // face does not lie in the same plane.
      m.part(
        plate(
          [
            [-0.3, 1.8],
            [-0.3, -1.6],
            [0, -2],
            [0.3, -1.6],
            [0.3, 1.8],
          ],
          0.4,
        ),
        '#d8a24a',
        [0, 11.4, -33.3],
      );
      for (const s of [-1, 1]) {
        // The 0.8 is half the width of the banner. It is subtracted on both sides and not mirrored
        // with s, because the cloth extends the same way on the left and on the right.
        banner(m, [s * 4.2 - 0.8, 3, -33.2], { height: 9, width: 1.6, color: '#2f4f8c' });
        flame(m, [s * 3.4, 1.8, -27.5], 1.7);
        // The lamp hangs higher than the flame and one unit in front of it, so its light falls on
        // the throne and the steps.
        m.lamp([s * 3.4, 3.6, -26.5], '#ff8f3c', 70, 13);
        trophy(m, [s * 3.4, 0.2, -25.4], { kind: 'shield', size: 0.9 });
      }
      particles(m, {
        x: [-5, 5],
        y: [1, 9],
        z: [-20, 4],
        count: 50,
        color: '#ffd090',
        size: [0.015, 0.04],
        glow: 2,
      });
    },
  }).paint(exposures);
