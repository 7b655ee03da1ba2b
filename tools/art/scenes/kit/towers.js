/*
 * Builds castle pieces by adding simple shapes to the model `m` that the caller passes in; nothing
 * is returned. `tower` stacks a shaft, a band and a flared gallery from the foot upwards, then
 * leaves the top to `roof` or `battlements` and the openings to `windows`. `wall` works from two
 * ground points instead. `STONE` supplies the default colours here and is exported for use
 * elsewhere.
 */
import { sphere, box, cone, cylinder, ring, lathe } from './shapes.js';

export const STONE = { wall: '#a8978c', trim: '#75686c', dark: '#4d4650', light: '#ffc46b' };

/** Lit windows in a round wall. There is a row of windows at each of the `heights`. */
export function windows(
  m,
  radius,
  heights,
  { count = 3, from = 0, size = 0.16, light = STONE.light, glow = 2.2 } = {},
) {
  heights.forEach((h, row) => {
    for (let i = 0; i < count; i++) {
      // The row is centred on `from`, and angle 0 faces +z. Three windows get offsets of -0.95, 0
      // and 0.95 radians, and each further row shifts by another 0.35 so that the windows don't
      // line up.
      const a = from + (i - (count - 1) / 2) * 0.95 + row * 0.35;
      m.at([Math.sin(a) * radius, h, Math.cos(a) * radius], { turn: a }, () => {
        m.part(box(size, size * 1.5, 0.07), light, [0, 0, 0], { glow });
        m.part(cone(size * 0.52, size * 0.6, 4), light, [0, size * 1.5, 0], {
          glow,
          turn: Math.PI / 4,
          size: [1, 1, 0.1],
        });
      });
    }
  });
}

export function battlements(m, radius, height, color, teeth = 10, size = 0.22) {
  for (let i = 0; i < teeth; i++) {
    const a = (i / teeth) * Math.PI * 2;
    m.part(box(size, size * 1.3, size * 0.8), color, [Math.sin(a) * radius, height, Math.cos(a) * radius], {
      turn: a,
    });
  }
}

/** Outlines of round roofs as pairs of radius and height. */
const ROOFS = {
  hat: (r, h) => [
    [r * 1.22, 0],
    [r * 1.14, h * 0.1],
    [0.03, h],
  ],
  bell: (r, h) => [
    [r * 1.32, 0],
    [r * 0.98, h * 0.14],
    [r * 0.62, h * 0.38],
    [r * 0.3, h * 0.66],
    [0.04, h],
  ],
  // The eaves start inside the wall at 0.95 r and then swell to 1.2 r, unlike the other roofs,
  // which are widest at the bottom.
  onion: (r, h) => [
    [r * 0.95, 0],
    [r * 1.2, h * 0.18],
    [r * 1.12, h * 0.36],
    [r * 0.62, h * 0.58],
    [r * 0.2, h * 0.76],
    [0.03, h],
  ],
  double: (r, h) => [
    [r * 1.28, 0],
    [r * 0.74, h * 0.3],
    [r * 0.66, h * 0.42],
    [r * 0.82, h * 0.45],
    [r * 0.3, h * 0.75],
    [0.03, h],
  ],
};

/**
 * `style` has to be a key of `ROOFS`. 'crown' isn't one, so `tower` handles it before calling
 * here. The ball sits at `height`, where the outline ends.
 */
export function roof(m, style, radius, height, color, at = [0, 0, 0], sides = 8) {
  m.part(lathe(ROOFS[style](radius, height), sides), color, at, { fade: 0.25, vary: 0.09 });
  m.part(sphere(radius * 0.09, 0), '#e9b65a', [at[0], at[1] + height, at[2]], { glow: 0.9 });
}

/** A round tower. `style` is a roof from `ROOFS`, or 'crown' for battlements. */
export function tower(
  m,
  at,
  {
    r = 0.7,
    h = 4,
    style = 'bell',
    roof: color = '#44618f',
    roofHeight = r * 3,
    wall = STONE.wall,
    trim = STONE.trim,
    light = STONE.light,
    turn = 0,
    sides = 8,
    rows = 2,
  } = {},
) {
  m.at(at, { turn }, () => {
    m.part(
      lathe(
        [
          [r * 1.35, 0],
          [r * 1.08, h * 0.12],
          [r, h * 0.3],
          [r * 0.92, h],
        ],
        sides,
      ),
      wall,
      [0, 0, 0],
      { fade: 0.35 },
    );
    m.part(cylinder(r * 1.04, r * 1.04, r * 0.14, sides), trim, [0, h * 0.55, 0]);
    // Starts at 0.92 r, the radius at which the shaft ends, so that the two outlines join without
    // a step.
    m.part(
      lathe(
        [
          [r * 0.92, 0],
          [r * 1.25, r * 0.4],
          [r * 1.25, r * 0.95],
        ],
        sides,
      ),
      trim,
      [0, h, 0],
    );
    const top = h + r * 0.95;
    if (style === 'crown') {
      m.part(cylinder(r * 1.2, r * 1.2, 0.05, sides), trim, [0, top - 0.1, 0]);
      battlements(m, r * 1.13, top, trim, 9, r * 0.34);
    } else roof(m, style, r * 1.1, roofHeight, color, [0, top, 0], sides);
    // Rows spread from 0.35 h to 0.85 h: with h = 4 and two rows, 1.4 and 3.4. `Math.max` keeps a
    // single row from dividing 0 by 0.
    windows(
      m,
      r * 0.97,
      Array.from({ length: rows }, (_, i) => h * (0.35 + (0.5 * i) / Math.max(rows - 1, 1))),
      { size: r * 0.24, light },
    );
    windows(m, r * 1.24, [h + r * 0.45], { size: r * 0.2, light, count: 4 });
  });
}

/** A wall with battlements between two points. */
export function wall(
  m,
  from,
  to,
  { height = 1.2, thick = 0.35, color = STONE.wall, trim = STONE.trim } = {},
) {
  const [dx, dz] = [to[0] - from[0], to[2] - from[2]];
  const length = Math.hypot(dx, dz);
  const low = Math.min(from[1], to[1]);
  // The origin lies 0.5 below the lower end and the box is 0.5 taller, so the foot is buried while
  // the top stays `height` above that end.
  m.at([(from[0] + to[0]) / 2, low - 0.5, (from[2] + to[2]) / 2], { turn: -Math.atan2(dz, dx) }, () => {
    m.part(box(length, height + 0.5, thick), color, [0, 0, 0], { fade: 0.4 });
    m.part(box(length, 0.1, thick * 1.35), trim, [0, height + 0.42, 0]);
    // About one tooth for each 0.42 of length: a wall of 3 gets 7. Below 0.21 the count is 0 and
    // the loop adds nothing.
    const teeth = Math.round(length / 0.42);
    for (let i = 0; i < teeth; i++)
      m.part(box(0.2, 0.26, thick * 0.5), trim, [
        ((i + 0.5) / teeth - 0.5) * length,
        height + 0.5,
        thick * 0.4,
      ]);
  });
}

export function halo(m, at, radius, color, glow = 2, thick = 0.05) {
  m.part(ring(radius, thick, 28), color, at, { tilt: Math.PI / 2 + 0.12, glow });
}
