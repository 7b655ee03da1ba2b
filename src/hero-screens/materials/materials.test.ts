/*
 * Checks how recipes pick heroes from the player's roster. `setOwnedHeroes` fills the shared
 * `heroStore`, a `RecipeMaterials` selects from it, and the tests compare ids and derived state
 * such as `enough` and `checkedState`. These are getters over live data, so the tests lock, unlock
 * or remove heroes after a selection and read the same recipe again. The last test calls
 * `AscendMaterialIndex` directly, which only counts and selects nothing.
 */
import { runInAction } from 'mobx';
import { beforeEach, expect, it } from 'vitest';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { anyHero, sameHero } from '@/hero/tables/hero-materials';
import { TeamArenaMemberPb, TeamArenaSummaryPb } from '@/modes/team-arena/messages';
import { teamArenaStore } from '@/modes/team-arena/team-arena-store';
import { playerStore } from '@/player/player-store';
import { FactionType } from '@/proto-enums';
import { AscendMaterialIndex } from './material-index';
import { RecipeMaterials } from './recipe-materials';

const [DARIAN, ORRIK, SORCERER] = [110_505, 210_305, 110_405];
const DUMMY = 110_005;

/**
 * Ids follow the argument order: `setOwnedHeroes(SORCERER, DARIAN)` creates `h0` and `h1`. The
 * expected values below depend on this order.
 */
function setOwnedHeroes(...cfgIds: number[]) {
  const heroes = cfgIds.map((cfgId, index) => new Hero(`h${index}`, cfgId));
  heroStore.setHeroes(heroes);
  return heroes;
}
/**
 * One string per requirement, so `['h0', 'h2,h3']` means one hero for the first and two for the
 * second.
 */
const idsOf = ({ materials }: RecipeMaterials) =>
  materials.map(({ heroes }) => heroes.map(({ id }) => id).join());
const basics = (count: number) => new RecipeMaterials([anyHero(FactionType.basic, 5, count)]);

// The store outlives a test and the ids repeat. A remaining team with `h0` would block that hero
// in later tests.
beforeEach(() => runInAction(() => (teamArenaStore.team = null)));

it('selects a locked hero last, and shows that the player has to unlock it', () => {
  const [locked] = setOwnedHeroes(SORCERER, DARIAN, ORRIK);
  locked!.setLocked(true);
  for (const choose of ['initialize', 'autoSelect'] as const) {
    const recipe = basics(3);
    recipe[choose]();
    const [requirement] = recipe.materials;
    expect([idsOf(recipe), requirement!.needsUnlockAttention, recipe.enough]).toEqual([
      ['h1,h2,h0'],
      true,
      false,
    ]);
    // The selection stays the same: three heroes are selected, but the available ones rise from
    // two to three.
    locked!.setLocked(false);
    expect([requirement!.needsUnlockAttention, recipe.enough]).toEqual([false, true]);
    // The second pass of the loop needs the same locked hero at the start.
    locked!.setLocked(true);
  }
  // A hero that is used in the team arena can't be consumed either, even after the player's own
  // lock is gone.
  const member = TeamArenaMemberPb.create({ playerId: playerStore.id, heroId: 'h0' });
  runInAction(() => (teamArenaStore.team = TeamArenaSummaryPb.create({ members: [member] })));
  locked!.setLocked(false);
  expect(basics(3).initialize().enough).toBe(false);
});

it('selects training dummies first, unless they are locked', () => {
  const [, dummy] = setOwnedHeroes(SORCERER, DUMMY, DARIAN);
  expect(idsOf(basics(1).initialize())).toEqual(['h1']);
  dummy!.setLocked(true);
  expect(idsOf(basics(2).initialize())).toEqual(['h0,h2']);
});

it('never selects a hero twice, or the hero that is upgraded', () => {
  setOwnedHeroes(DARIAN, DARIAN, DARIAN, ORRIK);
  // Three copies of the same hero serve three requirements: one is kept, one is consumed, and the
  // third joins `ORRIK` for the "any hero" requirement.
  const specs = [
    { ...sameHero(DARIAN, 1), keptBase: true },
    sameHero(DARIAN, 1),
    anyHero(FactionType.basic, 5, 2),
  ];
  const recipe = new RecipeMaterials(specs);
  recipe.autoSelect();
  expect([idsOf(recipe), recipe.checkedState]).toEqual([['h0', 'h1', 'h2,h3'], true]);
  const offered = (requirement = recipe.materials[1]!) =>
    recipe.getSelectStore(requirement).candidates.map(({ id }) => id);
  expect(offered()).toEqual(['h1']);
  // This frees `h2` and `h3`, but only `h2` is the right hero for the second requirement. With 2
  // of 4 heroes selected, the state becomes indeterminate.
  recipe.materials[2]!.setHeroes([]);
  expect([offered(), recipe.checkedState]).toEqual([['h1', 'h2'], 'indeterminate']);

  // `h1` is the upgraded hero, so only two of three materials exist. The checkbox is still fully
  // checked, because 2 equals the number that the automatic selection found.
  const ascension = new RecipeMaterials([sameHero(DARIAN, 3)], ['h1']);
  ascension.autoSelect();
  expect([idsOf(ascension), ascension.checkedState, ascension.enough]).toEqual([['h0,h2'], true, false]);
  expect(ascension.getSelectStore(ascension.materials[0]!).candidates).toHaveLength(2);
});

it('selects precious heroes only with `autoSelect`, and ignores heroes that the player no longer owns', () => {
  const [precious] = setOwnedHeroes(110_706, 110_705);
  const recipe = new RecipeMaterials([anyHero(FactionType.basic, 6, 1)]).initialize();
  expect(recipe.selected).toEqual([]);
  recipe.autoSelect();
  expect([recipe.selected, recipe.enough]).toEqual([[precious], true]);
  // The requirement still holds the removed hero, but its `heroes` getter looks up each id in
  // `heroStore`.
  runInAction(() => heroStore.remove(['h0']));
  expect([recipe.selected, recipe.enough]).toEqual([[], false]);
});

it('deselects locked heroes when the player opens the selection', () => {
  const [first] = setOwnedHeroes(DARIAN, ORRIK);
  first!.setLocked(true);
  const recipe = basics(2).initialize();
  const store = recipe.getSelectStore(recipe.materials[0]!);
  expect([store.selected.length, store.candidates.length, store.factionCandidates.length]).toEqual([1, 2, 4]);
});

it('counts a locked hero only if the fusion does not consume it', () => {
  const heroes = setOwnedHeroes(DARIAN, DARIAN, ORRIK);
  heroes[0]!.setLocked(true);
  const count = (keptBase: boolean) =>
    new AscendMaterialIndex(heroes).getMaterialCount([
      { ...sameHero(DARIAN, 1), keptBase },
      sameHero(DARIAN, 1),
      anyHero(FactionType.basic, 5, 5),
    ]);
  // If the base is kept, the locked copy fills the first requirement, and the other two heroes
  // fill one each: 3. If it is consumed, only two heroes remain usable: 2.
  expect([count(true), count(false)]).toEqual([3, 2]);
});
