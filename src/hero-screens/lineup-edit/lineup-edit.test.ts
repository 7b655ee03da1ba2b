/*
 * Tests lineup editing without rendering anything: how slots follow the selection, the order of
 * steps when saving, and the limits on an expedition. All groups share one list of heroes, which
 * is put into the hero store before each test. The saving tests replace the network client with a
 * mock, and the expedition tests replace the lookup of a member's state.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import { lineupStore } from '@/hero/lineup/lineup-store';
import type { Occupant } from '@/hero/lineup/occupant';
import { DialogPendingEntry } from '@/kit/dialog-manager';
import { expeditionStore } from '@/modes/expedition/expedition-store';
import { RsocketClient } from '@/net/rsocket-client';
import { AssetType, LineupType } from '@/proto-enums';
import { ExpeditionLineupRules } from './expedition-lineup';
import { createLineupHeroSelection, syncLineupWithSelection } from './lineup-selection';
import { saveLineup } from './save-lineup';

/**
 * Levels fall from 46 for A to 40 for G, so alphabetical order is also the order of strength.
 */
const heroes = 'ABCDEFG'.split('').map((id, index) => {
  const hero = new Hero(id, 110_705);
  hero.update({ id, cfgId: 110_705, level: 46 - index });
  return hero;
});
/**
 * The result follows the order of `heroes`, not the order of the arguments.
 */
const findHeroes = (...ids: string[]) => heroes.filter(({ id }) => ids.includes(id));

/**
 * Positions left out become null, so `lineupOf('B')` has B in the first slot and five empty slots.
 */
const lineupOf = (...positions: Occupant[]) => {
  const lineup = new Lineup(LineupType.attack);
  lineup.setAll(lineup.positions.map((_, pos) => positions[pos] ?? null));
  return lineup;
};

// Needed before each test, because one of them reduces the player's heroes to B and C.
beforeEach(() => heroStore.setHeroes(heroes));

describe('the lineup and the selected heroes', () => {
  // Holds the unsubscribe function of the latest `edit` call, so that the reactions of one test
  // don't outlive it.
  let stop = () => {};
  afterEach(() => stop());
  const edit = (...positions: Occupant[]) => {
    const lineup = lineupOf(...positions);
    const store = createLineupHeroSelection(lineup);
    stop = syncLineupWithSelection(lineup, store);
    return { lineup, store };
  };

  it('adds a new member to the first free slot and moves no other member', () => {
    const { lineup, store } = edit('A', null, '0', 'B');
    // Index 1 is the first gap, so C goes there, while A, the character and B stay where they are.
    store.toggle(findHeroes('C')[0]!);
    expect(lineup.positions).toEqual(['A', 'C', '0', 'B', null, null]);
    store.toggle(findHeroes('A')[0]!);
    // Removing A has freed index 0, so D gets that slot and not one at the end.
    store.toggle(findHeroes('D')[0]!);
    expect(lineup.positions).toEqual(['D', 'C', '0', 'B', null, null]);
    // D, C and B aren't in the new selection and leave. The character isn't a hero in the
    // selection, so it stays at index 2.
    store.setSelected(findHeroes('E', 'F'));
    expect(lineup.positions).toEqual(['E', 'F', '0', null, null, null]);
  });

  it('fills the lineup with the character and the strongest heroes', () => {
    const { lineup, store } = edit();
    LineupRules.autoSelect(lineup, store);
    // The character takes one of the six slots, which leaves five for the heroes with levels 46 to
    // 42.
    const full = ['0', 'A', 'B', 'C', 'D', 'E'];
    expect(lineup.positions).toEqual(full);
    store.toggle(findHeroes('F')[0]!);
    expect(lineup.positions).toEqual(full);
    // Taking the character out frees index 0, so F, which was refused while the lineup was full,
    // now fits.
    LineupRules.toggleCharacter(lineup, store);
    store.toggle(findHeroes('F')[0]!);
    expect(lineup.positions).toEqual(['F', 'A', 'B', 'C', 'D', 'E']);
  });

  it('removes heroes that the player no longer owns, before and during editing', () => {
    // The first sync runs at once and clears the unknown hero. The member with the negative id
    // isn't in the hero store either, but it stays.
    const { lineup } = edit('gone', 'A', '-110005', 'B');
    expect(lineup.positions).toEqual([null, 'A', '-110005', 'B', null, null]);
    heroStore.setHeroes(findHeroes('B', 'C'));
    expect(lineup.positions).toEqual([null, null, '-110005', 'B', null, null]);
  });
});

describe('saving', () => {
  const request = vi.fn();
  beforeAll(() => provide(RsocketClient, { request } as unknown as RsocketClient));

  it.each([
    ['stays open if the request fails', false, null, true, ['sent']],
    ['closes before `onConfirm` if no fight starts', false, {}, true, ['sent', 'closed', 'confirmed']],
    ['stays open until the battle page closes it', true, {}, true, ['sent', 'confirmed']],
    ['closes if the fight could not start', true, {}, false, ['sent', 'confirmed', 'closed']],
    ['starts no fight if the player has closed it', true, 'closed', true, ['sent', 'closed']],
  ])('the editor %s', async (_, battle, response, confirmed, expected) => {
    const steps: string[] = [];
    // Refers to `dialog` before its declaration, which works because it only runs once the dialog
    // is dismissed. Setting `dismissed` marks the dialog as closed for code that checks it later.
    const close = () => void (steps.push('closed'), (dialog.dismissed = true));
    const dialog = new DialogPendingEntry(1, '', () => null, close);
    const { dismiss } = dialog;
    request.mockImplementation(async () => {
      steps.push('sent');
      // Closes the editor while the request is still running, as a player could.
      if (response === 'closed') dismiss();
      // A null response stays null and stands for a failed request; the other cases answer with an
      // empty object.
      return response && {};
    });
    // The stored lineup differs from the one being saved, so there is a change to send.
    lineupStore.update(lineupOf('B'));
    await saveLineup(lineupOf('A'), {
      battle,
      onConfirm: async () => (steps.push('confirmed'), confirmed),
      dismiss,
    });
    expect(steps).toEqual(expected);
  });
});

describe('on an expedition', () => {
  const dead = new Set<string>();
  // Health ratio, then energy ratio. C is lower in health and B in energy, so the two supplies
  // must give different orders.
  const wounds: Record<string, [number, number]> = { B: [0.5, 0.2], C: [0.3, 0.9] };
  beforeEach(() => {
    dead.clear();
    // Defeat takes precedence over wounds. A hero with neither has no record.
    vi.spyOn(expeditionStore, 'findHero').mockImplementation((id) => {
      if (dead.has(id)) return { heroId: id, healthRatio: 0, energyRatio: 0 };
      const [healthRatio, energyRatio] = wounds[id] ?? [];
      return healthRatio === undefined ? undefined : { heroId: id, healthRatio, energyRatio: energyRatio! };
    });
  });

  it('excludes defeated heroes and heroes below the required level', () => {
    for (const id of ['0', 'A']) dead.add(id);
    const lineup = lineupOf('0', 'A', 'B');
    expect(ExpeditionLineupRules.hasDeadMemberInLineup(lineup)).toBe(true);
    ExpeditionLineupRules.sanitizeLineup(lineup);
    expect(lineup.positions).toEqual([null, null, 'B', null, null, null]);
    const store = ExpeditionLineupRules.createSelectStore(lineup);
    // G has exactly the required level 40. A is defeated, so it's listed last and can't be selected.
    expect(store.candidates.map(({ id }) => id).join('')).toBe('BCDEFGA');
    // This changes the shared hero object, and `beforeEach` doesn't set the level back. The tests
    // below use only A to D.
    heroes[6]!.update({ id: 'G', cfgId: 110_705, level: 39 });
    expect(ExpeditionLineupRules.createSelectStore(lineup).candidates).toHaveLength(6);
    // Has no effect, because the defeated character is no longer in the lineup and can't be added.
    // The six slots then go to B to G.
    ExpeditionLineupRules.toggleCharacter(lineup, store);
    ExpeditionLineupRules.autoSelect(lineup, store);
    expect(lineup.positions).toEqual(['B', 'C', 'D', 'E', 'F', 'G']);
  });

  it.each([
    [AssetType.expeditionRevive, 'DCBA'],
    [AssetType.expeditionHeal, 'CBAD'],
    [AssetType.expeditionEnergy, 'BACD'],
  ] as const)('heroes that need supply %i most are listed first', (type, order) => {
    // For revival, D comes first with ratio 0, then C (0.3) and B (0.5). The other supplies are of
    // no use to D, so it goes last. A has no record and ranks between B (0.2) and C (0.9) for
    // energy.
    dead.add('D');
    const sorted = findHeroes('A', 'B', 'C', 'D').sort(ExpeditionLineupRules.getSupplySorter(type));
    expect(sorted.map(({ id }) => id).join('')).toBe(order);
  });
});
