/*
 * Builds the architecture of a hall. `hall` lays the floor and then walks along z, adding a pair
 * of pillars, two pieces of side wall and an arch for each bay. The other functions also work on
 * their own. Sizes depend on each other across functions: the arches start at a height that fits
 * the pillars' capitals.
 */
import { box, cylinder, plate, lathe } from './shapes.js';
import { STONE } from './towers.js';

export function pillar(
  m,
  at,
  { r = 0.5, h = 7, color = STONE.wall, trim = STONE.trim, broken = false } = {},
) {
  m.at(at, { turn: m.random() }, () => {
    m.part(box(r * 3, r * 0.8, r * 3), trim);
    m.part(cylinder(r * 1.3, r * 1.45, r * 0.6, 8), trim, [0, r * 0.8, 0]);
    // The two blocks of the base are 0.8 * r and 0.6 * r high, so the shaft starts at 1.4 * r.
    // With the capital, the pillar is h + 2.8 * r high, 8.4 with the defaults.
    m.part(cylinder(r * 0.9, r, h, 8), color, [0, r * 1.4, 0], { fade: 0.4, vary: 0.1 });
    if (!broken)
      m.part(
        lathe(
          [
            [r * 0.9, 0],
            [r * 1.5, r],
            [r * 1.5, r * 1.4],
            [0, r * 1.4],
          ],
          8,
        ),
        trim,
        [0, r * 1.4 + h, 0],
      );
  });
}

/** A pointed arch between two opposite pillars. */
export function pointedArch(m, z, { half, from, rise, thick = 0.55, color = STONE.wall }) {
  const steps = 9;
  const outer = [];
  const inner = [];
  for (let i = 0; i <= steps; i++) {
    const t = i / steps;
    // As `t` goes from 0 to 1, the curve runs from the pillar at x = `half` up to the tip at x = 0
    // and height `from` + `rise`.
    const x = half * Math.cos((t * Math.PI) / 2) ** 0.9;
    const y = from + rise * Math.sin((t * Math.PI) / 2) ** 0.85;
    // The thickness points sideways at the pillar and upwards at the tip, so the two halves meet
    // there without a gap.
    outer.push([x + thick * (1 - t), y + thick * t]);
    inner.push([x, y]);
  }
  for (const s of [-1, 1])
    for (let i = 0; i < steps; i++) {
      const quad = [inner[i], outer[i], outer[i + 1], inner[i + 1]].map(([x, y]) => [x * s, y]);
      // Mirroring x reverses the direction of the corners. Reversing their order makes up for
      // that, so both halves run the same way round.
      m.part(plate(s > 0 ? quad : quad.reverse(), thick * 1.2), color, [0, 0, z], { fade: 0.05, vary: 0.1 });
    }
}

/** Stone tiles in two colors. `carpet` is the color of an optional carpet. */
export function floor(m, { half, z: [z0, z1], tile = 1.6, tones = ['#5b5360', '#4c4654'], carpet }) {
  const { random } = m;
  // Rounds up to whole tiles: a `half` of 9 needs 18 / 1.6 = 11.25, so 12 columns. The floor can
  // be a bit wider than asked.
  const columns = Math.ceil((half * 2) / tile);
  // A dark plate fills the gaps between the tiles.
  m.part(box(columns * tile, 0.1, z1 - z0 + tile), '#17151d', [0, -0.3, (z0 + z1) / 2]);
  for (let j = 0; z0 + j * tile < z1; j++)
    for (let i = 0; i < columns; i++)
      m.part(
        box(tile * 0.97, 0.3, tile * 0.97),
        tones[(i + j) % 2],
        [(i + 0.5 - columns / 2) * tile, -0.3 + random() * 0.05, z0 + (j + 0.5) * tile],
        { fade: 0, vary: 0.12 },
      );
  if (carpet) {
    // The tiles end at most 0.05 above 0. The carpet is 0.08 high and its borders 0.1, so neither
    // is hidden by an uneven tile.
    m.part(box(tile * 1.9, 0.08, z1 - z0), carpet, [0, 0, (z0 + z1) / 2], { fade: 0 });
    for (const s of [-1, 1])
      m.part(box(0.12, 0.1, z1 - z0), '#c9973f', [s * tile * 0.86, 0, (z0 + z1) / 2], { fade: 0 });
  }
}

/** A hall without a ceiling. */
export function hall(
  m,
  {
    half = 6,
    z = [-44, 6],
    bay = 6.5,
    height = 8,
    rise = 6,
    color = STONE.wall,
    trim = STONE.trim,
    carpet,
    tones,
    gaps = [],
  } = {},
) {
  floor(m, { half: half + 3, z, carpet, tones });
  // `i` counts the bays from the end with the lowest z, and `gaps` lists those that get no arch.
  // With the defaults, the pillars stand at z = -42, -35.5 and so on up to 3.5, which makes 8
  // pairs.
  for (let i = 0, at = z[0] + 2; at < z[1]; i++, at += bay) {
    for (const s of [-1, 1]) {
      pillar(m, [s * half, 0, at], { h: height, color, trim, r: 0.62 });
      m.part(box(0.8, height * 1.25, bay), color, [s * (half + 3.2), 0, at + bay / 2], {
        fade: 0.4,
        vary: 0.1,
      });
      m.part(box(1, 0.5, bay), trim, [s * (half + 3.2), height * 1.25, at + bay / 2]);
    }
    // With r = 0.62, the pillars end at `height` + 1.74. Starting at 1.6 sinks the feet of the
    // arch into the capitals.
    if (!gaps.includes(i)) pointedArch(m, at, { half: half - 0.1, from: height + 1.6, rise, color });
  }
}

/** Steps that rise away from the camera. */
export function stairs(
  m,
  { from = [0, 0, 0], width = 5, count = 12, rise = 0.3, run = 0.7, color = STONE.wall, carpet },
) {
  for (let i = 0; i < count; i++) {
    const at = [from[0], from[1], from[2] - i * run - run / 2];
    // Each step is a solid block from the floor up, so no gaps show from the side. With the
    // defaults, the last one is 12 * 0.3 = 3.6 high.
    m.part(box(width, (i + 1) * rise, run), color, at, { fade: 0.2, vary: 0.08 });
    // The carpet is slightly higher and longer than the step, so it covers its top and its front.
    if (carpet) m.part(box(width * 0.42, (i + 1) * rise + 0.05, run + 0.04), carpet, at, { fade: 0 });
  }
}
