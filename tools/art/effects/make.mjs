// npm run art:effects [NAME...]: paints the sprite sheets of battle effects that have changed into
// public/assets/animation.
import { mkdirSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { runnerImport } from 'vite';
import { makeChanged, sourcesOf } from '../../made.mjs';
import { Film } from './engine/film.mjs';
import { BEAMS } from './kinds/beams.mjs';
import { GROUND } from './kinds/ground.mjs';
import { HITS } from './kinds/hits.mjs';
import { MARKS } from './kinds/marks.mjs';
import { MELEE } from './kinds/melee.mjs';
import { MISSILES } from './kinds/missiles.mjs';

const here = fileURLToPath(new URL('.', import.meta.url));
process.chdir(fileURLToPath(new URL('../../..', import.meta.url)));
const { module } = await runnerImport('./src/battle/vfx-sheets.ts', { configFile: false, logLevel: 'error' });
const sheets = [...module.VFX_SHEETS.values()];
const recipes = { ...BEAMS, ...GROUND, ...HITS, ...MARKS, ...MELEE, ...MISSILES };

const missing = sheets.filter(({ className }) => !recipes[className]).map(({ className }) => className);
if (missing.length) throw new Error(`No recipe for ${missing.join(', ')}`);

/**
 * Loops start at time 0, so that the last frame leads to the first. Other effects start a bit later, because they are
 * invisible at time 0.
 */
async function paint({ className, frames, width, height, columns, rows, loops, url }) {
  const bytes = Buffer.alloc(width * columns * height * rows * 4);
  const flies = loops || /^(trail|travel)-/.test(className);
  for (let i = 0; i < frames; i++) {
    const film = new Film(width, height);
    recipes[className](film, flies ? i / frames : (i + 0.6) / frames);
    film.develop(bytes, width * columns, (i % columns) * width, Math.floor(i / columns) * height);
  }
  await sharp(bytes, { raw: { width: width * columns, height: height * rows, channels: 4 } })
    .png({ palette: true, colours: 160, dither: 0.6, effort: 9, compressionLevel: 9 })
    .toFile(`public${url}`);
}

const engine = ['engine/film.mjs', 'kinds/parts.mjs'].map((file) => sourcesOf(here + file)).join('') + paint;
const sources = Object.fromEntries(
  ['beams', 'ground', 'hits', 'marks', 'melee', 'missiles'].map((kind) => [
    kind,
    sourcesOf(`${here}kinds/${kind}.mjs`),
  ]),
);
const kindOf = (name) =>
  Object.entries({
    beams: BEAMS,
    ground: GROUND,
    hits: HITS,
    marks: MARKS,
    melee: MELEE,
    missiles: MISSILES,
  }).find(([, list]) => list[name])[0];

const wanted = process.argv.slice(2);
mkdirSync('public/assets/animation', { recursive: true });
const jobs = sheets
  .filter(({ className }) => wanted.length === 0 || wanted.some((part) => className.includes(part)))
  .map((sheet) => ({
    file: `public${sheet.url}`,
    recipe: JSON.stringify(sheet) + engine + sources[kindOf(sheet.className)],
    sheet,
  }));
const count = await makeChanged(`${here}made.json`, jobs, 1, ({ sheet }) => paint(sheet));
const size = jobs.reduce((sum, { file }) => sum + statSync(file).size, 0);
console.log(`${count} of ${jobs.length} sheets painted, ${(size / 1e6).toFixed(1)} MB`);
