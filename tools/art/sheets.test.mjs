import { expect, it } from 'vitest';
import { groups } from './groups.mjs';
import { hookCell } from './sheets.mjs';

/** Sheet, row and column of an icon, as the screens of released versions expect them. */
function cellOf(groupName, icon) {
  const { icons, grid, perSheet = icons.length } = groups.find(({ name }) => name === groupName);
  const index = icons.findIndex(({ name }) => name === icon);
  const [column, row] = hookCell(index % perSheet, grid);
  return [Math.floor(index / perSheet), row, column];
}

it.each([
  ['skill', 'skill-1001', [0, 0, 0]],
  ['skill', 'skill-11071', [0, 0, 9]],
  ['skill', 'skill-basic', [1, 14, 13]],
  ['buff', 'buff-stun', [0, 5, 8]],
])('deals the cells of the %s sheets: %s', (group, icon, cell) => {
  expect(cellOf(group, icon)).toEqual(cell);
});

it('paints every name once, and borrows only from names that are painted', () => {
  const names = groups.flatMap(({ icons }) => icons.map(({ name }) => name));
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
  const owners = groups.flatMap(({ borrowed = {} }) => Object.values(borrowed));
  expect(owners.filter((owner) => !names.includes(owner))).toEqual([]);
});
