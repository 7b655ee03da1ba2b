/*
 * Adapts lineup editing to a mode in which the state of each member carries over from fight to
 * fight. Defeat is looked up by id, for heroes and the character alike. It decides the order of
 * the hero list, which heroes are disabled and which members are dropped from a lineup. Toggling
 * and automatic selection are passed on to `LineupRules` after a check of the character's state.
 */
import { resolve } from '@/core/container';
import type { Hero } from '@/hero/hero';
import { lineupSorter } from '@/hero/hero-sorters';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import { CHARACTER_ID } from '@/hero/lineup/occupant';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { isDefeated, memberState } from '@/modes/expedition/member-state';
import { ExpeditionConfig, type ExpeditionSupplyType } from '@/modes/expedition/tables/expedition-config';
import { AssetType } from '@/proto-enums';
import { createLineupHeroSelection } from './lineup-selection';

type Sorter = (a: Hero, b: Hero) => number;

/**
 * A living hero against a defeated one gives 0 - 1 = -1 and comes first. Equal states give 0, so a
 * `||` chain goes on to its next sorter.
 */
const liveSorter: Sorter = (a, b) => Number(isDefeated(a.id)) - Number(isDefeated(b.id));
/**
 * The lowest ratio comes first. Used alone for revival, this puts defeated heroes in front, as
 * their ratio is 0.
 */
const health: Sorter = (a, b) => memberState(a.id).healthRatio - memberState(b.id).healthRatio;
const energy: Sorter = (a, b) => memberState(a.id).energyRatio - memberState(b.id).energyRatio;

/** For each supply, the heroes that need it most are first. */
const SUPPLY_SORTERS: Readonly<Record<ExpeditionSupplyType, Sorter>> = {
  [AssetType.expeditionEnergy]: (a, b) => liveSorter(a, b) || energy(a, b),
  [AssetType.expeditionHeal]: (a, b) => liveSorter(a, b) || health(a, b),
  [AssetType.expeditionRevive]: health,
};

const isCharacterDead = () => isDefeated(CHARACTER_ID);

/** On expeditions, heroes don't recover between fights, and defeated ones can't fight. */
export const ExpeditionLineupRules = {
  liveSorter,
  getSupplySorter: (type: ExpeditionSupplyType) => SUPPLY_SORTERS[type],
  isCharacterDead,

  hasDeadMemberInLineup: ({ positions }: Lineup) => positions.some((id) => id !== null && isDefeated(id)),

  /** Removes defeated members from a lineup. */
  sanitizeLineup(lineup: Lineup) {
    // Maps to null instead of filtering, so the remaining members keep their slots.
    lineup.setAll(lineup.positions.map((id) => (id !== null && isDefeated(id) ? null : id)));
  },

  toggleCharacter(lineup: Lineup, store?: HeroSelectionStore) {
    // A defeated character can still be taken out, but not put in.
    if (LineupRules.hasCharacter(lineup) || !isCharacterDead()) LineupRules.toggleCharacter(lineup, store);
  },

  autoSelect(lineup: Lineup, store: HeroSelectionStore) {
    LineupRules.autoSelect(lineup, store, !isCharacterDead());
  },

  // A hero at exactly `minHeroLevel` is still listed. Defeated heroes stay in the list too, but
  // last and disabled.
  createSelectStore: (lineup: Lineup) =>
    createLineupHeroSelection(lineup)
      .setSorter((a, b) => liveSorter(a, b) || lineupSorter(a, b))
      .setPredicate(({ level }) => level >= resolve(ExpeditionConfig).cfg.minHeroLevel)
      .setCheckDisabled(({ id }) => isDefeated(id)),
};
