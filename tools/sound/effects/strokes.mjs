/*
 * Composes sound effects from layers. `draw` makes samples from a function of time and index,
 * `filtered` limits their frequencies, `shaped` and `scaled` set the volume, and `later` and
 * `summed` arrange the layers. Some effects are layers of others: `thunder` uses `spark`, and
 * `slash` uses `whoosh`, `steel` and `thud`. Generators from `noise` keep their place between
 * calls, so adding, removing or reordering calls changes what comes after them.
 */
import { draw, driven, filtered, later, line, scaled, shaped, summed } from '../engine/shape.mjs';
import { RATE, noise } from '../engine/track.mjs';
import { bell, choir, drum } from '../engine/voices.mjs';

const TAU = Math.PI * 2;

// Building blocks for the sounds of skills. Times are in seconds, frequencies in hertz.

/** A rush of air. Its pitch changes from `from` to `to`. It is loudest at `top`, from 0 (start) to 1 (end). */
export const whoosh = ({
  length = 0.4,
  from = 400,
  to = 1800,
  top = 0.7,
  ring = 0.3,
  seed = 1,
  sharp = 1,
} = {}) =>
  shaped(
    filtered(draw(length, noise(seed)), 'band', (t) => from * (to / from) ** (t / length), ring),
    line(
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
  driven(drum(pitch, length, { snap: crack, drop: 2.2, seed }), 1.8);

/** An explosion, followed by falling stones. */
export const boom = ({ pitch = 52, length = 1.1, bright = 3200, seed = 3 } = {}) =>
  summed(
    driven(drum(pitch, length, { snap: 0.5, drop: 3, seed }), 2.4),
    scaled(
      shaped(
        filtered(draw(length, noise(seed + 1)), 'low', (t) => 180 + bright * Math.exp(-t * 6), 0.1),
        (t) => Math.exp(-t * 4.2) * Math.min(1, (length - t) * 12),
      ),
      1.1,
    ),
  );

/** Flames with sparks. */
export function fire({ length = 0.9, bright = 1400, rise = 0.06, seed = 4 } = {}) {
  const hiss = noise(seed);
  // Noise below 14 hertz drifts slowly but has little strength left, so it is multiplied by 9
  // where it changes the volume of the roar.
  const waver = filtered(draw(length, noise(seed + 7)), 'low', 14, 0);
  // The band starts at 1.1 times `bright` and sinks towards half of it: with 1400, it goes from
  // 1540 to about 839 hertz after 0.9 seconds.
  const roar = filtered(draw(length, hiss), 'band', (t) => bright * (0.5 + 0.6 * Math.exp(-t * 2)), 0.05);
  let spark = 0;
  return draw(length, (t, i) => {
    // Each sample takes two values from `hiss`, one here and one in the result, even while `spark`
    // is almost 0. Skipping the second would shift all later sparks.
    if (hiss() > 0.9992) spark = 1;
    spark *= 0.992;
    return (
      (roar[i] * (1 + waver[i] * 9) + spark * hiss() * 0.5) *
      Math.min(1, t / rise) *
      Math.min(1, ((length - t) / length) * 1.7)
    );
  });
}

/** Breaking ice or glass: many small bells with random pitches. */
export function shatter({ length = 0.7, pitch = 2400, pieces = 16, seed = 5, spread = 0.3 } = {}) {
  const roll = noise(seed);
  return summed(
    ...Array.from({ length: pieces }, (_, i) => {
      // Each bell takes its pitch first and its delay second. Noise of 0.5 gives 2400 * 2 ** 0.45,
      // about 3280 hertz.
      const f = pitch * 2 ** (roll() * 0.9);
      // `i / pieces` is 0 for the first bell, which therefore marks the moment of breaking
      // together with the burst of noise below.
      return later(
        scaled(
          draw(0.28, (t) => Math.sin(TAU * f * t) * Math.exp(-t * 22) * Math.min(1, (0.28 - t) * 40)),
          0.4 - (i / pieces) * 0.25,
        ),
        Math.abs(roll()) * spread * (i / pieces),
      );
    }),
    scaled(
      filtered(
        shaped(draw(length, roll), (t) => Math.exp(-t * 24)),
        'high',
        3000,
      ),
      0.8,
    ),
  );
}

/** Electricity: a buzz with random gaps. */
export function spark({ length = 0.5, pitch = 90, rough = 0.7, seed = 6 } = {}) {
  const roll = noise(seed);
  let [level, phase, jump] = [1, 0, 1];
  const sound = draw(length, (t, i) => {
    if (i % 260 === 0) {
      // With `rough` at 0.7 the limit is -0.42: noise above it gives full volume, and the rest
      // drops to 8%. A larger `rough` lowers the limit, so quiet blocks become rarer.
      level = roll() > -rough * 0.6 ? 1 : 0.08;
      jump = 1 + roll() * 0.5;
    }
    // The pitch changes with `jump`, so the phase is summed in steps of one sample. 1 stands for a
    // full wave.
    phase += (pitch * jump) / RATE;
    // `Math.sign` turns the sine into a square wave, which is rich in overtones. The weights 0.35
    // and 0.65 add up to 1, so the sum stays within `level` if the noise stays between -1 and 1.
    return (Math.sign(Math.sin(TAU * phase)) * 0.35 + roll() * 0.65) * level;
  });
  // The first filter weakens the base tone, which lies far below 700 hertz, and leaves mainly its
  // overtones and the noise.
  return shaped(
    filtered(filtered(sound, 'high', 700, 0.2), 'low', 9000, 0),
    line(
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
  const waver = filtered(draw(length, noise(seed + 3)), 'low', 9, 0);
  // The crack and the buzz share `seed`, while the rumble takes `seed + 1`, so it does not repeat
  // the noise of the crack.
  return summed(
    scaled(
      shaped(draw(0.12, noise(seed)), (t) => Math.exp(-t * 42)),
      1.2,
    ),
    scaled(spark({ length: 0.3, pitch: 60, seed }), 0.6),
    shaped(
      filtered(draw(length, noise(seed + 1)), 'low', (t) => 120 + 1500 * Math.exp(-t * 7), 0.1),
      (t) => (1.5 + waver[Math.floor(t * RATE)] * 14) * Math.exp(-t * 2.6) * Math.min(1, (length - t) * 8),
    ),
  );
};

/** The ringing of a metal blade. */
export const steel = ({ length = 0.6, pitch = 1900, seed = 8, drag = 0 } = {}) =>
  summed(
    ...[1, 1.47, 2.09, 2.56, 3.39].map((ratio, i) =>
      scaled(
        draw(
          length,
          (t) =>
            Math.sin(TAU * pitch * ratio * t) * Math.exp(-t * (9 + i * 4)) * Math.min(1, (length - t) * 20),
        ),
        0.3 / (1 + i * 0.5),
      ),
    ),
    scaled(
      shaped(
        filtered(draw(0.2 + drag, noise(seed)), 'band', 4200, 0.2),
        line(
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

/** A cut with a blade. `wet` adds a splash. */
export const slash = ({ at = 0.1, pitch = 2100, seed = 9, wet = 0 } = {}) =>
  summed(
    whoosh({ length: at + 0.14, from: 900, to: 5200, top: 0.72, seed }),
    later(scaled(steel({ length: 0.32, pitch, seed }), wet ? 0.25 : 0.6), at),
    later(scaled(thud({ pitch: 110, length: 0.22, crack: 0.9, seed }), 0.7), at + 0.01),
    wet ? later(splash({ length: 0.25, seed }), at + 0.01) : new Float32Array(1),
  );

/** Bubbles with rising pitch. */
export function splash({ length = 0.4, pitch = 420, drops = 14, seed = 10 } = {}) {
  // The bubbles take their values before the wash of noise does, so `drops` also affects the wash.
  const roll = noise(seed);
  return summed(
    ...Array.from({ length: drops }, () => {
      const f = pitch * 2 ** (roll() * 1.1);
      // The factor `1 + t * 8` inside the sine raises the frequency to `f * (1 + 16 * t)`, which
      // is about 2.1 times `f` when the bubble ends at 0.07 seconds.
      return later(
        draw(
          0.07,
          (t) =>
            Math.sin(TAU * f * t * (1 + t * 8)) * Math.exp(-t * 40) * Math.min(1, (0.07 - t) * 200) * 0.4,
        ),
        Math.abs(roll()) * length * 0.8,
      );
    }),
    shaped(
      filtered(draw(length, roll), 'low', 1500, 0.1),
      (t) => Math.exp(-t * 12) * Math.min(1, (length - t) * 30),
    ),
  );
}

/** A magic hum. `slide` is the ratio between the last and the first pitch. */
export const hum = ({ length = 0.6, pitch = 300, slide = 1.5, beat = 14, depth = 0.4, seed = 11 } = {}) => {
  let phase = 0;
  const air = noise(seed);
  return draw(length, (t) => {
    // Halfway through, a slide of 1.5 gives 300 * 1.5 ** 0.5, about 367 hertz. The phase is summed
    // because `pitch * t` would be wrong for a pitch that changes.
    phase += (pitch * slide ** (t / length)) / RATE;
    const level = Math.min(1, t * 30) * Math.min(1, ((length - t) / length) * 2.2);
    // The overtones 2.01 and 3.98 are slightly off whole numbers, so they drift against the base
    // tone and the hum seems to move. The beat swings between `1 - 2 * depth` and 1, that is 0.2
    // and 1 for a depth of 0.4. Above 0.5 it passes below 0, which turns the wave over and adds a
    // weak extra pulse.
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
  summed(...keys.map((key, i) => later(scaled(bell(key, length, { odd }), 0.7), i * step)));

/** A short choir, for holy or cursed magic. */
export const voices = ({ keys = [62, 69], length = 0.7, rise = 0.15 } = {}) =>
  summed(...keys.map((key) => choir(key, length, { rise, fall: 0.5 })));
