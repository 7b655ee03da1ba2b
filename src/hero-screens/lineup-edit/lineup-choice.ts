import { reaction } from 'mobx';
import { ALL_FACTIONS } from '@/hero/factions';
import { lineupSorter } from '@/hero/hero-sorters';
import { heroStore } from '@/hero/hero-store';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';

/** The heroes to choose from for a lineup, with those chosen who stand in it. */
export function createLineupHeroSelection(lineup: Lineup) {
  const store = new HeroSelectionStore()
    .setOptional(true)
    .setFactionCandidates(ALL_FACTIONS)
    .setCandidates(heroStore.heroes)
    .setSorter(lineupSorter)
    .setSelected(lineup.getHeroes());
  LineupRules.syncHeroSelectLimit(store, lineup);
  return store;
}

/**
 * While a lineup is edited, its heroes follow the choice, and the choice follows the heroes that the player
 * owns. A hero that the player has lost meanwhile leaves the lineup at once.
 */
export function followLineupChoice(lineup: Lineup, store: HeroSelectionStore) {
  const disposers = [
    reaction(
      () => heroStore.heroes,
      (heroes) => void store.setCandidates(heroes),
    ),
    reaction(
      () => store.selected,
      (heroes) => lineup.syncHeroSelection(heroes.map(({ id }) => id)),
      { fireImmediately: true },
    ),
  ];
  return () => disposers.forEach((dispose) => dispose());
}
