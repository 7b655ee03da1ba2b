/*
 * Keeps a lineup's slots and the hero selection of a screen in step. The character and dummies
 * live only in `positions`, while heroes are chosen in the store and then copied into the lineup.
 * All share six slots, so each non-hero lowers the number of heroes that the store accepts. Place
 * or remove non-heroes first, then sync the limit, then select heroes and copy them over.
 */
import type { Translator } from '@/i18n-shared';
import type { LineupType } from '@/proto-enums';
import type { HeroSelectionStore } from '../selection/hero-selection-store';
import type { Lineup } from './lineup';
import {
  CHARACTER_ID,
  type Occupant,
  PUPPET_HERO_CFG_IDS,
  isCharacterHeroId,
  isHeroOccupant,
  puppetIdOf,
} from './occupant';

export const MAX_MEMBERS = 6;

/** The character and training dummies aren't heroes, but occupy slots. */
const nonHeroCount = ({ positions }: Lineup) =>
  positions.filter((id) => id !== null && !isHeroOccupant(id)).length;

const getHeroMaxCount = (lineup: Lineup) => MAX_MEMBERS - nonHeroCount(lineup);
/**
 * Heroes are counted in the store, because the lineup may not have received the latest selection.
 * Four selected heroes and the character make 5.
 */
const getMemberCount = (lineup: Lineup, store: HeroSelectionStore) =>
  store.selected.length + nonHeroCount(lineup);

const syncHeroSelectLimit = (store: HeroSelectionStore, lineup: Lineup) =>
  void store.applyMaxCount(getHeroMaxCount(lineup));

const syncHeroes = (lineup: Lineup, store: HeroSelectionStore) =>
  lineup.syncHeroSelection(store.selected.map(({ id }) => id));

/**
 * Returns false and changes nothing if no slot is free.
 */
function addToFreeSlot(lineup: Lineup, id: Occupant) {
  const free = lineup.positions.indexOf(null);
  if (free >= 0) lineup.setHeroId(free, id);
  return free >= 0;
}

/**
 * Removing is possible even when the lineup is full. Adding needs a total below six, not just a
 * free slot, since selected heroes may not be in `positions` yet. A refused addition returns
 * before the limit is touched.
 */
function toggle(lineup: Lineup, store: HeroSelectionStore | undefined, id: string) {
  const pos = lineup.positions.indexOf(id);
  if (pos >= 0) lineup.setHeroId(pos, null);
  else if ((store && getMemberCount(lineup, store) >= MAX_MEMBERS) || !addToFreeSlot(lineup, id)) return;
  if (store) syncHeroSelectLimit(store, lineup);
}

export const LineupRules = {
  typeName: (t: Translator, type: LineupType) => t.enum.lineupType[type] ?? '',

  getHeroMaxCount,
  getMemberCount,
  syncHeroSelectLimit,
  hasCharacter: ({ positions }: Lineup) => positions.some(isCharacterHeroId),
  isPuppetSelected: ({ positions }: Lineup, cfgId: number) => positions.includes(puppetIdOf(cfgId)),

  /** State of the checkbox that selects all heroes. */
  memberCheckedState(lineup: Lineup, store: HeroSelectionStore): boolean | 'indeterminate' {
    // Must come first: with no members and no candidates, `every` is true for the empty list and
    // the box would appear checked.
    if (!getMemberCount(lineup, store)) return false;
    const { selected, validCandidates } = store;
    // Don't compare only the counts: `selected` can contain heroes that a filter hides.
    const isAllSelected =
      selected.length === validCandidates.length && validCandidates.every((hero) => store.isSelected(hero));
    // Reaching the limit counts as everything selected, even if more candidates remain. With the
    // character in the lineup, that is 5 heroes.
    return selected.length === getHeroMaxCount(lineup) || isAllSelected || 'indeterminate';
  },

  toggleCharacter: (lineup: Lineup, store?: HeroSelectionStore) => toggle(lineup, store, CHARACTER_ID),
  togglePuppet: (lineup: Lineup, cfgId: number, store: HeroSelectionStore) =>
    toggle(lineup, store, puppetIdOf(cfgId)),

  /** Selects the player's character and the first heroes of the list. */
  autoSelect(lineup: Lineup, store: HeroSelectionStore, withCharacter = true) {
    // The character takes its slot before the limit is synced. Otherwise `selectAll` could pick
    // six heroes and leave no room for it.
    if (withCharacter && !LineupRules.hasCharacter(lineup)) addToFreeSlot(lineup, CHARACTER_ID);
    syncHeroSelectLimit(store, lineup);
    store.selectAll();
    syncHeroes(lineup, store);
  },

  /** Fills the free slots of a training lineup, first with dummies (puppets), then with heroes. */
  fillTrainingLineup(lineup: Lineup, store: HeroSelectionStore) {
    // Starts from the heroes already in the lineup, so they keep priority over the ones added
    // below.
    store.setSelected(lineup.getHeroes());
    for (const cfgId of PUPPET_HERO_CFG_IDS)
      if (!LineupRules.isPuppetSelected(lineup, cfgId)) addToFreeSlot(lineup, puppetIdOf(cfgId));
    syncHeroSelectLimit(store, lineup);
    const others = store.validCandidates.filter((hero) => !store.isSelected(hero));
    // Selected heroes come first, so the cut only affects the additions. With 2 heroes and 3
    // dummies the limit is 3, and one more hero is added.
    store.setSelected([...store.selected, ...others].slice(0, store.maxCount));
    syncHeroes(lineup, store);
  },

  clearSelection(lineup: Lineup, store: HeroSelectionStore) {
    // The character and dummies are removed too, so all six slots are open to heroes again.
    store.setMaxCount(MAX_MEMBERS).deselectAll();
    lineup.setAll(lineup.positions.map(() => null));
  },
};

interface RankedArtifact {
  id: string;
  tier: number;
  level: number;
}

/** Adds the first hero if none is selected, and the strongest artifact if the lineup has none. */
export function autoSelectLineupDefaults(
  store: HeroSelectionStore,
  lineup: Lineup,
  artifacts: readonly RankedArtifact[],
) {
  const [first] = store.candidates;
  if (!store.selected.length && first) store.select(first);
  // Sorts a copy, because `sort` would reorder the caller's array. Tier outranks level: tier 3 at
  // level 1 beats tier 2 at level 50.
  const [best] = [...artifacts].sort((a, b) => b.tier - a.tier || b.level - a.level);
  if (!lineup.artifact && best) lineup.setArtifactId(best.id);
}
