import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

/**
 * Packs a group's pictures into sheets (once, and at double density for phones) and writes its style classes.
 * Returns the names of the files that changed.
 */
export async function packGroup(group, root) {
  const changed = [];
  const rules = [];
  for (const sheet of sheetsOf(group)) {
    const [width, height] = sheet.size;
    const urls = [];
    for (const density of [1, 2]) {
      const path = `/assets/${group.name}/${sheet.name}${density === 2 ? '@2x' : ''}.${group.format ?? 'webp'}`;
      const composites = await Promise.all(
        sheet.cells.map(async ({ icon, x, y }) => ({
          input:
            density === 2
              ? icon.file
              : await sharp(icon.file)
                  .resize(icon.cell[0], icon.cell[1], { kernel: 'lanczos3' })
                  .png()
                  .toBuffer(),
          left: x * density,
          top: y * density,
        })),
      );
      const ground = { width: width * density, height: height * density, channels: 4, background: '#0000' };
      const sheetImage = sharp({ create: ground }).composite(composites);
      const bytes =
        group.format === 'png'
          ? await sheetImage.png({ compressionLevel: 9, palette: false }).toBuffer()
          : await sheetImage
              .webp({
                quality: group.quality ?? (density === 2 ? 76 : 84),
                alphaQuality: 65,
                effort: 5,
                smartSubsample: true,
              })
              .toBuffer();
      if (writeIfChanged(join(root, 'public', path), bytes)) changed.push(path.slice(8));
      // The mark keeps an old sheet in a cache from being cut by new rules.
      const mark = createHash('sha1').update(bytes).digest('hex').slice(0, 8);
      urls.push(`url(${path}?v=${mark}) ${density}x`);
    }
    const names = sheet.cells.map(({ icon }) => `.${icon.name}`);
    rules.push(
      `${[...names, ...sheet.borrowers.map(([name]) => `.${name}`)].join(',')}{display:block;background:image-set(${urls.join(',')}) no-repeat}`,
    );
    const places = new Map();
    for (const { icon, x, y } of sheet.cells) places.set(icon.name, place(icon.cell, x, y, width, height));
    for (const [name, owner] of sheet.borrowers) places.set(name, places.get(owner));
    for (const [name, rule] of places) rules.push(`.${name}{${rule}}`);
  }
  const style = `/* Written by "npm run art". */\n${placeholder(group)}\n${rules.join('\n')}\n`;
  if (writeIfChanged(join(root, `src/assets/sprites/${group.name}.css`), Buffer.from(style)))
    changed.push(`${group.name}.css`);
  return changed;
}

/**
 * A newer server may name things that have no picture here. Their rule stands in the group's own file, so that
 * no question mark shows while that is being fetched, and gives way to every rule of a picture.
 */
export function placeholder({ icons }) {
  const kinds = new Set(icons.map(({ name }) => name.split('-')[0]));
  const text = `<text x='12' y='19' font-size='20' font-family='sans-serif' font-weight='700' text-anchor='middle' fill='#a8a29e'>?</text>`;
  const picture = `<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 24 24'>${text}</svg>`.replace(
    /[<>#]/g,
    encodeURIComponent,
  );
  const names = [...kinds].map((kind) => `[class*=' ${kind}-']`).join(',');
  return `:where(.sprite:is(${names})){background:url("data:image/svg+xml,${picture}") center/50% no-repeat}`;
}

/** Size and position in per cent hold for an element of any size. */
function place([cellWidth, cellHeight], x, y, width, height) {
  const share = (offset, room) => (room === 0 ? 0 : round((offset / room) * 100));
  return `background-size:${round((width / cellWidth) * 100)}% ${round((height / cellHeight) * 100)}%;background-position:${share(x, width - cellWidth)}% ${share(y, height - cellHeight)}%`;
}

const round = (value) => Number(value.toFixed(3));

function sheetsOf(group) {
  const borrowers = Object.entries(group.borrowed ?? {});
  const limit = group.perSheet ?? Infinity;
  const sheets = [];
  for (let start = 0; start < group.icons.length; start += limit) {
    const icons = group.icons.slice(start, start + limit);
    const { cells, size } = group.grid ? hookGrid(icons, group.grid) : shelves(icons);
    const own = new Set(icons.map(({ name }) => name));
    const several = group.icons.length > limit;
    sheets.push({
      name: several ? `${group.name}-${sheets.length}` : group.name,
      cells,
      size,
      borrowers: borrowers.filter(([, owner]) => own.has(owner)),
    });
  }
  return sheets;
}

/** Cell i of a square grid that fills column 0, then the rest of row 0, then the rest of column 1, and so on. */
export function hookCell(index, side) {
  let left = index;
  for (let k = 0; k < side; k++) {
    const column = side - k;
    if (left < column) return [k, k + left];
    left -= column;
    if (left < column - 1) return [k + 1 + left, k];
    left -= column - 1;
  }
  throw new Error(`No cell ${index} in a grid of ${side}`);
}

function hookGrid(icons, side) {
  const [width, height] = icons[0].cell;
  const cells = icons.map((icon, index) => {
    const [column, row] = hookCell(index, side);
    return { icon, x: column * width, y: row * height };
  });
  return { cells, size: [side * width, side * height] };
}

/** Rows of pictures of one height, tallest first, in a sheet about as wide as high. */
function shelves(icons) {
  const order = icons.map((icon, index) => ({ icon, index }));
  order.sort((a, b) => b.icon.cell[1] - a.icon.cell[1] || a.index - b.index);
  const area = icons.reduce((sum, { cell }) => sum + cell[0] * cell[1], 0);
  const widest = Math.max(...icons.map(({ cell }) => cell[0]));
  const first = order[0].icon.cell[0];
  const limit = Math.max(widest, Math.ceil(Math.sqrt(area) / first) * first);
  const cells = [];
  let x = 0;
  let y = 0;
  let shelf = 0;
  let width = 0;
  for (const { icon } of order) {
    const [w, h] = icon.cell;
    if (x + w > limit || (shelf && h !== shelf)) {
      y += shelf;
      x = 0;
      shelf = 0;
    }
    cells.push({ icon, x, y });
    x += w;
    shelf = h;
    width = Math.max(width, x);
  }
  return { cells, size: [width, y + shelf] };
}

function writeIfChanged(file, bytes) {
  if (existsSync(file) && readFileSync(file).equals(bytes)) return false;
  mkdirSync(join(file, '..'), { recursive: true });
  writeFileSync(file, bytes);
  return true;
}
