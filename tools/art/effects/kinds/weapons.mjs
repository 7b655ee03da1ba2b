/*
 * Draws weapons as stacks of flat polygons. An outline is made in unit size around the origin,
 * `place` scales, turns and moves it, and `addPolygon` fills it with a material, which is a
 * function that gives the color of a pixel. The entries of `WEAPONS` call these in a fixed order,
 * because later polygons cover earlier ones and hide the joints.
 */
import { clamp, mix } from '../engine/noise.mjs';

// Shapes and colors of the weapons that fighters throw and shoot.

export const material = (dark, bright) => (x, y, edge) =>
  dark.map((v, k) => mix(v, bright[k], clamp(0.52 - edge * 0.55 - y * 0.35)));
/**
 * Colors are red, green and blue from 0 to 1, dark first. A material mixes them by the distance
 * value `edge` and by y, so the upper side is lighter.
 */
export const STEEL = material([0.1, 0.12, 0.17], [0.86, 0.92, 1]);
export const GOLD = material([0.3, 0.12, 0.02], [1, 0.84, 0.42]);
export const BRASS = material([0.08, 0.022, 0.002], [0.95, 0.56, 0.13]);
/**
 * Even its bright tone is dark, so the plates in the weapon's own tone stand out against it on the
 * fist.
 */
const IRON = material([0.004, 0.005, 0.01], [0.16, 0.19, 0.28]);
export const WOOD = material([0.09, 0.045, 0.025], [0.46, 0.28, 0.15]);
/**
 * Derives both ends from one color: `tint(1, 0.5, 0)` goes from [0.14, 0.07, 0] to [1, 0.7, 0.4].
 * The 0.4 lifts all channels, so highlights look pale instead of saturated.
 */
export const tint = (r, g, b) =>
  material([r * 0.14, g * 0.14, b * 0.14], [0.4 + r * 0.6, 0.4 + g * 0.6, 0.4 + b * 0.6]);

/**
 * Scales and turns around the origin first and moves afterwards, so `x` and `y` are not affected
 * by `size`. With size 2 and a quarter turn, the tip [1, 0] lands at [x, y + 2], which is below
 * the center. Returns new points and leaves the shared outline unchanged.
 */
export const place = (shape, { x = 0, y = 0, size = 1, turn = 0 } = {}) => {
  const [c, s] = [Math.cos(turn) * size, Math.sin(turn) * size];
  return shape.map(([px, py]) => [x + px * c - py * s, y + px * s + py * c]);
};

// All shapes point to the right. Their tip is at x = 1.
const TIP = [
  [1, 0],
  [0.6, -0.2],
  [0.68, 0],
  [0.6, 0.2],
];
const BLADE = [
  [1, 0],
  [0.78, -0.13],
  [-0.25, -0.12],
  [-0.25, 0.12],
  [0.78, 0.13],
];
export const LANCE = [
  [1, 0],
  [0.52, -0.17],
  [0.34, -0.05],
  [0.34, 0.05],
  [0.52, 0.17],
];
/**
 * A bar along the x axis from `from` to `to`. `r` is half of its thickness.
 */
export const rod = (from, to, r) => [
  [from, -r],
  [to, -r],
  [to, r],
  [from, r],
];

/** Functions that draw weapons. `s` is half of the length. */
export const WEAPONS = {
  // The shaft ends at 0.7 and the notch of the tip is at 0.68, so the tip has to be drawn last to
  // cover the end of the shaft.
  arrow: (frame, s, tone) => {
    frame.addPolygon(place(rod(-0.85, 0.7, 0.03), { size: s }), WOOD);
    // `y` is used as a sign here, which mirrors one feather to both sides of the shaft.
    for (const y of [-1, 1])
      frame.addPolygon(
        place(
          [
            [-0.95, 0],
            [-1, y * 0.16],
            [-0.72, y * 0.14],
            [-0.62, 0],
          ],
          { size: s },
        ),
        tone,
      );
    frame.addPolygon(place(TIP, { size: s }), tone, 1, 0.05);
  },
  // The shaft reaches 0.45, under the head that begins at 0.34. The gold collar comes last and
  // hides this joint.
  spear: (frame, s, tone) => {
    frame.addPolygon(place(rod(-1, 0.45, 0.035), { size: s }), WOOD);
    frame.addPolygon(place(LANCE, { size: s }), tone, 1, 0.05);
    frame.addPolygon(
      place(
        [
          [0.36, -0.13],
          [0.3, 0],
          [0.36, 0.13],
          [0.42, 0],
        ],
        { size: s },
      ),
      GOLD,
    );
  },
  // The guard from -0.34 to -0.22 overlaps the end of the blade at -0.25, and the grip starts
  // exactly where the guard ends.
  dagger: (frame, s, tone) => {
    frame.addPolygon(place(BLADE, { size: s }), tone, 1, 0.06);
    frame.addPolygon(place(rod(-0.34, -0.22, 0.26), { size: s }), GOLD);
    frame.addPolygon(place(rod(-0.78, -0.34, 0.07), { size: s }), WOOD);
  },
  sword: (frame, s, tone) => {
    frame.addPolygon(
      place(
        [
          [1, 0],
          [0.82, -0.13],
          [-0.45, -0.11],
          [-0.45, 0.11],
          [0.82, 0.13],
        ],
        { size: s },
      ),
      tone,
      1,
      0.06,
    );
    // Covers the end of the blade at -0.45. Its back reaches -0.54 in the middle, so the grip that
    // ends at -0.52 leaves no gap.
    frame.addPolygon(
      place(
        [
          [-0.5, -0.34],
          [-0.36, -0.28],
          [-0.42, 0],
          [-0.36, 0.28],
          [-0.5, 0.34],
          [-0.54, 0],
        ],
        { size: s },
      ),
      GOLD,
    );
    frame.addPolygon(place(rod(-0.9, -0.52, 0.05), { size: s }), WOOD);
  },
  // Takes a `turn`, which has to go to every part, or the head would come off the handle. Turning
  // the points instead of the finished picture keeps the light coming from above while the axe
  // spins. Without a `turn`, `place` uses 0.
  axe: (frame, s, tone, turn) => {
    frame.addPolygon(place(rod(-1, 0.75, 0.07), { size: s, turn }), WOOD);
    frame.addPolygon(
      place(
        [
          [0.25, 0.06],
          [0.12, 0.6],
          [0.5, 0.78],
          [0.85, 0.55],
          [0.72, 0.06],
        ],
        { size: s, turn },
      ),
      tone,
      1,
      0.12,
    );
    // The same blade with the sign of y changed. An edit to one half has to be repeated in the
    // other.
    frame.addPolygon(
      place(
        [
          [0.25, -0.06],
          [0.12, -0.6],
          [0.5, -0.78],
          [0.85, -0.55],
          [0.72, -0.06],
        ],
        { size: s, turn },
      ),
      tone,
      1,
      0.12,
    );
  },
  hammer: (frame, s, tone, turn) => {
    frame.addPolygon(place(rod(-1, 0.6, 0.08), { size: s, turn }), WOOD);
    frame.addPolygon(
      place(
        [
          [0.35, -0.62],
          [0.92, -0.55],
          [0.98, 0],
          [0.92, 0.55],
          [0.35, 0.62],
          [0.4, 0],
        ],
        { size: s, turn },
      ),
      tone,
      1,
      0.12,
    );
    // Drawn over both shaft and head, so that it looks like a band that holds them together.
    frame.addPolygon(place(rod(0.42, 0.86, 0.16), { size: s, turn }), GOLD, 1, 0.06);
  },
  fist: (frame, s, tone) => {
    // Takes the outline as separate points after the bevel, which keeps the many small plates
    // short.
    const plate = (stuff, bevel, ...outline) =>
      frame.addPolygon(place(outline, { size: s }), stuff, 1, bevel);
    plate(IRON, 0.5, [-0.5, -0.4], [-0.22, -0.27], [-0.22, 0.27], [-0.5, 0.4]);
    plate(tone, 0.1, [-0.5, -0.41], [-0.42, -0.38], [-0.42, 0.38], [-0.5, 0.41]);
    plate(IRON, 0.7, [-0.26, -0.28], [-0.06, -0.4], [0.5, -0.41], [0.5, 0.41], [-0.06, 0.4], [-0.26, 0.28]);
    plate(tone, 0.1, [-0.28, -0.29], [-0.2, -0.34], [-0.2, 0.34], [-0.28, 0.29]);
    // The centers of the fingers are about 0.206 apart and their tips 0.2 wide, so a thin dark
    // line stays between them. The tone plate starts at 0.44, over the iron that ends at 0.5.
    for (const y of [-0.31, -0.104, 0.104, 0.31]) {
      plate(IRON, 0.22, [0.12, y - 0.09], [0.5, y - 0.096], [0.5, y + 0.096], [0.12, y + 0.09]);
      plate(
        tone,
        0.26,
        [0.44, y - 0.1],
        [0.7, y - 0.096],
        [0.8, y - 0.05],
        [0.8, y + 0.05],
        [0.7, y + 0.096],
        [0.44, y + 0.1],
      );
    }
  },
  // The only outline here that is not symmetrical to the x axis. Its tip is at y = -0.1, which
  // gives the curve.
  horn: (frame, s, tone) =>
    frame.addPolygon(
      place(
        [
          [1, -0.1],
          [0.5, -0.16],
          [0, -0.34],
          [-0.55, -0.5],
          [-0.75, -0.2],
          [-0.6, 0.3],
          [-0.1, 0.22],
          [0.5, 0.06],
        ],
        { size: s },
      ),
      tone,
      1,
      0.16,
    ),
  shield: (frame, s, tone) => {
    frame.addPolygon(
      place(
        [
          [0.95, 0],
          [0.5, -0.48],
          [-0.5, -0.6],
          [-0.62, 0],
          [-0.5, 0.6],
          [0.5, 0.48],
        ],
        { size: s },
      ),
      tone,
      1,
      0.14,
    );
    // A smaller copy of the outline, which leaves the tone below visible as a rim.
    frame.addPolygon(
      place(
        [
          [0.62, 0],
          [0.3, -0.26],
          [-0.3, -0.32],
          [-0.36, 0],
          [-0.3, 0.32],
          [0.3, 0.26],
        ],
        { size: s },
      ),
      GOLD,
      1,
      0.08,
    );
  },
};
