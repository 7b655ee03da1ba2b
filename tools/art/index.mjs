/**
 * Paints the game's sprites and writes their sheets and style classes: `npm run art [group ...]`.
 * Every picture is a scene (plain data); a scene that was painted before comes from .cache/art.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { writeContactSheet } from './contact-sheet.mjs';
import { groups } from './groups.mjs';
import { placeholder } from './kinds/placeholder.mjs';
import { paintAll } from './painters.mjs';
import { packGroup } from './sheets.mjs';

const here = fileURLToPath(new URL('.', import.meta.url));
const root = join(here, '../..');
const cache = join(root, '.cache/art');
mkdirSync(cache, { recursive: true });

const engine = createHash('sha1');
for (const file of readdirSync(join(here, 'engine')).sort())
  engine.update(readFileSync(join(here, 'engine', file)));
const engineMark = engine.digest('hex');

const wanted = process.argv.slice(2);
const chosen = groups.filter(({ name }) => wanted.length === 0 || wanted.includes(name));
const missing = [];
const jobs = [];
for (const group of chosen) {
  for (const icon of group.icons) {
    let scene = icon.draw(icon.name);
    if (!scene) {
      missing.push(icon.name);
      scene = placeholder(icon.cell);
    }
    const mark = createHash('sha1')
      .update(engineMark)
      .update(JSON.stringify([icon.cell, scene]))
      .digest('hex');
    icon.file = join(cache, `${mark}.png`);
    if (!existsSync(icon.file))
      jobs.push({ file: icon.file, scene, width: icon.cell[0] * 2, height: icon.cell[1] * 2 });
  }
}
console.log(`${jobs.length} pictures to paint`);
await paintAll(jobs);
for (const group of chosen) {
  const changed = await packGroup(group, root);
  console.log(
    `${group.name}: ${group.icons.length} pictures, ${changed.length ? `wrote ${changed.join(', ')}` : 'unchanged'}`,
  );
}
writeContactSheet(groups, root);
if (wanted.length === 0) forgetOldPictures();
if (missing.length) {
  console.log(`${missing.length} names have no picture yet: ${missing.join(' ')}`);
  process.exitCode = 1;
}

/** Drops pictures from the cache that no scene paints any more. */
function forgetOldPictures() {
  const used = new Set(groups.flatMap(({ icons }) => icons.map(({ file }) => basename(file))));
  for (const file of readdirSync(cache)) if (!used.has(file)) rmSync(join(cache, file));
}
