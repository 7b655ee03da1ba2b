import { SelectionStore } from '@/kit/selection-store';
import type { IdentifiedGear } from './identified-gear';
import { identifiedSorter } from './identified-gear-rules';
import { isKept } from './kept-gear';

const MOST_AT_ONCE = 50;

/** Which pieces are to be sold together. */
export const createGearSellSelection = () =>
  new SelectionStore<IdentifiedGear>()
    .setSorter(identifiedSorter)
    .setMaxCount(MOST_AT_ONCE)
    .setOptional(true)
    .setCheckDisabled(isKept);
