/*
 * Builds effects that stand on the ground line near the bottom of the frame. Small factories
 * (rise, grow, throwUp, shake) bind colors and options and return a function of frame and t, and
 * combine runs several of these on the same frame. Positions and default sizes are worked out from
 * frame.half at drawing time, so one entry adapts to frames of different proportions. footY and
 * flatness are the shared geometry: parts that must meet at the feet take their place from them.
 */
import { clamp, noise, smooth } from '../engine/noise.mjs';
import { PALETTES as P } from '../engine/palettes.mjs';
import { blast, debris, crescent, flames, flash, risingParticles, shock, sparks, spikes } from './parts.mjs';

/**
 * Tone pairs, a dark and a light color, are for the solid parts drawn by spikes and debris. The
 * light parts take a four-step palette instead.
 */
const ICE = [
  [0.1, 0.32, 0.62],
  [0.85, 0.97, 1],
];
const THORN = [
  [0.05, 0.17, 0.06],
  [0.46, 0.8, 0.28],
];
const STONE = [
  [0.05, 0.035, 0.04],
  [0.46, 0.27, 0.15],
];

/** The y coordinate of a fighter's feet, which are a bit above the lower edge of the frame. */
const footY = (frame) => frame.half[1] - 0.36;

/** Seen from the side, a circle on the ground is an ellipse. Returns the ellipse's height divided by its width. */
const flatness = (frame) => Math.min(0.28, 0.3 / frame.half[0]);

/** A flat shock wave, sparks and a flash, which are part of all hits on the ground. */
function quake(frame, palette, t, { seed = 1, ring = 1, spark = 20, size = 0.95 } = {}) {
  const y = footY(frame);
  const radius = frame.half[0] * size;
  // The ellipse is at most 0.3 * size high on each side of its center. With the default size that
  // is 0.285, less than the 0.36 between footY and the lower edge, so a larger size can push the
  // ring out of the frame.
  shock(frame, palette, t, { y, size: radius, flat: flatness(frame), seed, strength: ring, thickness: 0.24 });
  // The second, weaker ring waits at time 0 until t is 0.16. Its clock isn't stretched, so it has
  // reached 0.84 when the effect ends.
  shock(frame, palette, Math.max(0, t - 0.16), {
    y,
    size: radius * 0.8,
    flat: flatness(frame),
    seed: seed + 1,
    strength: ring * 0.7,
    thickness: 0.18,
  });
  sparks(frame, palette, t, {
    y,
    count: spark,
    seed: seed + 2,
    heading: -Math.PI / 2,
    spread: 2.3,
    speed: frame.half[1] * 1.3,
    fall: 0.9,
  });
  flash(frame, palette, t, { y, size: 0.5, points: 0, until: 0.4 });
}

/** A magic circle that rotates on the ground. */
function magicCircle(frame, palette, t, { turn = 1, seed = 1, arms = 6, size = 0.92 } = {}) {
  const y0 = footY(frame);
  const radius = frame.half[0] * size;
  const life = smooth(0, 0.15, t) * (1 - smooth(0.65, 1, t));
  frame.addLight(palette, (x, y) => {
    // Undoes the flattening, so that the ellipse becomes a circle with radius 1 and the rings and
    // arms below can be computed as if seen from above.
    const [dx, dy] = [x / radius, (y - y0) / (radius * flatness(frame))];
    const distance = Math.hypot(dx, dy);
    // The outer ring ends at 0.93 + 0.06 = 0.99, so nothing is lost by stopping here.
    if (distance > 1.02) return 0;
    // The sign of turn sets the direction. With turn at 1, the circle rotates by 2.5 radians from
    // t = 0 to t = 1.
    const a = Math.atan2(dy, dx) + turn * t * 2.5;
    const ring = Math.max(
      clamp(1 - Math.abs(distance - 0.93) / 0.06),
      clamp(1 - Math.abs(distance - 0.6) / 0.05),
    );
    // The sine is zero at `arms` evenly spaced angles, which makes the spokes. Dividing the width
    // by the distance keeps them about equally thick along their length. arms must be a whole
    // number, or the spokes break where atan2 jumps from pi to -pi.
    const arm =
      clamp(1 - Math.abs(Math.sin((a * arms) / 2)) / (0.14 / Math.max(distance, 0.1))) *
      (distance > 0.2 && distance < 0.93 ? 0.8 : 0);
    // Taking the larger value, not the sum, keeps the crossings of rings and arms from being
    // brighter than the rest.
    return Math.max(ring, arm) * life * (0.55 + 0.4 * noise(a * 3, distance * 8, seed));
  });
}

const combine =
  (...parts) =>
  (frame, t) =>
    parts.forEach((part) => part(frame, t));
/**
 * The options come last and replace the defaults. A height given there is thus an absolute value,
 * not a factor: 1.5 replaces frame.half[1] * 1.9 as a whole.
 */
const rise = (palette, options) => (frame, t) =>
  flames(frame, palette, t, {
    foot: footY(frame) + 0.12,
    height: frame.half[1] * 1.9,
    halfWidth: frame.half[0] * 0.7,
    ...options,
  });
const grow = (tones, options) => (frame, t) =>
  spikes(frame, tones, t, {
    y: footY(frame) + 0.1,
    heading: -Math.PI / 2,
    spread: 2.1,
    count: 9,
    size: frame.half[1] * 1.5,
    start: 0.05,
    ...options,
  });
const throwUp = (tones, options) => (frame, t) =>
  debris(frame, tones, t, {
    y: footY(frame),
    height: frame.half[1] * 1.4,
    halfWidth: frame.half[0] * 0.75,
    ...options,
  });
/**
 * Unlike the three factories above, this one sets no defaults of its own. Those of quake apply.
 */
const shake = (palette, options) => (frame, t) => quake(frame, palette, t, options);

/** Effects on the ground: hits at a fighter's feet, and rising pillars. */
export const GROUND = {
  'hit-foot-gold-1': combine(throwUp(STONE, { seed: 1, count: 12 }), shake(P.gold, { seed: 1, spark: 30 })),
  'hit-foot-gold-2': combine(shake(P.gold, { seed: 2 }), rise(P.gold, { seed: 2, height: 1.5 })),
  'hit-foot-gold-3': combine(
    throwUp(STONE, { seed: 3, count: 16 }),
    shake(P.fire, { seed: 3, spark: 28 }),
    rise(P.fire, { seed: 3, height: 1.2, until: 0.8 }),
  ),
  'hit-foot-gold-4': combine(shake(P.gold, { seed: 4, ring: 1 }), (frame, t) =>
    crescent(frame, P.gold, t, { y: footY(frame), from: -3.1, to: 0, size: 0.95, flat: 0.9 }),
  ),
  'hit-foot-green-1': combine(
    (frame, t) => magicCircle(frame, P.green, t, { seed: 5 }),
    rise(P.green, { seed: 5, halfWidth: 0.5, speed: 4 }),
    shake(P.green, { seed: 5, ring: 0.6 }),
  ),
  'hit-foot-green-2': combine(
    (frame, t) => magicCircle(frame, P.green, t, { seed: 6, arms: 8 }),
    rise(P.green, { seed: 6, halfWidth: 0.85 }),
  ),
  'hit-foot-green-3': combine(
    (frame, t) => blast(frame, P.green, t, { y: footY(frame) - 0.2, size: 1, flat: 0.75, seed: 7 }),
    shake(P.green, { seed: 7, ring: 0.7 }),
  ),
  'hit-foot-green-4': combine(
    grow(THORN, { seed: 8, count: 13, spread: 1.7, halfWidth: 0.1 }),
    shake(P.green, { seed: 8, ring: 0.6 }),
    (frame, t) => risingParticles(frame, P.green, t, { seed: 8, foot: footY(frame) }),
  ),
  'hit-foot-green-6': combine(
    shake(P.green, { seed: 9 }),
    (frame, t) => risingParticles(frame, P.green, t, { seed: 9, count: 26, foot: footY(frame), rise: 1 }),
    rise(P.green, { seed: 9, height: 0.8, dense: 3 }),
  ),
  'hit-foot-green-7': combine(
    (frame, t) => magicCircle(frame, P.green, t, { seed: 10, arms: 5, turn: -1 }),
    (frame, t) => risingParticles(frame, P.green, t, { seed: 10, count: 30, foot: footY(frame), rise: 1.1 }),
  ),
  'hit-foot-ice-2': combine(
    grow(ICE, { seed: 11, count: 9, halfWidth: 0.2 }),
    shake(P.ice, { seed: 11 }),
    rise(P.ice, { seed: 11, height: 1.4, halfWidth: 0.7, until: 0.7 }),
  ),
  'hit-foot-ice-3': combine(
    (frame, t) => blast(frame, P.ice, t, { y: footY(frame) - 0.25, size: 1, flat: 0.8, twist: 2, seed: 12 }),
    shake(P.ice, { seed: 12, spark: 28 }),
  ),
  'hit-foot-purple-1': combine(
    (frame, t) => magicCircle(frame, P.purple, t, { seed: 13, arms: 5 }),
    rise(P.purple, { seed: 13, halfWidth: 0.6 }),
    shake(P.purple, { seed: 13, ring: 0.6 }),
  ),
  'hit-foot-purple-3': combine(
    shake(P.purple, { seed: 14 }),
    rise(P.purple, { seed: 14, height: 1.3, halfWidth: 1 }),
  ),
  'hit-foot-red-1': combine(
    grow(
      [
        [0.22, 0.01, 0.03],
        [1, 0.35, 0.28],
      ],
      { seed: 15, count: 10 },
    ),
    shake(P.red, { seed: 15 }),
  ),
  'pillar-fire-1': combine(
    rise(P.fire, { seed: 16, halfWidth: 0.75, speed: 4 }),
    shake(P.fire, { seed: 16, ring: 0.8 }),
  ),
  'pillar-fire-2': combine(rise(P.fire, { seed: 17, halfWidth: 0.62, dense: 2 }), (frame, t) =>
    risingParticles(frame, P.fire, t, { seed: 17, foot: footY(frame), count: 20 }),
  ),
  'pillar-fire-3': combine(
    rise(P.fire, { seed: 18, halfWidth: 0.95, speed: 5 }),
    shake(P.gold, { seed: 18 }),
  ),
  'pillar-purple-1': combine(
    (frame, t) => {
      const life = smooth(0, 0.15, t) * (1 - smooth(0.7, 1, t));
      frame.addLight(P.purple, (x, y) => {
        // Runs from 0 at the feet to 1 at 1.8 half heights above them.
        const up = (footY(frame) - y) / (frame.half[1] * 1.8);
        if (up < -0.05 || up > 1) return 0;
        // The pillar is a funnel: its half width grows from 0.16 at the feet to 0.66 at the top.
        const halfWidth = 0.16 + up * 0.5;
        // The sideways sway is multiplied by up, so the foot stays in place while the top swings.
        const off = (x + Math.sin(up * 7 - t * 14) * 0.1 * up) / halfWidth;
        if (Math.abs(off) > 1) return 0;
        // The noise gets a bonus of up to 0.35 near the axis before the threshold is applied, so
        // the middle stays filled while the sides break up into wisps. The last two factors fade
        // out the top and the sides, which hides the hard cuts above.
        return (
          life *
          smooth(
            0.35,
            0.9,
            noise(off * 2 + up * 5 - t * 12, up * 5 + t * 4, 5) * 0.8 + 0.35 * (1 - Math.abs(off)),
          ) *
          smooth(0.88, 0.4, up) *
          smooth(1, 0.6, Math.abs(off))
        );
      });
    },
    shake(P.purple, { seed: 19, ring: 0.6 }),
  ),
};
