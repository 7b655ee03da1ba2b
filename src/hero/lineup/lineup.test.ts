/*
 * Checks how lineups react to selecting, swapping, filling and saving. The tests use the real
 * `heroStore` and `lineupStore`, and only the client's `request` function is a mock. `lineupOf`
 * builds the starting lineup, and `createSelection` builds the matching hero selection. The attack
 * lineup in `lineupStore` is shared between tests, so a test that depends on its content has to
 * set it first.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { RsocketClient } from '@/net/rsocket-client';
import { LineupType } from '@/proto-enums';
import { Hero } from '../hero';
import { heroStore } from '../hero-store';
import { HeroSelectionStore } from '../selection/hero-selection-store';
import { Lineup } from './lineup';
import { LineupRules, autoSelectLineupDefaults } from './lineup-rules';
import { LineupService } from './lineup-service';
import { lineupStore } from './lineup-store';
import { LineupPb, LineupUpdateRequest } from './messages';
import type { Occupant } from './occupant';

const request = vi.fn();
/**
 * The ids run from "1" to "9", so `heroes[0]` is hero "1", and an id such as "77" belongs to no
 * owned hero.
 */
const heroes = Array.from({ length: 9 }, (_, index) => new Hero(String(index + 1), 110_705));
beforeAll(() => {
  provide(RsocketClient, { request } as unknown as RsocketClient);
  heroStore.setHeroes(heroes);
});

const lineupOf = (...positions: Occupant[]) => {
  const lineup = new Lineup(LineupType.attack);
  // Maps over the six slots of the new lineup, so missing arguments become null: `lineupOf('1',
  // '2')` ends with four free slots.
  lineup.setAll(lineup.positions.map((_, pos) => positions[pos] ?? null));
  return lineup;
};
const createSelection = (lineup: Lineup) => {
  const store = new HeroSelectionStore()
    .setOptional(true)
    .setCandidates(heroes)
    .setSelected(lineup.getHeroes());
  // The limit depends on who else is in the lineup. With "0" and four heroes, four are selected
  // and the limit is 5.
  LineupRules.syncHeroSelectLimit(store, lineup);
  return store;
};

// Each case starts with "1", a free slot, "0" and "2". A single new hero "3" takes slot 1, or slot
// 0 if "1" was deselected. With "4" and "5", two heroes are new, so all heroes are placed again
// from slot 0. The character keeps slot 2 in each case.
it.each([
  [
    ['1', '2', '3'],
    ['1', '3', '0', '2', null, null],
  ],
  [
    ['2', '3'],
    ['3', null, '0', '2', null, null],
  ],
  [
    ['4', '5'],
    ['4', '5', '0', null, null, null],
  ],
  [[], [null, null, '0', null, null, null]],
])('selecting the heroes %o changes the slots to %o', (ids, expected) => {
  const lineup = lineupOf('1', null, '0', '2');
  lineup.syncHeroSelection(ids);
  expect(lineup.positions).toEqual(expected);
});

// The placeholders take the values in order, so the expected result comes before the id, which the
// title doesn't show.
it.each([
  ['the character', false, '0'],
  ['a hero', false, '1'],
  ['a hero that the player no longer owns', true, '77'],
])('a lineup with only %s is empty: %s', (_, empty, id) => {
  lineupStore.update(lineupOf(id));
  expect(lineupStore.isEmpty(LineupType.attack)).toBe(empty);
  // Resets the shared lineup so that later tests don't find the id of this case in it.
  lineupStore.update(lineupOf());
});

it('a lineup lists its fighters with their slots', () => {
  const record = LineupPb.create({
    type: LineupType.attack,
    pos0: '',
    pos2: 3 as unknown as string,
    artifact: '',
  });
  // `fromPb` turns the number 3 into "3" and the missing slots into null.
  const lineup = Lineup.fromPb(record);
  expect([lineup.positions, lineup.artifact]).toEqual([[null, null, '3', null, null, null], null]);
  lineup.setAll(['0', '77', '3', '-210005', null, null]);
  lineup.swap(0, 2);
  // After the swap, the slots are "3", "77", "0" and "-210005". Hero "77" isn't in `heroes` and
  // gets no view, but the others keep their slot numbers, so `pos` jumps from 0 to 2.
  expect(lineup.toViewHeroes(heroes, { avatarId: 110_101, level: 9 })).toMatchObject([
    { id: '3', pos: 0, level: 1 },
    { id: '0', pos: 2, level: 9, isCharacter: true, cfg: { id: 110_101 } },
    { id: '-210005', pos: 3, level: 1, isPuppet: true },
  ]);
});

describe('saving', () => {
  // Removes recorded calls as well as prepared answers, so each test counts its requests from 0.
  beforeEach(() => request.mockReset());

  it('sends a lineup only if it has changed, and stores it only if the request succeeds', async () => {
    const edited = lineupStore.findByType(LineupType.attack)!.clone();
    // An unchanged clone equals the stored lineup, so `update` returns true without a request.
    expect([await LineupService.update(edited), request.mock.calls.length]).toEqual([true, 0]);
    edited.setAll(['0', '2', '-110005', null, null, null], '8');
    // The answer null makes the first save fail, and the empty object makes the second one
    // succeed.
    request.mockResolvedValueOnce(null).mockResolvedValueOnce({});
    expect([await LineupService.update(edited), lineupStore.isInLineup('2')]).toEqual([false, false]);
    // The failed save left the store unchanged, so the same lineup still differs from it and is
    // sent again.
    expect(await LineupService.update(edited)).toBe(true);
    // The dummy "-110005" is in the saved lineup, but `isInLineup` only knows the character and
    // owned heroes.
    expect(['0', '2', '-110005', '3'].map((id) => lineupStore.isInLineup(id))).toEqual([
      true,
      true,
      false,
      false,
    ]);
    expect((request.mock.lastCall![0] as LineupUpdateRequest).lineup).toMatchObject({
      pos0: '0',
      artifact: '8',
    });
  });

  it('saves the old lineup again if the player returns to it while another one is being saved', async () => {
    lineupStore.update(lineupOf('1'));
    request.mockResolvedValue({});
    // The first call runs up to its request before the second one starts. The store still contains
    // "1" at that moment, so a comparison would treat the second lineup as unchanged, and "2"
    // would remain saved. `runningSaves` is 1, which skips the comparison, so two requests are
    // sent.
    await Promise.all([LineupService.update(lineupOf('2')), LineupService.update(lineupOf('1'))]);
    expect([request.mock.calls.length, lineupStore.isInLineup('1')]).toEqual([2, true]);
  });
});

describe('selecting heroes', () => {
  const some = (count: number) => heroes.slice(0, count);

  // The numbers are the limit, the indexes selected before, the index to add and the indexes
  // expected after. A limit of -1 means that there is none.
  it.each([
    ['with a limit of 1, the new hero replaces the old one', 1, [0], 3, [3]],
    ['at the limit, no further hero is added', 3, [0, 1, 2], 3, [0, 1, 2]],
    ['without a limit, the new hero is added', -1, [0, 1], 3, [0, 1, 3]],
  ])('%s', (_, limit, before, added, after) => {
    const store = new HeroSelectionStore()
      .setMaxCount(limit)
      .setSelected(before.map((index) => heroes[index]!));
    store.select(heroes[added]!);
    expect(store.selected).toEqual(after.map((index) => heroes[index]));
  });

  it('the last selected hero can only be deselected if the selection is optional', () => {
    const store = new HeroSelectionStore().setSelected(some(1));
    store.deselect(heroes[0]!);
    expect(store.selected).toHaveLength(1);
    // A new store isn't optional, so the same call only removes the last hero after
    // `setOptional(true)`.
    store.setOptional(true).deselect(heroes[0]!);
    expect(store.selected).toHaveLength(0);
  });

  it('selects all heroes up to the limit, even if the limit is 0', () => {
    const store = new HeroSelectionStore().setCandidates(heroes).setCheckDisabled(({ id }) => id === '1');
    store.selectAll();
    // Hero "1" is disabled, so 8 of 9 heroes are selected. The state is still true, because
    // disabled heroes don't count as missing.
    expect([store.selected.length, store.checkedState]).toEqual([8, true]);
    // Lowering the limit keeps the heroes that were selected first.
    expect(store.applyMaxCount(2).selected.map(({ id }) => id)).toEqual(['2', '3']);
    store.setMaxCount(0).selectAll();
    expect(store.selected).toEqual([]);
    store.setMaxCount(-1).selectAll();
    // New candidates remove selected heroes that are no longer among them: of "2" to "9", only "2"
    // and "3" remain.
    expect(store.setCandidates(some(3)).selected).toHaveLength(2);
    // `setSelected` also leaves out the disabled hero "1".
    expect(store.setSelected(some(3)).selected).toHaveLength(2);
  });
});

describe('a lineup and the selection of its heroes', () => {
  it('counts the character as one of six members', () => {
    const lineup = lineupOf('0', '1', '2', '3', '4');
    const store = createSelection(lineup);
    // The character takes one of the six places, which leaves 5 for heroes. Only four are
    // selected, so the state is indeterminate.
    expect([store.maxCount, LineupRules.memberCheckedState(lineup, store)]).toEqual([5, 'indeterminate']);
    LineupRules.autoSelect(lineup, store);
    expect([store.selected.length, lineup.positions, LineupRules.memberCheckedState(lineup, store)]).toEqual([
      5,
      ['0', '1', '2', '3', '4', '5'],
      true,
    ]);
    LineupRules.toggleCharacter(lineup, store);
    LineupRules.togglePuppet(lineup, 110_005, store);
    // The dummy has taken the character's slot, and five heroes fill the others. The character
    // finds no free slot, so this call changes nothing.
    LineupRules.toggleCharacter(lineup, store);
    expect([lineup.positions[0], store.maxCount]).toEqual(['-110005', 5]);
    // Removes the dummy too, so the limit returns to 6.
    LineupRules.clearSelection(lineup, store);
    expect([lineup.isEmpty, store.maxCount, store.selected]).toEqual([true, 6, []]);
  });

  it('does not count heroes outside of the filter as selected candidates', () => {
    const lineup = lineupOf('1', '2');
    const store = createSelection(lineup);
    store.setPredicate(({ id }) => ['3', '4'].includes(id));
    // The filter hides both selected heroes but doesn't deselect them. Neither of the visible
    // candidates is selected, so the state isn't true.
    expect([store.selected.length, LineupRules.memberCheckedState(lineup, store)]).toEqual([
      2,
      'indeterminate',
    ]);
    store.setPredicate(({ id }) => ['1', '2'].includes(id));
    // Both visible candidates are selected, which is enough for true although the lineup has free
    // slots.
    expect(LineupRules.memberCheckedState(lineup, store)).toBe(true);
  });

  it('fills a training lineup with one dummy of each faction', () => {
    const lineup = lineupOf();
    const store = createSelection(lineup);
    LineupRules.fillTrainingLineup(lineup, store);
    expect([lineup.positions[0], lineup.positions[5], store.selected]).toEqual(['-110005', '-610005', []]);
    // The dummy "-610005" is already there and isn't added twice. The three free slots take the
    // first missing dummies in the order of `PUPPET_HERO_CFG_IDS`, so 410005 and 510005 find no
    // place.
    const started = lineupOf('3', '0', '-610005');
    LineupRules.fillTrainingLineup(started, createSelection(started));
    expect(started.positions).toEqual(['3', '0', '-610005', '-110005', '-210005', '-310005']);
  });

  it('gives an empty lineup the first hero and the strongest artifact', () => {
    const lineup = lineupOf();
    const store = createSelection(lineup);
    // The tier counts before the level: "b" with tier 3 and level 1 beats "a" with tier 2 and
    // level 9.
    autoSelectLineupDefaults(store, lineup, [
      { id: 'a', tier: 2, level: 9 },
      { id: 'b', tier: 3, level: 1 },
    ]);
    expect([store.selected, lineup.artifact]).toEqual([[heroes[0]], 'b']);
  });
});
