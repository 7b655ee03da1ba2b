import { SAMPLE_RATE, seconds } from './track.mjs';

/**
 * Returns a function that interpolates between points of [time, value]. If `curve` is above 1, falling values fall
 * faster at first.
 */
export function interpolate(points, curve = 1) {
  let k = 0;
  return (t) => {
    if (t < points[k][0]) k = 0;
    while (k + 1 < points.length && t >= points[k + 1][0]) k++;
    const [a, b] = [points[k], points[k + 1]];
    if (!b) return a[1];
    const x = (t - a[0]) / (b[0] - a[0]);
    return a[1] + (b[1] - a[1]) * (b[1] < a[1] ? 1 - (1 - x) ** curve : x);
  };
}

/** Creates a sound. `sample(time, index)` returns one sample, a number from -1 to 1. */
export function createSound(length, sample) {
  const out = new Float32Array(seconds(length));
  for (let i = 0; i < out.length; i++) out[i] = sample(i / SAMPLE_RATE, i);
  return out;
}

/** Changes the volume of a sound over time. */
export function applyGainCurve(sound, gain) {
  for (let i = 0; i < sound.length; i++) sound[i] *= gain(i / SAMPLE_RATE);
  return sound;
}

/**
 * Filters a sound. `kind` is 'low', 'band' or 'high'. `cutoff` is a frequency or a function of time. `ring` is the
 * resonance, from 0 to 1.
 */
export function filter(sound, kind, cutoff, ring = 0.1) {
  const at = typeof cutoff === 'function' ? cutoff : () => cutoff;
  const damp = 2 * (1 - Math.min(ring, 0.97));
  let [first, second, g] = [0, 0, 0];
  const out = new Float32Array(sound.length);
  for (let i = 0; i < sound.length; i++) {
    if (i % 16 === 0)
      g = Math.tan((Math.PI * Math.min(Math.max(at(i / SAMPLE_RATE), 20), SAMPLE_RATE * 0.45)) / SAMPLE_RATE);
    const high = (sound[i] - (damp + g) * first - second) / (1 + g * (g + damp));
    const band = first + g * high;
    const low = second + g * band;
    first = band + g * high;
    second = low + g * band;
    out[i] = kind === 'low' ? low : kind === 'high' ? high : band * damp;
  }
  return out;
}

export function distort(sound, drive = 2) {
  const scale = 1 / Math.tanh(drive);
  return sound.map((v) => Math.tanh(v * drive) * scale);
}

export function mix(...sounds) {
  const out = new Float32Array(Math.max(...sounds.map((s) => s.length)));
  for (const sound of sounds) for (let i = 0; i < sound.length; i++) out[i] += sound[i];
  return out;
}

export const withGain = (sound, gain) => sound.map((v) => v * gain);

/** Adds silence before a sound. */
export function delay(sound, time) {
  const out = new Float32Array(seconds(time) + sound.length);
  out.set(sound, seconds(time));
  return out;
}
