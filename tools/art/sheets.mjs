import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import sharp from 'sharp';

/** Sheets are small, because browsers download a changed sheet as a whole. */
const PER_SHEET = 16;
const SHEET_RULE = /^\.([^{]+)\{display:block;background:image-set\(url\(\/assets\/[^/]+\/([^.]+)\./gm;

/**
 * Distributes the pictures of a group over its sheets. Pictures stay in their sheet, which is read from `style`, the
 * current style file. New pictures first fill the last sheet. Returns the names of empty sheets, too.
 */
export function sheetsOf({ name, icons, perSheet = PER_SHEET, grids = {} }, style) {
  const added = new Map(icons.map((icon) => [icon.name, icon]));
  const sheets = Array.from(style.matchAll(SHEET_RULE), ([, names, sheet]) => {
    const own = names.split(',.').filter((icon) => added.has(icon));
    return { name: sheet, icons: own.map((icon) => added.get(icon)) };
  });
  for (const sheet of sheets) for (const icon of sheet.icons) added.delete(icon.name);
  let last = sheets.at(-1);
  for (const icon of added.values()) {
    if (!last || last.icons.length >= perSheet) {
      const number = last && Number(last.name.slice(name.length + 1)) + 1;
      sheets.push((last = { name: last ? `${name}-${number}` : name, icons: [] }));
    }
    last.icons.push(icon);
  }
  const used = sheets.filter((sheet) => sheet.icons.length);
  return {
    sheets: used.map((sheet) => ({
      name: sheet.name,
      ...(grids[sheet.name] ? hookGrid(sheet.icons, grids[sheet.name]) : shelves(sheet.icons)),
    })),
    emptied: sheets.filter((sheet) => !sheet.icons.length).map((sheet) => sheet.name),
  };
}

export const sheetFile = (group, sheetName, density) =>
  `public/assets/${group.name}/${sheetName}${density === 2 ? '@2x' : ''}.${group.format ?? 'webp'}`;

/** Phones use density 2. */
export const encodingOf = ({ format = 'webp' }, density) =>
  format === 'png'
    ? { compressionLevel: 9, palette: false }
    : { quality: density === 2 ? 76 : 84, alphaQuality: 65, effort: 5, smartSubsample: true };

export async function writeSheet(file, group, { cells, size }, density) {
  const composites = await Promise.all(
    cells.map(async ({ icon, x, y }) => ({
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
  const [width, height] = size.map((length) => length * density);
  await sharp({ create: { width, height, channels: 4, background: '#0000' } })
    .composite(composites)
    .toFormat(group.format ?? 'webp', encodingOf(group, density))
    .toFile(file);
}

/** Returns the style classes of a group. They also record which sheet contains a picture. */
export function styleOf(group, sheets) {
  const rules = [];
  for (const sheet of sheets) {
    const urls = [1, 2].map((density) => {
      const file = sheetFile(group, sheet.name, density);
      // Browsers must not use an outdated sheet from their cache.
      const mark = createHash('sha1').update(readFileSync(file)).digest('hex').slice(0, 8);
      return `url(${file.slice('public'.length)}?v=${mark}) ${density}x`;
    });
    const places = new Map(
      sheet.cells.map(({ icon, x, y }) => [icon.name, place(icon.cell, x, y, sheet.size)]),
    );
    for (const [name, owner] of Object.entries(group.borrowed ?? {}))
      if (places.has(owner)) places.set(name, places.get(owner));
    const names = Array.from(places.keys(), (name) => `.${name}`);
    rules.push(`${names.join(',')}{display:block;background:image-set(${urls.join(',')}) no-repeat}`);
    for (const [name, rule] of places) rules.push(`.${name}{${rule}}`);
  }
  return `/* Written by "npm run art". */\n${placeholder(group)}\n${rules.join('\n')}\n`;
}

/**
 * Shows a question mark for icons that only a newer server knows. This rule is in the style file of the group, so there
 * are no question marks before the file has loaded. `:where` gives it a lower priority than all icons.
 */
function placeholder({ icons }) {
  const kinds = new Set(icons.map(({ name }) => name.split('-')[0]));
  const text = `<text x='12' y='19' font-size='20' font-family='sans-serif' font-weight='700' text-anchor='middle' fill='#a8a29e'>?</text>`;
  const picture = `<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 24 24'>${text}</svg>`.replace(
    /[<>#]/g,
    encodeURIComponent,
  );
  const names = [...kinds].map((kind) => `[class*=' ${kind}-']`).join(',');
  return `:where(.sprite:is(${names})){background:url("data:image/svg+xml,${picture}") center/50% no-repeat}`;
}

/** Returns size and position in percent, so that they are correct for elements of any size. */
function place([cellWidth, cellHeight], x, y, [width, height]) {
  const share = (offset, room) => (room === 0 ? 0 : round((offset / room) * 100));
  return `background-size:${round((width / cellWidth) * 100)}% ${round((height / cellHeight) * 100)}%;background-position:${share(x, width - cellWidth)}% ${share(y, height - cellHeight)}%`;
}

const round = (value) => Number(value.toFixed(3));

/**
 * Returns the cell with an index in a square grid. The cells fill column 0, then the rest of row 0, then the rest of
 * column 1, and so on.
 */
function hookCell(index, side) {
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

/** Arranges pictures in rows, the tallest first. The sheet is about as wide as high. */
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
