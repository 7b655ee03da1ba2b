// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest';
import { Hero } from '@/hero/hero';
import { HeroService } from '@/hero/hero-service';
import { heroStore } from '@/hero/hero-store';
import '@/inventory/register-tables';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { disassemblyGain, openHeroDisassembleDialog } from './disassemble-dialog';
import {
  createHeroListSelection,
  resetSelectForLineup,
  setupSelectForDisassemble,
} from './hero-list-selection';

const [STAR_1, STAR_3, STAR_4, STAR_6] = [110_101, 110_203, 110_404, 110_706];
/**
 * Replaces the heroes in the shared store. The ids come from the positions, `h0`, `h1` and so on,
 * and the check of the request further down relies on them.
 */
const setOwnedHeroes = (...cfgIds: number[]) => {
  const heroes = cfgIds.map((cfgId, index) => new Hero(`h${index}`, cfgId));
  heroStore.setHeroes(heroes);
  return heroes;
};
/**
 * Takes the heroes that the store holds at this moment, so `setOwnedHeroes` must run first.
 */
const createSelection = () =>
  setupSelectForDisassemble(createHeroListSelection()).setCandidates(heroStore.heroes);

// Vitest hoists this call above the imports, so the modules under test already get the silent
// `playSound` and keep the rest of the audio module.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));
beforeEach(() => void vi.restoreAllMocks());

it('selects up to 20 unlocked heroes, and deselects them when the player leaves the disassembly mode', () => {
  // Without the locked hero, 21 of the 22 can be selected. That is one more than the maximum, so
  // the limit has to stop the last toggle.
  const heroes = setOwnedHeroes(...Array<number>(22).fill(STAR_1));
  heroes[0]!.setLocked(true);
  const selection = createSelection();
  for (const hero of heroes) selection.toggle(hero);
  expect([selection.selected.length, selection.isSelected(heroes[0]!)]).toEqual([20, false]);
  selection.deselectAll();
  selection.selectAll();
  // `selectAll` skips the locked hero at index 0 and stops after 20, so it takes the indexes 1 to
  // 20 and leaves out 21.
  expect(selection.selected).toEqual(heroes.slice(1, 21));
  resetSelectForLineup(selection);
  expect([selection.selected, selection.checkedState]).toEqual([[], false]);
});

it('the reward for a disassembled hero depends on its stars', () => {
  // Four heroes give only two counts, because their compensations are summed into one asset list.
  const gains = disassemblyGain(setOwnedHeroes(STAR_1, STAR_3, STAR_3, STAR_6)).map(({ count }) => count);
  expect(gains).toEqual([150, 687]);
});

it('the dialog requires an additional confirmation for precious heroes, and stays open if the request fails', async () => {
  const [, precious] = setOwnedHeroes(STAR_3, STAR_4);
  const selection = createSelection();
  selection.select(heroStore.heroes[0]!);
  // The first request fails and later ones succeed, so the two clicks on the confirm button take
  // both paths.
  const disassemble = vi
    .spyOn(HeroService, 'disassemble')
    .mockResolvedValueOnce(false)
    .mockResolvedValue(true);
  const done = vi.fn();
  await mount(<DialogContainer />);
  await settle(() => openHeroDisassembleDialog(selection, done));
  const find = <E extends HTMLElement>(query: string) => document.querySelector<E>(query);
  const confirm = () => find<HTMLButtonElement>('[data-testid=dialog-confirm]')!;
  expect([find('[role=checkbox]'), confirm().disabled]).toEqual([null, false]);

  // Changes the selection while the dialog is open, which must make the checkbox appear and block
  // the button.
  await settle(() => selection.select(precious!));
  expect(confirm().disabled).toBe(true);
  await settle(() => find('[role=checkbox]')!.click());
  await settle(() => confirm().click());
  expect([disassemble.mock.calls, done.mock.calls.length]).toEqual([[[['h0', 'h1']]], 0]);
  // A disabled button ignores clicks, so the second attempt waits until the button is enabled
  // again.
  await vi.waitFor(() => expect(confirm().disabled).toBe(false));
  await settle(() => confirm().click());
  expect([done.mock.calls.length, selection.selected]).toEqual([1, []]);
});
