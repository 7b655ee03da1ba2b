// Noise for flames and other patterns. It can repeat, so that looped animations have no visible jump.

const table = new Float32Array(65536);
let a = 12345;
for (let i = 0; i < table.length; i++) {
  a = (Math.imul(a, 1664525) + 1013904223) >>> 0;
  table[i] = a / 4294967296;
}
const at = (x, y, seed) => table[(x * 7919 + y * 104729 + seed * 15731) & 65535];

/** Returns smooth noise from 0 to 1. It repeats after `periodX` and `periodY` units, or never if these are 0. */
export function noise(x, y, seed = 0, periodX = 0, periodY = 0) {
  const [i, j] = [Math.floor(x), Math.floor(y)];
  let [u, v] = [x - i, y - j];
  u = u * u * (3 - 2 * u);
  v = v * v * (3 - 2 * v);
  const [x0, x1] = periodX
    ? [((i % periodX) + periodX) % periodX, (((i + 1) % periodX) + periodX) % periodX]
    : [i, i + 1];
  const [y0, y1] = periodY
    ? [((j % periodY) + periodY) % periodY, (((j + 1) % periodY) + periodY) % periodY]
    : [j, j + 1];
  const top = at(x0, y0, seed) * (1 - u) + at(x1, y0, seed) * u;
  return top * (1 - v) + (at(x0, y1, seed) * (1 - u) + at(x1, y1, seed) * u) * v;
}

/** Mixes three layers of noise, from coarse to fine. */
export const cloud = (x, y, seed = 0, periodX = 0, periodY = 0) =>
  noise(x, y, seed, periodX, periodY) * 0.55 +
  noise(x * 2, y * 2, seed + 1, periodX * 2, periodY * 2) * 0.29 +
  noise(x * 4, y * 4, seed + 2, periodX * 4, periodY * 4) * 0.16;

export function createRandom(seed) {
  let s = (seed * 2654435761) >>> 0 || 7;
  const random = () => {
    s = (s + 0x6d2b79f5) | 0;
    let t = Math.imul(s ^ (s >>> 15), 1 | s);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  random.between = (from, to) => from + random() * (to - from);
  return random;
}

export const clamp = (x, low = 0, high = 1) => (x < low ? low : x > high ? high : x);
export function smooth(from, to, x) {
  const t = clamp((x - from) / (to - from));
  return t * t * (3 - 2 * t);
}
export const easeOut = (t, power = 3) => 1 - (1 - clamp(t)) ** power;
export const mix = (a, b, t) => a + (b - a) * t;
