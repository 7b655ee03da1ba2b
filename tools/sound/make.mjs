// npm run sounds [NAME...]: generates the changed sounds and writes them to public/assets/sounds.
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { codeOf, generateChanged, readSources } from '../generate-changed.mjs';
import { SKILLS } from './effects/skills.mjs';
import { UI_SOUNDS } from './effects/ui-sounds.mjs';
import { addEcho } from './engine/echo.mjs';
import { equalize } from './engine/equalize.mjs';
import { normalizeLoudness } from './engine/loudness.mjs';
import { mp3 } from './engine/mp3.mjs';
import { SAMPLE_RATE, Track } from './engine/track.mjs';
import { battleTheme } from './music/battle-theme.mjs';
import { mainTheme } from './music/main-theme.mjs';

const here = fileURLToPath(new URL('.', import.meta.url));
// The output paths are relative to the root of the project, so the script works from any
// directory. `here` is absolute and stays valid after this change.
process.chdir(fileURLToPath(new URL('../..', import.meta.url)));

/**
 * Targets in LUFS. For music the whole track is measured, for the other kinds only the loudest 0.4
 * seconds.
 */
const LOUDNESS = { music: -19, effect: -17, skill: -15 };

/** Encodes a sound with the echo of a small room and without the silence at its end. */
function encodeEffect(createSound, { kind, wet, time }) {
  // `addEcho` does not lengthen a track, so the track gets `time` extra seconds in which the echo
  // can fade.
  const dry = createSound();
  const track = equalize(
    addEcho(new Track(dry.length / SAMPLE_RATE + time).add(dry, 0, 1.4), { wet, time, bright: 0.6 }),
    { bass: 0.8, air: 0.3 },
  );
  // This comes before the trimming, because the threshold of 0.002 below refers to the final
  // volume.
  normalizeLoudness(track, LOUDNESS[kind]);
  let end = track.length;
  while (end > 1000 && Math.abs(track.left[end - 1]) < 0.002 && Math.abs(track.right[end - 1]) < 0.002) end--;
  const cut = new Track(end / SAMPLE_RATE);
  // Fades the last 50 ms, or the whole sound if it is shorter, since the cut can fall into an echo
  // that is still faintly present.
  const fade = Math.min(end, SAMPLE_RATE / 20);
  for (const side of ['left', 'right'])
    cut[side].set(track[side].subarray(0, end).map((v, i) => v * Math.min(1, (end - i) / fade)));
  return mp3(cut);
}

/**
 * Returns a function, so that a track is composed only when its job really runs. The option `loop`
 * makes the end and the start join without a gap.
 */
const encodeMusic =
  (createTrack, quality = {}) =>
  () =>
    mp3(normalizeLoudness(createTrack(), LOUDNESS.music, true), { ...quality, loop: true });
/** Options for music without high notes. The low rates halve the file size without an audible difference. */
const LOW_RATE = { bitRate: 64, sampleRate: 24000 };

/** Code that all effects share. If it changes, all effects are generated again. */
const shared =
  readSources(`${here}effects/building-blocks.mjs`) + codeOf(readFileSync(`${here}make.mjs`, 'utf8'));

/**
 * Each job pairs the text that its sound depends on, `source`, with a function that creates the
 * file. For effects, `source` contains the text of their own function, so editing one entry leaves
 * the source of the others unchanged.
 */
const jobs = [
  {
    name: 'music/bgm-main',
    source: readSources(`${here}music/main-theme.mjs`) + JSON.stringify(LOW_RATE),
    encode: encodeMusic(mainTheme, LOW_RATE),
  },
  {
    name: 'music/bgm-battle',
    source: readSources(`${here}music/battle-theme.mjs`),
    encode: encodeMusic(battleTheme),
  },
  ...Object.entries(UI_SOUNDS).map(([name, createSound]) => ({
    name: `effect/${name}`,
    source: shared + codeOf(String(createSound)),
    encode: () => encodeEffect(createSound, { kind: 'effect', wet: 0.1, time: 0.5 }),
  })),
  ...Object.entries(SKILLS).map(([name, createSound]) => ({
    name: `skill/${name}`,
    source: shared + codeOf(String(createSound)),
    encode: () => encodeEffect(createSound, { kind: 'skill', wet: 0.14, time: 0.7 }),
  })),
].map((job) => ({ ...job, file: `public/assets/sounds/${job.name}.mp3` }));

const wanted = process.argv.slice(2);
/**
 * An argument matches any part of a name: `effect/` selects all interface sounds, and `bgm` both
 * music tracks. Without arguments, all jobs are chosen.
 */
const chosen = jobs.filter(({ name }) => wanted.length === 0 || wanted.some((part) => name.includes(part)));
const count = await generateChanged(`${here}hashes.json`, chosen, 1, async ({ file, encode }) => {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, encode());
  console.log(`${file}: ${Math.round(statSync(file).size / 1024)} KB`);
});
console.log(`${count} of ${chosen.length} sounds generated`);
