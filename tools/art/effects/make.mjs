// npm run art:effects [NAME...]: paints the changed sprite sheets of battle effects and writes them to
// public/assets/animation.
import { mkdirSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { runnerImport } from 'vite';
import { generateChanged, readSources } from '../../generate-changed.mjs';
import { Frame } from './engine/frame.mjs';
import { BEAMS } from './kinds/beams.mjs';
import { GROUND } from './kinds/ground.mjs';
import { HITS } from './kinds/hits.mjs';
import { MARKS } from './kinds/marks.mjs';
import { MELEE } from './kinds/melee.mjs';
import { MISSILES } from './kinds/missiles.mjs';

/**
 * An absolute path, taken before the working directory changes. The relative paths below start at
 * the project root.
 */
const here = fileURLToPath(new URL('.', import.meta.url));
process.chdir(fileURLToPath(new URL('../../..', import.meta.url)));
/**
 * Vite loads the TypeScript list of sheets, so sizes and names are not repeated here.
 */
const { module } = await runnerImport('./src/battle/vfx-sheets.ts', { configFile: false, logLevel: 'error' });
const sheets = [...module.VFX_SHEETS.values()];
const KINDS = { beams: BEAMS, ground: GROUND, hits: HITS, marks: MARKS, melee: MELEE, missiles: MISSILES };
/**
 * Maps each effect name to its painter and the source of its kind. If two kinds shared a name, the
 * later one would win.
 */
const effects = new Map();
for (const [kind, painters] of Object.entries(KINDS)) {
  const source = readSources(`${here}kinds/${kind}.mjs`);
  for (const [name, paintFrame] of Object.entries(painters)) effects.set(name, { paintFrame, source });
}

/**
 * Checks all sheets, even if only some are requested, and stops before anything is painted.
 */
const missing = sheets.filter(({ className }) => !effects.has(className)).map(({ className }) => className);
if (missing.length) throw new Error(`tools/art/effects/kinds: no effect for ${missing.join(', ')}`);

/**
 * Paints the sprite sheet of an effect. Loops start at time 0. Other effects start a bit later, because they are
 * invisible at time 0.
 */
async function paint({ className, frames, width, height, columns, rows, loops, url }) {
  const bytes = Buffer.alloc(width * columns * height * rows * 4);
  // Names with these prefixes are timed as loops even if `loops` is not set.
  const isLoop = loops || /^(trail|travel)-/.test(className);
  for (let i = 0; i < frames; i++) {
    const frame = new Frame(width, height);
    // With 10 frames, a loop runs from 0 to 0.9, because time 1 would repeat the first frame.
    // Others run from 0.06 to 0.96.
    effects.get(className).paintFrame(frame, isLoop ? i / frames : (i + 0.6) / frames);
    // Fills the sheet row by row: with 5 columns, frame 7 goes to column 2 of row 1, both counted
    // from 0.
    frame.writeTo(bytes, width * columns, (i % columns) * width, Math.floor(i / columns) * height);
  }
  await sharp(bytes, { raw: { width: width * columns, height: height * rows, channels: 4 } })
    .png({ palette: true, colors: 160, dither: 0.6, effort: 9, compressionLevel: 9 })
    .toFile(`public${url}`);
}

/**
 * Adding `paint` appends the text of the function, so a change to its timing or PNG options also
 * changes the source of every job.
 */
const sharedSource =
  ['engine/frame.mjs', 'kinds/parts.mjs'].map((file) => readSources(here + file)).join('') + paint;
const wanted = process.argv.slice(2);
mkdirSync('public/assets/animation', { recursive: true });
const jobs = sheets
  .filter(({ className }) => wanted.length === 0 || wanted.some((part) => className.includes(part)))
  .map((sheet) => ({
    file: `public${sheet.url}`,
    source: JSON.stringify(sheet) + sharedSource + effects.get(sheet.className).source,
    sheet,
  }));
const count = await generateChanged(`${here}hashes.json`, jobs, 1, ({ sheet }) => paint(sheet));
/**
 * Counts all selected sheets, including those not painted in this run, so each file has to exist
 * by now.
 */
const size = jobs.reduce((sum, { file }) => sum + statSync(file).size, 0);
console.log(`${count} of ${jobs.length} sheets painted, ${(size / 1e6).toFixed(1)} MB`);
