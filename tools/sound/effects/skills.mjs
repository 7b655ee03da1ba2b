/*
 * Maps each skill number to a function that builds its sound when called, so importing the table
 * computes none of them. An entry layers building blocks that start together, and moves the impact
 * to `FLIGHT`, `DROP` or `REACH` where something has to arrive first. `mix` then joins the layers.
 * The keys '01' to '09' are quoted to keep their leading zero. JavaScript lists keys such as 10
 * before them, so a loop over the table starts at 10 and reaches '01' after 50.
 */
import { filter, delay, withGain, mix } from '../engine/shape.mjs';
import {
  boom,
  chimes,
  fire,
  hum,
  shatter,
  slash,
  spark,
  splash,
  steel,
  thud,
  thunder,
  voices,
  whoosh,
} from './building-blocks.mjs';

/** Seconds until a missile hits. */
const FLIGHT = 0.38;
/** Seconds until a falling object hits. */
const DROP = 0.28;
/** Seconds until an attacker has run to the target and hits. */
const REACH = 0.36;

/**
 * Places a finished sound on the time line of an entry, with its volume changed first. Times add
 * up when calls are nested: entry '04' starts `slash` at 0.26, and the blade lands 0.1 seconds
 * into that sound, so the hit comes at 0.36, the same moment as `REACH`. The option `at` of
 * `slash` is such an inner time and has nothing else to do with this function.
 */
const at = (time, sound, gain = 1) => delay(withGain(sound, gain), time);
/**
 * Builds `count` sounds and starts each one `step` seconds after the one before. `make` gets the
 * index from 0, which callers add to seeds and pitches so that the copies differ. The copies
 * overlap if they last longer than `step`: entry 26 starts seven at 0, 0.055 and so on up to 0.33,
 * and its thuds, 0.2 seconds into each copy, land between 0.2 and 0.53.
 */
const repeat = (count, step, make) =>
  mix(...Array.from({ length: count }, (_, i) => delay(make(i), i * step)));

/** The sounds of skills, by the number in their file name. */
export const SKILLS = {
  // Punches and collisions
  '01': () =>
    mix(
      whoosh({ length: REACH + 0.05, to: 1300, seed: 101 }),
      at(REACH, thud({ pitch: 62, length: 0.6 })),
      at(REACH, boom({ pitch: 48, length: 0.6, bright: 1500 }), 0.5),
    ),
  // For skills with magic orbs
  '02': () =>
    mix(
      withGain(hum({ length: 0.42, pitch: 340, slide: 1.9 }), 0.7),
      whoosh({ length: 0.42, to: 2600, seed: 102 }),
      at(FLIGHT, thud({ pitch: 95, length: 0.35, crack: 0.4 }), 0.8),
      at(FLIGHT, chimes({ keys: [81, 88], length: 0.6 }), 0.5),
    ),
  // For skills with pillars of energy
  '03': () =>
    mix(
      boom({ pitch: 58, length: 0.9, bright: 2600 }),
      hum({ length: 0.9, pitch: 140, slide: 3, beat: 22 }),
      at(0.08, whoosh({ length: 0.6, from: 500, to: 4200, top: 0.4 }), 0.7),
    ),
  // Swords and knives
  '04': () => mix(whoosh({ length: 0.3, to: 1200, seed: 104 }), at(0.26, slash({ at: 0.1 }))),
  // Fireballs
  '05': () =>
    mix(
      fire({ length: 0.46, bright: 1700 }),
      at(FLIGHT, boom({ pitch: 60, length: 0.8 })),
      at(FLIGHT, fire({ length: 0.8, seed: 14 }), 0.7),
    ),
  // Lightning between two fighters
  '06': () =>
    mix(
      spark({ length: 0.55, pitch: 120, seed: 106 }),
      at(0.02, thunder({ length: 0.8, seed: 16 }), 0.5),
      hum({ length: 0.3, pitch: 900, slide: 0.4, beat: 60 }),
    ),
  // For skills with spears of light
  '07': () =>
    mix(
      whoosh({ length: 0.42, from: 1200, to: 5200, seed: 107 }),
      withGain(chimes({ keys: [86, 93], step: 0.03, length: 0.5 }), 0.4),
      at(FLIGHT, boom({ pitch: 70, length: 0.7, bright: 4200 })),
    ),
  // Electric arrows
  '08': () =>
    mix(
      whoosh({ length: 0.4, from: 1600, to: 4200, seed: 108 }),
      withGain(spark({ length: 0.4, pitch: 200 }), 0.35),
      at(FLIGHT, spark({ length: 0.45, pitch: 110, seed: 18 })),
      at(FLIGHT, thud({ pitch: 120, length: 0.25 }), 0.6),
    ),
  // Falling hammers
  '09': () =>
    mix(
      whoosh({ length: DROP + 0.06, from: 1500, to: 500, seed: 109 }),
      at(DROP, thud({ pitch: 56, length: 0.7 })),
      at(DROP, steel({ length: 1, pitch: 720 }), 0.9),
    ),
  // Lava
  10: () =>
    mix(
      boom({ pitch: 44, length: 1.1, bright: 1600 }),
      at(0.05, splash({ length: 0.8, pitch: 180, drops: 20 }), 0.8),
      at(0.08, fire({ length: 1, bright: 800 }), 0.8),
    ),
  // Rising flames
  11: () =>
    mix(
      fire({ length: 1.2, bright: 2000, rise: 0.02 }),
      whoosh({ length: 0.7, from: 300, to: 2600, top: 0.4, seed: 111 }),
      thud({ pitch: 60, length: 0.5, crack: 0.3 }),
    ),
  // Spinning blades
  12: () =>
    mix(
      repeat(4, 0.1, (i) =>
        withGain(whoosh({ length: 0.14, from: 1500, to: 3600, top: 0.5, seed: 112 + i }), 0.8),
      ),
      at(0.4, slash({ at: 0.05, pitch: 2500 })),
    ),
  // Fire from the sky
  13: () =>
    mix(
      repeat(5, 0.11, (i) =>
        mix(
          withGain(whoosh({ length: 0.2, from: 2600, to: 700, seed: 113 + i }), 0.5),
          at(0.16, boom({ pitch: 62 + i * 5, length: 0.5, seed: i + 20 }), 0.6),
        ),
      ),
      fire({ length: 1.1, seed: 24 }),
    ),
  // For skills with poison clouds
  14: () =>
    mix(
      whoosh({ length: 1.1, from: 3600, to: 1500, top: 0.25, ring: 0.1, seed: 114 }),
      splash({ length: 0.9, pitch: 330, drops: 22 }),
      withGain(hum({ length: 0.8, pitch: 110, slide: 0.8, beat: 7 }), 0.5),
    ),
  // Bursting ice
  15: () =>
    mix(
      shatter({ pitch: 2700, pieces: 22 }),
      thud({ pitch: 120, length: 0.3 }),
      at(0.1, shatter({ pitch: 3600, pieces: 14, seed: 25, spread: 0.5 }), 0.6),
    ),
  // A single block needs no `mix`, because `thunder` already joins a crack, a buzz and a rumble.
  // The length of 1.4 stretches the rumble alone, as the crack keeps its 0.12 seconds and the buzz
  // its 0.3. The rumble fades out over the last 1/8 of a second, from 1.275 on. From seed 116 the
  // block also derives 117 for the rumble and 119 for its wobble.
  16: () => thunder({ length: 1.4, seed: 116 }),
  // Hissing fire
  17: () =>
    mix(
      whoosh({ length: 0.5, from: 3000, to: 5600, top: 0.6, ring: 0.05, seed: 117 }),
      fire({ length: 0.6, bright: 2400 }),
      at(FLIGHT, boom({ pitch: 74, length: 0.6, bright: 2600 }), 0.9),
    ),
  // For skills with rays of nature magic
  18: () =>
    mix(
      hum({ length: 0.7, pitch: 220, slide: 1.5, beat: 18, depth: 0.6 }),
      hum({ length: 0.7, pitch: 331, slide: 1.5, beat: 23 }),
      at(0.3, thud({ pitch: 100, length: 0.3 }), 0.7),
      at(0.28, chimes({ keys: [76, 83], length: 0.7 }), 0.4),
    ),
  // For skills with expanding rings
  19: () =>
    mix(
      boom({ pitch: 66, length: 0.7, bright: 4000 }),
      whoosh({ length: 0.5, from: 3800, to: 600, top: 0.1, seed: 119 }),
      withGain(hum({ length: 0.5, pitch: 420, slide: 0.5 }), 0.5),
    ),
  // Falling fireballs
  20: () =>
    mix(
      whoosh({ length: DROP + 0.04, from: 2600, to: 800, seed: 120 }),
      at(DROP, boom({ pitch: 52, length: 0.9, bright: 2800 })),
      at(DROP, fire({ length: 0.9, seed: 30 }), 0.8),
    ),
  // Explosions
  21: () =>
    mix(
      withGain(whoosh({ length: 0.4, seed: 121 }), 0.6),
      at(FLIGHT, boom({ pitch: 55, length: 1, bright: 3600, seed: 31 })),
    ),
  // For skills with pillars of holy light
  22: () =>
    mix(
      voices({ keys: [62, 69, 74], length: 0.7, rise: 0.05 }),
      chimes({ keys: [74, 81, 86, 93], step: 0.04 }),
      withGain(boom({ pitch: 62, length: 0.8, bright: 1800 }), 0.7),
    ),
  // Both layers start at once, so this sound has no approach before the hit. A `bright` of 5200
  // lets the noise of the explosion begin with a limit of 5380 hertz, which sinks to about 1040
  // after 0.3 seconds. The steel spreads from 1300 to about 4400 hertz, where it would cover that
  // noise at full volume, so it is kept at 0.3. It also ends first, after 0.5 seconds against 0.8.
  23: () =>
    mix(
      boom({ pitch: 64, length: 0.8, bright: 5200, seed: 33 }),
      withGain(steel({ length: 0.5, pitch: 1300 }), 0.3),
    ),
  // Blood magic
  24: () =>
    mix(
      withGain(hum({ length: 0.42, pitch: 130, slide: 1.6, beat: 30 }), 0.8),
      whoosh({ length: 0.4, to: 1100, seed: 124 }),
      at(FLIGHT, splash({ length: 0.5, pitch: 260, drops: 24 })),
      at(FLIGHT, thud({ pitch: 80, length: 0.35, crack: 0.3 }), 0.8),
    ),
  // The rush and the hum make up the flight, and the splash and the thud the hit. The rush is
  // loudest at 0.7 * 0.42, about 0.29 seconds, and ends 0.04 seconds after `FLIGHT`, so its tail
  // runs into the hit and leaves no gap. The lengths 0.42 and 0.4 are written out here, as in
  // other entries with a flight. A new value for `FLIGHT` moves the hit but not these lengths,
  // which then have to be changed as well.
  25: () =>
    mix(
      whoosh({ length: 0.42, to: 900, seed: 125 }),
      withGain(hum({ length: 0.4, pitch: 95, slide: 1.4, beat: 11 }), 0.8),
      at(FLIGHT, splash({ length: 0.4, pitch: 360, drops: 16, seed: 35 })),
      at(FLIGHT, thud({ pitch: 72, length: 0.5 }), 0.8),
    ),
  // Several arrows
  26: () =>
    repeat(7, 0.055, (i) =>
      mix(
        withGain(whoosh({ length: 0.24, from: 4200, to: 1800, top: 0.6, seed: 126 + i }), 0.7),
        at(0.2, thud({ pitch: 150 + i * 9, length: 0.14, crack: 0.9, seed: i + 36 }), 0.6),
      ),
    ),
  // Heavy lightning
  27: () =>
    mix(
      spark({ length: 0.5, pitch: 70, rough: 0.9, seed: 127 }),
      at(0.18, thunder({ length: 1.2, seed: 37 })),
    ),
  // For skills with rays of light
  28: () =>
    mix(
      chimes({ keys: [69, 76, 81, 88, 93], step: 0.05, odd: 0.6 }),
      hum({ length: 0.8, pitch: 260, slide: 1.5, beat: 9 }),
      at(0.1, whoosh({ length: 0.5, from: 900, to: 3600, seed: 128 }), 0.5),
    ),
  // Claws
  29: () =>
    mix(
      slash({ at: 0.06, wet: 1, pitch: 1500, seed: 129 }),
      at(0.12, slash({ at: 0.05, wet: 1, pitch: 1700, seed: 39 }), 0.8),
    ),
  // Acid rain
  30: () =>
    mix(
      repeat(6, 0.08, (i) => splash({ length: 0.3, pitch: 380 + i * 60, drops: 9, seed: 130 + i })),
      whoosh({ length: 0.8, from: 3600, to: 5200, top: 0.4, ring: 0.02, seed: 40 }),
    ),
  // Shock waves
  31: () =>
    mix(
      whoosh({ length: 0.5, from: 500, to: 2400, top: 0.6, seed: 131 }),
      at(0.34, boom({ pitch: 70, length: 0.7, bright: 2200, seed: 41 })),
      at(0.34, shatter({ pitch: 1900, pieces: 12 }), 0.5),
    ),
  // Spears and other pointed weapons
  32: () =>
    mix(
      repeat(3, 0.07, (i) => withGain(whoosh({ length: 0.2, from: 2200, to: 6000, seed: 132 + i }), 0.7)),
      at(
        FLIGHT - 0.03,
        repeat(3, 0.06, (i) =>
          mix(
            steel({ length: 0.25, pitch: 2600 + i * 240, seed: i }),
            thud({ pitch: 140, length: 0.16, crack: 0.9, seed: i }),
          ),
        ),
        0.9,
      ),
    ),
  // Ringing swords
  33: () =>
    mix(
      whoosh({ length: 0.36, from: 1100, to: 4200, seed: 133 }),
      at(0.3, steel({ length: 0.9, pitch: 1650 })),
      at(0.31, thud({ pitch: 78, length: 0.45 }), 0.9),
    ),
  // For skills with dark waves
  34: () =>
    mix(
      whoosh({ length: 0.75, from: 250, to: 1500, top: 0.55, ring: 0.1, seed: 134 }),
      at(FLIGHT, boom({ pitch: 46, length: 0.9, bright: 1200, seed: 44 })),
      withGain(hum({ length: 0.7, pitch: 90, slide: 0.7, beat: 6 }), 0.6),
    ),
  // Large fires
  35: () =>
    mix(
      fire({ length: 1.2, bright: 1700, seed: 135 }),
      repeat(3, 0.16, (i) => withGain(boom({ pitch: 68 + i * 6, length: 0.5, seed: 45 + i }), 0.5)),
    ),
  // Whips and spells
  36: () =>
    mix(
      whoosh({ length: 0.26, from: 700, to: 5600, top: 0.85, seed: 136 }),
      at(0.22, thud({ pitch: 130, length: 0.22, crack: 1.2 })),
      at(0.2, hum({ length: 0.5, pitch: 420, slide: 0.6, beat: 26 }), 0.7),
      at(0.22, chimes({ keys: [79, 86], length: 0.6, odd: 1 }), 0.35),
    ),
  // `thunder` brings its own buzz of 0.3 seconds at a pitch of 60. The second `spark` goes on
  // until 0.8 seconds and has another pitch and seed, so its gaps and jumps differ from those of
  // the first, although both change in blocks of 260 samples. At half volume it stays behind the
  // crack. The rumble lasts longest and ends the sound alone, from 0.8 to 1.2 seconds.
  37: () =>
    mix(thunder({ length: 1.2, seed: 137 }), withGain(spark({ length: 0.8, pitch: 140, seed: 47 }), 0.5)),
  // Dark wind
  38: () =>
    mix(
      whoosh({ length: 1, from: 300, to: 900, top: 0.45, ring: 0.75, seed: 138 }),
      whoosh({ length: 0.9, from: 1300, to: 500, top: 0.4, ring: 0.6, seed: 48 }),
      withGain(voices({ keys: [50, 51], length: 0.6 }), 0.6),
    ),
  // Two explosions with fire between them, at 0, 0.05 and 0.12 seconds, close enough to be heard
  // as one large blast. The first is the longest and still sounds at 1.4 seconds, after the fire
  // has ended at 1.25. Blocks also use seeds near the one they are given: `boom` adds 1 and `fire`
  // adds 7. Seeds 139, 49 and 50 keep the noise apart, whereas a `boom` with seed 48 would take
  // its falling stones from seed 49, the same as the flames.
  39: () =>
    mix(
      boom({ pitch: 40, length: 1.4, bright: 4200, seed: 139 }),
      at(0.05, fire({ length: 1.2, seed: 49 }), 0.7),
      at(0.12, boom({ pitch: 50, length: 0.9, seed: 50 }), 0.6),
    ),
  // Daggers
  40: () =>
    mix(
      withGain(whoosh({ length: 0.4, from: 2400, to: 5600, ring: 0.5, seed: 140 }), 0.8),
      at(FLIGHT, steel({ length: 0.3, pitch: 2900 }), 0.7),
      at(FLIGHT, thud({ pitch: 150, length: 0.18, crack: 1 })),
    ),
  // Magic swords
  41: () =>
    mix(
      hum({ length: 0.5, pitch: 190, slide: 2.2, beat: 33 }),
      whoosh({ length: 0.36, from: 1400, to: 4200, seed: 141 }),
      at(0.3, slash({ at: 0.06, pitch: 1800 }), 0.9),
    ),
  // For skills with amber rays
  42: () =>
    mix(
      hum({ length: 0.8, pitch: 180, slide: 1.25, beat: 40, depth: 0.5 }),
      hum({ length: 0.8, pitch: 542, slide: 1.25, beat: 31 }),
      at(0.28, boom({ pitch: 72, length: 0.6, bright: 3000 }), 0.8),
    ),
  // For skills with electric orbs
  43: () =>
    mix(
      withGain(spark({ length: 0.46, pitch: 160, rough: 0.5, seed: 143 }), 0.6),
      hum({ length: 0.42, pitch: 480, slide: 1.6, beat: 50 }),
      at(FLIGHT, spark({ length: 0.5, pitch: 90, seed: 53 })),
      at(FLIGHT, thud({ pitch: 90, length: 0.35 }), 0.9),
    ),
  // Thrown axes and hammers
  44: () =>
    mix(
      repeat(4, 0.1, (i) =>
        withGain(whoosh({ length: 0.12, from: 500, to: 1500, top: 0.5, seed: 144 + i }), 0.9),
      ),
      at(FLIGHT + 0.02, thud({ pitch: 66, length: 0.5 })),
      at(FLIGHT + 0.02, steel({ length: 0.5, pitch: 950 }), 0.6),
    ),
  // The inner time of `slash` is added to `FLIGHT`, so the steel sounds at 0.40 seconds, and the
  // thud and the splash at 0.41. A short inner time suits a hit that already had its approach: the
  // rush inside `slash` then lasts just 0.16 seconds. `wet` lowers the steel to 0.25 in favour of
  // the splash. The first rush peaks at about 0.29 seconds, and the two voices use neighbouring
  // keys and stay quiet at 0.4, below the rush.
  45: () =>
    mix(
      whoosh({ length: 0.42, from: 800, to: 3000, ring: 0.6, seed: 145 }),
      withGain(voices({ keys: [45, 46], length: 0.3 }), 0.4),
      at(FLIGHT, slash({ at: 0.02, wet: 1, pitch: 1300 })),
    ),
  // A single arrow
  46: () =>
    mix(
      withGain(thud({ pitch: 210, length: 0.12, crack: 0.5 }), 0.5),
      whoosh({ length: 0.4, from: 3600, to: 2000, top: 0.3, ring: 0.2, seed: 146 }),
      at(DROP + 0.04, thud({ pitch: 120, length: 0.22, crack: 1.1 })),
    ),
  // Healing
  47: () =>
    mix(
      chimes({ keys: [74, 78, 81, 85, 86, 90], step: 0.07, length: 1.4 }),
      withGain(voices({ keys: [62, 66, 69], length: 0.9, rise: 0.3 }), 0.8),
      withGain(whoosh({ length: 0.9, from: 1200, to: 4200, top: 0.5, ring: 0.1, seed: 147 }), 0.25),
    ),
  // For skills with shields
  48: () =>
    mix(
      hum({ length: 0.9, pitch: 147, slide: 1.5, beat: 5, depth: 0.2 }),
      at(0.05, steel({ length: 1, pitch: 880 }), 0.5),
      chimes({ keys: [69, 74, 81], step: 0.03 }),
    ),
  // Thrown cards
  49: () =>
    mix(
      withGain(whoosh({ length: 0.16, from: 2600, to: 5200, top: 0.4, seed: 149 }), 0.9),
      withGain(hum({ length: 0.4, pitch: 620, slide: 1.4, beat: 60 }), 0.4),
      at(FLIGHT, filter(slash({ at: 0.02, pitch: 2700 }), 'high', 300)),
    ),
  // Revival
  50: () =>
    mix(
      voices({ keys: [50, 62, 69, 74], length: 1.2, rise: 0.5 }),
      at(0.5, chimes({ keys: [74, 81, 86, 93], step: 0.09, length: 1.5 })),
      at(0.5, boom({ pitch: 60, length: 0.9, bright: 1400 }), 0.5),
    ),
};
