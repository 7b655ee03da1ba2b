/*
 * Builds the larger set pieces of stone, cloth and metal that the landmarks share. Most functions
 * open a frame with `m.at` and then work in local coordinates, with y up and the front toward +z;
 * `stoneRing` instead adds `at` to the position of each stone. Frames multiply, so the arena can
 * place banners inside its own scaled ring. Measurements derive from the options, which keeps the
 * pieces joined at other sizes.
 */
import { sphere, box, cylinder, plate, lathe } from './shapes.js';
import { STONE } from './towers.js';

const GOLD = '#d8a24a';

/**
 * `at` is the foot of the pole, and the cloth hangs from there to +x, so the banner is not
 * centered on `at`.
 */
export function banner(m, at, { height = 2.4, color = '#8e2f35', turn = 0, width = 0.6, mark = GOLD } = {}) {
  m.at(at, { turn }, () => {
    m.part(cylinder(0.035, 0.05, height, 5), '#4b342b');
    m.part(sphere(0.08, 0), GOLD, [0, height, 0]);
    m.part(box(width * 1.15, 0.05, 0.05), '#4b342b', [width * 0.5, height * 0.94, 0]);
    // With the default height of 2.4, the cloth hangs from 2.26 and is 1.49 long, so its two
    // points end at about 0.77. The notch between them reaches 84% of that length.
    const drop = height * 0.62;
    m.part(
      plate(
        [
          [0, 0],
          [0, -drop],
          [width / 2, -drop * 0.84],
          [width, -drop],
          [width, 0],
        ],
        0.04,
      ),
      color,
      [0, height * 0.94, 0.03],
      { fade: 0.35 },
    );
    // The mark lies slightly further forward than the cloth, so it shows on the front only. Its
    // size follows the width of the cloth.
    m.part(
      plate(
        [
          [0, -0.16],
          [0.12, 0],
          [0, 0.16],
          [-0.12, 0],
        ],
        0.05,
      ),
      mark,
      [width / 2, height * 0.94 - drop * 0.38, 0.04],
      { size: width * 1.6 },
    );
  });
}

/**
 * `width` and `height` measure the opening, not the outside. The posts end at `height - width /
 * 2`, where the half circle begins (2.6 - 1 = 1.6 by default), so `height` must be more than half
 * of `width`.
 */
export function arch(m, at, { width = 2, height = 2.6, thick = 0.5, color = STONE.wall, turn = 0 } = {}) {
  m.at(at, { turn }, () => {
    const r = width / 2;
    for (const s of [-1, 1]) {
      m.part(box(thick, height - r, thick * 1.1), color, [s * (r + thick / 2), 0, 0], { fade: 0.4 });
      m.part(box(thick * 1.35, 0.16, thick * 1.4), STONE.trim, [s * (r + thick / 2), height - r, 0]);
      m.part(box(thick * 1.45, 0.3, thick * 1.5), STONE.trim, [s * (r + thick / 2), 0, 0]);
    }
    // Must be odd: only then does one stone sit exactly at the top and become the keystone. With
    // 9, the stones are at 10, 30 and so on up to 170 degrees, and number 4 is at 90.
    const stones = 9;
    for (let i = 0; i < stones; i++) {
      const a = ((i + 0.5) / stones) * Math.PI;
      const top = i === (stones - 1) / 2;
      // Each frame sits in the middle of the ring's thickness and rolls until its y axis points
      // outward. A box stands on its base, so it is moved down by half the thickness. Its length
      // is a ninth of the outer half circle, so neighbors nearly meet outside and overlap inside.
      m.at(
        [Math.cos(a) * (r + thick / 2), height - r + Math.sin(a) * (r + thick / 2), 0],
        { roll: a - Math.PI / 2 },
        () =>
          m.part(
            box(((r + thick) * Math.PI) / stones, thick * (top ? 1.18 : 1), thick * (top ? 1.2 : 1.1)),
            top ? STONE.trim : color,
            [0, -thick / 2, 0],
            { vary: 0.1 },
          ),
      );
    }
  });
}

/** A giant sword that stands on its tip. */
export function greatSword(m, at, { size = 1, glow = '#8fd0ff', tilt = 0.06 } = {}) {
  m.at(at, { size, roll: tilt }, () => {
    m.part(
      plate(
        [
          [-0.3, 0.7],
          [0, -0.2],
          [0.3, 0.7],
          [0.3, 3.9],
          [-0.3, 3.9],
        ],
        0.14,
      ),
      '#aab4c6',
      [0, 0, 0],
      { fade: 0.2 },
    );
    // Deeper than the blade (0.19 against 0.14), so the strip shows on both sides.
    m.part(box(0.08, 2.9, 0.19), glow, [0, 0.8, 0], { glow: 2 });
    m.part(
      plate(
        [
          [-1.05, 0.12],
          [-0.95, -0.08],
          [0, 0.06],
          [0.95, -0.08],
          [1.05, 0.12],
          [0, 0.32],
        ],
        0.3,
      ),
      GOLD,
      [0, 3.9, 0],
    );
    m.part(cylinder(0.1, 0.12, 0.95, 6), '#4a2f33', [0, 4.15, 0]);
    m.part(sphere(0.2, 0), GOLD, [0, 5.2, 0]);
  });
}

/** A circle of stones with glowing symbols. `gap` is the number of a missing stone. */
export function stoneRing(
  m,
  at,
  { radius = 2, count = 8, height = 1.5, color = STONE.trim, light = '#7fb8ff', gap = -1 } = {},
) {
  const { random } = m;
  for (let i = 0; i < count; i++) {
    // The default of -1 matches no stone. A skipped stone draws no random numbers, so setting a
    // gap also changes the shape of the stones after it.
    if (i === gap) continue;
    const a = (i / count) * Math.PI * 2 + 0.2;
    // The turn makes each stone face away from the center. Its foot is sunk by 0.1, so leaning
    // does not lift an edge off the ground.
    m.at(
      [at[0] + Math.sin(a) * radius, at[1] - 0.1, at[2] + Math.cos(a) * radius],
      { turn: a, roll: random.between(-0.06, 0.06) },
      () => {
        const h = height * random.between(0.85, 1.15);
        m.part(
          lathe(
            [
              [0.3, 0],
              [0.27, h * 0.7],
              [0.16, h],
              [0, h * 1.02],
            ],
            5,
          ),
          color,
          [0, 0, 0],
          { fade: 0.4, size: [1, 1, 0.7] },
        );
        // One symbol faces outward and one inward, so the far side of the ring glows toward the
        // viewer too.
        for (const s of [1, -1])
          m.part(
            plate(
              [
                [0, 0],
                [0.07, 0.14],
                [0, 0.28],
                [-0.07, 0.14],
              ],
              0.03,
            ),
            light,
            [0, h * 0.45, s * 0.2],
            { glow: 2.6 },
          );
      },
    );
  }
}

export function arena(m, at, { size = 1, color = '#b49a84', flag = '#9c2f34' } = {}) {
  const { random } = m;
  m.at(at, { size }, () => {
    m.part(cylinder(1.75, 1.75, 0.06, 24), '#c9a273', [0, 0.1, 0], { fade: 0 });
    // Each step starts 0.28 further out but is 0.3 wide, so the rings overlap by 0.02 and leave no
    // gap. Their tops rise from 0.35 to 1.16.
    for (let i = 0; i < 4; i++)
      m.part(
        lathe(
          [
            [1.75 + i * 0.28, 0],
            [1.75 + i * 0.28, 0.35 + i * 0.27],
            [2.05 + i * 0.28, 0.35 + i * 0.27],
            [2.05 + i * 0.28, 0],
          ],
          24,
        ),
        i % 2 ? color : STONE.trim,
        [0, 0, 0],
      );
    const bays = 24;
    for (let i = 0; i < bays; i++) {
      const a = (i / bays) * Math.PI * 2;
      // True for bays more than about 70 degrees away from +z. The wall stays low in front, so a
      // viewer there can look into the arena.
      const back = Math.cos(a) < 0.35;
      m.at([Math.sin(a) * 3, 0, Math.cos(a) * 3], { turn: a }, () => {
        // In the high part, bays 7, 12 and 17 are 0.5 lower. At 1.85 they also fail the `tall > 2`
        // test below and lose their top beam, so the wall looks ruined.
        const tall = back ? 2.35 + (i % 5 === 2 ? -0.5 : 0) : 1.2;
        m.part(box(0.26, tall, 0.36), color, [0.34, 0, 0], { fade: 0.3 });
        m.part(box(0.8, 0.2, 0.42), STONE.trim, [0, 1.05, 0]);
        m.part(box(0.42, 0.72, 0.06), '#ff9d4a', [-0.06, 0.16, 0.02], { glow: 1.1 });
        if (back && tall > 2) m.part(box(0.8, 0.24, 0.42), color, [0, tall - 0.1, 0]);
      });
      if (i % 4 === 0)
        banner(m, [Math.sin(a) * 3.1, back ? 2.3 : 1.2, Math.cos(a) * 3.1], {
          height: 1.5,
          color: flag,
          turn: random.between(-0.2, 0.2),
        });
    }
  });
}

export function chest(m, at, { size = 1, open = 0.9, turn = 0 } = {}) {
  m.at(at, { size, turn }, () => {
    m.part(box(2, 0.9, 1.2), '#7a4a2c');
    for (const x of [-0.85, 0, 0.85]) m.part(box(0.16, 0.94, 1.26), GOLD, [x, 0, 0]);
    m.part(box(1.84, 0.1, 1.05), '#ffcf5a', [0, 0.86, 0], { glow: 2.6 });
    for (let i = 0; i < 26; i++)
      m.part(
        cylinder(0.11, 0.11, 0.05, 7),
        '#ffd36b',
        [m.random.between(-0.8, 0.8), 0.94 + m.random() * 0.2, m.random.between(-0.4, 0.4)],
        { glow: 1.2, tilt: m.random() },
      );
    // The origin of this frame is the hinge, at the upper back edge of the box. A negative tilt
    // lifts the front of the lid; `open` is in radians, and 0 closes it.
    m.at([0, 0.9, -0.6], { tilt: -open }, () => {
      // The roll lays the cylinder down toward -x, so it must start at x 1 to cover -1 to 1. The
      // bands are shifted by half their width for the same reason.
      m.part(cylinder(0.6, 0.6, 2, 10), '#8a5633', [1, 0, 0.6], { roll: Math.PI / 2, size: [1, 1, 1] });
      for (const x of [-0.85, 0, 0.85])
        m.part(cylinder(0.63, 0.63, 0.16, 10), GOLD, [x + 0.08, 0, 0.6], { roll: Math.PI / 2 });
    });
  });
}
