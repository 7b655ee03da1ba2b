import { ALL_FACTIONS } from '@/hero/factions';
import { isHeroLockedForUse } from '@/hero/hero-lock';
import { discardSorter, lineupSorter } from '@/hero/hero-sorters';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';

const MAX_DISASSEMBLED = 20;

/** Lists the heroes that the player needs least first, and allows selecting several of them. */
export const setupSelectForDisassemble = (selection: HeroSelectionStore) =>
  selection
    .setSorter(discardSorter)
    .setFactionCandidates(ALL_FACTIONS)
    .setMaxCount(MAX_DISASSEMBLED)
    .setOptional(true)
    .setCheckDisabled(isHeroLockedForUse);

/** Lists the best heroes first and clears the selection. */
export function resetSelectForLineup(selection: HeroSelectionStore) {
  selection.deselectAll();
  return selection
    .setMaxCount(-1)
    .setOptional(false)
    .setCheckDisabled(null)
    .setFactionCandidates(ALL_FACTIONS)
    .setSorter(lineupSorter);
}

export const createHeroListSelection = () => resetSelectForLineup(new HeroSelectionStore());
