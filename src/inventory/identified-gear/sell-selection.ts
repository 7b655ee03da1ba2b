/*
 * Creates the selection for selling gear in bulk and ties it to the gear store, with the same
 * protection rule deciding what can't be ticked and what gets deselected later.
 */
import { autorun } from 'mobx';
import { SelectionStore } from '@/kit/selection-store';
import type { IdentifiedGear } from './identified-gear';
import { identifiedSorter } from './identified-gear-rules';
import { identifiedGearStore } from './identified-gear-store';
import { isProtected } from './protected-gear';

const MAX_GEAR_PER_SALE = 50;

export const createGearSellSelection = () =>
  new SelectionStore<IdentifiedGear>()
    .setSorter(identifiedSorter)
    .setMaxCount(MAX_GEAR_PER_SALE)
    .setOptional(true)
    .setCheckDisabled(isProtected);

/** Deselects gear as soon as it is equipped, locked or removed. */
export function keepSelectionInSync(selection: SelectionStore<IdentifiedGear>) {
  // The disabled check alone doesn't cover gear that becomes worn or locked after it was selected,
  // so the second reaction removes it.
  const stops = [
    autorun(() => selection.setCandidates(identifiedGearStore.filtered)),
    autorun(() => selection.selected.filter(isProtected).forEach((gear) => selection.deselect(gear))),
  ];
  // The caller must run this when the selection is no longer used, or both reactions keep running.
  return () => stops.forEach((stop) => stop());
}
