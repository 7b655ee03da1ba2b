/*
 * Protects the placement of pictures in sheets. Some tests compare the stored style files with the
 * current groups, because `sheetsOf` takes the existing distribution from those files; another
 * runs it on a small invented style.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { groups } from './groups.mjs';
import { sheetsOf } from './sheets.mjs';

const styleOf = (group) =>
  readFileSync(new URL(`../../src/assets/sprites/${group}.css`, import.meta.url), 'utf8');

it.each([
  ['skill-1001', 'skill-0', '0% 0%'],
  ['skill-11071', 'skill-0', '60% 0%'],
  ['skill-basic', 'skill-1', '86.667% 93.333%'],
  ['buff-stun', 'buff', '88.889% 55.556%'],
])('keeps %s at the position that released versions of the game use', (icon, sheet, position) => {
  const style = styleOf(icon.split('-')[0]);
  const { sheets } = sheetsOf(
    groups.find(({ name }) => icon.startsWith(name)),
    style,
  );
  const own = sheets.find(({ cells }) => cells.some((cell) => cell.icon.name === icon));
  expect(own.name).toBe(sheet);
  // Positions are shares of the free space, not of the sheet: 86.667% is 13 / 15, as for column 13
  // in a sheet 16 cells wide.
  expect(style).toMatch(
    new RegExp(`\\.${icon}\\{background-size:\\S+ \\S+;background-position:${position}\\}`),
  );
});

it('changes only the sheets of added and removed pictures', () => {
  const style = ['a-1,.a-2,.a-3', 'a-4', 'a-5,.a-6']
    .map(
      (names, i) =>
        `.${names}{display:block;background:image-set(url(/assets/a/a${i ? `-${i}` : ''}.webp?v=1) 1x)}`,
    )
    .join('\n');
  // Pictures 2 and 4 are gone, which empties sheet a-1. New ones follow the order of this list: 9
  // takes the last place in a-2, then 8 and 7 need a new sheet.
  const icons = [9, 8, 7, 6, 5, 3, 1].map((id) => ({ name: `a-${id}`, cell: [10, 10] }));
  const { sheets, emptied, started } = sheetsOf({ name: 'a', icons, perSheet: 3 }, style);
  expect(sheets.map(({ name, cells }) => [name, ...cells.map(({ icon }) => icon.name)])).toEqual([
    ['a', 'a-1', 'a-3'],
    ['a-2', 'a-5', 'a-6', 'a-9'],
    ['a-3', 'a-8', 'a-7'],
  ]);
  expect(emptied).toEqual(['a-1']);
  expect(started).toEqual([{ name: 'a-3', full: 'a-2' }]);
});

it('each picture exists only once, and each alias refers to an existing picture', () => {
  const names = groups.flatMap(({ icons }) => icons.map(({ name }) => name));
  // Comparing with an empty list, not a count, makes a failure show the repeated names.
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
  const owners = groups.flatMap(({ aliases = {} }) => Object.values(aliases));
  expect(owners.filter((owner) => !names.includes(owner))).toEqual([]);
});
