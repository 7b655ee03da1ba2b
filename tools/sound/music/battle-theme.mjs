/*
 * Renders a looping battle piece from number tables. PARTS lists the sections in playing order,
 * each with eight chords, loudness factors and flags that switch layers on. battleTheme walks
 * through them with a running start time: it first writes the layers of each bar from its chord,
 * then lays the tunes over the same eight bars. Pitched voices and percussion have separate
 * tracks, which are mixed before echo, equalizer and wrapping.
 */
import { addEcho } from '../engine/echo.mjs';
import { equalize } from '../engine/equalize.mjs';
import { filter, applyGainCurve } from '../engine/shape.mjs';
import { Track, createNoise } from '../engine/track.mjs';
import { brass, choir, drum, hiss, strings } from '../engine/voices.mjs';

/**
 * Times are in seconds. At 144 beats per minute a beat lasts about 0.417 and a bar about 1.667, so
 * 6 parts of 8 bars make 80.
 */
const BEAT = 60 / 144;
const BAR = 4 * BEAT;

// MIDI notes of each chord: the bass, then the chord above.
const CHORDS = {
  Dm: [38, 62, 65, 69],
  Bb: [34, 58, 62, 65],
  C: [36, 60, 64, 67],
  F: [41, 60, 65, 69],
  Gm: [31, 58, 62, 67],
  A: [33, 61, 64, 69],
  Eb: [39, 58, 63, 67],
};

/**
 * One chord per bar. The names are split at single spaces and looked up in CHORDS, so an unknown
 * name or a double space makes the destructuring throw.
 */
const MARCH = 'Dm Dm Bb C Dm Dm Gm A';
const CHARGE = 'Dm Bb F C Gm Dm Eb A';
const OATH = 'Bb C Dm Dm Gm Bb C A';

/**
 * Pairs of MIDI note and length in beats. They add up to 32 beats, the eight bars of a part, and
 * follow the chords of MARCH: the last bar has 69, 73 and 76 over A.
 */
const HORN = [
  [62, 1.5],
  [65, 0.5],
  [69, 2],
  [67, 0.5],
  [65, 0.5],
  [62, 1],
  [65, 2],
  [70, 1.5],
  [69, 0.5],
  [65, 2],
  [64, 1],
  [67, 1],
  [72, 2],
  [74, 1.5],
  [72, 0.5],
  [69, 2],
  [65, 1],
  [67, 0.5],
  [65, 0.5],
  [62, 2],
  [67, 1],
  [70, 1],
  [74, 1],
  [70, 1],
  [69, 2],
  [73, 1],
  [76, 1],
];
const RIDE = [
  [74, 0.75],
  [74, 0.25],
  [77, 1],
  [81, 2],
  [82, 1],
  [81, 0.5],
  [79, 0.5],
  [77, 2],
  [77, 0.75],
  [79, 0.25],
  [81, 1],
  [84, 1],
  [81, 1],
  [79, 1.5],
  [77, 0.5],
  [76, 2],
  [74, 0.75],
  [77, 0.25],
  [82, 1],
  [79, 2],
  [81, 1.5],
  [79, 0.5],
  [77, 1],
  [74, 1],
  [75, 1],
  [79, 1],
  [82, 1],
  [79, 1],
  [81, 2],
  [76, 1],
  [73, 1],
];

/**
 * In the last part the horn gets RIDE an octave down, and each voice adds a lower octave: for the
 * first note the violin plays 74 and 62, the horn 62 and 50.
 */
const PARTS = [
  { chords: MARCH, run: 0.9, drums: 0.6 },
  { chords: MARCH, run: 0.9, drums: 0.9, horn: HORN, low: true },
  { chords: CHARGE, run: 1, drums: 1, violin: RIDE, low: true, cymbal: true },
  { chords: OATH, run: 0.35, drums: 0.6, choir: true, half: true },
  { chords: MARCH, run: 1, drums: 1, solo: true, low: true },
  {
    chords: CHARGE,
    run: 1,
    drums: 1,
    violin: RIDE,
    horn: RIDE.map(([key, beats]) => [key - 12, beats]),
    low: true,
    cymbal: true,
    choir: true,
  },
];

/**
 * Keeps one rendered sound per key, because the figures repeat a few keys very often. The same
 * object is added again and again, so nothing may change it once it is stored.
 */
const shortNotes = new Map();
function shortNote(key) {
  if (!shortNotes.has(key))
    shortNotes.set(
      key,
      applyGainCurve(strings(key, 0.12, { rise: 0.008, fall: 0.14, bright: 9, players: 3 }), (t) =>
        Math.exp(-t * 9),
      ),
    );
  return shortNotes.get(key);
}

/** A loop of 80 seconds with drums, fast strings and horns in D minor. */
export function battleTheme() {
  const length = PARTS.length * 8 * BAR;
  const track = new Track(length + 5);
  const kit = new Track(length + 5);
  const jitter = createNoise(8);
  const big = drum(62, 1.3, { snap: 0.5, drop: 1.9 });
  const mid = drum(96, 0.6, { snap: 0.6 });
  const small = drum(150, 0.35, { snap: 0.7, drop: 1.1 });
  const snare = hiss(0.22, { low: 1500, high: 9000, fade: 20 });
  const shaker = hiss(0.07, { low: 6500, fade: 60 });
  const crash = hiss(2.6, { low: 4200, high: 14000, fade: 1.9, rise: 0.003 });
  const swell = hiss(BAR, { low: 3600, high: 12000, fade: 0, rise: BAR });
  let start = 0;
  PARTS.forEach((part, section) => {
    kit.add(crash, start, part.cymbal ? 0.2 : 0.11, 0.2);
    // The swell lasts one bar and starts with the eighth, so it ends exactly when the crash of the
    // next part begins.
    kit.add(filter(swell, 'high', 3000), start + 7 * BAR, 0.09, -0.2);
    part.chords.split(' ').forEach((name, bar) => {
      const at = start + bar * BAR;
      const [bass, ...triad] = CHORDS[name];
      const [a, b, c] = triad;
      const figure =
        bar % 2
          ? [a, a, c, a, b, a, c, b, a, a, c, a, b, c, b, a]
          : [a, a, a, b, a, a, c, a, a, a, a, b, c, b, a, b];
      figure.forEach((key, i) => {
        // A half part keeps every second step, 8 of 16. The bass notes below fall on even steps,
        // so they all remain.
        if (part.half && i % 2) return;
        track.add(
          shortNote(key - 12),
          at + (i * BEAT) / 4,
          part.run * (i % 4 ? 0.75 : 1.1) * (1 + jitter() * 0.08),
          -0.35,
        );
        track.add(shortNote(key), at + (i * BEAT) / 4, part.run * (i % 4 ? 0.3 : 0.5), 0.4);
        if (i % 2 === 0) track.add(shortNote(bass + 12), at + (i * BEAT) / 4, part.run * 0.5, 0.25);
      });
      if (part.low) {
        // Start and length in beats. The factor 0.8 leaves gaps: the first note ends at beat 1.12,
        // the next starts at 1.5.
        for (const [beat, beats] of [
          [0, 1.4],
          [1.5, 0.5],
          [2.5, 1.4],
        ])
          track.add(brass(bass + 12, beats * BEAT * 0.8, { force: 0.9 }), at + beat * BEAT, 0.34, 0.1);
      } else if (bar % 2 === 0) track.add(brass(bass + 12, 1.6 * BEAT, { force: 0.6 }), at, 0.26, 0.1);
      if (part.choir)
        for (const [i, key] of triad.entries())
          track.add(
            choir(key, BAR * 0.92, { rise: 0.15, fall: 0.5, seed: key + bar }),
            at,
            part.half ? 0.4 : 0.25,
            (i - 1) * 0.5,
          );
      if (part.half)
        for (const key of triad)
          track.add(brass(key - 12, BAR * 0.9, { rise: 0.2, force: 0.5, seed: key + bar }), at, 0.3, -0.1);
      // half is checked first, so only the other parts get the seven hits in bars 4 and 8.
      const hits = part.half ? [0, 2.5] : bar % 4 === 3 ? [0, 0.75, 1.5, 2, 2.5, 3, 3.5] : [0, 1.5, 2.5];
      for (const beat of hits) kit.add(big, at + beat * BEAT, part.drums * (beat ? 0.3 : 0.46));
      const rolls = part.solo ? [0.5, 0.75, 1, 1.25, 2, 2.25, 3, 3.25, 3.5, 3.75] : [1, 3, 3.5];
      for (const [i, beat] of rolls.entries())
        kit.add(
          i % 3 ? small : mid,
          at + beat * BEAT,
          part.drums * 0.34 * (1 + jitter() * 0.15),
          i % 2 ? 0.45 : -0.4,
        );
      if (!part.half) {
        for (const beat of [1, 3]) kit.add(snare, at + beat * BEAT, part.drums * 0.2, 0.1);
        for (let i = 0; i < 8; i++)
          kit.add(shaker, at + (i * BEAT) / 2, part.drums * (i % 2 ? 0.1 : 0.05), 0.5);
      }
    });
    for (const [voice, tune] of [
      ['horn', part.horn],
      ['violin', part.violin],
    ]) {
      let beat = 0;
      // Nothing checks the sum of the beats. A tune shorter than 32 would leave a silent end, a
      // longer one would run into the next part.
      for (const [key, beats] of tune ?? []) {
        const at = start + beat * BEAT;
        if (voice === 'horn')
          for (const k of [key, key - 12])
            track.add(
              brass(k, beats * BEAT * 0.92, { force: 0.8, seed: k + beat + section }),
              at,
              0.27,
              -0.15,
            );
        else
          for (const k of [key, key - 12])
            track.add(
              strings(k, beats * BEAT * 0.94, { rise: 0.04, fall: 0.18, bright: 8, seed: k + beat }),
              at,
              0.27,
              0.3,
            );
        beat += beats;
      }
    }
    start += 8 * BAR;
  });
  // The tracks are 5 seconds longer than the loop to hold sounds that ring past its end. wrap
  // comes last, so it receives these with their echo.
  return equalize(addEcho(track.mix(kit), { time: 1.7, wet: 0.2, bright: 0.5 }), {
    bass: 0.35,
    air: 1.1,
  }).wrap(length);
}
