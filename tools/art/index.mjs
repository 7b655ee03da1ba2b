// npm run art [GROUP...]: paints the icons and combines them into sprite sheets. Writes only sheets that have changed.
import { spawnSync } from 'node:child_process';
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
  try {
    return (await runnerImport(here + file, options)).module;
  } catch (error) {
    if (!error.id?.endsWith('.mjs')) throw error;
    // Vite prints the whole file if its syntax is invalid. Node.js prints only the line.
    spawnSync(process.execPath, ['--check', error.id], { stdio: 'inherit' });
    process.exit(1);
  }
};
const { findDataErrors } = await load('game.mjs');
stopAtMistakes(findDataErrors());
const { findMissingPictures, groups, sourceOf } = await load('groups.mjs');

const wanted = process.argv.slice(2);
const chosen = groups.filter(({ name }) => wanted.length === 0 || wanted.includes(name));
const painter = readSources(`${here}painter.mjs`);
const mistakes = findMissingPictures();
for (const group of chosen) {
  for (const icon of group.icons) {
    icon.source = sourceOf(group, icon);
    try {
      icon.scene = icon.draw();
    } catch (error) {
      mistakes.push(`${icon.source}: ${error.message}`);
    }
    const content = JSON.stringify([icon.cell, icon.scene]);
    icon.file = `${cache}/${createHash('sha1').update(painter).update(content).digest('hex')}.png`;
  }
}
stopAtMistakes(mistakes);

for (const group of chosen) {
  const styleFile = `src/assets/sprites/${group.name}.css`;
  const style = existsSync(styleFile) ? readFileSync(styleFile, 'utf8') : '';
  const { sheets, emptied, started } = sheetsOf(group, style);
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
    await paintAll(sheet.cells.map(({ icon }) => icon).filter((icon) => !existsSync(icon.file))).catch(
      (error) => stopAtMistakes([error.message]),
    );
    await writeSheet(file, group, sheet, density);
    console.log(`wrote ${file}`);
  });
  for (const name of emptied)
    for (const density of [1, 2]) rmSync(sheetFile(group, name, density), { force: true });
  for (const { name, full } of started)
    console.log(
      `${basename(sheetFile(group, full, 1))} is full, started ${basename(sheetFile(group, name, 1))}`,
    );
  const newStyle = styleOf(group, sheets);
  if (newStyle !== style) writeFileSync(styleFile, newStyle);
  console.log(`${group.name}: ${group.icons.length} pictures, ${newStyle === style ? 'un' : ''}changed`);
}
console.log(`All icons: ${writeIconOverview(groups, root)}`);
if (wanted.length === 0) deleteUnusedPictures();

function stopAtMistakes(lines) {
  if (!lines.length) return;
  console.error(`Stopped. Fix this first:\n${[...new Set(lines)].join('\n')}`);
  process.exit(1);
}

function deleteUnusedPictures() {
  const used = new Set(groups.flatMap(({ icons }) => icons.map(({ file }) => basename(file))));
  for (const file of readdirSync(cache)) if (!used.has(file)) rmSync(`${cache}/${file}`);
}
