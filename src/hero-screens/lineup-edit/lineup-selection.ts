/*
 * Creates the hero selection for a lineup and links the two with MobX reactions. The selection has
 * to start with the lineup's heroes, because the sync writes it back to the lineup as soon as it
 * begins.
 */
import { reaction } from 'mobx';
import { ALL_FACTIONS } from '@/hero/factions';
import { lineupSorter } from '@/hero/hero-sorters';
import { heroStore } from '@/hero/hero-store';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';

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
 * Keeps the lineup in sync with the selection, and the selection with the player's heroes. Returns the function that
 * unsubscribes.
 */
export function syncLineupWithSelection(lineup: Lineup, store: HeroSelectionStore) {
  // Only the second reaction fires immediately: the candidates were already set on creation, but
  // heroes that the player no longer owns must leave the lineup before the first edit.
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
