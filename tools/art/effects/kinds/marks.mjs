/*
 * Draws looping status effects: transparent shields, pulsing symbols, and scenes built from
 * flames, drops, particles and polygons. A frame is a pure function of t, and the picture at t = 1
 * has to match the one at t = 0, so motion is built from whole turns, from remainders of 1, or
 * from items that take the place of their neighbor. Symbols are described by shape functions that
 * return how deep a point lies inside. ring and bar make such functions, any joins them, and
 * symbol turns the result into light.
 */
import { clamp, noise, smooth } from '../engine/noise.mjs';
import { PALETTES as P } from '../engine/palettes.mjs';
import { flames, risingParticles, spikes } from './parts.mjs';

const TURN = Math.PI * 2;

/** A transparent ball around a fighter, with a moving highlight. */
const shield =
  (palette, { sides = 0, seed = 1, size = 0.93 } = {}) =>
  (frame, t) => {
    const [w, h] = frame.half;
    frame.addLight(palette, (x, y) => {
      // Dividing by the half sizes first makes the shield fill the frame's proportions, so in a
      // frame that isn't square the ball is an ellipse.
      const a = Math.atan2(y / h, x / w);
      let distance = Math.hypot(x / w, y / h) / size;
      // Turns the circle into a polygon by dividing by the polygon's radius at this angle. For 6
      // sides that is 1 at a corner and cos(30°) = 0.866 in the middle of a side. TURN is added
      // because atan2 can be negative and % keeps the sign.
      if (sides)
        distance /=
          Math.cos(Math.PI / sides) / Math.cos((((a + TURN) % (TURN / sides)) - Math.PI / sides) % TURN);
      if (distance > 1) return 0;
      const rim = distance ** 7 * 0.62 * smooth(1, 0.96, distance);
      // The half angle gives one highlight instead of two. It sits where a equals t * TURN, so it
      // goes around exactly once per loop.
      const gleam = clamp(1 - Math.abs(Math.sin((a - t * TURN) / 2)) * 3) * distance ** 3 * 0.5;
      // The constant 0.06 keeps the inside faintly visible. The noise moves by 4 per loop, the
      // same number as its last argument; change both together.
      return rim + gleam + 0.06 + 0.1 * noise(x * 4, y * 4 + t * 4, seed, 0, 4) * distance;
    });
  };

/** A symbol that pulses. `shape(x, y)` returns positive values inside the symbol. */
const symbol =
  (palette, shape, { beats = 1, size = 0.8 } = {}) =>
  (frame, t) => {
    // Swings between 0.6 and 1. beats must be a whole number, or the loop jumps.
    const pulse = 0.8 + 0.2 * Math.cos(t * TURN * beats);
    frame.addSpot(palette, 0, 0, 1, 0.28 * pulse);
    // Depth is multiplied by 5, so full brightness needs a depth of 0.2. A bar with a half width
    // of 0.07 gets to 0.35 at most, which makes thin lines dimmer as well as narrower.
    frame.addLight(palette, (x, y) => clamp(shape(x / size, y / size) * 5) * 0.75 * pulse);
  };

/**
 * Positive on the ring, negative elsewhere. A radius of 0 gives a filled disk with halfWidth as
 * its radius.
 */
const ring = (radius, halfWidth) => (x, y) => halfWidth - Math.abs(Math.hypot(x, y) - radius);
/**
 * The largest value wins, so a point is inside if it's inside at least one shape.
 */
const any =
  (...shapes) =>
  (x, y) =>
    Math.max(...shapes.map((shape) => shape(x, y)));
const bar = (x0, y0, x1, y1, halfWidth) => (x, y) => {
  const [dx, dy] = [x1 - x0, y1 - y0];
  // Position of the nearest point along the line, from 0 to 1. The clamp gives the bar round ends.
  // The two ends must differ, since the divisor is the squared length.
  const t = clamp(((x - x0) * dx + (y - y0) * dy) / (dx * dx + dy * dy));
  return halfWidth - Math.hypot(x - x0 - dx * t, y - y0 - dy * t);
};
const drop = (frame, palette, t, count, seed) => {
  for (let i = 0; i < count; i++) {
    // The drops are spaced evenly in time, and each one starts again at the top when its age
    // passes 1.
    const age = (t + i / count) % 1;
    // Picks one of five columns from -0.4 to 0.4. With seed 1, the first four drops fall at -0.2,
    // 0.2, -0.4 and 0.
    const [x, y] = [((i * 7 + seed) % 5) / 5 - 0.4, -frame.half[1] * 0.8 + age * frame.half[1] * 1.6];
    // The brightness is 0 at both ends of the fall, which hides the jump from the bottom to the
    // top.
    frame.addSpot(
      palette,
      x,
      y,
      0.34 * (1 - age * 0.3),
      1.2 * Math.sin(Math.min(1, age * 4) * 1.57) * (1 - smooth(0.8, 1, age)),
    );
    frame.addStreak(palette, x, y, x, y - 0.42, 0.07, 0.005, 0.8 * (1 - age));
  }
};
const fire = (palette, seed) => (frame, t) => {
  // Overlap two runs of the flames, so that the loop has no visible start.
  for (const shift of [0, 0.5])
    flames(frame, palette, (t + shift) % 1, {
      foot: frame.half[1] * 0.9,
      height: frame.half[1] * 1.7,
      halfWidth: frame.half[0] * 0.85,
      seed: seed + shift * 8,
      until: 1.05,
    });
};

/** Looped effects that show the buffs of a fighter. */
export const MARKS = {
  'buff-anim-bleed': (frame, t) => drop(frame, P.red, t, 4, 1),
  'buff-anim-burn': fire(P.fire, 1),
  'buff-anim-crit-mark': symbol(
    P.red,
    any(
      ring(0.75, 0.08),
      bar(-1, 0, -0.45, 0, 0.07),
      bar(1, 0, 0.45, 0, 0.07),
      bar(0, -1, 0, -0.45, 0.07),
      bar(0, 1, 0, 0.45, 0.07),
      ring(0, 0.14),
    ),
  ),
  'buff-anim-dispel': (frame, t) => {
    frame.addLight(P.gold, (x, y) => {
      const distance = Math.hypot(x, y);
      // Two rings run half a loop apart. Each has faded to 0 when it reaches its full radius of
      // 1.05, so its restart in the center isn't seen.
      return (
        clamp(1 - Math.abs(distance - t * 1.05) / 0.12) * (1 - t) +
        clamp(1 - Math.abs(distance - ((t + 0.5) % 1) * 1.05) / 0.12) * (1 - ((t + 0.5) % 1))
      );
    });
    risingParticles(frame, P.gold, t, { loop: true, count: 16 });
  },
  'buff-anim-eagle-mark': symbol(
    P.gold,
    any(bar(-0.9, -0.5, 0, 0.35, 0.14), bar(0.9, -0.5, 0, 0.35, 0.14), bar(0, -0.1, 0, 0.7, 0.16)),
  ),
  'buff-anim-frozen': (frame, t) => {
    // The time is fixed at 0.5, so the ice stands still while the gleam and the particles below
    // move.
    spikes(
      frame,
      [
        [0.1, 0.3, 0.6],
        [0.8, 0.95, 1],
      ],
      0.5,
      {
        y: frame.half[1] * 0.8,
        heading: -Math.PI / 2,
        spread: 2.6,
        count: 9,
        size: 1.6,
        halfWidth: 0.24,
        seed: 2,
      },
    );
    // A diagonal band of light sweeps from x + y = -2.5 to 2.5. Inside the circle of 1.05, x + y
    // stays within about 1.48, so the band is out of sight at both ends of the loop.
    frame.addLight(
      P.ice,
      (x, y) => clamp(1 - Math.abs(x + y - (t * 5 - 2.5)) / 0.22) * 0.3 * clamp(1 - Math.hypot(x, y) / 1.05),
    );
    risingParticles(frame, P.ice, t, { loop: true, count: 8, size: 0.04 });
  },
  'buff-anim-lantern-mark': (frame, t) => {
    frame.addSpot(P.gold, 0, 0, 0.95, 0.7 + 0.12 * Math.cos(t * TURN));
    frame.addPolygon(
      [
        [-0.34, -0.45],
        [0.34, -0.45],
        [0.46, 0],
        [0.34, 0.5],
        [-0.34, 0.5],
        [-0.46, 0],
      ],
      (x, y, edge) => [1, 0.62 - edge * 0.2, 0.2],
    );
    // The two dark strips overlap the upper and lower edges of the body, so they have to be drawn
    // after it.
    for (const y of [-0.5, 0.55])
      frame.addPolygon(
        [
          [-0.4, y - 0.07],
          [0.4, y - 0.07],
          [0.4, y + 0.07],
          [-0.4, y + 0.07],
        ],
        () => [0.25, 0.12, 0.06],
      );
  },
  'buff-anim-poison': (frame, t) =>
    risingParticles(frame, P.green, t, {
      loop: true,
      count: 12,
      size: 0.24,
      halfWidth: 0.6,
      foot: frame.half[1] * 0.8,
      rise: 0.9,
    }),
  'buff-anim-reflect-shield': shield(P.purple, { sides: 6, seed: 3 }),
  'buff-anim-resist-shield': shield(P.ice, { seed: 4 }),
  'buff-anim-resist-shield2': shield(P.green, { seed: 5 }),
  'buff-anim-round-mark': symbol(P.gold, any(ring(0.66, 0.16), ring(0, 0.28))),
  'buff-anim-seed': (frame, t) => {
    // y grows downwards, so the green gets weaker toward the lower tip: 0.75 at the top and 0.45
    // at the bottom, before the edge term.
    frame.addPolygon(
      [
        [0, -0.5],
        [0.3, -0.1],
        [0.2, 0.35],
        [0, 0.5],
        [-0.2, 0.35],
        [-0.3, -0.1],
      ],
      (x, y, edge) => [0.25, 0.6 - edge * 0.3 - y * 0.3, 0.15],
    );
    frame.addSpot(P.green, 0, 0, 0.95, 0.5 + 0.15 * Math.cos(t * TURN));
    risingParticles(frame, P.green, t, { loop: true, count: 10 });
  },
  'buff-anim-shadow-curse': (frame, t) => {
    fire(P.shadow, 3)(frame, t);
    for (const s of [-1, 1]) frame.addSpot(P.red, s * 0.26, 0.05, 0.22, 1.1);
  },
  'buff-anim-shield': shield(P.gold, { seed: 6 }),
  'buff-anim-shield2': shield(P.gold, { sides: 8, seed: 7 }),
  'buff-anim-silence': symbol(
    P.purple,
    any(bar(-0.6, -0.6, 0.6, 0.6, 0.16), bar(0.6, -0.6, -0.6, 0.6, 0.16)),
  ),
  'buff-anim-stun': (frame, t) => {
    const [w, h] = frame.half;
    for (let i = 0; i < 5; i++) {
      // In one loop each star moves a fifth of the circle, to where the next one started. The
      // picture therefore closes without a full turn.
      const a = ((i + t) / 5) * TURN;
      // Stars at the top of the ellipse get half the size and those at the bottom the full size,
      // which looks like depth.
      const scale = 0.75 + 0.25 * Math.sin(a);
      const [x, y] = [Math.cos(a) * w * 0.76, Math.sin(a) * h * 0.46];
      frame.addSpot(P.gold, x, y, 0.36 * scale, 0.9);
      for (let k = 0; k < 4; k++)
        frame.addStreak(
          P.gold,
          x,
          y,
          x + Math.cos((k * TURN) / 4) * 0.26 * scale,
          y + Math.sin((k * TURN) / 4) * 0.26 * scale,
          0.045,
          0.004,
          scale,
        );
    }
  },
  'buff-anim-troll-mark': symbol(
    P.green,
    any(
      bar(-0.5, -0.7, -0.25, 0, 0.16),
      bar(0.5, -0.7, 0.25, 0, 0.16),
      ring(0.45, 0.12),
      bar(0, 0.5, 0, 1, 0.12),
    ),
  ),
  'buff-anim-twine': (frame, t) => {
    const [w, h] = frame.half;
    frame.addLight(P.green, (x, y) => {
      let heat = 0;
      for (const k of [0, 1, 2]) {
        const line = Math.sin((y / h) * 3.2 + (k * TURN) / 3 + t * TURN) * w * 0.72;
        // The cosine is the slope of the strand. Where strands pass the middle, one leaning one
        // way has a brightness of 0.8 and one leaning the other way 0.1, so they seem to wind
        // around something.
        heat = Math.max(
          heat,
          clamp(1 - Math.abs(x - line) / 0.12) *
            (0.45 + 0.35 * Math.cos((y / h) * 3.2 + (k * TURN) / 3 + t * TURN)),
        );
      }
      return heat * smooth(1, 0.85, Math.abs(y / h));
    });
  },
};
