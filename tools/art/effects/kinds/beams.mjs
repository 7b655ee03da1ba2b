/*
 * Draws effects that reach from the left edge of a frame toward the right one, as a smooth ray or
 * as lightning. Each BEAMS entry takes a frame and a time t and passes a palette and options to
 * beam, storm or, for one red ray, both. The two share a timeline: the front rushes to the right
 * early on, then life fades the light. Neither keeps state between calls, so t and the seed decide
 * the shape.
 */
import { clamp, noise, easeOut, smooth } from '../engine/noise.mjs';
import { PALETTES as P } from '../engine/palettes.mjs';
import { bolt, sparks } from './parts.mjs';

/** A beam that shoots from the left edge to the right, wavers and fades. */
function beam(
  frame,
  palette,
  t,
  { halfWidth = 0.5, core = 0.16, seed = 1, waver = 0.12, strands = 0, grain = 3 } = {},
) {
  const [w, h] = frame.half;
  // The argument starts at 0.35 and reaches 1 at t = 0.1625, so the beam is already on its way at
  // t = 0.
  const head = -w + 2 * w * easeOut(t * 4 + 0.35, 2);
  const life = 1 - smooth(0.55, 1.02, t);
  frame.addLight(palette, (x, y) => {
    if (x > head) return 0;
    const from = (x + w) / (2 * w);
    const sway = (noise(x * grain - t * 14, t * 5, seed) - 0.5) * waver * smooth(0, 0.2, from);
    const off = Math.abs(y / h - sway);
    const taper = smooth(0, 0.06, from) * (1 - 0.35 * smooth(0.9, 1, from)) * (0.7 + 0.3 * life);
    const body = clamp(
      1 - off / (halfWidth * taper * (0.72 + 0.5 * noise(x * grain * 1.6 - t * 20, y * 2, seed + 1))),
    );
    const heart = clamp(1 - off / (core * taper * life + 0.001));
    let heat = body ** 1.8 * 0.62 + heart ** 0.7 * 0.62;
    // The strands are spread evenly over one wave, so two of them run in opposite phase. With
    // strands at 0, the loop and its division are skipped.
    for (let s = 0; s < strands; s++) {
      const line =
        Math.sin(x * 3.4 - t * 16 + (s * Math.PI * 2) / strands) * halfWidth * 0.62 * smooth(0, 0.15, from);
      heat += clamp(1 - Math.abs(y / h - line) / 0.09) ** 1.5 * 0.6;
    }
    // The last factor takes the light to zero, since the one before it would leave 35% when life
    // is 0.
    return heat * (0.35 + 0.65 * life) * smooth(0, 0.1, life);
  });
  frame.addSpot(palette, -w * 0.97, 0, 0.7, life);
  frame.addSpot(palette, Math.min(head, w * 0.93), 0, 0.75, life * 0.9);
  sparks(frame, palette, t, {
    x: Math.min(head, w * 0.85),
    count: 12,
    seed: seed + 5,
    speed: 0.8,
    heading: Math.PI,
    spread: 2.6,
  });
}

/** Several lightning bolts that all shoot from left to right. */
function storm(frame, palette, t, { count = 3, width = 0.05, seed = 1, rough = 0.16 } = {}) {
  const [w, h] = frame.half;
  // Steps 16.6 times per unit of t, and each step reseeds the bolts. At t = 0.5, 8.3 gives beat 8.
  const beat = Math.floor(t * 24 * 0.4 + t * 7);
  const life = 1 - smooth(0.7, 1.05, t);
  const head = -w + 1.94 * w * easeOut(t * 4 + 0.4, 2);
  // Bolt 0 is the main one: full width, three branches and a fifth of the vertical scatter. For i
  // = 1 and beat 2, 71 % 10 gives 1, so that bolt ends at -0.175 * h.
  for (let i = 0; i < count; i++)
    bolt(
      frame,
      palette,
      -w * 0.98,
      0,
      head,
      (((i * 37 + beat * 17) % 10) / 10 - 0.45) * h * 0.5 * (i ? 1 : 0.2),
      {
        seed: seed * 90 + i * 7 + beat,
        width: (width / (i ? 2 : 1)) * (0.5 + 0.5 * life),
        rough,
        branches: i ? 1 : 3,
        strength: life,
      },
    );
  frame.addSpot(palette, -w * 0.97, 0, 0.6, life);
  frame.addSpot(palette, head * 0.95, 0, 0.7, life);
}

/** Beams between two fighters. The game stretches them to the right length. */
export const BEAMS = {
  'ray-gold-1': (frame, t) => beam(frame, P.gold, t, { seed: 1, strands: 2 }),
  'ray-ice-1': (frame, t) => beam(frame, P.ice, t, { seed: 2, halfWidth: 0.62, core: 0.24 }),
  'ray-ice-2': (frame, t) => beam(frame, P.ice, t, { seed: 3, strands: 3 }),
  'ray-ice-3': (frame, t) => beam(frame, P.ice, t, { seed: 4, halfWidth: 0.66, core: 0.22, waver: 0.06 }),
  'ray-purple-3': (frame, t) => beam(frame, P.purple, t, { seed: 5, strands: 3, halfWidth: 0.55 }),
  'ray-red-1': (frame, t) => beam(frame, P.red, t, { seed: 6, halfWidth: 0.66, core: 0.26 }),
  'ray-red-2': (frame, t) => {
    beam(frame, P.red, t, { seed: 7, halfWidth: 0.45 });
    storm(frame, P.red, t, { seed: 8, count: 2, width: 0.03 });
  },
  'ray-thunder-1': (frame, t) => storm(frame, P.thunder, t, { seed: 9, count: 4 }),
  'ray-thunder-2': (frame, t) => storm(frame, P.thunder, t, { seed: 10, count: 3, width: 0.07 }),
  'ray-thunder-3': (frame, t) => storm(frame, P.thunder, t, { seed: 11, count: 2, width: 0.12, rough: 0.06 }),
};
