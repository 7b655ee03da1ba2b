// npm run sounds [NAME...]: generates the sounds that have changed as MP3 files with the same loudness.
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { makeChanged, sourcesOf } from '../made.mjs';
import { SKILLS } from './effects/skills.mjs';
import { TOUCHES } from './effects/touches.mjs';
import { balanced } from './engine/balance.mjs';
import { levelled } from './engine/loudness.mjs';
import { mp3 } from './engine/mp3.mjs';
import { hall } from './engine/room.mjs';
import { RATE, Track } from './engine/track.mjs';
import { battleTheme } from './music/battle-theme.mjs';
import { mainTheme } from './music/main-theme.mjs';

const here = fileURLToPath(new URL('.', import.meta.url));
process.chdir(fileURLToPath(new URL('../..', import.meta.url)));

const LOUDNESS = { music: -19, effect: -17, skill: -15 };

/** Adds the echo of a small room, and removes the silence at the end. */
function effect(draw, { kind, wet, time }) {
  const dry = draw();
  const track = balanced(
    hall(new Track(dry.length / RATE + time).add(dry, 0, 1.4), { wet, time, bright: 0.6 }),
    { bass: 0.8, air: 0.3 },
  );
  levelled(track, LOUDNESS[kind]);
  let end = track.length;
  while (end > 1000 && Math.abs(track.left[end - 1]) < 0.002 && Math.abs(track.right[end - 1]) < 0.002) end--;
  const cut = new Track(end / RATE);
  const fade = Math.min(end, RATE / 20);
  for (const side of ['left', 'right'])
    cut[side].set(track[side].subarray(0, end).map((v, i) => v * Math.min(1, (end - i) / fade)));
  return mp3(cut);
}

const music =
  (draw, quality = {}) =>
  () =>
    mp3(levelled(draw(), LOUDNESS.music, true), { ...quality, loop: true });
/** For music without high notes. This halves the file size without an audible difference. */
const DARK = { rate: 64, hertz: 24000 };

/**
 * The code that all effects share. The recipe of an effect adds only its own function, so that changes to one effect
 * don't generate the others again.
 */
const shared = sourcesOf(`${here}effects/strokes.mjs`) + readFileSync(`${here}make.mjs`, 'utf8');

const jobs = [
  {
    name: 'music/bgm-main',
    recipe: sourcesOf(`${here}music/main-theme.mjs`) + JSON.stringify(DARK),
    draw: music(mainTheme, DARK),
  },
  { name: 'music/bgm-battle', recipe: sourcesOf(`${here}music/battle-theme.mjs`), draw: music(battleTheme) },
  ...Object.entries(TOUCHES).map(([name, draw]) => ({
    name: `effect/${name}`,
    recipe: shared + draw,
    draw: () => effect(draw, { kind: 'effect', wet: 0.1, time: 0.5 }),
  })),
  ...Object.entries(SKILLS).map(([name, draw]) => ({
    name: `skill/${name}`,
    recipe: shared + draw,
    draw: () => effect(draw, { kind: 'skill', wet: 0.14, time: 0.7 }),
  })),
].map((job) => ({ ...job, file: `public/assets/sounds/${job.name}.mp3` }));

const wanted = process.argv.slice(2);
const chosen = jobs.filter(({ name }) => wanted.length === 0 || wanted.some((part) => name.includes(part)));
const count = await makeChanged(`${here}made.json`, chosen, 1, async ({ file, draw }) => {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, draw());
  console.log(`${file}: ${Math.round(statSync(file).size / 1024)} KB`);
});
console.log(`${count} of ${chosen.length} sounds made`);
