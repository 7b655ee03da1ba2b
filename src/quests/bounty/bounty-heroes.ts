/*
 * Decides which heroes can go on a bounty quest. It creates the selection state for the player's
 * own choice, tells which requirements a set of heroes leaves open, and picks a suitable set
 * automatically. Both the manual and the automatic way read the busy heroes from `bountyStore`, so
 * a hero on one quest can't be picked for another.
 */
import { ALL_FACTIONS } from '@/hero/factions';
import type { Hero } from '@/hero/hero';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import type { BountyQuest } from './bounty-quest';
import { bountyStore } from './bounty-store';

const isBusy = ({ id }: Hero) => bountyStore.heroIds.has(id);

/** Weakest heroes first: the player needs them least. */
export const createBountyHeroSelection = (heroCount: number) =>
  new HeroSelectionStore()
    .setSorter((a, b) => a.cfg.star - b.cfg.star || a.cfg.id - b.cfg.id)
    .setFactionCandidates(ALL_FACTIONS)
    .setMaxCount(heroCount)
    .setCheckDisabled(isBusy);

export const missingRequirements = ({ cfg, factions }: BountyQuest, heroes: readonly Hero[]) => ({
  star: !heroes.some((hero) => hero.cfg.star >= cfg.starLimit),
  factions: new Set(factions.filter((faction) => !heroes.some((hero) => hero.cfg.faction === faction))),
});

/**
 * Orders by stars, then by `orderOf`, then by faction, and returns the first hero. `toSorted`
 * copies, so the caller's list keeps its order. The result is undefined for an empty list, which
 * the callers must handle.
 */
const weakest = (heroes: readonly Hero[], orderOf: (hero: Hero) => number = () => 0) =>
  heroes.toSorted(
    (a, b) => a.cfg.star - b.cfg.star || orderOf(a) - orderOf(b) || a.cfg.faction - b.cfg.faction,
  )[0];

/** Selects the weakest available heroes that meet the requirements. Null if there aren't enough. */
export function autoSelect(candidates: readonly Hero[], quest: BountyQuest): Hero[] | null {
  const { factions, cfg } = quest;
  const available = candidates.filter((hero) => !isBusy(hero));
  const picks = factions.flatMap(
    (faction) => weakest(available.filter((hero) => hero.cfg.faction === faction)) ?? [],
  );
  // A faction without an available hero adds nothing to `picks`, so a shorter list means that a
  // faction is uncovered.
  if (picks.length < factions.length) return null;
  if (!missingRequirements(quest, picks).star) return picks;
  // Among heroes with equal stars, one of a required faction wins, because it can replace a pick
  // instead of taking one more place.
  const starHero = weakest(
    available.filter((hero) => hero.cfg.star >= cfg.starLimit),
    (hero) => (factions.includes(hero.cfg.faction) ? factions.indexOf(hero.cfg.faction) : factions.length),
  );
  if (!starHero) return null;
  const hasSameFaction = (hero: Hero) => hero.cfg.faction === starHero.cfg.faction;
  // Replacing the pick of the same faction keeps every faction covered. With a star limit of 5 and
  // picks of 1 and 2 stars, a 5-star hero of the second faction gives 1 and 5 stars. A hero of
  // another faction is appended as a third.
  return picks.some(hasSameFaction)
    ? picks.map((hero) => (hasSameFaction(hero) ? starHero : hero))
    : [...picks, starHero];
}
