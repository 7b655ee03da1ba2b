/*
 * Checks the table of sprite sheets against known sizes, against the image files on disk and
 * against the CSS generated from it. The file check reads `public` relative to the working
 * directory, so the tests must run from the project root.
 */
import { readFileSync, readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { VFX_SHEETS, vfxSheetRules } from './vfx-sheets';

test.each([
  ['hit-fire-1', 200, 183, 1400, 1281, 13, 541],
  ['hit-fire-2', 170, 159, 1020, 954, 19, 791],
  ['hit-fire-3', 185, 200, 925, 1000, 14, 583],
  ['hit-foot-gold-1', 200, 117, 1200, 234, 11, 458],
  ['hit-foot-gold-2', 200, 135, 1400, 1485, 21, 875],
  ['hit-foot-gold-3', 200, 134, 1400, 1474, 27, 1125],
])(
  'the frames and the sheet of %s have the expected size',
  (name, width, height, sheetWidth, sheetHeight, frames, duration) => {
    const sheet = VFX_SHEETS.get(name)!;
    expect(sheet).toMatchObject({ width, height, frames, duration, loops: false });
    expect([sheet.width * sheet.columns, sheet.height * sheet.rows]).toEqual([sheetWidth, sheetHeight]);
  },
);

// Comparing both sorted lists finds a table row without a file as well as a file without a row.
test('every sheet exists, has the size in the table and contains all its frames', () => {
  const urls = readdirSync('public/assets/animation').map((file) => `/assets/animation/${file}`);
  expect(urls.sort()).toEqual([...VFX_SHEETS.values()].map(({ url }) => url).sort());
  for (const { url, width, height, columns, rows, frames } of VFX_SHEETS.values()) {
    // A PNG stores its width at byte 16 and its height at byte 20, both as big-endian 32-bit
    // numbers.
    const png = readFileSync(`public${url}`);
    expect([url, png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([url, width * columns, height * rows]);
    // A sheet may have unused cells at its end: hit-fire-1 has 13 frames in 49 cells.
    expect(columns * rows).toBeGreaterThanOrEqual(frames);
  }
});

test('the style rules play the frames row by row and stop at the last one', () => {
  // With 13 frames in 7 columns, frame 7 (counted from 0) starts the second row at 7 / 13 =
  // 53.846% of the run. The last one, frame 12, is in column 5 of that row, hence -1000px.
  const rules = vfxSheetRules(VFX_SHEETS.get('hit-fire-1')!);
  expect(rules).toContain('53.846%{transform:translate(0px,-183px)}');
  expect(rules).toContain('100%{transform:translate(-1000px,-183px)}');
});
