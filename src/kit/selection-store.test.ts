/*
 * Checks how `SelectionStore` keeps its selection within the limit, the candidates and the
 * disabled items, and how `FilterSortPipeline` orders a list. Each store test starts with a new
 * store of 120 candidates and no limit.
 */
import { beforeEach, expect, test } from 'vitest';
import { FilterSortPipeline } from './filter-sort-pipeline';
import { SelectionStore } from './selection-store';

interface Gear {
  id: string;
  locked?: boolean;
}
const gears: Gear[] = Array.from({ length: 120 }, (_, index) => ({ id: `g${index + 1}` }));
/**
 * Counts from 1 and includes both ends, so `range(1, 2)` is g1 and g2. It returns the same objects
 * as in `gears`, which matters because the store compares items by identity in `setCandidates`.
 */
const range = (from: number, to: number) => gears.slice(from - 1, to);

let store: SelectionStore<Gear>;
beforeEach(() => {
  store = new SelectionStore<Gear>().setCandidates(gears);
});

test('ignores items after the maximum, but replaces the item if the maximum is 1', () => {
  store.setMaxCount(2);
  range(1, 3).forEach((gear) => store.select(gear));
  expect(store.selected).toEqual(range(1, 2));
  store.deselectAll();
  store.setMaxCount(1);
  range(1, 3).forEach((gear) => store.toggle(gear));
  expect(store.selected).toEqual(range(3, 3));
});

test('with a maximum of 50 items, inverting the selection switches between items 1–50 and 51–100', () => {
  store.setMaxCount(50).selectAll();
  expect([store.checkedState, store.selected]).toEqual([true, range(1, 50)]);
  // 70 items are unselected, 51–120, and the limit cuts them to 51–100. Next, 1–50 and 101–120 are
  // unselected, and the first 50 of those are 1–50 again.
  store.invertSelect();
  expect(store.selected).toEqual(range(51, 100));
  store.invertSelect();
  expect(store.selected).toEqual(range(1, 50));
});

test('deselects items that become disabled or are no longer candidates', () => {
  range(1, 4).forEach((gear) => store.select(gear));
  store.setCheckDisabled(({ id }) => id === 'g1');
  // g1 is disabled by now, so this call must change nothing.
  store.select(gears[0]!);
  expect(store.selected).toEqual(range(2, 4));
  // Of the selected items 2–4, only 3 and 4 are in the new list. They are 2 of 7 candidates, hence
  // `indeterminate`.
  store.setCandidates(range(3, 9));
  expect([store.selected, store.checkedState]).toEqual([range(3, 4), 'indeterminate']);
  store.setCheckDisabled(null).setCandidates(range(3, 4));
  expect(store.checkedState).toBe(true);
});

test('a later sorter only decides between equal items, and a replaced sorter keeps its position', () => {
  const pipeline = new FilterSortPipeline<[number, number]>();
  pipeline.addSorter((a, b) => b[0] - a[0], 'first');
  pipeline.addSorter((a, b) => a[1] - b[1]);
  pipeline.addFilter(([a]) => a > 1, 'least');
  const list: [number, number][] = [
    [1, 1],
    [2, 2],
    [2, 1],
    [3, 3],
  ];
  expect(pipeline.process(list)).toEqual([
    [3, 3],
    [2, 1],
    [2, 2],
  ]);
  // The key `first` is already in use, so this replaces the descending sorter with an ascending
  // one.
  pipeline.addSorter((a, b) => a[0] - b[0], 'first');
  pipeline.removeFilter('least');
  expect(pipeline.process(list)).toEqual([
    [1, 1],
    [2, 1],
    [2, 2],
    [3, 3],
  ]);
  // Sorting the input in place would have moved `[2, 1]` to this index.
  expect(list[1]).toEqual([2, 2]);
});
