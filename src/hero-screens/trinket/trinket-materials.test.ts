/*
 * Checks which trinkets the selection offers as material, in what order it takes them and what is
 * left over. Each test fills the real trinket store with known stacks, builds a selection for a
 * worn trinket and lets it select automatically.
 */
import { runInAction } from 'mobx';
import { expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { TrinketConfigService } from '@/inventory/trinket/tables/trinket-config';
import { trinketStore } from '@/inventory/trinket/trinket-store';
import { TrinketMaterialSelection } from './trinket-materials';

const cfg = (id: number) => resolve(TrinketConfigService).cfg(id);
/**
 * Empties the store first, so that stacks from an earlier test can't become candidates.
 */
function hold(...stacks: [cfgId: number, count: number][]) {
  runInAction(() => (trinketStore.records = []));
  trinketStore.addOrUpdate(stacks.map(([cfgId, count]) => ({ id: String(cfgId), cfgId, count })));
}
const picks = ({ selected }: TrinketMaterialSelection) =>
  selected.map(({ trinket, count }) => [trinket.cfgId, count]);

const [FODDER, COMMON, UNCOMMON, RARE] = [100_001, 100_101, 200_101, 300_101];

it('selects the least valuable trinkets first and refunds the surplus', () => {
  // The stacks are deliberately out of order: the expected order must come from the sorting of the
  // candidates.
  hold([UNCOMMON, 30], [RARE, 2], [FODDER, 5], [COMMON, 3]);
  const selection = new TrinketMaterialSelection(cfg(300_201));
  selection.autoSelect();
  const { need } = selection;
  expect(selection.candidates.map(({ cfgId }) => cfgId)).toEqual([FODDER, COMMON, UNCOMMON, RARE]);
  // The values are 1, 2 and 4 per trinket, so 5 + 6 are covered before the uncommon ones. Rounding
  // up can overshoot by at most 3.
  const fromUncommon = Math.ceil((need - 5 - 3 * 2) / 4);
  expect(picks(selection)).toEqual([
    [FODDER, 5],
    [COMMON, 3],
    [UNCOMMON, fromUncommon],
  ]);
  expect([selection.enough, selection.surplus]).toEqual([true, 5 + 6 + 4 * fromUncommon - need]);

  const [, , , rare] = selection.candidates;
  // Nothing is missing and no rare one is selected, so more would be useless. After the reset, the
  // stack of 2 is the limit.
  expect(selection.maxUsefulCount(rare!)).toBe(0);
  selection.deselectAll();
  expect([selection.selectedValue, selection.maxUsefulCount(rare!)]).toEqual([0, 2]);
});

it('uses copies of the same trinket to raise its tier', () => {
  hold([600_106, 2], [600_206, 5], [600_107, 1], [600_105, 3]);
  for (const worn of [600_106, 600_107]) {
    const selection = new TrinketMaterialSelection(cfg(worn));
    expect([selection.byStar, selection.candidates.map(({ cfgId }) => cfgId)]).toEqual([false, [600_106]]);
    selection.autoSelect();
    expect(selection.selectedValue).toBe(Math.min(2, selection.need));
  }
});
