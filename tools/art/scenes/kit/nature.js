/*
 * Builds trees, rocks and crystals from a few simple shapes, varied with random numbers, and adds
 * them to the model `m`. Those numbers come from the single stream `m.random`, which `m.part` also
 * reads once per triangle. An extra draw, a shape with more triangles or another order of calls
 * therefore changes everything built afterwards with the same seed.
 */
import { BufferGeometry, Float32BufferAttribute } from 'three';
import { boulder, cone, cylinder, gem, tube } from './shapes.js';

const BARK = '#4a3328';

export function fir(m, at, size = 1, leaf = '#2f5a44') {
  const { random } = m;
  m.at(
    at,
    {
      turn: random() * 6,
      tilt: random.between(-0.04, 0.04),
      size: [size * random.between(0.85, 1.15), size * random.between(0.85, 1.25), size],
    },
    () => {
      m.part(cylinder(0.07, 0.12, 0.5, 5), BARK);
      const skirts = random() < 0.5 ? 3 : 4;
      for (let i = 0; i < skirts; i++) {
        const t = i / skirts;
        // Higher cones are narrower and shorter. With 4 skirts, the radius falls from 0.62 to 0.30
        // and the top cone starts at 1.46. Each cone is taller than the step to the next, so they
        // overlap, and the strong fade keeps the layers apart.
        m.part(cone(0.62 * (1 - t * 0.68), 0.95 - t * 0.25, 7), leaf, [0, 0.3 + t * 1.55, 0], {
          turn: i * 0.7,
          fade: 0.45,
          vary: 0.1,
        });
      }
    },
  );
}

export function leafTree(m, at, size = 1, leaf = '#5d7a3a') {
  const { random } = m;
  m.at(at, { turn: random() * 6, size }, () => {
    m.part(
      tube(
        [
          [0, 0, 0],
          [0.05, 0.5, 0],
          [-0.04, 1.1, 0.04],
        ],
        0.13,
        0.07,
      ),
      BARK,
    );
    // Each entry is x, y, z and radius. The clumps surround the end of the trunk at 1.1 and hide
    // it.
    const clumps = [
      [0, 1.45, 0, 0.62],
      [0.38, 1.15, 0.1, 0.42],
      [-0.34, 1.2, 0.18, 0.44],
      [0.02, 1.1, -0.36, 0.4],
    ];
    for (const [x, y, z, r] of clumps)
      m.part(boulder(r * random.between(0.85, 1.15), random, 0.85), leaf, [x, y, z], {
        fade: 0.5,
        vary: 0.1,
      });
  });
}

export function bareTree(m, at, size = 1, color = '#3c2e33') {
  const { random } = m;
  m.at(at, { turn: random() * 6, size }, () => {
    m.part(
      tube(
        [
          [0, 0, 0],
          [0.1, 0.8, 0],
          [-0.05, 1.6, 0.1],
          [0.15, 2.4, 0],
        ],
        0.2,
        0.05,
      ),
      color,
    );
    for (let i = 0; i < 6; i++) {
      const h = 0.9 + i * 0.24;
      // A step of 2.4 radians is close to the golden angle, so successive branches do not line up
      // above each other.
      const a = i * 2.4 + random();
      // Branches get shorter toward the top: 0.72 to 1.32 for the first, 0.42 to 0.77 for the
      // last.
      const far = random.between(0.6, 1.1) * (1.2 - i * 0.1);
      const [x, z] = [Math.cos(a) * far, Math.sin(a) * far];
      m.part(
        tube(
          [
            [0, h, 0],
            [x * 0.5, h + 0.25, z * 0.5],
            [x, h + random.between(0.5, 0.8), z],
          ],
          0.075,
          0.012,
          4,
        ),
        color,
      );
      // The twig starts at the middle point of the branch, which the curve passes through, so the
      // two stay attached.
      m.part(
        tube(
          [
            [x * 0.5, h + 0.25, z * 0.5],
            [x * 0.6 + 0.2, h + 0.6, z * 0.8 - 0.1],
          ],
          0.04,
          0.01,
          4,
        ),
        color,
      );
    }
  });
}

export function rock(m, at, size = 1, color = '#6c6470') {
  m.part(boulder(size, m.random, 0.72), color, at, { turn: m.random() * 6, fade: 0.35 });
}

/** A steep, pointed rock. */
export function crag(m, at, width, height, color = '#5f5868') {
  const { random } = m;
  const [sides, rows] = [9, 7];
  // One factor per side, used in every row, so ribs and hollows run from the foot up to the tip.
  const ridge = Array.from({ length: sides }, () => random.between(0.72, 1.2));
  const points = Array.from({ length: rows + 1 }, (_, row) => {
    const t = row / rows;
    const ledge = row % 2 ? 1.1 : 0.9;
    return ridge.map((r, i) => {
      const a = ((i + random.between(-0.25, 0.25)) / sides) * Math.PI * 2;
      // The last row shrinks to a single point. The exponent below 1 keeps the rock thick until
      // near the top, and `ledge` makes the rows alternate between wide and narrow.
      const out = row === rows ? 0 : width * (1 - t) ** 0.72 * r * ledge;
      return [
        Math.sin(a) * out,
        (t + (row && row < rows ? random.between(-0.05, 0.05) : 0)) * height,
        Math.cos(a) * out,
      ];
    });
  });
  const position = [];
  for (let row = 0; row < rows; row++)
    for (let i = 0; i < sides; i++) {
      const next = (i + 1) % sides;
      const [a, b, c, d] = [points[row][i], points[row][next], points[row + 1][i], points[row + 1][next]];
      // Two triangles per side, in an order that faces outward, because `part` computes the
      // normals from it. Without an index, `part` can read the corners three at a time.
      position.push(...a, ...b, ...c, ...b, ...d, ...c);
    }
  const shape = new BufferGeometry().setAttribute('position', new Float32BufferAttribute(position, 3));
  m.part(shape, color, at, { turn: random() * 6, fade: 0.35, vary: 0.12 });
}

export function crystals(m, at, size = 1, color = '#7ac8ff', glow = 1.6, count = 5) {
  const { random } = m;
  m.at(at, { size, turn: random() * 6 }, () => {
    for (let i = 0; i < count; i++) {
      const a = i * 2.4;
      const lean = i === 0 ? 0 : random.between(0.25, 0.6);
      const h = i === 0 ? 1.5 : random.between(0.6, 1.1);
      // This turn points the local z axis away from the center, so the tilt leans each crystal
      // outward. The first one has no lean and stands in the middle.
      m.at(
        [Math.cos(a) * lean * 0.5, 0, Math.sin(a) * lean * 0.5],
        { turn: -a + Math.PI / 2, tilt: lean },
        () => {
          m.part(cylinder(0.2 * h, 0.14 * h, h * 0.7, 5), color, [0, 0, 0], { glow: glow * 0.6, vary: 0 });
          // Starts where the body ends, with the same radius and number of sides, so the edges
          // meet. The tip is at 1.15 times `h`.
          m.part(cone(0.2 * h, h * 0.45, 5), color, [0, h * 0.7, 0], { glow, vary: 0 });
        },
      );
    }
  });
}

export function floatingGem(m, at, size, color, glow = 2.4) {
  // `at` is the middle of the gem, which reaches 1.35 times `size` up and down.
  m.part(gem(size), color, at, { size: [0.7, 1.35, 0.7], glow });
}

export function bush(m, at, size = 1, leaf = '#4c6b3a') {
  m.part(boulder(size * 0.4, m.random, 0.7), leaf, at, { fade: 0.5 });
}
