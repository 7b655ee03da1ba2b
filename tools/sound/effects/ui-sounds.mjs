/*
 * Describes each interface sound as a function that returns a mono array of samples at the common
 * sample rate. Voices and noise are shaped first, then placed in time with `delay` and added with
 * `mix`, whose result is as long as its longest part. make.mjs calls these functions, adds echo
 * and sets the final loudness, so the gains here matter only relative to each other within one
 * sound. Noise comes from fixed seeds, so a repeated call gives the same samples.
 */
import { createSound, filter, delay, interpolate, withGain, applyGainCurve, mix } from '../engine/shape.mjs';
import { createNoise, pitch } from '../engine/track.mjs';
import { bell, brass, choir, drum, hiss, pluck, strings } from '../engine/voices.mjs';

const TAU = Math.PI * 2;
const tick = (f, length = 0.05) =>
  createSound(
    length,
    (t) => Math.sin(TAU * f * t * (1 - t * 2)) * Math.exp(-t * 90) * Math.min(1, (length - t) * 200),
  );
/**
 * The overtone at 2.7 times the frequency is not harmonic, which keeps the hit from sounding like
 * a clear note. For 520 it lies at 1404 Hz. The noise lasts only 20 ms and forms the attack.
 */
const wood = (f) =>
  mix(tick(f, 0.06), withGain(tick(f * 2.7, 0.04), 0.4), withGain(hiss(0.02, { low: 2500, fade: 260 }), 0.5));
const notes = (make, keys, step) => mix(...keys.map((key, i) => delay(make(key, i), i * step)));

/**
 * The sounds of menus and battle results, by file name. Keep them short and without silence at the start, because most
 * of them follow a tap.
 */
export const UI_SOUNDS = {
  // The drum lasts 0.12 seconds and `wood` 0.06, so the second half of the sound is drum alone.
  button: () => mix(wood(520), withGain(drum(150, 0.12, { snap: 0.2 }), 0.35)),
  click: () => wood(880),
  'click-tab': () => mix(wood(690), withGain(delay(wood(1040), 0.035), 0.5)),
  'open-dialog': () =>
    mix(
      withGain(drum(110, 0.22, { snap: 0.15 }), 0.5),
      applyGainCurve(
        filter(
          createSound(0.34, createNoise(4)),
          'band',
          interpolate([
            [0, 500],
            [0.2, 2600],
            [0.34, 3200],
          ]),
          0.3,
        ),
        interpolate([
          [0, 0.25],
          [0.05, 0.55],
          [0.34, 0],
        ]),
      ),
      withGain(
        notes((key) => pluck(key, 0.8, { soft: 0.3 }), [74, 81], 0.05),
        0.55,
      ),
    ),
  'page-transition': () =>
    applyGainCurve(
      filter(
        createSound(0.3, createNoise(9)),
        'band',
        interpolate([
          [0, 900],
          [0.12, 2400],
          [0.3, 700],
        ]),
        0.15,
      ),
      interpolate(
        [
          [0, 0.35],
          [0.08, 1],
          [0.3, 0],
        ],
        2,
      ),
    ),
  // The second bell starts at 0.07 and lasts 0.9 seconds, so the whole sound takes 0.97 seconds.
  toast: () => notes((key) => withGain(bell(key, 0.9, { odd: 0.2 }), 0.8), [81, 86], 0.07),
  // Five bells start within 0.22 seconds, while nine quiet, higher ones start between 0.04 and
  // 0.4. Because 5 and 9 share no divisor, `(i * 5) % 9` repeats no key. Another count needs a
  // matching modulus and a multiplier that shares no divisor with it.
  rewards: () =>
    mix(
      notes((key, i) => withGain(bell(key, 1.3, { odd: 0.4 }), 0.7 + i * 0.08), [74, 78, 81, 86, 90], 0.055),
      ...Array.from({ length: 9 }, (_, i) =>
        delay(withGain(bell(98 + ((i * 5) % 9), 0.3, { odd: 3 }), 0.25), 0.04 + i * 0.045),
      ),
    ),
  // The band of noise rises from 400 Hz to 4250 Hz in 0.55 seconds. The final chord enters at
  // 0.36, after the last pluck at 0.28 and shortly before the noise is loudest at 0.45.
  upgrade: () =>
    mix(
      applyGainCurve(
        filter(createSound(0.55, createNoise(6)), 'band', (t) => 400 + t * 7000, 0.4),
        interpolate([
          [0, 0.1],
          [0.45, 0.6],
          [0.55, 0],
        ]),
      ),
      notes((key) => pluck(key, 1.1, { soft: 0.2 }), [62, 66, 69, 74, 78], 0.07),
      delay(
        mix(
          bell(86, 1.6, { odd: 0.3 }),
          withGain(bell(93, 1.4, { odd: 0.5 }), 0.5),
          withGain(drum(90, 0.6), 0.7),
        ),
        0.36,
      ),
    ),
  // The brass adds its `fall` of 0.5 seconds to each length, so the short notes overlap and the
  // chord ends at 0.51 + 1.5 + 0.5 = 2.51 seconds.
  win: () =>
    mix(
      ...[
        [62, 0, 0.16],
        [66, 0.17, 0.16],
        [69, 0.34, 0.16],
        [74, 0.51, 1.5],
        [69, 0.51, 1.5],
        [66, 0.51, 1.5],
        [50, 0.51, 1.5],
      ].map(([key, at, length]) => delay(brass(key, length, { force: 1.1, fall: 0.5 }), at)),
      withGain(drum(66, 1, { snap: 0.6 }), 0.6),
      delay(withGain(drum(60, 1.3, { snap: 0.6 }), 0.9), 0.51),
      delay(withGain(hiss(1.9, { low: 4000, fade: 2.2 }), 0.3), 0.51),
      delay(
        withGain(
          notes((key) => bell(key, 1.3, { odd: 0.4 }), [86, 90, 93, 98], 0.08),
          0.35,
        ),
        0.6,
      ),
    ),
  // The choir sets the total length: it starts at 1.1 and lasts 1.4 seconds plus its default fall
  // of 1.2, which gives 3.7 seconds. The strings end at 3.4.
  lose: () =>
    mix(
      ...[
        [62, 0, 0.5],
        [60, 0.55, 0.5],
        [58, 1.1, 1.5],
        [53, 1.1, 1.5],
        [46, 1.1, 1.5],
      ].map(([key, at, length]) => delay(strings(key, length, { rise: 0.06, fall: 0.8, bright: 4 }), at)),
      delay(withGain(choir(58, 1.4, { rise: 0.3 }), 0.4), 1.1),
      withGain(drum(52, 1.2, { snap: 0.2 }), 0.6),
      delay(withGain(drum(46, 1.6, { snap: 0.15 }), 0.8), 1.1),
      withGain(
        createSound(0.4, (t) => Math.sin(TAU * pitch(38) * t) * Math.exp(-t * 8)),
        0.3,
      ),
    ),
};
