/*
 * Builds props such as barrels, shelves, trophies and strings of lights. Most open a group at `at`
 * and build upwards from its origin, while `garland` and `skyLantern` place their parts directly
 * in the caller's coordinates. `m.random` varies the barrel's turn and the goods on a shelf. Of
 * these props, only the trophy adds a lamp; the others merely glow.
 */
import { sphere, box, cone, cylinder, plate, ring, lathe } from './shapes.js';

const GOLD = '#dca548';

/**
 * A lying barrel extends from `at` along z, with its axis at the height of `at`. To rest on the
 * ground, it has to be raised by its largest radius, 0.46 times `size`.
 */
export function barrel(m, at, { size = 1, lying = false } = {}) {
  m.at(at, { size, tilt: lying ? Math.PI / 2 : 0, turn: m.random() * 0.4 }, () => {
    m.part(
      lathe(
        [
          [0, 0],
          [0.34, 0],
          [0.44, 0.3],
          [0.46, 0.55],
          [0.44, 0.8],
          [0.34, 1.1],
          [0, 1.1],
        ],
        10,
      ),
      '#7a5236',
      [0, 0, 0],
      { vary: 0.12 },
    );
    // The hoops are a little wider than the barrel at these heights, where its radius is about
    // 0.41 and 0.42. Narrower ones would vanish inside it.
    for (const h of [0.2, 0.86]) m.part(cylinder(0.445, 0.43, 0.07, 10), '#3b3a46', [0, h, 0]);
  });
}

export function shelf(m, at, { width = 3, rows = 4, turn = 0 } = {}) {
  const { random } = m;
  m.at(at, { turn }, () => {
    for (const s of [-1, 1]) m.part(box(0.12, rows * 0.85 + 0.2, 0.6), '#4d3527', [(s * width) / 2, 0, 0]);
    // There is one board more than there are rows. The last one closes the shelf at the top and
    // stays empty.
    for (let r = 0; r <= rows; r++) {
      m.part(box(width, 0.08, 0.6), '#6b4a35', [0, r * 0.85, 0]);
      if (r === rows) continue;
      // The random step makes the gaps uneven. The margins keep the goods away from the side
      // walls.
      for (let x = -width / 2 + 0.25; x < width / 2 - 0.15; x += random.between(0.24, 0.5)) {
        // About 35 % are bottles, 40 % books and the rest golden balls.
        const kind = random();
        // The goods stand on top of the board, which is 0.08 thick.
        const base = [x, r * 0.85 + 0.08, random.between(-0.05, 0.1)];
        if (kind < 0.35) {
          const tone = random.pick(['#5fd0ff', '#ff6f5a', '#8dff9a', '#c58aff']);
          m.part(
            lathe(
              [
                [0.09, 0],
                [0.13, 0.1],
                [0.1, 0.24],
                [0.04, 0.3],
                [0.04, 0.4],
              ],
              7,
            ),
            tone,
            base,
            { glow: 0.35 },
          );
        } else if (kind < 0.75)
          m.part(
            box(random.between(0.08, 0.16), random.between(0.35, 0.6), 0.4),
            random.pick(['#7a3434', '#35506e', '#4d6340', '#7a5a30']),
            base,
            { turn: random.between(-0.1, 0.1) },
          );
        else m.part(sphere(0.13, 1), GOLD, [base[0], base[1] + 0.12, base[2]]);
      }
    }
  });
}

/** A trophy on a pedestal. `kind` is 'cup', 'shield' or 'star'. */
export function trophy(m, at, { kind = 'cup', size = 1, turn = 0, light = '#ffc86a' } = {}) {
  m.at(at, { size, turn }, () => {
    m.part(box(1, 0.25, 1), '#5d5563');
    m.part(box(0.74, 1.3, 0.74), '#857a80', [0, 0.25, 0], { fade: 0.4 });
    m.part(box(0.95, 0.16, 0.95), '#5d5563', [0, 1.55, 0]);
    // The pedestal ends at 1.55 + 0.16 = 1.71. Change this value along with the boxes above.
    const top = 1.71;
    if (kind === 'cup') {
      m.part(
        lathe(
          [
            [0.26, 0],
            [0.22, 0.08],
            [0.07, 0.18],
            [0.07, 0.36],
            [0.3, 0.56],
            [0.4, 0.9],
            [0.42, 1.1],
            [0.36, 1.08],
          ],
          10,
        ),
        GOLD,
        [0, top, 0],
      );
      for (const s of [-1, 1]) m.part(ring(0.2, 0.04, 12), GOLD, [s * 0.44, top + 0.82, 0]);
    } else if (kind === 'shield') {
      m.part(
        plate(
          [
            [-0.42, 1.05],
            [-0.42, 0.5],
            [0, 0],
            [0.42, 0.5],
            [0.42, 1.05],
            [0, 0.95],
          ],
          0.12,
        ),
        '#8c2f38',
        [0, top, 0],
      );
      // The stripe is thicker than the shield, 0.16 instead of 0.12, so that it stands out from
      // the surface.
      m.part(
        plate(
          [
            [-0.09, 0.98],
            [-0.09, 0.08],
            [0, 0],
            [0.09, 0.08],
            [0.09, 0.98],
          ],
          0.16,
        ),
        GOLD,
        [0, top, 0],
      );
    } else {
      m.part(ring(0.46, 0.07, 18), '#b9963c', [0, top + 0.55, 0]);
      // Ten corners, 36 degrees apart, alternate between the radii 0.36 and 0.15. The first points
      // straight up. This branch also serves any `kind` other than 'cup' and 'shield'.
      const star = Array.from({ length: 10 }, (_, i) => [
        Math.sin((i * Math.PI) / 5) * (i % 2 ? 0.15 : 0.36),
        Math.cos((i * Math.PI) / 5) * (i % 2 ? 0.15 : 0.36),
      ]);
      m.part(plate(star, 0.12), '#ffd98a', [0, top + 0.55, 0], { glow: 1 });
    }
    m.lamp([0, 2.7, 0.9], light, 9, 5);
  });
}

/** A string of lanterns between two points. */
export function garland(
  m,
  from,
  to,
  { count = 7, sag = 0.9, colors = ['#ffb45a', '#ff7a5a', '#ffd98a'], size = 0.14 } = {},
) {
  let last = from;
  for (let i = 1; i <= count; i++) {
    const t = i / count;
    // A point on the straight line, lowered in y by a sine that is 0 at both ends and largest in
    // the middle. From [0, 3, 0] to [7, 3, 0] with the defaults, the first point is about [1,
    // 2.61, 0].
    const p = from.map((v, k) => v + (to[k] - v) * t - (k === 1 ? Math.sin(t * Math.PI) * sag : 0));
    const length = Math.hypot(...p.map((v, k) => v - last[k]));
    const flat = Math.hypot(p[0] - last[0], p[2] - last[2]);
    // A thin box stands in for each piece of string. It is centered between the two points, turned
    // towards the next one and then rolled by the slope. The turn is negative because a positive
    // turn about y moves the x axis towards negative z.
    m.part(
      box(length, 0.02, 0.02),
      '#2c2430',
      last.map((v, k) => (v + p[k]) / 2),
      { turn: -Math.atan2(p[2] - last[2], p[0] - last[0]), roll: Math.atan2(p[1] - last[1], flat), fade: 0 },
    );
    // The last point is the fixed end of the string and gets no lantern, so a `count` of 7 gives 6
    // lanterns. Each is 2 * `size` high and placed 2.2 * `size` lower, which leaves a small gap
    // below the string.
    if (i < count)
      m.part(
        lathe(
          [
            [0.4, 0],
            [0.8, 0.4],
            [1, 1],
            [0.8, 1.6],
            [0.4, 2],
          ],
          7,
        ),
        colors[i % colors.length],
        [p[0], p[1] - size * 2.2, p[2]],
        { size, glow: 1.7, vary: 0 },
      );
    last = p;
  }
}

export const skyLantern = (m, at, size = 0.4) =>
  m.part(
    lathe(
      [
        [0.5, 0],
        [0.75, 0.7],
        [0.8, 1.3],
        [0.5, 1.7],
        [0, 1.8],
      ],
      7,
    ),
    '#ff9d4a',
    at,
    { size, glow: 1.8, fade: 0 },
  );

export function crown(m, at, { size = 1, color = GOLD, glow = 0 } = {}) {
  m.at(at, { size }, () => {
    // The profile goes up on the outside and down on the inside, which gives the band its
    // thickness.
    m.part(
      lathe(
        [
          [0.5, 0],
          [0.56, 0.3],
          [0.52, 0.3],
          [0.46, 0],
        ],
        12,
      ),
      color,
      [0, 0, 0],
      { glow },
    );
    for (let i = 0; i < 6; i++) {
      const a = (i / 6) * Math.PI * 2;
      // The spikes start at 0.25, just below the rim at 0.3, and end at 0.75. The balls at 0.78
      // touch their tips and glow even if `glow` is 0.
      m.part(cone(0.13, 0.5, 4), color, [Math.sin(a) * 0.54, 0.25, Math.cos(a) * 0.54], { glow });
      m.part(sphere(0.07, 0), '#ff6a5a', [Math.sin(a) * 0.54, 0.78, Math.cos(a) * 0.54], { glow: 1.6 });
    }
  });
}
