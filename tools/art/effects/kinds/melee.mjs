/*
 * Composes short sword cuts and stabs that move from left to right. edge and stab bind a palette
 * and default geometry to a swing or a thrust, tip adds the impact at the point, and combine runs
 * the parts on one frame. Impact parts start after the weapon has moved, with their time rescaled
 * so that they also end at t = 1.
 */
import { PALETTES as P } from '../engine/palettes.mjs';
import { blast, crescent, flash, shock, sparks, thrust } from './parts.mjs';

const combine =
  (...parts) =>
  (frame, t) =>
    parts.forEach((part) => part(frame, t));
/**
 * Starts an effect later. It's faster than usual, so that it still ends on time. `late` is from 0 (start) to 1 (end).
 */
const after = (late, part) => (frame, t) => t > late && part(frame, (t - late) / (1 - late));
/**
 * Options replace these defaults, so an entry can turn the swing into a circle by giving its own
 * x, from and to.
 */
const edge = (palette, options) => (frame, t) =>
  crescent(frame, palette, t, {
    x: -0.25,
    y: 0.08,
    size: 0.92,
    from: -2.75,
    to: 1.35,
    thickness: 0.66,
    ...options,
  });
/**
 * The path follows the frame's width, from close to the left edge to 80% of the right half.
 */
const stab = (palette, options) => (frame, t) =>
  thrust(frame, palette, t, { from: -frame.half[0] * 0.95, to: frame.half[0] * 0.8, ...options });
const tip =
  (palette, { x = 0.62, seed = 1, late = 0.2 } = {}) =>
  (frame, t) => {
    // With late at 0.2, t = 0.6 gives 0.5. Until t passes late, the value isn't positive and
    // nothing is drawn.
    const s = (t - late) / (1 - late);
    if (s <= 0) return;
    // x is a fraction of the half width here, so the impact keeps its place relative to the thrust
    // in wider frames.
    flash(frame, palette, s, { x: x * frame.half[0], size: 0.4, points: 6, length: 0.7 });
    sparks(frame, palette, s, { x: x * frame.half[0], seed, spread: 2.4, heading: 0, speed: 0.9, count: 16 });
  };

/** Cuts and stabs at close range. The attacker is on the left. */
export const MELEE = {
  'melee-fire-edge': combine(
    edge(P.fire, { seed: 1 }),
    after(0.3, (frame, t) => blast(frame, P.fire, t, { x: 0.45, size: 0.75, seed: 2 })),
    after(0.3, (frame, t) => sparks(frame, P.fire, t, { x: 0.4, seed: 3 })),
  ),
  'melee-fire-stab': combine(
    stab(P.fire, { halfWidth: 0.24, seed: 2 }),
    stab(P.gold, { halfWidth: 0.08, seed: 3 }),
    tip(P.fire, { seed: 4 }),
    (frame, t) =>
      t > 0.2 && blast(frame, P.fire, (t - 0.2) / 0.8, { x: frame.half[0] * 0.55, size: 0.7, seed: 5 }),
  ),
  'melee-gold-circle-edge': combine(
    edge(P.gold, { x: 0, from: -3.1, to: 3.1, size: 0.85, thickness: 0.34 }),
    (frame, t) => shock(frame, P.gold, t, { strength: 0.5 }),
  ),
  'melee-gold-edge': combine(
    edge(P.gold, { seed: 4, thickness: 0.5 }),
    after(0.3, (frame, t) =>
      sparks(frame, P.gold, t, { x: 0.5, seed: 6, heading: 0.9, spread: 2, size: 0.035, count: 24 }),
    ),
  ),
  'melee-gold-stab': combine(
    stab(P.gold, { halfWidth: 0.2, seed: 5 }),
    tip(P.gold, { x: 0.45, seed: 7 }),
    (frame, t) => t > 0.2 && shock(frame, P.gold, (t - 0.2) / 0.8, { x: frame.half[0] * 0.45, size: 0.7 }),
  ),
  'melee-ice-stab': combine(
    stab(P.ice, { halfWidth: 0.26, seed: 6 }),
    stab(P.thunder, { halfWidth: 0.09, seed: 7 }),
    tip(P.ice, { seed: 8 }),
    (frame, t) =>
      t > 0.2 && blast(frame, P.ice, (t - 0.2) / 0.8, { x: frame.half[0] * 0.6, size: 0.65, seed: 9 }),
  ),
  'melee-red-stab': combine(stab(P.red, { halfWidth: 0.3, seed: 8 }), tip(P.red, { seed: 10, late: 0.1 })),
};
