/*
 * Builds figures from simple solids. Each function opens a group at `at` and places its parts in
 * the group's own coordinates, so `size` and `turn` act on the whole figure. Y points up, and the
 * knight, the dragon and the horse face positive z. Paired limbs come from loops over s = -1 and
 * 1, which mirror the x values.
 */
import { sphere, box, cone, cylinder, tube, plate, lathe } from './shapes.js';

/** A knight, about 1.8 units high. */
export function knight(
  m,
  at,
  { size = 1, turn = 0, cape = '#8c2b30', steel = '#77809a', sword = true } = {},
) {
  m.at(at, { size, turn }, () => {
    for (const s of [-1, 1]) m.part(cylinder(0.1, 0.12, 0.75, 6), '#3f3b4c', [s * 0.13, 0, 0.02 * s]);
    // The pairs are radius and height, from the hips up to the neck. The third size factor makes
    // the body flatter from front to back than from side to side.
    m.part(
      lathe(
        [
          [0.27, 0.62],
          [0.22, 0.9],
          [0.33, 1.25],
          [0.3, 1.4],
          [0.1, 1.48],
        ],
        8,
      ),
      steel,
      [0, 0, 0],
      { size: [1, 1, 0.72] },
    );
    for (const s of [-1, 1]) {
      m.part(sphere(0.16, 0), steel, [s * 0.34, 1.36, 0], { size: [1.1, 0.9, 1] });
      m.part(
        tube(
          [
            [s * 0.36, 1.3, 0],
            [s * 0.46, 1, 0.04],
            [s * 0.44, 0.78, 0.2],
          ],
          0.08,
          0.06,
        ),
        steel,
      );
    }
    m.part(
      lathe(
        [
          [0.13, 0],
          [0.16, 0.12],
          [0.15, 0.26],
          [0.05, 0.34],
        ],
        8,
      ),
      steel,
      [0, 1.48, 0],
    );
    // A plate is drawn in x and y. The quarter turn makes the plume run from front to back over
    // the helmet.
    m.part(
      plate(
        [
          [-0.16, 0],
          [0.02, 0.2],
          [0.2, 0.1],
          [0.12, -0.04],
        ],
        0.05,
      ),
      cape,
      [0, 1.78, 0],
      { turn: Math.PI / 2 },
    );
    // The cape is a closed, flattened ring, moved back so that the chest sticks out of it. At
    // height 1.25, the chest reaches to about z = 0.24, the front of the cape only to about 0.05.
    m.part(
      lathe(
        [
          [0.56, 0.05],
          [0.46, 0.5],
          [0.38, 1],
          [0.36, 1.3],
          [0.2, 1.5],
        ],
        10,
      ),
      cape,
      [0, 0, -0.14],
      { size: [1, 1, 0.52], vary: 0.14, fade: 0.4 },
    );
    // The origin of this group lies close to the end of the right-hand arm (s = 1), at [0.44,
    // 0.78, 0.2]. Blade, guard and grip share it, so they tilt together and stay in the hand. The
    // blade points down, along negative y.
    if (sword)
      m.at([0.46, 0.78, 0.24], { tilt: 0.5, roll: 0.3 }, () => {
        m.part(
          plate(
            [
              [-0.045, 0],
              [0, -1.15],
              [0.045, 0],
            ],
            0.02,
          ),
          '#cfd8ea',
          [0, 0, 0],
        );
        m.part(box(0.26, 0.05, 0.05), '#d8a24a', [0, 0, 0]);
        m.part(cylinder(0.025, 0.025, 0.2, 5), '#4a2f33', [0, 0.04, 0]);
      });
  });
}

/** A flying dragon. Its wings extend along the x axis. */
export function dragon(
  m,
  at,
  { size = 1, turn = 0, roll = 0, tilt = 0, color = '#3a2f3f', wing = '#56383f', fold = 0.35 } = {},
) {
  m.at(at, { size, turn, roll, tilt }, () => {
    // The spine runs from the head at z = 3.4 to the tip of the tail at z = -5 and gets thinner on
    // the way, from 0.26 to 0.04. The stretched sphere below adds the belly.
    m.part(
      tube(
        [
          [0, 0.1, 3.4],
          [0, 0.5, 2.6],
          [0, 0.25, 1.7],
          [0, 0, 0.6],
          [0, -0.05, -0.8],
          [0, 0.15, -2.4],
          [0, 0.5, -4],
          [0.2, 0.7, -5],
        ],
        0.26,
        0.04,
        7,
      ),
      color,
    );
    m.part(sphere(0.62, 1), color, [0, 0, 0.5], { size: [0.8, 0.75, 1.7] });
    // A cone points up at first. The quarter tilt aims it forward, along z.
    m.part(cone(0.3, 0.95, 6), color, [0, 0.05, 3.2], { tilt: Math.PI / 2 });
    for (const s of [-1, 1]) {
      m.part(cone(0.08, 0.7, 4), '#b9a58c', [s * 0.16, 0.25, 3.2], { tilt: -2.1, roll: s * 0.2 });
      // The outline of the wing, with x along the span. Its corners and the bones below must
      // change together: the tilt turns y into about -z, so the corner [1.6, 0.9] meets the bone
      // at [1.6, 0.15, -0.9] and the corner [2.2, -2] the one that ends at z = 2.
      const skin = [
        [0, 0],
        [1.6, 0.9],
        [3.4, 1],
        [5.6, 0.1],
        [4.2, -0.5],
        [4, -1.5],
        [2.8, -0.9],
        [2.2, -2],
        [1.2, -1.1],
        [0.3, -1.6],
      ];
      // A size of -1 in x mirrors the wing, so one outline serves both sides. The roll changes its
      // sign, too. Otherwise, one wing would rise and the other sink. A larger `fold` lifts both
      // tips higher.
      m.at([s * 0.3, 0.2, 0.7], { roll: s * fold, size: [s, 1, 1] }, () => {
        m.part(plate(skin, 0.03), wing, [0, 0, 0], { tilt: -Math.PI / 2 + 0.15, vary: 0.16 });
        m.part(
          tube(
            [
              [0, 0, 0],
              [1.6, 0.15, -0.9],
              [3.4, 0.15, -1],
              [5.6, 0, -0.1],
            ],
            0.14,
            0.03,
            5,
          ),
          color,
        );
        m.part(
          tube(
            [
              [3.4, 0.15, -1],
              [4, 0.05, 1.5],
            ],
            0.05,
            0.02,
            4,
          ),
          color,
        );
        m.part(
          tube(
            [
              [1.6, 0.15, -0.9],
              [2.2, 0.05, 2],
            ],
            0.05,
            0.02,
            4,
          ),
          color,
        );
      });
    }
  });
}

/**
 * A distant bird is just two mirrored wings without a body. They span 2 * 1.7 units before
 * scaling, which is about 1 unit at the default size.
 */
export function bird(m, at, { size = 0.3, turn = 0, color = '#2a2433' } = {}) {
  m.at(at, { size, turn }, () => {
    for (const s of [-1, 1])
      m.part(
        plate(
          [
            [0, 0],
            [1, 0.45],
            [1.7, 0.1],
            [0.9, 0.2],
            [0.1, -0.25],
          ],
          0.04,
        ),
        color,
        [0, 0, 0],
        { size: [s, 1, 1] },
      );
  });
}

/** A standing horse that looks along the z axis. */
export function horse(m, at, { size = 1, turn = 0, coat = '#5a4038', mane = '#2c2226' } = {}) {
  m.at(at, { size, turn }, () => {
    // The profile is turned upright and then tilted, so its heights become positions along z:
    // -0.82 is the rump and 0.78 the chest. The body's axis lies 1.16 above the ground.
    m.part(
      lathe(
        [
          [0.05, -0.82],
          [0.3, -0.74],
          [0.37, -0.45],
          [0.31, 0],
          [0.36, 0.42],
          [0.24, 0.72],
          [0.05, 0.78],
        ],
        9,
      ),
      coat,
      [0, 1.16, 0],
      { tilt: Math.PI / 2, size: [0.9, 1, 1.05] },
    );
    // The neck starts inside the chest and ends inside the head, which hides both of its ends.
    m.part(
      tube(
        [
          [0, 1.18, 0.5],
          [0, 1.55, 0.78],
          [0, 1.94, 0.92],
        ],
        0.33,
        0.17,
        8,
      ),
      coat,
    );
    m.part(
      tube(
        [
          [0, 2.04, 0.82],
          [0, 1.93, 1.1],
          [0, 1.7, 1.42],
        ],
        0.18,
        0.1,
        7,
      ),
      coat,
    );
    for (const s of [-1, 1]) m.part(cone(0.045, 0.17, 4), coat, [s * 0.07, 2.12, 0.84]);
    m.part(
      tube(
        [
          [0, 2.16, 0.84],
          [0, 1.95, 0.72],
          [0, 1.62, 0.5],
          [0, 1.42, 0.3],
        ],
        0.07,
        0.05,
        5,
      ),
      mane,
    );
    // `back` marks the hind legs. They are thicker at the top, and their knees bend backwards: at
    // z = -0.58, the knee is at -0.65 and the foot at about -0.57.
    for (const [x, z, back] of [
      [-0.19, 0.5, 0],
      [0.19, 0.5, 0],
      [-0.19, -0.58, 1],
      [0.19, -0.58, 1],
    ]) {
      m.part(
        tube(
          [
            [x, 1.05, z],
            [x, 0.6, z - back * 0.07],
            [x, 0.08, z + back * 0.02],
          ],
          back ? 0.17 : 0.13,
          0.05,
          6,
        ),
        coat,
      );
      // The hoof is 0.12 high and the leg ends at 0.08, so the hoof covers its end.
      m.part(cylinder(0.06, 0.085, 0.12, 6), mane, [x, 0, z + 0.02]);
    }
    // Unlike the other tubes, the tail gets thicker towards its end, from 0.05 to 0.1.
    m.part(
      tube(
        [
          [0, 1.36, -0.76],
          [0, 1.2, -1.02],
          [0, 0.55, -1.06],
        ],
        0.05,
        0.1,
        6,
      ),
      mane,
    );
  });
}
