/*
 * Synthesizes instruments as mono arrays of samples, mostly from a MIDI key and a length in
 * seconds. Strings and brass add up detuned sawtooth waves and send them through a low-pass filter
 * that opens with the volume, and the choir filters the strings again. Flute, bell and drum are
 * built from sine waves, pluck and hiss from noise. Random values come from seeded generators, so
 * equal arguments give equal sounds. Some voices return more than `length`, because their fall is
 * added to it.
 */
import { createSound, filter, interpolate, applyGainCurve, mix } from './shape.mjs';
import { SAMPLE_RATE, createNoise, pitch, seconds } from './track.mjs';

const TAU = Math.PI * 2;

/** A sawtooth wave without aliasing. */
function saw(length, frequency, phase = 0) {
  const out = new Float32Array(seconds(length));
  let p = phase;
  for (let i = 0; i < out.length; i++) {
    const step = (typeof frequency === 'function' ? frequency(i / SAMPLE_RATE) : frequency) / SAMPLE_RATE;
    let v = 2 * p - 1;
    // The wave jumps from 1 to -1 when `p` wraps, and a hard jump would cause aliasing. So the
    // samples within one step of the jump are bent toward 0. With a step of 0.01 and `p` at 0.005,
    // `x` is 0.5 and `v` changes from -0.99 to -0.74.
    if (p < step) {
      const x = p / step;
      v -= x + x - x * x - 1;
    } else if (p > 1 - step) {
      const x = (p - 1) / step;
      v -= x * x + x + x + 1;
    }
    out[i] = v;
    p += step;
    // Subtracting 1 instead of setting 0 keeps the fraction, so the pitch stays exact.
    if (p >= 1) p -= 1;
  }
  return out;
}

/** A plucked string: a short noise repeats and becomes duller each time. */
export function pluck(key, length = 3, { soft = 0.5, hold = 0.9985, seed = key } = {}) {
  const f = pitch(key);
  // Each repetition in the loop below takes 1.5 samples longer than `period`.
  const period = SAMPLE_RATE / f - 1.5;
  const size = Math.floor(period);
  // The buffer can only have a whole number of samples, so the fraction is made up by
  // interpolation. For key 69, `period` is 98.73: the buffer has 99 samples, `part` adds 0.73 and
  // the averaging below 0.5, together the 100.23 samples of 440 Hz.
  const part = period - size;
  const hiss = createNoise(seed + 17);
  let wave = Float32Array.from({ length: size + 1 }, hiss);
  wave = filter(wave, 'low', Math.min(9000, f * (14 - soft * 10)), 0);
  const out = new Float32Array(seconds(length));
  // High notes repeat more often per second, so they lose less per repetition. This factor alone
  // leaves about 52% after one second at any pitch with the default `hold`.
  const loss = hold ** (440 / f);
  let [before, last] = [0, 0];
  for (let i = 0; i < out.length; i++) {
    const k = i % (size + 1);
    const read = wave[k] * (1 - part) + before * part;
    // This must happen before `wave[k]` is overwritten, because the next interpolation needs the
    // old value.
    before = wave[k];
    const v = (read + last) * 0.5 * loss;
    last = read;
    wave[k] = v;
    out[i] = v;
  }
  return applyGainCurve(
    out,
    interpolate([
      [0, 0],
      [0.002, 1],
      [length - 0.08, 1],
      [length, 0],
    ]),
  );
}

/** A group of string instruments that are slightly out of tune with each other. */
export function strings(key, length, { rise = 0.5, fall = 0.9, bright = 5, players = 4, seed = key } = {}) {
  const f = pitch(key);
  const all = length + fall;
  const spread = createNoise(seed);
  const section = Array.from({ length: players }, () => {
    const [detune, rate, depth, start] = [
      1 + spread() * 0.0032,
      5 + spread(),
      0.0022 + spread() * 0.001,
      Math.abs(spread()),
    ];
    return saw(
      all,
      (t) => f * detune * (1 + depth * Math.min(1, t * 1.6) * Math.sin(TAU * rate * t + start * 6)),
      start,
    );
  });
  // The times must ascend, so `rise` has to be shorter than `length`.
  const swell = interpolate([
    [0, 0],
    [rise, 1],
    [length, 0.85],
    [all, 0],
  ]);
  // The filter opens with the swell. For key 69 with the default `bright`, the cutoff goes from
  // 796 Hz in silence to 2996 Hz at the peak.
  const sound = filter(mix(...section), 'low', (t) => f * (1.4 + bright * swell(t) ** 1.5) + 180, 0.05);
  return applyGainCurve(sound, (t) => (swell(t) * 0.5) / players ** 0.6);
}

/** A wooden flute. Its pitch slides from the note `from` to `key`. */
export function flute(key, length, { from = key, seed = key, breath = 0.06 } = {}) {
  const f = pitch(key);
  const start = pitch(from);
  const air = createNoise(seed + 5);
  const hiss = filter(createSound(length + 0.2, air), 'band', f * 2, 0.6);
  const shape = interpolate([
    [0, 0],
    [0.07, 0.9],
    [0.25, 1],
    [Math.max(length - 0.05, 0.3), 0.8],
    [length + 0.2, 0],
  ]);
  // The phase is summed up sample by sample because the pitch changes. Multiplying the current
  // frequency by the time would distort the glide and the vibrato.
  let phase = 0;
  return createSound(length + 0.2, (t, i) => {
    const glide = start + (f - start) * Math.min(1, t / 0.06);
    // The vibrato starts after 0.3 seconds and is complete at about 0.75, so short notes stay
    // straight.
    const sway = Math.max(0, Math.min(1, (t - 0.3) * 2.2));
    phase += (TAU * glide * (1 + 0.0045 * sway * Math.sin(TAU * 5.1 * t))) / SAMPLE_RATE;
    const level = shape(t) * (1 + 0.08 * sway * Math.sin(TAU * 5.1 * t));
    return (
      level *
      (Math.sin(phase) +
        0.22 * level * Math.sin(2 * phase) +
        0.1 * level * Math.sin(3 * phase) +
        breath * hiss[i] * (1.6 - Math.min(1, t * 4)))
    );
  });
}

/** Voices that sing an open vowel. */
export function choir(key, length, { rise = 0.8, fall = 1.2, seed = key } = {}) {
  const source = strings(key, length, { rise, fall, bright: 14, players: 5, seed: seed + 3 });
  const vowel = [
    [620, 0.9, 1],
    [1080, 0.92, 0.55],
    [2500, 0.93, 0.18],
  ];
  // The three bands stay at the same frequencies for every key, as the resonances of a mouth do.
  // That makes the vowel recognizable.
  return mix(...vowel.map(([f, ring, gain]) => filter(source, 'band', f, ring).map((v) => v * gain * 2.2)));
}

/** Brass instruments. Loud notes sound brighter. */
export function brass(key, length, { rise = 0.06, fall = 0.25, force = 1, seed = key } = {}) {
  const f = pitch(key);
  const spread = createNoise(seed + 9);
  const section = [0, 1, 2].map(() => {
    const detune = 1 + spread() * 0.0025;
    return saw(length + fall, (t) => f * detune * (1 - 0.02 * Math.exp(-t * 26)), Math.abs(spread()));
  });
  // `Math.max` keeps the times in ascending order for short notes. With a length of 0.16 and a
  // rise of 0.06, the fall starts at 0.26.
  const push = interpolate([
    [0, 0],
    [rise, 1],
    [rise + 0.18, 0.78],
    [Math.max(length, rise + 0.2), 0.72],
    [Math.max(length, rise + 0.2) + fall, 0],
  ]);
  return applyGainCurve(
    filter(mix(...section), 'low', (t) => f * (1 + 7 * force * push(t) ** 2) + 120, 0.12),
    (t) => push(t) * 0.34,
  );
}

/** A bell. `odd` makes it sound less harmonic. */
export function bell(key, length = 3, { odd = 1, bright = 1 } = {}) {
  const f = pitch(key);
  // Each row is [ratio, gain, fade]. Higher partials fade faster, and the fade is relative to
  // `length`, so a shorter bell also decays faster.
  const parts = [
    [1, 1, 1],
    [2 + 0.02 * odd, 0.5, 1.6],
    [3 + 0.11 * odd, 0.35, 2.4],
    [4.2 + 0.2 * odd, 0.22, 3.6],
    [6.8, 0.1 * bright, 6],
    [9.4, 0.06 * bright, 9],
  ];
  return createSound(
    length,
    (t) =>
      Math.min(1, t * 900) *
      Math.min(1, (length - t) * 8) *
      parts.reduce(
        (sum, [ratio, gain, fade]) =>
          sum + gain * Math.sin(TAU * f * ratio * t) * Math.exp((-fade * t * 3) / length),
        0,
      ) *
      0.4,
  );
}

/** A big drum. Its pitch falls after the hit. */
export function drum(frequency = 70, length = 0.9, { snap = 0.4, drop = 1.6, seed = 3 } = {}) {
  const click = filter(createSound(length, createNoise(seed)), 'low', 2600, 0.1);
  let phase = 0;
  return createSound(length, (t, i) => {
    // The pitch starts at 1 + `drop` times the frequency. With the defaults that is 182 Hz, which
    // falls to about 87 Hz after 0.05 seconds and approaches 70 Hz.
    phase += (TAU * frequency * (1 + drop * Math.exp(-t * 38))) / SAMPLE_RATE;
    return (
      Math.min(1, t * 1500) *
      (Math.sin(phase) * Math.exp((-t * 4.5) / length) +
        0.3 * Math.sin(phase * 1.59) * Math.exp((-t * 11) / length) +
        snap * click[i] * Math.exp(-t * 42)) *
      Math.min(1, (length - t) * 20)
    );
  });
}

/** Noise for snare drums, shakers and cymbals. */
export function hiss(length, { low = 3000, high = 12000, fade = 12, rise = 0.001, seed = 7, ring = 0 } = {}) {
  const sound = filter(filter(createSound(length, createNoise(seed)), 'high', low, ring), 'low', high, 0);
  // `rise` must be above 0, or the first sample becomes NaN. The last factor fades the final 1/30
  // second, so a hiss of 0.02 seconds starts at no more than 0.6.
  return applyGainCurve(
    sound,
    (t) => Math.min(1, t / rise) * Math.exp(-t * fade) * Math.min(1, (length - t) * 30),
  );
}
