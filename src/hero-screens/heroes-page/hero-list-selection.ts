import { ALL_FACTIONS } from '@/hero/factions';
import { isHeroLockedForUse } from '@/hero/hero-lock';
import { discardSorter, lineupSorter } from '@/hero/hero-sorters';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';

const MAX_DISASSEMBLED = 20;

/** Shows the least useful heroes first and lets the player select several. */
export const setupSelectForDisassemble = (selection: HeroSelectionStore) =>
  selection
    .setSorter(discardSorter)
    .setFactionCandidates(ALL_FACTIONS)
    .setMaxCount(MAX_DISASSEMBLED)
    .setOptional(true)
    .setCheckDisabled(isHeroLockedForUse);

/** Clears the selection and shows the best heroes first. */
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
