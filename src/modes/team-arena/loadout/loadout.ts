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
import { givenId, ownMember } from '../team';

/** What the choice is for. */
export type LoadoutMode = 'create' | 'join' | 'edit';

const freeHeroes = () => heroStore.heroes.filter(({ locked }) => !locked);

/** Offers these heroes, the strongest first. */
function offer(store: HeroSelectionStore, heroes: readonly Hero[]) {
  const powers = new Map(heroes.map((hero) => [hero, calcCombatPower(calcHeroAttrs(hero))]));
  store.setCandidates(heroes).setSorter((a, b) => powers.get(b)! - powers.get(a)!);
}

/** A member brings one hero, or none. */
export const createTeamArenaHeroSelection = () =>
  new HeroSelectionStore().setOptional(true).setFactionCandidates(ALL_FACTIONS).setMaxCount(1);

/** Shows the choice; the server learns of it only when it is confirmed. */
export function createTeamArenaLineup(mode: LoadoutMode) {
  const lineup = new Lineup(LineupType.attack);
  LineupRules.toggleCharacter(lineup);
  if (mode === 'edit') lineup.setArtifactId(givenId(ownMember()?.artifactId));
  return lineup;
}

/** The hero that the player has brought so far, if it is still there. */
export function preselectTeamArenaHero(store: HeroSelectionStore) {
  const hero = heroStore.findById(givenId(ownMember()?.heroId));
  store.setSelected(hero ? [hero] : []);
}

/** Keeps the choice in step with what the player owns, and the lineup in step with the choice. */
export function followLoadout(lineup: Lineup, store: HeroSelectionStore, mode: LoadoutMode) {
  const disposers = [
    reaction(
      () => ({ heroes: freeHeroes(), artifacts: artifactStore.records }),
      ({ heroes, artifacts }) => {
        offer(store, heroes);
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
