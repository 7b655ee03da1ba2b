/*
 * Composes impact effects around the center of the frame. Most entries start from burst, which
 * layers an explosion, a shock ring, sparks and a flash in one palette, and combine adds further
 * parts such as spikes, cuts or lightning. Everything is a function of frame and t with t running
 * from 0 to 1, so parts can be nested freely, and a part starts later or runs slower when it's
 * handed a changed t. Seeds are fixed per entry, which gives entries with the same palette
 * different shapes.
 */
import { easeOut, smooth } from '../engine/noise.mjs';
import { PALETTES as P } from '../engine/palettes.mjs';
import { blast, bolt, crescent, flash, risingParticles, shock, sparks, spikes, thrust } from './parts.mjs';

/**
 * A dark and a light tone for the solid spikes. Unlike the palettes, which have four colors of
 * light, this is a pair.
 */
const ICE = [
  [0.1, 0.32, 0.62],
  [0.82, 0.96, 1],
];
const THORN = [
  [0.06, 0.2, 0.07],
  [0.5, 0.85, 0.3],
];

/** An explosion in one color. If `flame`, `ring` or `spark` is 0, this part is missing. */
const burst =
  (
    palette,
    {
      flame = 1,
      ring = 1,
      spark = 20,
      points = 4,
      seed = 1,
      twist = 0,
      grain = 2.6,
      speed = 1,
      core = 0.55,
      end = 1,
    } = {},
  ) =>
  (frame, t) => {
    // flame scales the size of the explosion, not its brightness: 0.5 gives a size of 0.46. The
    // parts are drawn in a fixed order, with the flash last.
    if (flame) blast(frame, palette, t, { seed, twist, grain, size: 0.92 * flame, end });
    // Here the option is a strength, so a ring of 0.6 is fainter but not smaller. The seed is
    // moved by 1, and by 2 for the sparks, so that the parts don't share one random pattern.
    if (ring) shock(frame, palette, t, { seed: seed + 1, strength: ring });
    // spark is a count of particles, unlike flame and ring, which are factors.
    if (spark) sparks(frame, palette, t, { count: spark, seed: seed + 2, speed });
    // The flash has no switch. With points at 0 it's still drawn, and core sets its size. The seed
    // doubles as its rotation, so entries with different seeds also differ here.
    flash(frame, palette, t, { points, turn: seed, size: core });
  };

/**
 * Takes t before frame, unlike the other drawing functions here, so calls need care.
 */
const bolts = (palette, t, frame, { count = 6, seed = 1, radius = 0.95 } = {}) => {
  // Holds its value for a ninth of the effect, so the bolts jump from shape to shape instead of
  // flowing. At t = 0.5, 4.5 gives beat 4.
  const beat = Math.floor(t * 9);
  // Stays at full power until t = 0.55. It scales both width and strength below, so the bolts get
  // thinner while they fade.
  const power = 1 - smooth(0.55, 1, t);
  for (let i = 0; i < count; i++) {
    // Spreads the bolts evenly around the center: with a count of 4 they are 90 degrees apart.
    // Each beat turns the whole star by another 0.7 radians.
    const a = (i / count) * Math.PI * 2 + seed + beat * 0.7;
    // The argument of easeOut reaches 1 at t = 0.25, so the bolts shoot out early. Those with an
    // odd index get 70% of the length, which makes the star uneven.
    const r = radius * easeOut(t * 3 + 0.25) * (i % 2 ? 0.7 : 1);
    // Mixes the entry's seed, the bolt and the beat, so that the bolts differ from each other and
    // change with each beat. Seed 2, bolt 3 and beat 4 give 100 + 3 + 52 = 155.
    bolt(frame, palette, 0, 0, Math.cos(a) * r, Math.sin(a) * r, {
      seed: seed * 50 + i + beat * 13,
      width: 0.026 * power,
      strength: power,
    });
  }
};

/**
 * Results are ignored, so a part may be written as `t > late && draw(...)` and return false while
 * it waits. Such parts usually rescale their time to (t - late) / (1 - late): with late at 0.24
 * and t at 0.62, the part is at 0.5 and still finishes at 1. Parts that use Math.max(0, t - late)
 * instead are called from the start and stop short of 1.
 */
const combine =
  (...parts) =>
  (frame, t) =>
    parts.forEach((part) => part(frame, t));

/** Hit effects, drawn on the middle of a fighter. */
export const HITS = {
  'hit-fire-1': burst(P.fire, { seed: 1, spark: 26, grain: 3.1 }),
  'hit-fire-2': combine(burst(P.fire, { seed: 2, twist: 2.4, ring: 0.6, grain: 2.5 }), (frame, t) =>
    risingParticles(frame, P.fire, t, { seed: 3, count: 16 }),
  ),
  'hit-fire-3': combine(burst(P.fire, { seed: 5, flame: 0.8, points: 6 }), (frame, t) =>
    shock(frame, P.gold, t * 0.8, { size: 0.7, seed: 4 }),
  ),
  'hit-gold-1': burst(P.gold, { seed: 7, flame: 0.62, points: 8, spark: 30, speed: 1.1 }),
  'hit-gold-2': combine(burst(P.gold, { seed: 8, flame: 0.75, twist: -2, points: 6 }), (frame, t) =>
    shock(frame, P.gold, Math.max(0, t - 0.18), { size: 0.8 }),
  ),
  'hit-gold-3': burst(P.gold, { seed: 9, flame: 0.85, grain: 3.4, points: 4 }),
  'hit-gold-4': combine(
    (frame, t) => crescent(frame, P.gold, t, { from: -2.6, to: 0.4, size: 0.72 }),
    burst(P.gold, { seed: 10, flame: 0.4, ring: 0.5, spark: 16 }),
  ),
  'hit-gold-5': combine(
    (frame, t) => thrust(frame, P.gold, t, { halfWidth: 0.2 }),
    burst(P.fire, { seed: 11, flame: 0.6, spark: 24 }),
  ),
  'hit-green-1': burst(P.green, { seed: 12, grain: 3.4, points: 4 }),
  'hit-green-2': combine(burst(P.green, { seed: 13, twist: 3, flame: 0.9, ring: 0.6 }), (frame, t) =>
    risingParticles(frame, P.green, t, { seed: 13, count: 18 }),
  ),
  'hit-green-3': combine(
    (frame, t) => spikes(frame, THORN, t, { seed: 14, size: 0.9, count: 11 }),
    burst(P.green, { seed: 14, flame: 0.6 }),
  ),
  'hit-green-4': combine(
    ...[0, 0.12, 0.24].map(
      (late, i) => (frame, t) =>
        t > late &&
        crescent(frame, P.green, (t - late) / (1 - late), {
          from: -2.4 + i * 2,
          to: 0.9 + i * 2,
          size: 0.85 - i * 0.12,
          seed: i,
        }),
    ),
    burst(P.green, { seed: 15, flame: 0.45, ring: 0.4 }),
  ),
  'hit-ice-1': combine(
    (frame, t) => spikes(frame, ICE, t, { seed: 16, size: 0.92, count: 10 }),
    burst(P.ice, { seed: 16, flame: 0.55, points: 6 }),
  ),
  'hit-ice-2': burst(P.ice, { seed: 17, grain: 3.6, spark: 26 }),
  'hit-ice-3': combine(burst(P.ice, { seed: 18, twist: -2.6, flame: 0.9 }), (frame, t) =>
    spikes(frame, ICE, t, { seed: 18, size: 0.6, count: 7, until: 0.4 }),
  ),
  'hit-ice-4': combine(
    (frame, t) => spikes(frame, ICE, t, { seed: 19, size: 1, count: 7, halfWidth: 0.16 }),
    burst(P.ice, { seed: 19, flame: 0.7, ring: 0.7 }),
    (frame, t) => risingParticles(frame, P.ice, t, { seed: 19, size: 0.035, count: 20 }),
  ),
  'hit-ice-fire-1': combine(
    burst(P.fire, { seed: 20, flame: 0.7 }),
    burst(P.ice, { seed: 21, flame: 0.95, points: 0, spark: 14 }),
  ),
  'hit-ice-fire-2': combine(
    burst(P.ice, { seed: 22, flame: 0.95, grain: 2.5, points: 6 }),
    burst(P.gold, { seed: 23, flame: 0.5, ring: 0, spark: 22 }),
  ),
  'hit-ice-fire-3': combine(
    burst(P.fire, { seed: 24, twist: 2, flame: 0.8, ring: 0 }),
    burst(P.thunder, { seed: 25, flame: 0.55, spark: 16 }),
    (frame, t) => bolts(P.thunder, t, frame, { count: 4, seed: 5 }),
  ),
  'hit-purple-1': burst(P.purple, { seed: 26, twist: 3.4, grain: 2.8 }),
  'hit-purple-2': combine(burst(P.purple, { seed: 27, grain: 3.6, points: 6 }), (frame, t) =>
    shock(frame, P.shadow, Math.max(0, t - 0.15), { thickness: 0.3 }),
  ),
  'hit-purple-3': burst(P.purple, { seed: 28, flame: 0.85, points: 8, spark: 14 }),
  'hit-purple-4': combine(
    burst(P.shadow, { seed: 29, twist: 4.5, flame: 1, points: 0 }),
    burst(P.purple, { seed: 30, flame: 0.5, ring: 0.7 }),
  ),
  'hit-purple-5': combine(
    (frame, t) => blast(frame, P.purple, t, { size: 1.35, flat: 0.6, seed: 31, twist: 2 }),
    (frame, t) =>
      crescent(frame, P.purple, t, { y: 0.15, from: -2.9, to: 0.2, size: 1.4, flat: 0.6, thickness: 0.55 }),
    (frame, t) =>
      t > 0.15 &&
      crescent(frame, P.purple, (t - 0.15) / 0.85, {
        y: -0.1,
        from: 0.3,
        to: 3.1,
        size: 1.35,
        flat: 0.6,
        thickness: 0.5,
        seed: 3,
      }),
    (frame, t) => sparks(frame, P.purple, t, { seed: 31, speed: 1.4, size: 0.03 }),
  ),
  'hit-red-1': burst(P.red, { seed: 32, grain: 3.4, spark: 24 }),
  'hit-red-2': combine(burst(P.red, { seed: 33, twist: 2.6, flame: 0.9, ring: 0.6 }), (frame, t) =>
    risingParticles(frame, P.red, t, { seed: 33, rise: -0.4, foot: -0.2, count: 16 }),
  ),
  'hit-red-3': combine(
    ...[-0.5, 0.1, 0.7].map(
      (turn, i) => (frame, t) =>
        t > i * 0.08 &&
        crescent(frame, P.red, (t - i * 0.08) / (1 - i * 0.08), {
          x: -0.9,
          tilt: turn * 0.5,
          y: turn * 0.3,
          size: 1.25,
          from: -0.9,
          to: 0.8,
          thickness: 0.24,
          seed: i,
        }),
    ),
    burst(P.red, { seed: 34, flame: 0.55, ring: 0.3 }),
  ),
  'hit-red-4': combine(
    burst(P.red, { seed: 35, flame: 1, grain: 3.1 }),
    (frame, t) => crescent(frame, P.red, t, { from: -2.8, to: 0.8, size: 0.85 }),
    (frame, t) => crescent(frame, P.red, t, { from: 0.3, to: 3.9, size: 0.85, seed: 2 }),
  ),
  'hit-red-5': combine(
    burst(P.fire, { seed: 36, flame: 0.9 }),
    burst(P.red, { seed: 37, flame: 0.95, twist: -3, ring: 0.6, points: 0 }),
  ),
  'hit-thunder-2': combine(
    (frame, t) => bolts(P.thunder, t, frame, { count: 7, seed: 2 }),
    burst(P.thunder, { seed: 38, flame: 0.5, spark: 18, points: 6 }),
  ),
};
