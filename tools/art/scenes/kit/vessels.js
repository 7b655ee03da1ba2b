/*
 * Builds an airship and a sailing ship out of plain shapes, added to the caller's model `m`. Both
 * are drawn in fixed units around their own origin, with `size` and `turn` given once for the
 * whole group. The airship lies along z with its cabin towards -z, while the ship lies along x
 * with its cabin towards -x, so the same `turn` points them in different directions.
 */
import { box, cylinder, tube, plate, ring, lathe } from './shapes.js';
import { STONE } from './towers.js';

export function airship(m, at, { size = 1, turn = 0, cloth = '#c7a27a', stripe = '#8e3a3a' } = {}) {
  m.at(at, { size, turn }, () => {
    // The pairs are radius and position along the hull. A lathe spins its outline around an
    // upright axis, so the quarter turn in `tilt` below is what lays the hull along z.
    const hull = lathe(
      [
        [0.05, -2.1],
        [0.42, -1.5],
        [0.62, -0.4],
        [0.58, 0.8],
        [0.36, 1.7],
        [0.04, 2.2],
      ],
      8,
    );
    m.part(hull, '#6e4730', [0, 0, 0], { tilt: Math.PI / 2, size: [1, 1, 0.75] });
    m.part(box(1, 0.1, 3), '#8a6040', [0, 0.32, 0]);
    m.part(box(0.8, 0.5, 0.9), '#7c5238', [0, 0.4, -1.1]);
    for (const s of [-1, 1])
      for (const z of [-1.3, -0.9])
        m.part(box(0.04, 0.2, 0.2), STONE.light, [s * 0.41, 0.55, z], { glow: 3 });
    const bag = [
      [0.03, -2.6],
      [0.55, -2.1],
      [1, -1.1],
      [1.12, 0],
      [1, 1.1],
      [0.55, 2.1],
      [0.03, 2.6],
    ];
    m.part(lathe(bag, 10), cloth, [0, 2.2, 0], { tilt: Math.PI / 2, vary: 0.05 });
    // The bag has radius 1 at z = ±1.1 and 1.12 in the middle. Each hoop is 0.02 wider than that,
    // so it isn't swallowed by the cloth.
    for (const z of [-1.1, 0, 1.1]) m.part(ring(z ? 1.02 : 1.14, 0.06, 16), stripe, [0, 2.2, z]);
    for (const s of [-1, 1]) {
      for (const z of [-1, 0, 1])
        m.part(
          tube(
            [
              [s * 0.45, 0.3, z],
              [s * 0.95, 1.8, z],
            ],
            0.02,
            0.02,
            3,
          ),
          '#3a2a28',
        );
      // The outline is drawn towards +x, so the sail on the -x side needs half a turn to point
      // outwards.
      m.part(
        plate(
          [
            [0, 0],
            [1.5, 0.5],
            [1.2, -0.5],
            [0.2, -0.45],
          ],
          0.04,
        ),
        cloth,
        [s * 0.55, 0.3, -0.3],
        { turn: s > 0 ? 0 : Math.PI, tilt: 0.4 },
      );
    }
    m.part(
      plate(
        [
          [0, -0.1],
          [0.9, 0.7],
          [0.9, -0.5],
        ],
        0.05,
      ),
      stripe,
      [0, 2.3, -2.2],
      { turn: Math.PI / 2 },
    );
  });
}

export function ship(m, at, { size = 1, turn = 0, sail = '#d9c3a0' } = {}) {
  m.at(at, { size, turn }, () => {
    m.part(
      plate(
        [
          [-1.7, 0.75],
          [-1.35, -0.25],
          [1.1, -0.25],
          [1.9, 0.85],
          [1.1, 0.45],
          [-0.9, 0.45],
        ],
        0.9,
      ),
      '#5f3d2c',
      [0, 0, 0],
      { fade: 0.4 },
    );
    m.part(box(0.7, 0.4, 0.8), '#744c35', [-1.2, 0.5, 0]);
    m.part(box(0.04, 0.18, 0.5), STONE.light, [-1.57, 0.6, 0], { glow: 3 });
    for (const [x, h] of [
      [-0.5, 2.9],
      [0.6, 2.5],
    ]) {
      // Both masts carry the same two sails: the lower one spans 0.9 to 2.05 and the upper one
      // starts at 2.12, which leaves a narrow gap.
      m.part(cylinder(0.04, 0.07, h, 5), '#4b342b', [x, 0.3, 0]);
      m.part(
        plate(
          [
            [-0.75, 0],
            [0.75, 0],
            [0.6, 1.15],
            [-0.6, 1.15],
          ],
          0.05,
        ),
        sail,
        [x, 0.9, 0.08],
        { turn: 0.9, fade: 0.3 },
      );
      m.part(
        plate(
          [
            [-0.55, 0],
            [0.55, 0],
            [0.4, 0.7],
            [-0.4, 0.7],
          ],
          0.05,
        ),
        sail,
        [x, 2.12, 0.08],
        { turn: 0.9, fade: 0.3 },
      );
    }
  });
}
