/*
 * Renders a slow loop from chord and melody tables. mainTheme goes through PARTS with a running
 * start time and treats each section as eight bars: the chord of a bar drives the harp, the string
 * pad and the layers that the section switches on, then flute and violin play their melodies over
 * the same time. The plucked notes go to one track and the rest to another; both are mixed before
 * echo, equalizer and wrapping.
 */
import { addEcho } from '../engine/echo.mjs';
import { equalize } from '../engine/equalize.mjs';
import { Track, createNoise } from '../engine/track.mjs';
import { bell, choir, drum, flute, pluck, strings } from '../engine/voices.mjs';

/**
 * At 74 beats per minute a beat lasts about 0.811 seconds and a bar about 3.243, so the 48 bars
 * take about 155.7 seconds.
 */
const BEAT = 60 / 74;
const BAR = 4 * BEAT;

// MIDI notes of each chord: the bass, then the notes of the harp.
const CHORDS = {
  Dm: [38, 50, 57, 62, 65, 69, 74],
  Bb: [34, 46, 53, 58, 62, 65, 70],
  F: [41, 53, 57, 60, 65, 69, 72],
  C: [36, 48, 55, 60, 64, 67, 72],
  Gm: [43, 55, 58, 62, 67, 70, 74],
  A: [33, 45, 52, 57, 61, 64, 69],
  Asus: [33, 45, 52, 57, 62, 64, 69],
  Am: [33, 45, 52, 57, 60, 64, 69],
};

const DAWN = 'Dm Dm C C Bb F Gm Asus';
const SONG = 'Dm Bb F C Dm Gm Bb A';
const ANSWER = 'Dm Bb F C Gm Dm A Dm';
const LIFT = 'F C Gm Dm Bb F Gm A';

// Melodies as [MIDI note, beats]. null is a rest. Each melody has eight bars.
const TUNE = [
  [74, 1.5],
  [76, 0.5],
  [77, 2],
  [77, 1],
  [76, 0.5],
  [74, 0.5],
  [70, 2],
  [72, 1.5],
  [74, 0.5],
  [69, 2],
  [67, 1],
  [69, 1],
  [72, 2],
  [74, 1.5],
  [76, 0.5],
  [77, 1],
  [81, 1],
  [79, 1.5],
  [77, 0.5],
  [74, 2],
  [77, 1],
  [76, 0.5],
  [74, 0.5],
  [72, 1],
  [74, 1],
  [76, 2.5],
  [null, 1.5],
];
const REPLY = [
  [74, 1.5],
  [76, 0.5],
  [77, 2],
  [77, 1],
  [79, 0.5],
  [77, 0.5],
  [74, 2],
  [81, 1.5],
  [79, 0.5],
  [77, 2],
  [76, 1],
  [74, 1],
  [79, 2],
  [82, 1.5],
  [81, 0.5],
  [79, 1],
  [77, 1],
  [81, 2],
  [77, 1],
  [74, 1],
  [76, 1.5],
  [77, 0.5],
  [76, 1],
  [73, 1],
  [74, 3],
  [null, 1],
];
const CALL = [
  [69, 1],
  [72, 1],
  [77, 2],
  [76, 1.5],
  [74, 0.5],
  [72, 2],
  [74, 1],
  [79, 1],
  [77, 1],
  [74, 1],
  [77, 1.5],
  [76, 0.5],
  [74, 2],
  [74, 1],
  [77, 1],
  [82, 2],
  [81, 1.5],
  [79, 0.5],
  [77, 2],
  [79, 1],
  [77, 1],
  [74, 1],
  [70, 1],
  [69, 2],
  [73, 1],
  [76, 1],
];

const PARTS = [
  { chords: DAWN, harp: 1.15, pad: 1, bells: true },
  { chords: SONG, harp: 1, pad: 0.7, flute: TUNE },
  { chords: ANSWER, harp: 1, pad: 0.85, flute: REPLY, bass: true },
  { chords: LIFT, harp: 0.8, pad: 1, violin: CALL, bass: true, heartbeat: true },
  { chords: DAWN, harp: 1.1, pad: 0.9, choir: true, bells: true },
  { chords: ANSWER, harp: 0.95, pad: 1, flute: REPLY, violin: REPLY, bass: true, heartbeat: true },
];

/** A calm loop with harp, strings and a flute in D minor. */
export function mainTheme() {
  const length = PARTS.length * 8 * BAR;
  const harp = new Track(length + 8);
  const orchestra = new Track(length + 8);
  const jitter = createNoise(5);
  let start = 0;
  for (const part of PARTS) {
    part.chords.split(' ').forEach((name, bar) => {
      const at = start + bar * BAR;
      const [bass, ...notes] = CHORDS[name];
      // Indexes into the six notes after the bass, one per half beat. A chord with fewer notes
      // would give pluck an undefined key.
      const run = bar % 2 ? [0, 2, 3, 4, 5, 4, 3, 2] : [0, 1, 3, 4, 3, 5, 4, 2];
      run.forEach((n, i) => {
        // With bells, the harp plays only on the four full beats, except in bars 4 and 8. This
        // leaves beat 2.5 free for the bell below.
        if (part.bells && i % 2 && bar % 4 !== 3) return;
        // Math.abs lets notes come late but never early: the first note of the loop starts at 0
        // and must not move before the track. The last argument runs from -0.3 for index 0 to 0.3
        // for index 5.
        harp.add(
          pluck(notes[n], 3.2, { soft: 0.35 + jitter() * 0.15 }),
          at + (i * BEAT) / 2 + Math.abs(jitter()) * 0.012,
          part.harp * (i ? 0.3 : 0.42) * (1 + jitter() * 0.14),
          (n - 2.5) * 0.12,
        );
      });
      // This is the same pitch as notes[0], so it strengthens the first note of the run.
      harp.add(pluck(bass + 12, 4, { soft: 0.8 }), at, part.harp * 0.4);
      // Adding the bar gives repeated chords different seeds: key 57 in the first two Dm bars of
      // DAWN gets 57 and 58.
      for (const [i, key] of [notes[1], notes[2], notes[3]].entries())
        orchestra.add(
          strings(key, BAR * 0.95, { rise: 0.9, fall: 1.5, bright: 2.4, seed: key + bar }),
          at,
          part.pad * 0.15,
          (i - 1) * 0.55,
        );
      if (part.choir)
        for (const key of [notes[2], notes[3]])
          orchestra.add(choir(key, BAR * 0.9, { seed: key + bar }), at, 0.2, key % 2 ? 0.4 : -0.4);
      if (part.bass)
        orchestra.add(
          strings(bass + 12, BAR * 0.9, { rise: 0.35, fall: 0.8, bright: 3, players: 3 }),
          at,
          0.26,
        );
      if (part.bells && bar % 2 === 0)
        orchestra.add(bell(notes[4] + 12, 4, { odd: 0.3 }), at + BEAT * 2.5, 0.07, bar % 4 ? 0.5 : -0.5);
      if (part.heartbeat) {
        orchestra.add(drum(58, 1.1, { snap: 0.08 }), at, 0.34);
        orchestra.add(drum(58, 1, { snap: 0.05 }), at + BEAT * 2.5, 0.17);
      }
    });
    for (const [voice, tune] of [
      ['flute', part.flute],
      ['violin', part.violin],
    ]) {
      let beat = 0;
      // The previous pitch, passed to the flute as from. At the start of a tune and after a rest
      // it is null, and the note gets its own pitch instead.
      let before = null;
      for (const [key, beats] of tune ?? []) {
        const at = start + beat * BEAT + 0.01;
        if (key && voice === 'flute')
          orchestra.add(flute(key, beats * BEAT * 0.96, { from: before ?? key }), at, 0.11, 0.12);
        if (key && voice === 'violin')
          orchestra.add(
            strings(key - 12, beats * BEAT * 0.97, {
              rise: 0.12,
              fall: 0.35,
              bright: 6,
              players: 3,
              seed: key + beat,
            }),
            at,
            0.2,
            -0.2,
          );
        // This also runs for rests: a null key plays nothing but still moves the beat on.
        before = key;
        beat += beats;
      }
    }
    start += 8 * BAR;
  }
  return equalize(addEcho(harp.mix(orchestra), { time: 3.2, wet: 0.3, bright: 0.42, size: 1.25 }), {
    bass: 0.75,
    air: 0.9,
  }).wrap(length);
}
