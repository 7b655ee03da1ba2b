// npm run art [GROUP...]: paints the icons and combines them into sprite sheets. Writes only sheets that have changed.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';
import { generateChanged, readSources } from '../generate-changed.mjs';
import { writeIconOverview } from './icon-overview.mjs';
import { paintAll } from './painters.mjs';
import { encodingOf, sheetFile, sheetsOf, styleOf, writeSheet } from './sheets.mjs';

const here = fileURLToPath(new URL('.', import.meta.url));
const root = fileURLToPath(new URL('../..', import.meta.url));
process.chdir(root);
const cache = '.cache/art';
mkdirSync(cache, { recursive: true });

const load = async (file) => {
  const options = { logLevel: 'error', resolve: { alias: { '@': `${root}src` } } };
  return (await runnerImport(here + file, options)).module;
};
const { findGaps } = await load('game.mjs');
stopIfMissing(findGaps());
const { findMissingPictures, groups } = await load('groups.mjs');

const wanted = process.argv.slice(2);
const chosen = groups.filter(({ name }) => wanted.length === 0 || wanted.includes(name));
const painter = readSources(`${here}painter.mjs`);
const missing = findMissingPictures();
for (const icon of chosen.flatMap(({ icons }) => icons)) {
  try {
    icon.scene = icon.draw();
  } catch (error) {
    missing.push(error.message);
  }
  const content = JSON.stringify([icon.cell, icon.scene]);
  icon.file = `${cache}/${createHash('sha1').update(painter).update(content).digest('hex')}.png`;
}
stopIfMissing(missing);

for (const group of chosen) {
  const styleFile = `src/assets/sprites/${group.name}.css`;
  const style = existsSync(styleFile) ? readFileSync(styleFile, 'utf8') : '';
  const { sheets, emptied } = sheetsOf(group, style);
  const jobs = sheets.flatMap((sheet) =>
    [1, 2].map((density) => ({
      file: sheetFile(group, sheet.name, density),
      source: JSON.stringify([
        encodingOf(group, density),
        sheet.cells.map(({ icon, x, y }) => [basename(icon.file), x, y]),
      ]),
      sheet,
      density,
    })),
  );
  mkdirSync(`public/assets/${group.name}`, { recursive: true });
  await generateChanged(`${here}hashes.json`, jobs, 1, async ({ file, sheet, density }) => {
    await paintAll(sheet.cells.map(({ icon }) => icon).filter((icon) => !existsSync(icon.file)));
    await writeSheet(file, group, sheet, density);
    console.log(`wrote ${file}`);
  });
  for (const name of emptied)
    for (const density of [1, 2]) rmSync(sheetFile(group, name, density), { force: true });
  const newStyle = styleOf(group, sheets);
  if (newStyle !== style) writeFileSync(styleFile, newStyle);
  console.log(`${group.name}: ${group.icons.length} pictures, ${newStyle === style ? 'un' : ''}changed`);
}
writeIconOverview(groups, root);
if (wanted.length === 0) deleteUnusedPictures();

function stopIfMissing(lines) {
  if (!lines.length) return;
  console.error(`Nothing was painted, because something is missing:\n${[...new Set(lines)].join('\n')}`);
  process.exit(1);
}

function deleteUnusedPictures() {
  const used = new Set(groups.flatMap(({ icons }) => icons.map(({ file }) => basename(file))));
  for (const file of readdirSync(cache)) if (!used.has(file)) rmSync(`${cache}/${file}`);
}
