// npm run art:scenes: paints all backgrounds whose code has changed, and writes them to public/assets/image.
// npm run art:scenes home battle: does this only for the backgrounds "home" and "battle".
import { mkdirSync, statSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { generateChanged, readSources } from '../../generate-changed.mjs';
import { BACKGROUNDS } from './backgrounds.mjs';
import { openBrowser, paintScene } from './paint.mjs';
import { loadRunes, runeGrooves } from './rune-grooves.mjs';
import { button, panel } from './surfaces.mjs';

const here = fileURLToPath(new URL('.', import.meta.url));
const folder = 'public/assets/image';
// The output paths are relative to the root of the project, so this must come before the first
// write. `here` is absolute and stays valid.
process.chdir(fileURLToPath(new URL('../../..', import.meta.url)));
mkdirSync(folder, { recursive: true });

const wanted = process.argv.slice(2);
const runes = await loadRunes();
/**
 * `source` collects what decides the look of a picture, including the runes if it is carved.
 * `limit` is not part of it, so a new limit alone leaves `source` unchanged. A background without
 * its own `scene` uses the scene of the same name.
 */
const jobs = Object.entries(BACKGROUNDS)
  .filter(([name]) => wanted.length === 0 || wanted.includes(name))
  .map(
    ([name, { scene = name, exposures = 22, scale = 1.15, quality = 90, limit = 200, carved = false }]) => ({
      file: `${folder}/bg-${name}.webp`,
      source:
        JSON.stringify([exposures, scale, quality]) +
        readSources(`${here}places/${scene}.js`) +
        (carved ? JSON.stringify(runes) + readSources(`${here}rune-grooves.mjs`) : ''),
      paint: { scene, exposures, scale, quality, limit, carved },
    }),
  );

/** Returns the icon of the website as PNG. An SVG takes longer to draw and would slow down the start. */
const favicon = () =>
  sharp(`${here}favicon.svg`, { density: 288 }).resize(96).png({ palette: true }).toBuffer();

const surfaces = [
  { name: 'btn', file: 'public/assets/ui/bg-btn.png', script: 'surfaces.mjs', draw: button },
  { name: 'section', file: `${folder}/bg-section.webp`, script: 'surfaces.mjs', draw: panel },
  { name: 'favicon', file: 'public/favicon.png', script: 'favicon.svg', draw: favicon },
]
  .filter(({ name }) => wanted.length === 0 || wanted.includes(name))
  .map((job) => ({ ...job, source: readSources(here + job.script) }));

const browsers = [];
const count = await generateChanged(
  `${here}hashes.json`,
  [...surfaces, ...jobs],
  2,
  async ({ file, draw, paint }, worker) => {
    // Surfaces have `draw` instead of `paint` and need no browser.
    if (draw) return writeFileSync(file, await draw());
    // Each worker opens its browser at its first scene and keeps it, so a run without scenes to
    // paint starts none.
    browsers[worker] ??= await openBrowser();
    const png = await paintScene(browsers[worker].page, paint.scene, paint.exposures, paint.scale);
    const picture = sharp(png);
    if (paint.carved) {
      // The size is read from the picture itself, because it depends on the scale.
      const { width, height } = await picture.metadata();
      picture.composite([{ input: runeGrooves(runes, width, height) }]);
    }
    await picture.webp({ quality: paint.quality, effort: 6, smartSubsample: true }).toFile(file);
    const size = Math.round(statSync(file).size / 1024);
    console.log(`${file}: ${size} KB`);
    // The file is already written when this fails. The size is rounded first, so 200.4 KB still
    // passes a limit of 200.
    if (size > paint.limit) throw new Error(`${file} is heavier than ${paint.limit} KB`);
  },
);
// A worker that painted no scene can leave a hole in the array, which `map` skips.
await Promise.all(browsers.map((browser) => browser.close()));
console.log(`${count} of ${surfaces.length + jobs.length} pictures painted`);
