/*
 * Draws looping projectiles that fly to the right: comets with a tail, glowing balls, and weapons
 * with a wake. comet and orb compute light per point from noise, while flying and ram draw a shape
 * from WEAPONS and add light to it. trail and globe merely bind options, so that every entry of
 * MISSILES can be called with a frame and t. The loops close because the noise is shifted by its
 * own period, or the weapon turned by a full circle, while t goes from 0 to 1.
 */
import { clamp, cloud, smooth } from '../engine/noise.mjs';
import { PALETTES as P } from '../engine/palettes.mjs';
import { BRASS, GOLD, LANCE, STEEL, WEAPONS, WOOD, material, place, rod, tint } from './weapons.mjs';

// Missiles point to the right. Their animations are loops, so the last frame must lead to the first one.

/** A ball of light with a torn tail. */
function comet(
  frame,
  palette,
  t,
  { head = 0.5, halfWidth = 0.72, seed = 1, length = 1, grain = 2, ball = 1, dim = 1 } = {},
) {
  const [w, h] = frame.half;
  // Center of the ball. It's set back from the right edge by the head's length and a margin of
  // 0.22, so a bigger head moves it to the left.
  const x0 = w - head * h - 0.22;
  // With length at 1, the tail ends exactly at the left edge.
  const full = (x0 + w) * length;
  // Used both as the noise's period and as its shift per loop. The two must stay equal, or the
  // last frame won't lead to the first.
  const wrap = 4;
  frame.addLight(palette, (x, y) => {
    const back = Math.max(0, (x0 - x) / full);
    if (back > 1) return 0;
    // Stretch the noise along the flight, so that the flames point backwards.
    const n = cloud(x * grain * 0.62 + t * wrap, (y * grain * 2.2) / h + 20, seed, wrap, 0);
    // The tail gets narrower toward its end, while the noise counts more there: its weight goes
    // from 0.3 at the ball to 1.3 at the tip.
    const half = halfWidth * h * (1 - back) ** 0.7 * (0.62 + 0.7 * n * (0.3 + back));
    // In front of the center, the x distance is scaled by halfWidth / head, which rounds off the
    // nose. Behind it that term is 0 and the height alone counts. The 0.01 avoids a division by
    // zero at the end of the tail.
    const off = Math.hypot(Math.max(0, x - x0) * (halfWidth / head) * 0.9, y) / (half + 0.01);
    if (off > 1) return 0;
    // The threshold rises along the tail, from -0.32 to 0.12 at the ball up to 0.73 to 1.17 at the
    // end, so less and less noise passes and the tail tears into shreds.
    const torn = smooth(back * 1.05 - 0.32, back * 1.05 + 0.12, n);
    return (1 - off ** 1.6) * torn * (1 - back * 0.72) * (0.45 + 0.85 * n) * dim;
  });
  // A wide glow and a smaller one slightly in front make the ball. With ball at 0 both have no
  // strength, and the tail remains.
  frame.addSpot(palette, x0, 0, head * h * 1.3, 0.9 * ball);
  frame.addSpot(palette, x0 + head * h * 0.12, 0, head * h * 0.6, 0.7 * ball);
}

/** A glowing ball with moving veins of light. */
function orb(frame, palette, t, { size = 0.62, seed = 1, veins = 2.4, x = 0 } = {}) {
  frame.addLight(palette, (px, py) => {
    const [dx, dy] = [(px - x) / size, py / size];
    const distance = Math.hypot(dx, dy);
    if (distance > 1.55) return 0;
    // The halo reaches 1.55 radii. At the ball's edge it's about 0.22, and it fades to 0 outwards.
    const glow = clamp((1.55 - distance) / 0.57) ** 2 * 0.24;
    if (distance > 1) return glow;
    // Bend the veins around the ball: near its edge, they are closer together.
    const bulge = Math.asin(distance) / (distance || 1);
    // Noise crosses 0.5 along thin winding lines, and the distance from 0.5 is small there, which
    // makes the veins. way sets the direction, and the shift of 4 per loop matches the period
    // passed to cloud.
    const crawl = (k, way) =>
      Math.abs(cloud(dx * bulge * veins + 7 + way * t * 4, dy * bulge * veins + k, seed + k, 4, 0) - 0.5);
    // Two layers crawl in opposite directions, and the nearer vein counts.
    const vein = clamp(1 - Math.min(crawl(1, 1), crawl(9, -1)) * 9) ** 1.5;
    const rim = distance ** 5 * 0.4 * smooth(1, 0.92, distance);
    return 0.1 + vein * 0.5 * (0.5 + 0.5 * distance) + rim + (1 - distance) ** 1.7 * 0.95;
  });
}

const flying =
  (weapon, palette, tone = STEEL, { seed = 1, glow = 0.7, spin = false, wake = 0.8 } = {}) =>
  (frame, t) => {
    const [w, h] = frame.half;
    // The large head moves the start of the wake behind the middle of the frame: with h = 1, x0 is
    // -0.47 whatever the width.
    if (wake)
      comet(frame, palette, t, {
        seed,
        head: w + 0.25,
        halfWidth: wake * 0.62,
        ball: 0,
        grain: 1.6,
        dim: 0.62,
      });
    // A spinning weapon makes one full turn per loop and has a fixed size. Others point to the
    // right and scale with the frame's width.
    WEAPONS[weapon](frame, spin ? 0.78 : w * 0.86, tone, spin ? t * Math.PI * 2 : 0);
    // The streak and the spot lie along the flight axis, so they would not follow a weapon that
    // turns.
    if (!spin) {
      frame.addStreak(palette, w * 0.72, 0, -w * 0.6, 0, 0.035 * h, 0.01, glow);
      frame.addSpot(palette, w * 0.7, 0, 0.5, glow * 0.8);
    }
  };

/** A heavy weapon with fire behind it and a shock wave in front. */
const ram = (weapon, palette, tone, seed) => (frame, t) => {
  const [w] = frame.half;
  const [heel, front] = [-w * 0.52, w * 0.94];
  WEAPONS[weapon](frame, w * 0.88, tone);
  frame.addLight(palette, (x, y) => {
    // Splits the frame into two parts: the shock wave is computed to the right of this line and
    // the flames to the left.
    if (x > heel + 0.2) {
      // Scaled so that the value is 1 at front on the axis. The wave is brightest at 0.86, which
      // is about x = 0.85 * w.
      const bow = Math.hypot((x - w * 0.3) / (front - w * 0.3), y);
      // The cut at 0.55 * w keeps the front arc of the ellipse and drops the rest.
      return x < w * 0.55 ? 0 : smooth(0.24, 0, Math.abs(bow - 0.86)) * smooth(1, 0.5, Math.abs(y)) * 0.8;
    }
    // Runs from 0 where the flames begin to 1 at the left edge.
    const back = (heel + 0.2 - x) / (heel + 0.2 + w);
    const n = cloud(x * 1.3 + t * 4, y * 2.6 + 20, seed, 4, 0);
    const flame = 1 - Math.abs(y) / (0.95 * (1 - back * 0.75) * (0.6 + 0.6 * n));
    return clamp(flame) * smooth(back * 1.1 - 0.35, back * 1.1 + 0.1, n) * (1.15 - back * 0.6);
  });
};

const trail = (palette, options) => (frame, t) => comet(frame, palette, t, options);
const globe = (palette, options) => (frame, t) => orb(frame, palette, t, options);

export const MISSILES = {
  'trail-fire-1': trail(P.fire, { head: 0.42, halfWidth: 0.75, seed: 1 }),
  'trail-fire-2': trail(P.fire, { seed: 2 }),
  'trail-fire-3': trail(P.fire, { seed: 3, head: 0.58, halfWidth: 0.85 }),
  'trail-green-1': trail(P.green, { seed: 4 }),
  'trail-green-2': trail(P.green, { seed: 5, head: 0.62 }),
  'trail-green-3': trail(P.green, { seed: 6, grain: 3 }),
  'trail-ice-1': trail(P.ice, { seed: 7, head: 0.55 }),
  'trail-ice-2': trail(P.thunder, { seed: 8 }),
  'trail-ice-3': trail(P.ice, { seed: 9 }),
  'trail-ice-4': trail(P.ice, { seed: 10, head: 0.6, grain: 3 }),
  'trail-ice-fire-1': (frame, t) => {
    // The second comet is narrower and has a smaller head, so it forms a warm core inside the cold
    // one.
    comet(frame, P.ice, t, { seed: 11, halfWidth: 0.8 });
    comet(frame, P.gold, t, { seed: 12, halfWidth: 0.4, head: 0.34 });
  },
  'trail-ice-fire-2': (frame, t) => {
    comet(frame, P.thunder, t, { seed: 13, halfWidth: 0.85, head: 0.55 });
    comet(frame, P.fire, t, { seed: 14, halfWidth: 0.45, head: 0.36 });
  },
  'trail-purple-1': trail(P.purple, { seed: 15 }),
  'trail-purple-3': trail(P.purple, { seed: 16, head: 0.58, grain: 3 }),
  'trail-red-1': trail(P.red, { seed: 17, head: 0.55 }),
  'trail-red-2': trail(P.red, { seed: 18, halfWidth: 0.85 }),
  'travel-fire-arrow': flying('arrow', P.fire, tint(1, 0.5, 0.2), { glow: 1 }),
  'travel-gold-arrow': flying('arrow', P.gold, GOLD),
  'travel-gold-axe': flying('axe', P.gold, STEEL, { spin: true, wake: 0 }),
  'travel-gold-dagger': flying('dagger', P.gold, STEEL, { seed: 3 }),
  'travel-gold-fist': ram('fist', P.gold, BRASS, 4),
  'travel-gold-heavy-spear': flying('spear', P.gold, GOLD, { seed: 5, glow: 1 }),
  'travel-gold-horn': flying('horn', P.gold, material([0.2, 0.13, 0.07], [1, 0.93, 0.76]), { seed: 6 }),
  'travel-gold-light': trail(P.gold, { seed: 19, head: 0.5, halfWidth: 0.85 }),
  'travel-gold-orb-1': globe(P.gold, { seed: 1 }),
  'travel-gold-spear': flying('spear', P.gold, STEEL, { seed: 7 }),
  'travel-gold-spears': (frame, t) => {
    const [w, h] = frame.half;
    comet(frame, P.gold, t, { seed: 20, halfWidth: 0.8, head: 0.4, ball: 0.3 });
    for (const [x, y, size] of [
      [-0.3, -0.58, 0.6],
      [0.1, 0, 0.75],
      [-0.34, 0.56, 0.6],
    ]) {
      // The shaft and the point get the same placement, so they stay joined. y follows the frame's
      // height and size its width.
      frame.addPolygon(place(rod(-1, 0.45, 0.035), { x, y: y * h, size: size * w }), WOOD);
      frame.addPolygon(place(LANCE, { x, y: y * h, size: size * w }), GOLD, 1, 0.05);
    }
  },
  'travel-gold-sword': flying('sword', P.gold, STEEL, { seed: 8, glow: 0.9 }),
  'travel-green-arrow': flying('arrow', P.green, tint(0.4, 1, 0.3), { seed: 9, glow: 1 }),
  'travel-green-orb-1': globe(P.green, { seed: 2, veins: 3 }),
  'travel-green-spear': flying('spear', P.green, tint(0.4, 1, 0.4), { seed: 10 }),
  'travel-green-sword': flying('sword', P.green, tint(0.5, 1, 0.5), { seed: 11, glow: 0.9 }),
  'travel-hammer': flying('hammer', P.thunder, STEEL, { spin: true, wake: 0 }),
  'travel-ice-arrow': flying('arrow', P.ice, tint(0.4, 0.85, 1), { seed: 12, glow: 1 }),
  'travel-ice-spear': flying('spear', P.ice, tint(0.4, 0.85, 1), { seed: 13, glow: 1 }),
  'travel-purple-orb-1': (frame, t) => {
    comet(frame, P.purple, t, { seed: 21, head: 0.5, halfWidth: 0.8 });
    orb(frame, P.purple, t, { seed: 3, size: 0.5 });
  },
  'travel-purple-orb-2': globe(P.purple, { seed: 4, veins: 1.8 }),
  'travel-purple-orb-3': globe(P.purple, { seed: 5, veins: 3.4 }),
  'travel-purple-shield': flying('shield', P.purple, tint(0.7, 0.4, 1), { seed: 14 }),
  'travel-purple-spear': flying('spear', P.purple, tint(0.75, 0.45, 1), { seed: 15, glow: 1 }),
  'travel-red-orb-1': (frame, t) => {
    comet(frame, P.red, t, { seed: 22, head: 0.56, halfWidth: 0.85 });
    // The ball has a radius of 0.5, so its edge stays 0.18 away from the right side of the frame.
    // The halo reaches further.
    orb(frame, P.red, t, { seed: 6, size: 0.5, x: frame.half[0] - 0.68 });
  },
  'travel-red-spear': flying('spear', P.red, tint(1, 0.3, 0.3), { seed: 16, glow: 1 }),
  'travel-thunder-dagger': flying('dagger', P.thunder, STEEL, { seed: 17, glow: 1 }),
  'travel-thunder-orb-1': globe(P.thunder, { seed: 7 }),
  'travel-thunder-orb-2': globe(P.ice, { seed: 8, veins: 3 }),
  'travel-thunder-spear': flying('spear', P.thunder, tint(0.5, 0.7, 1), { seed: 18, glow: 1 }),
};
