// node tools/art/fonts/number.mjs: generates public/fonts/number.woff2, the font for numbers in battles. The glyphs are
// lines that are drawn with a broad pen.
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import polygonClipping from 'polygon-clipping';

const require = createRequire(import.meta.url);
const { Font, Glyph, Path } = require('opentype.js');
const wawoff = require('wawoff2');

const PEN = { wide: 172, thin: 104, angle: 0.5 };
/**
 * Shifts each point to the right by this share of its height: a point at y = 618 moves by about 80
 * units, and the baseline stays in place.
 */
const SLANT = 0.13;
const DIGIT_WIDTH = 500;

const arc = (x, y, rx, ry, from, to) =>
  Array.from({ length: 25 }, (_, i) => {
    // Angles are in degrees and y grows upward, so a rising angle runs counterclockwise. `arc(…,
    // 90, 450)` is a full turn that starts and ends at the top.
    const a = ((from + ((to - from) * i) / 24) * Math.PI) / 180;
    return [x + Math.cos(a) * rx, y + Math.sin(a) * ry];
  });

/** Lines of each glyph, in 1/1000 of the font size. The center of the pen follows them. */
const GLYPHS = {
  0: [arc(250, 350, 142, 268, 90, 450)],
  1: [
    [
      [122, 508],
      [262, 618],
      [262, 82],
    ],
    [
      [150, 82],
      [374, 82],
    ],
  ],
  2: [[...arc(248, 458, 138, 160, 155, -25), [108, 90], [402, 82]]],
  3: [arc(232, 478, 134, 138, 150, -80), arc(236, 214, 156, 136, 95, -152)],
  4: [
    [
      [316, 618],
      [92, 236],
      [424, 236],
    ],
    [
      [326, 400],
      [326, 82],
    ],
  ],
  5: [
    [
      [384, 612],
      [148, 612],
      [126, 372],
    ],
    [...arc(230, 238, 160, 158, 128, -146)],
  ],
  6: [[[352, 612], ...arc(262, 262, 168, 250, 132, 180)], arc(250, 234, 148, 152, 0, 360)],
  7: [
    [
      [94, 612],
      [408, 612],
      [198, 82],
    ],
  ],
  8: [arc(250, 484, 122, 130, 90, 450), arc(250, 216, 148, 136, 90, 450)],
  9: [[[148, 88], ...arc(238, 438, 168, 250, -48, 0)], arc(250, 466, 148, 152, 0, 360)],
  '+': [
    [
      [250, 530],
      [250, 170],
    ],
    [
      [82, 350],
      [418, 350],
    ],
  ],
  '-': [
    [
      [96, 330],
      [384, 330],
    ],
  ],
  '%': [
    arc(170, 500, 82, 112, 0, 360),
    arc(520, 200, 82, 112, 0, 360),
    [
      [500, 620],
      [190, 80],
    ],
  ],
  ',': [
    [
      [108, 84],
      [70, -40],
    ],
  ],
  '.': [
    [
      [100, 78],
      [104, 78],
    ],
  ],
  K: [
    [
      [130, 618],
      [130, 82],
    ],
    [
      [412, 618],
      [160, 330],
    ],
    [
      [226, 390],
      [430, 82],
    ],
  ],
  M: [
    [
      [120, 82],
      [140, 618],
      [330, 220],
      [520, 618],
      [540, 82],
    ],
  ],
  B: [
    [
      [130, 618],
      [130, 82],
    ],
    [[130, 618], ...arc(250, 484, 128, 134, 90, -90), [130, 350]],
    [[250, 350], ...arc(264, 216, 150, 134, 90, -90), [130, 82]],
  ],
};
/**
 * Advance widths of the other characters. All digits share `DIGIT_WIDTH`, so a number keeps its
 * width when its digits change.
 */
const WIDTHS = { '+': 500, '-': 480, '%': 690, ',': 210, '.': 206, K: 520, M: 660, B: 500 };
/**
 * Factors for the size of the pen. Glyphs that aren't listed use the full pen.
 */
const THIN = { '%': 0.78, B: 0.86, M: 0.86, K: 0.92 };

/** The outline of the pen's tip: eight points of a rotated ellipse. */
const pen = (scale) =>
  Array.from({ length: 8 }, (_, i) => {
    const a = ((i + 0.5) * Math.PI) / 4;
    // The points are at 22.5°, 67.5° and so on, where the cosine is at most 0.924. Dividing by
    // 1.85 instead of 2 makes up for this: 2 * 0.924 * 172 / 1.85 is about 172, the full width.
    const [x, y] = [(Math.cos(a) * PEN.wide * scale) / 1.85, (Math.sin(a) * PEN.thin * scale) / 1.85];
    return [
      x * Math.cos(PEN.angle) - y * Math.sin(PEN.angle),
      x * Math.sin(PEN.angle) + y * Math.cos(PEN.angle),
    ];
  });

/**
 * Builds the convex hull from two chains, one from left to right and one back. This needs points
 * sorted by x and then y.
 */
function hull(points) {
  const sorted = [...points].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const turn = (o, a, b) => (a[0] - o[0]) * (b[1] - o[1]) - (a[1] - o[1]) * (b[0] - o[0]);
  const half = (list) => {
    const chain = [];
    for (const p of list) {
      // Drop the last point while it doesn't form a left turn. This also removes duplicates and
      // points on a straight line.
      while (chain.length > 1 && turn(chain.at(-2), chain.at(-1), p) <= 0) chain.pop();
      chain.push(p);
    }
    // The last point of each chain is the first point of the other one.
    return chain.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.reverse())];
}

/** Removes points that are less than half a unit away from the line between their neighbors. */
const simplify = (ring) =>
  ring.filter(([x, y], i) => {
    // Both neighbors wrap around, so the ring must not repeat its first point at the end. They are
    // taken from the full ring, even if they are removed themselves.
    const [a, b] = [ring.at(i - 1), ring[(i + 1) % ring.length]];
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    return Math.abs((b[0] - a[0]) * (a[1] - y) - (a[0] - x) * (b[1] - a[1])) / length > 0.5;
  });

function outline(strokes, scale) {
  const nib = pen(scale);
  // A convex pen that moves along a straight line covers exactly the hull of its outlines at both
  // ends. So each segment of a stroke becomes one polygon, and a stroke needs at least two points,
  // which is why the dot is a very short line.
  const pieces = strokes.flatMap((stroke) =>
    stroke
      .slice(1)
      .map((to, i) => [
        hull(
          [stroke[i], to].flatMap(([x, y]) =>
            nib.map(([dx, dy]) => [Math.round(x + dx), Math.round(y + dy)]),
          ),
        ),
      ]),
  );
  // The union merges the overlapping pieces. It returns polygons that consist of rings, and `flat`
  // makes one list of all rings, including those of holes.
  return polygonClipping.union(pieces[0], ...pieces.slice(1)).flat();
}

const glyphs = Object.entries(GLYPHS).map(([character, strokes]) => {
  const path = new Path();
  for (const ring of outline(strokes, THIN[character] ?? 1)) {
    // The union repeats the first point at the end of a ring. It is dropped, because `close`
    // returns to the start anyway.
    simplify(ring.slice(0, -1)).forEach(([x, y], i) =>
      path[i ? 'lineTo' : 'moveTo'](Math.round(x + y * SLANT), y),
    );
    path.close();
  }
  const unicode = character.codePointAt(0);
  return new Glyph({
    name: `uni${unicode.toString(16).padStart(4, '0').toUpperCase()}`,
    unicode,
    advanceWidth: WIDTHS[character] ?? DIGIT_WIDTH,
    path,
  });
});
/**
 * These glyphs have no outline, only a width. In a font, `.notdef` must be the first glyph.
 */
const blank = (name, unicode) => new Glyph({ name, unicode, advanceWidth: 240, path: new Path() });
const font = new Font({
  familyName: 'Quarnveil Number',
  styleName: 'Bold',
  unitsPerEm: 1000,
  ascender: 800,
  descender: -200,
  createdTimestamp: 1,
  glyphs: [blank('.notdef', 0), blank('space', 32), ...glyphs],
});

/** Removes the modification time and checksums, so that the same glyphs always result in the same file. */
function removeTimestamps(buffer) {
  const view = new DataView(buffer);
  // The table directory starts at byte 12 and has 16 bytes per table. An entry holds a tag, a
  // checksum, an offset and a length, in this order, and the number of tables is at byte 4.
  for (let at = 12; at < 12 + view.getUint16(4) * 16; at += 16) {
    if (view.getUint32(at) !== 0x68656164) continue;
    const head = view.getUint32(at + 8);
    view.setUint32(head + 8, 0);
    view.setBigUint64(head + 28, 0n);
    view.setUint32(at + 4, 0);
  }
  // The buffer was changed in place; this is only a view of it for the compressor.
  return new Uint8Array(buffer);
}

/**
 * The path is relative to this module, so the script can be started from any directory.
 */
const file = new URL('../../../public/fonts/number.woff2', import.meta.url);
writeFileSync(file, await wawoff.compress(removeTimestamps(font.toArrayBuffer())));
