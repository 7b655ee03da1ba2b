/*
 * Turns noise, drums, bells and sine waves into sound effects that are set through option objects
 * with defaults. `createSound` computes samples from a time and an index, `filter` and
 * `applyGainCurve` shape them, and `delay` and `mix` place the layers in time and add them up.
 * Larger effects reuse smaller ones, as `slash` does with `whoosh`, `steel` and `thud`. A noise
 * function moves on with each call, so the order of calls is part of the result.
 */
import {
  createSound,
  distort,
  filter,
  delay,
  interpolate,
  withGain,
  applyGainCurve,
  mix,
} from '../engine/shape.mjs';
import { SAMPLE_RATE, createNoise } from '../engine/track.mjs';
import { bell, choir, drum } from '../engine/voices.mjs';

const TAU = Math.PI * 2;

// Building blocks for the sounds of skills. Times are in seconds, frequencies in hertz.

/** A rush of air. Its pitch changes from `from` to `to`. It is loudest at `top`: 0 is the start, 1 the end. */
export const whoosh = ({
  length = 0.4,
  from = 400,
  to = 1800,
  top = 0.7,
  ring = 0.3,
  seed = 1,
  sharp = 1,
} = {}) =>
  applyGainCurve(
    filter(createSound(length, createNoise(seed)), 'band', (t) => from * (to / from) ** (t / length), ring),
    interpolate(
      [
        [0, 0.12],
        [length * top, 1],
        [length, 0],
      ],
      sharp,
    ),
  );

/** A hit: a low tone and a crack. */
export const thud = ({ pitch = 75, length = 0.5, crack = 0.6, seed = 2 } = {}) =>
  distort(drum(pitch, length, { snap: crack, drop: 2.2, seed }), 1.8);

/** An explosion, followed by falling stones. */
export const boom = ({ pitch = 52, length = 1.1, bright = 3200, seed = 3 } = {}) =>
  mix(
    distort(drum(pitch, length, { snap: 0.5, drop: 3, seed }), 2.4),
    withGain(
      applyGainCurve(
        filter(
          createSound(length, createNoise(seed + 1)),
          'low',
          (t) => 180 + bright * Math.exp(-t * 6),
          0.1,
        ),
        (t) => Math.exp(-t * 4.2) * Math.min(1, (length - t) * 12),
      ),
      1.1,
    ),
  );

/**
 * Flames: filtered noise with a wavering loudness, and short crackles on top. `roar` uses up its
 * share of `hiss` before the final pass goes on with the same noise, so an extra call anywhere
 * changes the sparks that follow. `rise` must be above 0, because 0 / 0 at the start would give
 * NaN.
 */
export function fire({ length = 0.9, bright = 1400, rise = 0.06, seed = 4 } = {}) {
  const hiss = createNoise(seed);
  const waver = filter(createSound(length, createNoise(seed + 7)), 'low', 14, 0);
  const roar = filter(
    createSound(length, hiss),
    'band',
    (t) => bright * (0.5 + 0.6 * Math.exp(-t * 2)),
    0.05,
  );
  // Level of the current crackle, kept from one sample to the next. It jumps to 1 and then halves
  // about every 87 samples, as 0.992 ** 87 is about 0.5.
  let spark = 0;
  return createSound(length, (t, i) => {
    if (hiss() > 0.9992) spark = 1;
    spark *= 0.992;
    // The last factor stays at 1 for the first 41% of the sound and then falls to 0: with a length
    // of 0.9, the fade starts at about 0.37 seconds.
    return (
      (roar[i] * (1 + waver[i] * 9) + spark * hiss() * 0.5) *
      Math.min(1, t / rise) *
      Math.min(1, ((length - t) / length) * 1.7)
    );
  });
}

/** Breaking ice or glass: many small bells with random pitches. */
export function shatter({ length = 0.7, pitch = 2400, pieces = 16, seed = 5, spread = 0.3 } = {}) {
  // One noise source serves the pitches, the delays and the final burst, so another value of
  // `pieces` also changes the burst.
  const random = createNoise(seed);
  return mix(
    ...Array.from({ length: pieces }, (_, i) => {
      const f = pitch * 2 ** (random() * 0.9);
      // Later bells are quieter and their random delays are stretched: of 16 pieces, bell 8 has a
      // gain of 0.4 - 0.125 = 0.275 and half of `spread`, while bell 0 starts at once.
      return delay(
        withGain(
          createSound(0.28, (t) => Math.sin(TAU * f * t) * Math.exp(-t * 22) * Math.min(1, (0.28 - t) * 40)),
          0.4 - (i / pieces) * 0.25,
        ),
        Math.abs(random()) * spread * (i / pieces),
      );
    }),
    withGain(
      filter(
        applyGainCurve(createSound(length, random), (t) => Math.exp(-t * 24)),
        'high',
        3000,
      ),
      0.8,
    ),
  );
}

/** Electricity: a buzz with random gaps. */
export function spark({ length = 0.5, pitch = 90, rough = 0.7, seed = 6 } = {}) {
  const random = createNoise(seed);
  let [level, phase, jump] = [1, 0, 1];
  const sound = createSound(length, (t, i) => {
    // A new block starts every 260 samples. Sample 0 starts one too, so the first values of
    // `level` and `jump` are replaced before they are used.
    if (i % 260 === 0) {
      level = random() > -rough * 0.6 ? 1 : 0.08;
      jump = 1 + random() * 0.5;
    }
    // Adding up the phase keeps the wave unbroken when `jump` changes. Computed from `t`, it would
    // leap at each new block.
    phase += (pitch * jump) / SAMPLE_RATE;
    return (Math.sign(Math.sin(TAU * phase)) * 0.35 + random() * 0.65) * level;
  });
  return applyGainCurve(
    filter(filter(sound, 'high', 700, 0.2), 'low', 9000, 0),
    interpolate(
      [
        [0, 1],
        [length * 0.3, 0.8],
        [length, 0],
      ],
      1.6,
    ),
  );
}

/** Nearby thunder: a crack, then a rumble. */
export const thunder = ({ length = 1.3, seed = 7 } = {}) => {
  // A slow wobble for the rumble. It needs the full `length`, since the curve below reads it at
  // each moment and a missing sample would give NaN.
  const waver = filter(createSound(length, createNoise(seed + 3)), 'low', 9, 0);
  return mix(
    withGain(
      applyGainCurve(createSound(0.12, createNoise(seed)), (t) => Math.exp(-t * 42)),
      1.2,
    ),
    withGain(spark({ length: 0.3, pitch: 60, seed }), 0.6),
    applyGainCurve(
      filter(createSound(length, createNoise(seed + 1)), 'low', (t) => 120 + 1500 * Math.exp(-t * 7), 0.1),
      (t) =>
        (1.5 + waver[Math.floor(t * SAMPLE_RATE)] * 14) * Math.exp(-t * 2.6) * Math.min(1, (length - t) * 8),
    ),
  );
};

/** The ringing of a metal blade. */
export const steel = ({ length = 0.6, pitch = 1900, seed = 8, drag = 0 } = {}) =>
  mix(
    ...[1, 1.47, 2.09, 2.56, 3.39].map((ratio, i) =>
      withGain(
        createSound(
          length,
          (t) =>
            Math.sin(TAU * pitch * ratio * t) * Math.exp(-t * (9 + i * 4)) * Math.min(1, (length - t) * 20),
        ),
        0.3 / (1 + i * 0.5),
      ),
    ),
    withGain(
      applyGainCurve(
        filter(createSound(0.2 + drag, createNoise(seed)), 'band', 4200, 0.2),
        interpolate(
          [
            [0, 1],
            [0.02, 0.7],
            [0.2 + drag, 0],
          ],
          2,
        ),
      ),
      0.9,
    ),
  );

/**
 * A cut with a blade that lands `at` seconds after the start. The steel rings at that moment, and
 * the thud follows 0.01 seconds later. With `wet`, the steel drops from 0.6 to 0.25 so that the
 * splash stands out. Without it, one silent sample takes the place of the splash, so `mix` still
 * gets a sound.
 */
export const slash = ({ at = 0.1, pitch = 2100, seed = 9, wet = 0 } = {}) =>
  mix(
    whoosh({ length: at + 0.14, from: 900, to: 5200, top: 0.72, seed }),
    delay(withGain(steel({ length: 0.32, pitch, seed }), wet ? 0.25 : 0.6), at),
    delay(withGain(thud({ pitch: 110, length: 0.22, crack: 0.9, seed }), 0.7), at + 0.01),
    wet ? delay(splash({ length: 0.25, seed }), at + 0.01) : new Float32Array(1),
  );

/** Splashing water: bubbles with rising pitch. */
export function splash({ length = 0.4, pitch = 420, drops = 14, seed = 10 } = {}) {
  const random = createNoise(seed);
  return mix(
    ...Array.from({ length: drops }, () => {
      // Noise of 1 gives about 2.14 times `pitch` and noise of -1 divides it by 2.14, so 420 can
      // become 900 or 196 hertz.
      const f = pitch * 2 ** (random() * 1.1);
      return delay(
        createSound(
          0.07,
          (t) =>
            Math.sin(TAU * f * t * (1 + t * 8)) * Math.exp(-t * 40) * Math.min(1, (0.07 - t) * 200) * 0.4,
        ),
        Math.abs(random()) * length * 0.8,
      );
    }),
    applyGainCurve(
      filter(createSound(length, random), 'low', 1500, 0.1),
      (t) => Math.exp(-t * 12) * Math.min(1, (length - t) * 30),
    ),
  );
}

/** A magic hum. `slide` is the ratio between the last and the first pitch. */
export const hum = ({ length = 0.6, pitch = 300, slide = 1.5, beat = 14, depth = 0.4, seed = 11 } = {}) => {
  let phase = 0;
  const air = createNoise(seed);
  return createSound(length, (t) => {
    phase += (pitch * slide ** (t / length)) / SAMPLE_RATE;
    // Fades in over 1/30 of a second, which avoids a click, and fades out over the last 45% of the
    // length.
    const level = Math.min(1, t * 30) * Math.min(1, ((length - t) / length) * 2.2);
    return (
      level *
      (Math.sin(TAU * phase) +
        0.5 * Math.sin(TAU * phase * 2.01) +
        0.25 * Math.sin(TAU * phase * 3.98) +
        air() * 0.05) *
      (1 - depth + depth * Math.sin(TAU * beat * t)) *
      0.5
    );
  });
};

/** Small bells, one after the other. */
export const chimes = ({ keys = [74, 78, 81, 86], step = 0.06, length = 1.1, odd = 0.3 } = {}) =>
  mix(...keys.map((key, i) => delay(withGain(bell(key, length, { odd }), 0.7), i * step)));

/** A short choir, for holy or cursed magic. */
export const voices = ({ keys = [62, 69], length = 0.7, rise = 0.15 } = {}) =>
  mix(...keys.map((key) => choir(key, length, { rise, fall: 0.5 })));
