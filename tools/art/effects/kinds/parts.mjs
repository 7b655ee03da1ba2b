/*
 * Paints the building blocks of an effect into the frame that the caller passes in. Light goes
 * through `addLight`, `addSpot` and `addStreak` with a palette, while solid pieces go through
 * `addPolygon` with a pair of dark and bright tones. Nothing is kept between calls: pieces with
 * random parts create their generator anew from `seed`, so they get the same numbers in each frame
 * and only `t` moves them. Positions are plain coordinates with y growing downward, which is why
 * falling adds to y and rising subtracts from it.
 */
import { clamp, cloud, createRandom, mix, noise, easeOut, smooth } from '../engine/noise.mjs';

// Building blocks of battle effects. `t` is the time, from 0 to 1.

/** An explosion that dissolves from the inside. */
export function blast(
  frame,
  palette,
  t,
  { x = 0, y = 0, size = 0.92, seed = 1, twist = 0, grain = 2.6, flat = 1, rough = 1, end = 1 } = {},
) {
  const grown = size * (0.25 + 0.75 * easeOut(t * 1.5, 3));
  // With the default `end` of 1 the upper limit is 1.12, so the hole is still opening at t = 1 and
  // the final fade hides the rest.
  const eaten = smooth(0.24, end + 0.12, t);
  frame.addLight(palette, (px, py) => {
    // Dividing by `flat` squashes the circle: with `flat` 0.5, a point 0.4 above the center counts
    // as 0.8 away.
    const [dx, dy] = [px - x, (py - y) / flat];
    const distance = Math.hypot(dx, dy) / grown;
    // Saves the noise for far pixels. It also caps the ragged edge, which would pass 1.25 where
    // `n` is above about 0.83 and `rough` is 1.
    if (distance > 1.25) return 0;
    const a = Math.atan2(dy, dx) + twist * (distance - t);
    // The noise is read at turned x and y positions instead of at the raw angle, so there is no
    // seam where the angle jumps from π to -π. The turn depends on the distance, which bends the
    // cloud into a swirl.
    const n = cloud(Math.cos(a) * distance * grain + 9, Math.sin(a) * distance * grain + 9 - t * 1.2, seed);
    const edge = 0.38 + 1.05 * n * rough;
    const body = smooth(edge, edge * 0.45, distance);
    // The threshold climbs from about 0 to above 1 as `eaten` grows. The distance is part of the
    // compared value, so the center falls below the threshold first and the rim last.
    const hole = smooth(eaten * 1.25 - 0.22, eaten * 1.25 + 0.12, n * 0.75 + distance * 0.42);
    return (
      body * hole * (1 - 0.62 * distance) * (1 - smooth(0.82, 1.05, t)) * (0.3 + 1.05 * n) * (1.12 - 0.4 * t)
    );
  });
}

/** A ring that grows and fades. */
export function shock(
  frame,
  palette,
  t,
  { x = 0, y = 0, size = 0.95, flat = 1, thickness = 0.16, seed = 2, strength = 0.9 } = {},
) {
  const r = size * easeOut(t * 1.25, 3);
  // The added 0.015 keeps the divisor of `off` above 0 when t reaches 1.
  const currentThickness = thickness * (1 - t) + 0.015;
  const power = strength * (1 - t) ** 1.3;
  if (power > 0.01)
    frame.addLight(palette, (px, py) => {
      // A full turn gives 0 to 8, which the factor 1.5 below stretches to 0 to 12. This matches
      // the 12 that `noise` gets as its last argument, so these numbers belong together.
      const a = ((Math.atan2((py - y) / flat, px - x) / Math.PI + 1) / 2) * 8;
      const torn = noise(a * 1.5, t * 1.5 + 3, seed, 12);
      // Measures from the wave front in units of its thickness: negative is outside the ring,
      // positive is inside.
      const off = (r * (0.9 + 0.16 * torn) - Math.hypot(px - x, (py - y) / flat)) / currentThickness;
      // The wave has a sharp front and a soft back.
      if (off < -0.25 || off > 1.6) return 0;
      // Both branches give 1 at the front and reach 0 exactly at the limits above, -0.25 and 1.6,
      // so the cut leaves no visible edge. The rising threshold for `torn` then breaks the ring
      // into pieces.
      return (
        (off < 0 ? 1 + off * 4 : (1 - off / 1.6) ** 2) * power * smooth(t * 0.7, t * 0.7 + 0.4, torn + 0.12)
      );
    });
}

/**
 * A glow with a smaller core and a star of streaks, gone at `until`. Long and short rays take
 * turns, so an odd number of `points` puts two long rays side by side.
 */
export function flash(
  frame,
  palette,
  t,
  { x = 0, y = 0, size = 0.55, points = 4, turn = 0.3, until = 0.45, length = 1 } = {},
) {
  // The rise starts before time 0, so the flash is already bright in the first frame and full at t
  // = 0.06.
  const power = (1 - smooth(0.05, until, t)) * smooth(-0.2, 0.06, t);
  if (power <= 0.01) return;
  frame.addSpot(palette, x, y, size * (0.7 + t), power * 1.15);
  frame.addSpot(palette, x, y, size * 0.42, power);
  for (let i = 0; i < points; i++) {
    const a = turn + (i / points) * Math.PI * 2;
    const reach = length * (i % 2 ? 0.6 : 0.95) * (0.55 + 0.6 * easeOut(t * 3));
    frame.addStreak(
      palette,
      x,
      y,
      x + Math.cos(a) * reach,
      y + Math.sin(a) * reach,
      0.05 * power,
      0.002,
      power,
    );
  }
}

/** Sparks that fly out, slow down and fall. */
export function sparks(
  frame,
  palette,
  t,
  {
    x = 0,
    y = 0,
    count = 18,
    seed = 3,
    speed = 1,
    fall = 0.35,
    size = 0.022,
    from = 0,
    spread = Math.PI * 2,
    heading = 0,
    tail = 0.09,
    latestStart = 0.12,
  } = {},
) {
  // All random values of a spark are drawn before it can be skipped. Otherwise a spark that is not
  // alive would shift the numbers of those after it, and they would jump between frames.
  const random = createRandom(seed);
  for (let i = 0; i < count; i++) {
    const a = heading + (random() - 0.5) * spread;
    const pace = speed * random.between(0.45, 1.05);
    const life = random.between(0.55, 1);
    const start = random() * latestStart;
    const width = size * random.between(0.6, 1.5);
    // A spark with start 0.1 and life 0.6 has age 0.5 at t = 0.4. If start and life add up to more
    // than 1, it is still visible at the end.
    const age = (t - start) / life;
    if (age <= 0 || age >= 1) continue;
    const place = (s) => {
      const distance = from + pace * easeOut(s, 2.2);
      return [x + Math.cos(a) * distance, y + Math.sin(a) * distance + fall * s * s];
    };
    const [hx, hy] = place(age);
    // The tail is the same path a little earlier. The limit at 0 keeps it at the starting point
    // while the spark is younger than `tail`.
    const [tx, ty] = place(Math.max(0, age - tail));
    frame.addStreak(palette, hx, hy, tx, ty, width * (1 - age * 0.6), width * 0.15, (1 - age) ** 0.7);
  }
}

/** A lightning bolt between two points. Its shape depends on `seed`. */
export function bolt(
  frame,
  palette,
  x0,
  y0,
  x1,
  y1,
  { seed = 4, width = 0.03, rough = 0.28, branches = 2, strength = 1 } = {},
) {
  const random = createRandom(seed);
  let line = [
    [x0, y0],
    [x1, y1],
  ];
  // Each round splits every segment at a shifted middle, so four rounds turn one segment into 16,
  // with 17 points. The sway shrinks along with the segments, which gives large bends with fine
  // jags.
  let sway = Math.hypot(x1 - x0, y1 - y0) * rough;
  for (let step = 0; step < 4; step++) {
    line = line.flatMap((p, i) => {
      if (!i) return [p];
      const q = line[i - 1];
      const [dx, dy] = [p[0] - q[0], p[1] - q[1]];
      // The 1 avoids a division by zero when two neighboring points coincide.
      const length = Math.hypot(dx, dy) || 1;
      const off = (random() - 0.5) * sway;
      return [[(p[0] + q[0]) / 2 - (dy / length) * off, (p[1] + q[1]) / 2 + (dx / length) * off], p];
    });
    sway *= 0.55;
  }
  for (let i = 1; i < line.length; i++)
    frame.addStreak(palette, ...line[i - 1], ...line[i], width, width, strength);
  for (let b = 0; b < branches; b++) {
    // With 17 points this picks index 3 to 13, so a branch never starts at either end of the bolt.
    const [px, py] = line[Math.floor(random.between(0.2, 0.8) * line.length)];
    const a = Math.atan2(y1 - y0, x1 - x0) + random.between(-1.1, 1.1);
    const length = Math.hypot(x1 - x0, y1 - y0) * random.between(0.2, 0.45);
    // A branch is a bolt with its own seed and no branches, which ends the recursion after one
    // level.
    bolt(frame, palette, px, py, px + Math.cos(a) * length, py + Math.sin(a) * length, {
      seed: seed * 31 + b,
      width: width * 0.55,
      rough,
      branches: 0,
      strength: strength * 0.8,
    });
  }
}

/** Flames that rise from the ground. `foot` is the y coordinate of the ground. */
export function flames(
  frame,
  palette,
  t,
  {
    x = 0,
    foot = 0.9,
    halfWidth = 0.8,
    height = 1.6,
    seed = 5,
    speed = 3,
    from = 0,
    until = 1,
    dense = 2.4,
  } = {},
) {
  // `life` fades the fire in and out, and also scales its height from 45 % to 100 % below.
  const life = smooth(from - 0.02, from + 0.16, t) * (1 - smooth(until - 0.35, until, t));
  if (life <= 0.01) return;
  frame.addLight(palette, (px, py) => {
    const off = Math.abs(px - x) / halfWidth;
    if (off >= 1) return 0;
    // The lower edge of the fire is curved, because the ground is seen from above.
    const up = (foot + 0.16 * Math.sqrt(1 - off * off) - 0.08 - py) / (height * (0.45 + 0.55 * life));
    if (up <= 0 || up > 1.15) return 0;
    // Adding time to y moves the pattern upward. The factor 0.62 stretches it, so the tongues are
    // taller than wide.
    const n = cloud((px - x) * dense + 9, py * dense * 0.62 + t * speed * 2.4, seed);
    // `up` may reach 1.15, where the second factor would be negative and the fractional power
    // below would give NaN.
    const shape = (1 - off ** 1.7) * Math.max(0, 1 - up ** 1.3);
    return (
      smooth(0.3, 0.98, n * 0.85 + shape * 0.85 - 0.3) *
      smooth(0, 0.08, up) *
      (0.5 + 0.6 * (1 - up)) *
      life *
      shape ** 0.3
    );
  });
}

/** The trace of a curved sword stroke. Its tip moves ahead of its fading tail. */
export function crescent(
  frame,
  palette,
  t,
  { x = 0, y = 0, size = 0.8, from = -2.2, to = 1.1, thickness = 0.3, flat = 1, tilt = 0, seed = 6 } = {},
) {
  // The head arrives at t = 0.59, while the tail leaves at 0.15 and arrives at 1, so the trace
  // first grows and then shrinks toward `to`.
  const head = mix(from, to, easeOut(t * 1.7, 2.2));
  const tail = mix(from, to, smooth(0.15, 1, t));
  const power = 1 - smooth(0.62, 1, t);
  const [c, s] = [Math.cos(tilt), Math.sin(tilt)];
  frame.addLight(palette, (px, py) => {
    const [dx, dy] = [(px - x) * c + (py - y) * s, (-(px - x) * s + (py - y) * c) / flat];
    // The angle lies between -π and π and is not wrapped, so `from` and `to` have to stay in this
    // range.
    const a = Math.atan2(dy, dx);
    // Runs from 0 at the tail to 1 at the head, also for strokes with `to` below `from`, because
    // both differences change their sign. The small number covers t = 0, when head and tail
    // coincide.
    const along = (a - tail) / (head - tail || 1e-6);
    if (along < 0 || along > 1.06) return 0;
    const middle = (a - from) / (to - from);
    // The clamp keeps the sine above 0 at both ends, since the thickness is a divisor in the next
    // step.
    const localThickness =
      thickness * Math.sin(clamp(middle, 0.02, 0.98) * Math.PI) ** 0.8 * (0.35 + 0.65 * along);
    const off = (size - Math.hypot(dx, dy)) / localThickness;
    if (off < -0.12 || off > 1) return 0;
    // The noise changes slowly with the angle and quickly with the radius, which gives fine lines
    // along the stroke.
    const grain = noise(a * 3 - t * 5, Math.hypot(dx, dy) * 16, seed);
    return (
      (off < 0 ? 1 + off / 0.12 : (1 - off) ** 1.5) *
      along ** 0.8 *
      power *
      (0.65 + 0.6 * grain) *
      (1 - smooth(1, 1.06, along))
    );
  });
}

/** A stab along the x axis, thin and bright at its tip. */
export function thrust(frame, palette, t, { from = -1.2, to = 1.1, y = 0, halfWidth = 0.14, seed = 7 } = {}) {
  const head = mix(from, to, easeOut(t * 2.6, 2.5));
  const tail = mix(from, to, smooth(0.12, 0.95, t));
  const power = 1 - smooth(0.55, 1, t);
  frame.addLight(palette, (px, py) => {
    const along = (px - tail) / (head - tail || 1e-6);
    if (along < 0 || along > 1) return 0;
    // Zero at both ends and widest at about 72 % of the way to the head, which makes a long tail
    // and a short tip. The 0.002 below prevents a division by zero at the ends.
    const half = halfWidth * (along * (1 - along ** 6)) ** 0.6 * (0.7 + 0.5 * noise(px * 4 - t * 8, 1, seed));
    const off = Math.abs(py - y) / (half + 0.002);
    return off > 1 ? 0 : (1 - off) ** 1.3 * along ** 0.6 * power * 1.1;
  });
}

/** Crystals or thorns that grow out of a point. */
export function spikes(
  frame,
  tones,
  t,
  {
    x = 0,
    y = 0,
    count = 9,
    size = 0.8,
    seed = 8,
    spread = Math.PI * 2,
    heading = 0,
    halfWidth = 0.12,
    start = 0.03,
    until = 0.7,
  } = {},
) {
  const random = createRandom(seed);
  const alpha = 1 - smooth(until + 0.15, 1, t);
  if (alpha <= 0) return;
  for (let i = 0; i < count; i++) {
    // Spreads the spikes evenly before the jitter: 9 spikes on a full circle are 40° apart and
    // move by up to 9°.
    const a = heading + ((i + 0.5) / count - 0.5) * spread + random.between(-0.16, 0.16);
    const length =
      size * random.between(0.5, 1) * easeOut((t - random() * 0.1) * 4, 2) * (1 - 0.8 * smooth(until, 1, t));
    const w = halfWidth * random.between(0.6, 1.2);
    const base = size * start;
    const [c, s] = [Math.cos(a), Math.sin(a)];
    const at = (u, v) => [x + c * u - s * v, y + s * u + c * v];
    // Comes after the last random draw, so a spike that has not grown yet does not change the
    // others.
    if (length <= base) continue;
    const [dark, bright] = tones;
    frame.addPolygon(
      [
        at(base, -w * 0.4),
        at(base + (length - base) * 0.55, -w),
        at(length, 0),
        at(base + (length - base) * 0.45, w),
        at(base, w * 0.4),
      ],
      (px, py, edge) => {
        // One flank gets only 0.35 of the brightness, which makes a ridge along the middle. The
        // distance factor keeps the root dark and the tip bright.
        const side = -s * (px - x) + c * (py - y) > 0 ? 0.35 : 1;
        const distance = Math.hypot(px - x, py - y) / size;
        return dark.map((v, k) => mix(v, bright[k], clamp(side * distance * 0.85 - edge * 0.45 + 0.04)));
      },
      alpha,
      w * 0.5,
    );
  }
}

/**
 * Glowing dots that sway upward from `foot`, as a single burst or as an endless loop.
 */
export function risingParticles(
  frame,
  palette,
  t,
  { count = 14, seed = 9, rise = 0.9, size = 0.05, halfWidth = 0.8, foot = 0.7, loop = false } = {},
) {
  const random = createRandom(seed);
  for (let i = 0; i < count; i++) {
    const [x, start, pace, sway, r] = [
      random.between(-halfWidth, halfWidth),
      random(),
      random.between(0.6, 1),
      random.between(1, 4),
      size * random.between(0.5, 1.2),
    ];
    // In a loop, start 0.7 gives age 0.2 at t = 0.5, and t = 1 matches t = 0. The jump from age 1
    // to 0 is invisible, because the brightness is 0 at both. Without a loop, start 0.5 lives from
    // t = 0.2 to 0.8.
    const age = loop ? (t + start) % 1 : (t - start * 0.4) / 0.6;
    if (age <= 0 || age >= 1) continue;
    frame.addSpot(
      palette,
      x + Math.sin(age * sway + i) * 0.08,
      foot - age * rise * pace * 1.6,
      r * (1 - age * 0.4),
      Math.sin(age * Math.PI) * 1.1,
    );
  }
}

/** Stones that fly up from the ground, spin and fall. */
export function debris(
  frame,
  tones,
  t,
  { x = 0, y = 0, count = 12, seed = 10, height = 1.3, halfWidth = 1, size = 0.13 } = {},
) {
  const random = createRandom(seed);
  for (let i = 0; i < count; i++) {
    const [side, lift, r, spin, start] = [
      random.between(-halfWidth, halfWidth),
      height * random.between(0.45, 1),
      size * random.between(0.5, 1.2),
      random.between(-5, 5),
      random() * 0.12,
    ];
    // Whatever their start, all stones land together at t = 0.85.
    const age = (t - start) / (0.85 - start);
    if (age <= 0 || age >= 1) continue;
    // 4 · age · (1 - age) is a parabola with its peak of 1 at half the age, so the stone returns
    // to the height `y` it came from.
    const [px, py] = [x + side * easeOut(age, 1.6), y - lift * 4 * age * (1 - age) * 0.95];
    const corners = Array.from({ length: 6 }, (_, k) => {
      const a = spin * age + (k / 6) * Math.PI * 2;
      // The remainder gives each corner a fixed radius between 0.72 and 1.04 of `r`, so the stone
      // keeps its outline while it spins. It shrinks to nothing in the last fifth of its flight.
      const distance = r * (0.72 + (0.4 * ((k * 7 + i * 3) % 5)) / 5) * (1 - smooth(0.8, 1, age));
      return [px + Math.cos(a) * distance, py + Math.sin(a) * distance];
    });
    const [dark, bright] = tones;
    frame.addPolygon(
      corners,
      (qx, qy, edge) => dark.map((v, k) => mix(v, bright[k], clamp(0.4 - edge * 0.6 + (y - qy) * 0.15))),
      1,
      r * 0.7,
    );
  }
}
