/*
 * Builds short mono sounds by layering synthetic voices, filtered noise and small sine ticks, each
 * with its own start time and gain. Each entry of the table is a function without arguments, so a
 * sound is computed only when its entry is called. Times are in seconds, and keys such as 74 are
 * MIDI notes that the voices turn into hertz. `wood` builds on `tick`, and `notes` turns a list of
 * keys into a quick run.
 */
import { draw, filtered, later, line, scaled, shaped, summed } from '../engine/shape.mjs';
import { noise, pitch } from '../engine/track.mjs';
import { bell, brass, choir, drum, hiss, pluck, strings } from '../engine/voices.mjs';

const TAU = Math.PI * 2;
/**
 * The factor `1 - t * 2` lets the pitch sink: the frequency at time t is f * (1 - 4t), so it ends
 * at 0.8 f after 0.05 seconds. The last factor fades the final 5 ms to zero, which prevents a
 * click at the cut.
 */
const tick = (f, length = 0.05) =>
  draw(
    length,
    (t) => Math.sin(TAU * f * t * (1 - t * 2)) * Math.exp(-t * 90) * Math.min(1, (length - t) * 200),
  );
const wood = (f) =>
  summed(tick(f, 0.06), scaled(tick(f * 2.7, 0.04), 0.4), scaled(hiss(0.02, { low: 2500, fade: 260 }), 0.5));
/**
 * Starts note i at `i * step`, so [74, 81] with a step of 0.05 starts the second note 0.05 seconds
 * after the first. Notes are not cut off by the next one.
 */
const notes = (make, keys, step) => summed(...keys.map((key, i) => later(make(key, i), i * step)));

/** The sounds of menus and results, by file name. They start immediately and are as short as possible. */
export const TOUCHES = {
  button: () => summed(wood(520), scaled(drum(150, 0.12, { snap: 0.2 }), 0.35)),
  click: () => wood(880),
  'click-tab': () => summed(wood(690), scaled(later(wood(1040), 0.035), 0.5)),
  'open-dialog': () =>
    summed(
      scaled(drum(110, 0.22, { snap: 0.15 }), 0.5),
      shaped(
        filtered(
          draw(0.34, noise(4)),
          'band',
          line([
            [0, 500],
            [0.2, 2600],
            [0.34, 3200],
          ]),
          0.3,
        ),
        line([
          [0, 0.25],
          [0.05, 0.55],
          [0.34, 0],
        ]),
      ),
      scaled(
        notes((key) => pluck(key, 0.8, { soft: 0.3 }), [74, 81], 0.05),
        0.55,
      ),
    ),
  'page-transition': () =>
    shaped(
      filtered(
        draw(0.3, noise(9)),
        'band',
        line([
          [0, 900],
          [0.12, 2400],
          [0.3, 700],
        ]),
        0.15,
      ),
      line(
        [
          [0, 0.35],
          [0.08, 1],
          [0.3, 0],
        ],
        2,
      ),
    ),
  toast: () => notes((key) => scaled(bell(key, 0.9, { odd: 0.2 }), 0.8), [81, 86], 0.07),
  // The gain of the main run grows from 0.7 to 1.02. In the glitter above it, `(i * 5) % 9` visits
  // each offset from 0 to 8 once in a scattered order: 0, 5, 1, 6, 2, 7, 3, 8, 4.
  rewards: () =>
    summed(
      notes((key, i) => scaled(bell(key, 1.3, { odd: 0.4 }), 0.7 + i * 0.08), [74, 78, 81, 86, 90], 0.055),
      ...Array.from({ length: 9 }, (_, i) =>
        later(scaled(bell(98 + ((i * 5) % 9), 0.3, { odd: 3 }), 0.25), 0.04 + i * 0.045),
      ),
    ),
  upgrade: () =>
    summed(
      shaped(
        filtered(draw(0.55, noise(6)), 'band', (t) => 400 + t * 7000, 0.4),
        line([
          [0, 0.1],
          [0.45, 0.6],
          [0.55, 0],
        ]),
      ),
      notes((key) => pluck(key, 1.1, { soft: 0.2 }), [62, 66, 69, 74, 78], 0.07),
      later(
        summed(
          bell(86, 1.6, { odd: 0.3 }),
          scaled(bell(93, 1.4, { odd: 0.5 }), 0.5),
          scaled(drum(90, 0.6), 0.7),
        ),
        0.36,
      ),
    ),
  // Rows are [key, start, length]. Three short notes 0.17 seconds apart lead to a chord at 0.51,
  // and the second drum and the hiss use the same 0.51. Move them together if the tempo changes.
  win: () =>
    summed(
      ...[
        [62, 0, 0.16],
        [66, 0.17, 0.16],
        [69, 0.34, 0.16],
        [74, 0.51, 1.5],
        [69, 0.51, 1.5],
        [66, 0.51, 1.5],
        [50, 0.51, 1.5],
      ].map(([key, at, length]) => later(brass(key, length, { force: 1.1, fall: 0.5 }), at)),
      scaled(drum(66, 1, { snap: 0.6 }), 0.6),
      later(scaled(drum(60, 1.3, { snap: 0.6 }), 0.9), 0.51),
      later(scaled(hiss(1.9, { low: 4000, fade: 2.2 }), 0.3), 0.51),
      later(
        scaled(
          notes((key) => bell(key, 1.3, { odd: 0.4 }), [86, 90, 93, 98], 0.08),
          0.35,
        ),
        0.6,
      ),
    ),
  // Two falling notes lead to a low chord at 1.1, where the choir and the deeper drum enter as
  // well.
  lose: () =>
    summed(
      ...[
        [62, 0, 0.5],
        [60, 0.55, 0.5],
        [58, 1.1, 1.5],
        [53, 1.1, 1.5],
        [46, 1.1, 1.5],
      ].map(([key, at, length]) => later(strings(key, length, { rise: 0.06, fall: 0.8, bright: 4 }), at)),
      later(scaled(choir(58, 1.4, { rise: 0.3 }), 0.4), 1.1),
      scaled(drum(52, 1.2, { snap: 0.2 }), 0.6),
      later(scaled(drum(46, 1.6, { snap: 0.15 }), 0.8), 1.1),
      scaled(
        draw(0.4, (t) => Math.sin(TAU * pitch(38) * t) * Math.exp(-t * 8)),
        0.3,
      ),
    ),
};
