/*
 * Builds houses, market stalls, tents and wagons, each in its own group, so that `turn` moves all
 * of its parts together. Their fronts face positive z. `crates` has no group and scatters its
 * parts around `at` in the caller's coordinates. Lit windows and lanterns are only glowing parts,
 * and nothing here adds a lamp.
 */
import { sphere, box, cone, cylinder, plate, gableRoof, lathe } from './shapes.js';
import { STONE } from './towers.js';

const BEAM = '#4b342b';

export function house(
  m,
  at,
  {
    w = 1.3,
    d = 1.7,
    h = 1,
    roof = '#7a3c3a',
    plaster = '#c4ad93',
    turn = 0,
    light = STONE.light,
    chimney = true,
  } = {},
) {
  m.at(at, { turn }, () => {
    m.part(box(w, h * 0.45, d), STONE.trim, [0, 0, 0], { fade: 0.4 });
    // The plastered floor is wider than the stone base and starts on top of it. It ends at 1.05 *
    // h, and the gable starts at 1.04 * h, so the two overlap and no gap shows.
    m.part(box(w * 1.08, h * 0.6, d * 1.05), plaster, [0, h * 0.45, 0]);
    // The front wall lies at 0.525 * d. Beams and windows are centered slightly further out, so
    // they stick out of it.
    for (const x of [-0.5, 0, 0.5])
      m.part(box(0.07, h * 0.6, 0.05), BEAM, [x * w * 1.02, h * 0.45, d * 0.53]);
    m.part(box(w * 1.1, 0.07, d * 1.08), BEAM, [0, h * 0.44, 0]);
    m.part(gableRoof(w * 1.06, h * 1.02, d * 1.02), plaster, [0, h * 1.04, 0]);
    for (const s of [-1, 1]) {
      const slope = Math.atan2(h * 1.08, w * 0.6);
      // Each half of the roof is a slab, rolled so that it falls away from the ridge. With the
      // default size, the slope is about 54 degrees. The slab is deeper than the gable, 1.22 * d
      // instead of 1.02 * d, and so hangs over at the front and back.
      m.part(box(Math.hypot(w * 0.62, h * 1.12), 0.09, d * 1.22), roof, [s * w * 0.32, h * 1.56, 0], {
        roll: -s * slope,
        fade: 0,
        vary: 0.1,
      });
    }
    if (chimney) m.part(box(0.2, h * 0.9, 0.2), STONE.dark, [w * 0.28, h * 1.5, -d * 0.22]);
    for (const x of [-0.26, 0.26])
      m.part(box(w * 0.17, h * 0.26, 0.04), light, [x * w, h * 0.62, d * 0.535], { glow: 2.2 });
    m.part(box(w * 0.15, h * 0.22, 0.04), light, [0, h * 1.2, d * 0.53], { glow: 2.2 });
    m.part(box(w * 0.22, h * 0.42, 0.05), BEAM, [0, 0, d * 0.51]);
    // Only the side at positive x has windows. With the front, it is the one to turn towards the
    // viewer.
    for (const z of [-0.25, 0.25])
      m.part(box(0.04, h * 0.26, d * 0.15), light, [w * 0.545, h * 0.62, z * d], { glow: 1.8 });
  });
}

export function stall(m, at, { turn = 0, stripes = ['#b5423c', '#e8d6b4'], size = 1 } = {}) {
  const { random } = m;
  m.at(at, { turn, size }, () => {
    // The rear posts are higher than the front ones, to match the awning, which slopes down
    // towards the front.
    for (const [x, z] of [
      [-0.7, 0.45],
      [0.7, 0.45],
      [-0.7, -0.45],
      [0.7, -0.45],
    ])
      m.part(cylinder(0.035, 0.035, z > 0 ? 0.95 : 1.25, 4), BEAM, [x, 0, z]);
    for (let i = 0; i < 7; i++) {
      m.part(box(0.23, 0.05, 1.25), stripes[i % 2], [(i - 3) * 0.23, 1.08, 0.05], { tilt: 0.3, fade: 0 });
      // The roll turns the cone upside down, and the small third size factor flattens it into a
      // pennant at the front edge of the awning.
      m.part(cone(0.12, 0.18, 4), stripes[i % 2], [(i - 3) * 0.23, 0.9, 0.64], {
        roll: Math.PI,
        size: [1, 1, 0.25],
        turn: Math.PI,
      });
    }
    m.part(box(1.35, 0.42, 0.45), '#6b4a35', [0, 0, 0.3]);
    // The goods lie in two staggered rows, with every second one 0.1 further forward. They sink
    // slightly into the counter, which is 0.42 high.
    for (let i = 0; i < 8; i++)
      m.part(sphere(0.075, 0), random.pick(['#d9903d', '#b8453e', '#8aa34a', '#d8c06a']), [
        (i - 3.5) * 0.16,
        0.47,
        0.32 + (i % 2) * 0.1,
      ]);
    m.part(sphere(0.07, 0), STONE.light, [0.55, 0.82, 0.5], { glow: 3 });
  });
}

export function tent(m, at, { size = 1, color = '#8d5a44', turn = 0 } = {}) {
  m.at(at, { turn, size }, () => {
    m.part(
      lathe(
        [
          [1, 0],
          [0.92, 0.45],
          [0.1, 1.5],
          [0.02, 1.62],
        ],
        8,
      ),
      color,
      [0, 0, 0],
      { vary: 0.14 },
    );
    // The glowing entrance leans back, because the tent gets narrower towards the top.
    m.part(
      plate(
        [
          [-0.22, 0],
          [0.22, 0],
          [0, 0.75],
        ],
        0.04,
      ),
      STONE.light,
      [0, 0, 0.93],
      { glow: 1.6, tilt: -0.32 },
    );
  });
}

export function crates(m, at, count = 4) {
  const { random } = m;
  for (let i = 0; i < count; i++) {
    const p = [at[0] + random.between(-0.5, 0.5), at[1], at[2] + random.between(-0.4, 0.4)];
    // Odd numbers become small barrels and even ones boxes, so a `count` of 4 gives two of each.
    if (i % 2) m.part(cylinder(0.13, 0.13, 0.34, 7), '#7b5438', p);
    else m.part(box(0.28, 0.26, 0.28), '#8a6543', p, { turn: random() });
  }
}

export function wagon(m, at, { turn = 0, size = 1, cloth = '#d9c6a2' } = {}) {
  m.at(at, { turn, size }, () => {
    m.part(box(0.8, 0.26, 1.6), '#6b452f', [0, 0.34, 0]);
    // The wheels are 0.32 above the ground, the same as their radius, so they touch it. After the
    // roll, a wheel extends 0.08 towards negative x. Adding half of that, 0.04, centers it on its
    // x value.
    for (const [x, z] of [
      [-0.46, 0.5],
      [0.46, 0.5],
      [-0.46, -0.5],
      [0.46, -0.5],
    ])
      m.part(cylinder(0.32, 0.32, 0.08, 9), '#3b2822', [x + 0.04, 0.32, z], { roll: Math.PI / 2 });
    // The tilt lays the cover along z. It starts at -0.75 and is 1.5 long, so it is centered on
    // the wagon.
    m.part(cylinder(0.5, 0.5, 1.5, 9), cloth, [0, 0.62, -0.75], { tilt: Math.PI / 2, vary: 0.12 });
    m.part(box(0.06, 0.06, 0.9), '#6b452f', [0, 0.4, 1.2]);
    m.part(sphere(0.08, 0), STONE.light, [0.4, 0.85, 0.8], { glow: 3 });
  });
}
