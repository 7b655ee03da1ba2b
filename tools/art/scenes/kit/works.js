/*
 * Builds the single set pieces of a scene, from fires, lanterns and banners to an arch, a bridge,
 * an arena and ships. Each function adds parts to the caller's model `m` around the point `at`, or
 * between two points for the bridge, and returns nothing. Some pieces reuse others: `brazier`
 * calls `flame`, and `arena` hangs up `banner`. Variation comes from `m.roll`, so adding or
 * removing a draw can change what later pieces get from it.
 */
import { ball, box, cone, drum, limb, plate, ring, turned } from './shapes.js';
import { STONE } from './towers.js';

const IRON = '#3b3a46';
const GOLD = '#d8a24a';

/** A bowl of fire on a foot, with its light. */
export function brazier(m, at, { size = 1, color = '#ff7a20', power = 14, reach = 9 } = {}) {
  m.at(at, { size }, () => {
    m.part(drum(0.08, 0.16, 0.7, 6), IRON);
    m.part(
      turned(
        [
          [0.12, 0],
          [0.34, 0.22],
          [0.36, 0.3],
        ],
        8,
      ),
      IRON,
      [0, 0.66, 0],
    );
    // The fire starts at 0.86, below the bowl's rim at 0.96, so that the rim hides the feet of the
    // flames.
    flame(m, [0, 0.86, 0], 0.62, color);
    // A `power` of 0 leaves out the lamp and keeps the glowing flames.
    if (power) m.lamp([0, 1.5, 0.3], color, power, reach);
  });
}

/** A few tongues of fire, hotter inside. */
export function flame(m, at, size = 1, color = '#ff7a20') {
  m.at(at, { size, turn: m.roll() * 6 }, () => {
    for (let i = 0; i < 5; i++) {
      // 1.257 is a fifth of a full circle, so the five tongues stand evenly around the centre.
      const a = i * 1.257;
      m.part(cone(0.2, m.roll.in(0.7, 1.15), 5), color, [Math.cos(a) * 0.2, 0, Math.sin(a) * 0.2], {
        glow: 2.2,
        roll: Math.cos(a) * 0.18,
        vary: 0,
      });
    }
    // The core is shorter than the outer tongues, which are at least 0.7 tall, and it glows more
    // strongly.
    m.part(cone(0.17, 0.6, 6), '#ffc060', [0, 0, 0], { glow: 2.6 });
  });
}

/**
 * Adds its parts without a group of its own, which is why each position repeats the offsets of
 * `at`. By default `power` is 0 and the lantern only glows; a lamp is added when a power is given.
 */
export function lantern(m, at, { height = 1.1, color = STONE.light, power = 0 } = {}) {
  m.part(drum(0.03, 0.045, height, 5), IRON, at);
  m.part(box(0.14, 0.18, 0.14), color, [at[0], at[1] + height, at[2]], { glow: 3.2 });
  m.part(cone(0.15, 0.12, 4), IRON, [at[0], at[1] + height + 0.18, at[2]], { turn: Math.PI / 4 });
  if (power) m.lamp([at[0], at[1] + height + 0.3, at[2] + 0.2], color, power, 6);
}

/** A long pennant on a pole, its tail cut like a swallow's. */
export function banner(m, at, { height = 2.4, color = '#8e2f35', turn = 0, width = 0.6, mark = GOLD } = {}) {
  m.at(at, { turn }, () => {
    m.part(drum(0.035, 0.05, height, 5), '#4b342b');
    m.part(ball(0.08, 0), GOLD, [0, height, 0]);
    m.part(box(width * 1.15, 0.05, 0.05), '#4b342b', [width * 0.5, height * 0.94, 0]);
    // The cloth hangs from the crossbar at 0.94 of the height. For a height of 2.4 the bar is at
    // about 2.26, the drop is 1.49, and the tips end about 0.77 above the foot.
    const drop = height * 0.62;
    // The outline runs around the cloth from the upper corner at the pole. The middle point at
    // 0.84 of the drop lies higher than its neighbours and makes the notch.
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
    // The diamond sits slightly further forward than the cloth and is a little thicker, so that it
    // shows on the front. It grows with the banner's width, not with its height.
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

/** A round arch of cut stones between two pillars. */
export function arch(m, at, { width = 2, height = 2.6, thick = 0.5, color = STONE.wall, turn = 0 } = {}) {
  m.at(at, { turn }, () => {
    // `width` and `height` measure the opening, not the stones. The pillars end at height - r,
    // where the curve begins, so `height` has to be greater than half the width. With the defaults
    // the pillars are 1.6 tall and the opening peaks at 2.6.
    const r = width / 2;
    for (const s of [-1, 1]) {
      m.part(box(thick, height - r, thick * 1.1), color, [s * (r + thick / 2), 0, 0], { fade: 0.4 });
      m.part(box(thick * 1.35, 0.16, thick * 1.4), STONE.trim, [s * (r + thick / 2), height - r, 0]);
      m.part(box(thick * 1.45, 0.3, thick * 1.5), STONE.trim, [s * (r + thick / 2), 0, 0]);
    }
    const stones = 9;
    for (let i = 0; i < stones; i++) {
      // The half step centres each stone in its share of the half circle: the nine stones lie at
      // 10, 30 and so on up to 170 degrees.
      const a = ((i + 0.5) / stones) * Math.PI;
      // The keystone is the stone with index 4, straight above the centre. An even number of
      // stones would have no middle one, and this would never be true.
      const top = i === (stones - 1) / 2;
      // The position is halfway through the thickness of the curve, and the roll points the
      // stone's upper side outwards. The box is then lowered by half its thickness to centre it
      // there. Its length is the arc of the outer edge divided by nine, so neighbours meet outside
      // and overlap inside.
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

/** A bridge of stone that bows between two points. */
export function bridge(m, from, to, { width = 0.9, rise = 0.8, color = STONE.wall } = {}) {
  const steps = 12;
  const length = Math.hypot(to[0] - from[0], to[2] - from[2]);
  // The sign is negative because a positive turn around the y axis swings +x towards -z.
  const turn = -Math.atan2(to[2] - from[2], to[0] - from[0]);
  for (let i = 0; i < steps; i++) {
    const t = (i + 0.5) / steps;
    // Half a sine wave: the lift is largest in the middle and almost 0 at the ends. The first
    // block, at t = 0.04, rises by about 0.1 of the default 0.8.
    const lift = Math.sin(t * Math.PI) * rise;
    const p = from.map((v, k) => v + (to[k] - v) * t);
    // Blocks are thin in the middle and deep at the ends, which curves the underside like an arch.
    // With a rise of 0.8 the depth goes from about 0.31 beside the centre to 1.31 at the ends.
    const deep = 0.3 + Math.abs(t - 0.5) ** 2 * rise * 6;
    m.at([p[0], p[1] + lift, p[2]], { turn }, () => {
      // Lowering the block by its own depth keeps its top on the path, however deep it is. The
      // extra 0.02 of length closes the seams between blocks.
      m.part(box(length / steps + 0.02, deep, width), color, [0, -deep, 0], { vary: 0.1 });
      for (const s of [-1, 1])
        m.part(box(length / steps + 0.02, 0.2, 0.1), STONE.trim, [0, 0, (s * width) / 2]);
    });
  }
}

/** A sword as tall as a tower, point down. */
export function greatSword(m, at, { size = 1, glow = '#8fd0ff', tilt = 0.06 } = {}) {
  m.at(at, { size, roll: tilt }, () => {
    // The point lies 0.2 below the origin, so with `at` on the ground the tip is stuck in the
    // earth.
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
    // At 0.19 the strip is thicker than the blade's 0.14, so its light shows on both faces.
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
    m.part(drum(0.1, 0.12, 0.95, 6), '#4a2f33', [0, 4.15, 0]);
    m.part(ball(0.2, 0), GOLD, [0, 5.2, 0]);
  });
}

/** Standing stones in a ring, each with a lit sign. */
export function stoneRing(
  m,
  at,
  { radius = 2, count = 8, height = 1.5, color = STONE.trim, light = '#7fb8ff', gap = -1 } = {},
) {
  const { roll } = m;
  for (let i = 0; i < count; i++) {
    // Leaves an opening at this index. The default of -1 matches no stone, so the ring is closed.
    if (i === gap) continue;
    const a = (i / count) * Math.PI * 2 + 0.2;
    // The stone is sunk by 0.1 so that its slight random lean doesn't lift an edge of the foot off
    // the ground.
    m.at(
      [at[0] + Math.sin(a) * radius, at[1] - 0.1, at[2] + Math.cos(a) * radius],
      { turn: a, roll: roll.in(-0.06, 0.06) },
      () => {
        const h = height * roll.in(0.85, 1.15);
        // The last radius is 0, which closes the top. `size` flattens the stone from front to
        // back, and the signs at ±0.2 below lie about on its surface.
        m.part(
          turned(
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

/** An arena in the open: tiers, arches with light behind, a broken upper ring, banners. */
export function arena(m, at, { size = 1, color = '#b49a84', flag = '#9c2f34' } = {}) {
  const { roll } = m;
  m.at(at, { size }, () => {
    m.part(drum(1.75, 1.75, 0.06, 24), '#c9a273', [0, 0.1, 0], { fade: 0 });
    // Each tier starts 0.28 further out and is 0.27 higher than the last. A tier is 0.3 wide, so
    // it overlaps the next by 0.02 and no gap shows between them.
    for (let i = 0; i < 4; i++)
      m.part(
        turned(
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
      // Angle 0 faces +z. The nine bays nearest to that side stay low so that the inside can be
      // seen, and the other fifteen rise behind it.
      const back = Math.cos(a) < 0.35;
      m.at([Math.sin(a) * 3, 0, Math.cos(a) * 3], { turn: a }, () => {
        // Bays 7, 12 and 17 lose 0.5 and end at 1.85. That also fails the test for the upper beam
        // below, which leaves the ring looking broken.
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
          turn: roll.in(-0.2, 0.2),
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
        drum(0.11, 0.11, 0.05, 7),
        '#ffd36b',
        [m.roll.in(-0.8, 0.8), 0.94 + m.roll() * 0.2, m.roll.in(-0.4, 0.4)],
        { glow: 1.2, tilt: m.roll() },
      );
    // The origin is the hinge at the chest's upper back edge, so the lid swings around that edge
    // and not around its own middle. `open` is an angle in radians, and 0 closes the lid.
    m.at([0, 0.9, -0.6], { tilt: -open }, () => {
      // The roll lays the drum along x. It starts at x = 1 and reaches to -1, over the whole width
      // of the chest; the bands are shifted by 0.08, half their width, for the same reason.
      m.part(drum(0.6, 0.6, 2, 10), '#8a5633', [1, 0, 0.6], { roll: Math.PI / 2, size: [1, 1, 1] });
      for (const x of [-0.85, 0, 0.85])
        m.part(drum(0.63, 0.63, 0.16, 10), GOLD, [x + 0.08, 0, 0.6], { roll: Math.PI / 2 });
    });
  });
}

/** A ship of the air: hull, balloon of three lobes, sails at its sides, lit cabin. */
export function airship(m, at, { size = 1, turn = 0, cloth = '#c7a27a', stripe = '#8e3a3a' } = {}) {
  m.at(at, { size, turn }, () => {
    // The outline gives radius and position along the length, from -2.1 to 2.2. It is turned
    // around an upright axis and then tilted to lie along z.
    const hull = turned(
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
    m.part(turned(bag, 10), cloth, [0, 2.2, 0], { tilt: Math.PI / 2, vary: 0.05 });
    // z = 0 counts as false, so the middle hoop gets 1.14 to clear the bag's widest radius of
    // 1.12.
    for (const z of [-1.1, 0, 1.1]) m.part(ring(z ? 1.02 : 1.14, 0.06, 16), stripe, [0, 2.2, z]);
    for (const s of [-1, 1]) {
      // Each rope runs from the edge of the deck to a point about 1.03 from the bag's axis, close
      // to its surface. Changing the bag's outline or height means moving these ends too.
      for (const z of [-1, 0, 1])
        m.part(
          limb(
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
    // The quarter turn sets the fin upright along the length and makes it reach backwards from z =
    // -2.2 to -3.1, past the end of the bag.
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

/** A sailing ship at anchor. */
export function ship(m, at, { size = 1, turn = 0, sail = '#d9c3a0' } = {}) {
  m.at(at, { size, turn }, () => {
    // This is the side view of the hull, with the thickness of 0.9 as its width. The low points at
    // y = 0.45 form the deck between the raised ends.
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
    // The pairs are the place and height of each mast. The sails don't depend on the height, so a
    // much shorter mast would end below the top of its upper sail at 2.82.
    for (const [x, h] of [
      [-0.5, 2.9],
      [0.6, 2.5],
    ]) {
      m.part(drum(0.04, 0.07, h, 5), '#4b342b', [x, 0.3, 0]);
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
