import { reaction } from 'mobx';
import { artifactStore } from '@/hero/artifact/artifact-store';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { ALL_FACTIONS } from '@/hero/factions';
import type { Hero } from '@/hero/hero';
import { calcHeroAttrs } from '@/hero/hero-attrs';
import { heroStore } from '@/hero/hero-store';
import { Lineup } from '@/hero/lineup/lineup';
import { LineupRules, autoSelectLineupDefaults } from '@/hero/lineup/lineup-rules';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { LineupType } from '@/proto-enums';
import { idOrNull, ownMember } from '../team';

export type LoadoutMode = 'create' | 'join' | 'edit';

const unlockedHeroes = () => heroStore.heroes.filter(({ locked }) => !locked);

function setCandidatesStrongestFirst(store: HeroSelectionStore, heroes: readonly Hero[]) {
  const powers = new Map(heroes.map((hero) => [hero, calcCombatPower(calcHeroAttrs(hero))]));
  store.setCandidates(heroes).setSorter((a, b) => powers.get(b)! - powers.get(a)!);
}

/** Each member brings at most one hero. */
export const createTeamArenaHeroSelection = () =>
  new HeroSelectionStore().setOptional(true).setFactionCandidates(ALL_FACTIONS).setMaxCount(1);

/** Returns a draft: the lineup is only saved when the player confirms it. */
export function createTeamArenaLineup(mode: LoadoutMode) {
  const lineup = new Lineup(LineupType.attack);
  LineupRules.toggleCharacter(lineup);
  if (mode === 'edit') lineup.setArtifactId(idOrNull(ownMember()?.artifactId));
  return lineup;
}

/** Selects the hero that the player already uses in the team, if the player still has it. */
export function preselectTeamArenaHero(store: HeroSelectionStore) {
  const hero = heroStore.findById(idOrNull(ownMember()?.heroId));
  store.setSelected(hero ? [hero] : []);
}

/**
 * Updates the selection when heroes or artifacts change, and the lineup when the selection changes. Returns the
 * function that unsubscribes.
 */
export function syncLoadout(lineup: Lineup, store: HeroSelectionStore, mode: LoadoutMode) {
  const disposers = [
    reaction(
      () => ({ heroes: unlockedHeroes(), artifacts: artifactStore.records }),
      ({ heroes, artifacts }) => {
        setCandidatesStrongestFirst(store, heroes);
        if (mode === 'edit') preselectTeamArenaHero(store);
        else autoSelectLineupDefaults(store, lineup, artifacts);
      },
      { fireImmediately: true },
    ),
    reaction(
      () => store.selected,
      (heroes) => lineup.syncHeroSelection(heroes.map(({ id }) => id)),
      { fireImmediately: true },
    ),
  ];
  return () => disposers.forEach((dispose) => dispose());
}
