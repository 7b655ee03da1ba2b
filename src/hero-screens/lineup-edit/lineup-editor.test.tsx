// @vitest-environment jsdom
import { observable, runInAction } from 'mobx';
import { expect, it, vi } from 'vitest';
import { skipBattleOption } from '@/battle/skip-battle/skip-battle-option';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { registerStoreStarter } from '@/core/store-tiers';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { Lineup } from '@/hero/lineup/lineup';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { isReachable } from '@/kit/use-dialog-focus';
import { expeditionStore } from '@/modes/expedition/expedition-store';
import { RsocketClient } from '@/net/rsocket-client';
import { LineupType } from '@/proto-enums';
import { beginFight } from './begin-fight';
import { openLineupEditor } from './open-lineup-editor';

// Keeps the rest of the audio module and replaces only `playSound`, so that clicks make no sound.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

const hero = (id: string, level: number) => {
  const made = new Hero(id, 110_705);
  made.update({ id, cfgId: 110_705, level });
  return made;
};
/** Rendering can request further frames, so this waits several times. */
async function waitForFrames() {
  // The editor renders its hero grid and slots only some frames after it opens, so a single wait
  // could end before the cells exist.
  for (let step = 0; step < 3; step++) await settle(() => new Promise((done) => setTimeout(done, 50)));
}

it('an expedition only accepts members that can still fight', async () => {
  registerStoreStarter(async () => true);
  // Only the first hero meets both conditions. The second has the highest level but is defeated,
  // and the third is one level below the required 40.
  heroStore.setHeroes([hero('fit', 41), hero('fallen', 90), hero('young', 39)]);
  vi.spyOn(expeditionStore, 'findHero').mockImplementation((id) =>
    id === '0' || id === 'fallen' ? { heroId: id, healthRatio: 0, energyRatio: 0 } : undefined,
  );
  const lineup = new Lineup(LineupType.expedition);
  // Both saved members are defeated, so the editor has to remove them and start with an empty
  // lineup.
  lineup.setAll(['0', 'fallen', null, null, null, null]);
  lineupStore.update(lineup);
  provide(RsocketClient, { request: async () => ({}) } as unknown as RsocketClient);

  const { find } = await mount(<DialogContainer />);
  // False means that the fight could not start, in which case the editor closes after the
  // callback.
  const onFight = vi.fn(async () => false);
  let closed = false;
  // The promise settles when the editor closes, so the flag shows whether it is still open.
  void openLineupEditor(LineupType.expedition, onFight).then(() => (closed = true));
  await waitForFrames();

  const cells = [...document.querySelectorAll<HTMLElement>('[data-testid=lineup-heroes] [aria-pressed]')];
  const start = () => find<HTMLButtonElement>('[data-testid=lineup-confirm]')!;
  // The three cells are the character, "fit" and "fallen"; "young" isn't listed. The button is
  // disabled because the lineup is empty.
  expect([cells.length, start().disabled]).toEqual([3, true]);
  // The character and the hero "fallen" are defeated, so only the second cell can be selected.
  await settle(() => cells[0]!.click());
  expect(start().disabled).toBe(true);
  await settle(() => cells[1]!.click());
  await settle(() => start().click());
  await waitForFrames();
  // The removed members have left their slots free, so the new hero gets the first one.
  expect(lineupStore.findByType(LineupType.expedition)!.positions).toEqual([
    'fit',
    null,
    null,
    null,
    null,
    null,
  ]);
  expect([onFight.mock.calls.length, closed]).toEqual([1, true]);
});

it.each([
  ['closes', false],
  ['saves changes without starting a fight', true],
])('when the challenge has ended, the editor %s', async (_, hasChanges) => {
  registerStoreStarter(async () => true);
  heroStore.setHeroes([hero('fit', 41)]);
  const lineup = new Lineup(LineupType.attack);
  // The player no longer owns this hero, so the editor removes it. The removal must not count as an unsaved change.
  lineup.setHeroId(0, 'gone');
  lineupStore.update(lineup);
  provide(RsocketClient, { request: async () => ({}) } as unknown as RsocketClient);
  const { find } = await mount(<DialogContainer />);
  // Must be observable: the editor reads it through `isUnavailable` while rendering, and renders
  // again when it changes.
  const isOngoing = observable.box(true);
  const onFight = vi.fn();
  let closed = false;
  void openLineupEditor(LineupType.attack, onFight, () => !isOngoing.get()).then(() => (closed = true));
  await waitForFrames();
  const cells = document.querySelectorAll<HTMLElement>('[data-testid=lineup-heroes] [aria-pressed]');
  // Index 0 is the character, so index 1 is the only hero.
  if (hasChanges) await settle(() => cells[1]!.click());
  expect(closed).toBe(false);
  await settle(() => runInAction(() => isOngoing.set(false)));
  // Without changes, the editor closes by itself. With changes, it stays open, and its button now
  // only saves.
  expect(closed).toBe(!hasChanges);
  if (hasChanges) await settle(() => find<HTMLButtonElement>('[data-testid=lineup-confirm]')!.click());
  const saved = lineupStore.findByType(LineupType.attack)!.positions.includes('fit');
  // The fight callback is never called in either case, even though the editor was opened with one.
  expect([closed, saved, onFight.mock.calls.length]).toEqual([true, hasChanges, 0]);
});

it('the player cannot change the lineup while it is being saved', async () => {
  registerStoreStarter(async () => true);
  heroStore.setHeroes([hero('fit', 41)]);
  lineupStore.update(new Lineup(LineupType.attack));
  // Stays pending until the test resolves it, so the controls can be checked while the request is
  // running.
  const response = deferred<object | null>();
  provide(RsocketClient, { request: () => response.promise } as unknown as RsocketClient);
  const { find } = await mount(<DialogContainer />);
  void openLineupEditor(LineupType.attack);
  await waitForFrames();
  // Checks one element each from the hero grid, the slots and the automatic selection, as all
  // three can change the lineup.
  const canUseControls = () =>
    ['[data-testid=lineup-heroes] [aria-pressed]', '[data-testid=lineup-slots]', '[role=checkbox]'].map(
      (selector) => isReachable(find(selector)!),
    );
  // Selects the first cell, because the confirm button is disabled while the lineup is empty.
  await settle(() => find('[data-testid=lineup-heroes] [aria-pressed]')!.click());
  await settle(() => find('[data-testid=lineup-confirm]')!.click());
  expect(canUseControls()).toEqual([false, false, false]);
  // Saving fails, so the editor stays open.
  await settle(() => response.resolve(null));
  expect(canUseControls()).toEqual([true, true, true]);
});

it('starts only one challenge at a time', async () => {
  vi.spyOn(skipBattleOption, 'shouldSkip').mockReturnValue(true);
  const first = deferred<void>();
  const fights: string[] = [];
  // Records the name when the callback runs, so `fights` lists only challenges that were really
  // started. All of them wait for the same promise.
  const challenge = (name: string) => beginFight(LineupType.attack, () => (fights.push(name), first.promise));
  const started = challenge('Anya');
  // Resolves although the first challenge is still pending, and its callback doesn't run.
  await challenge('Bela');
  expect(fights).toEqual(['Anya']);
  // A failed challenge must also make way for the next one, and its error must reach the caller.
  first.reject(new Error('no'));
  await expect(started).rejects.toThrow('no');
  // The shared promise has already been rejected, so this challenge fails too; the empty handler
  // prevents an unhandled rejection. There is no `await`, so the callback must run synchronously
  // for the check below to pass.
  void challenge('Bela').catch(() => {});
  expect(fights).toEqual(['Anya', 'Bela']);
});
