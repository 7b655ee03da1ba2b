// @vitest-environment jsdom
import { expect, it } from 'vitest';
import { provide, resolve } from '@/core/container';
import { deferred } from '@/core/deferred';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { isReachable } from '@/kit/use-dialog-focus';
import { RsocketClient } from '@/net/rsocket-client';
import { BountyQuest } from '../bounty-quest';
import { BountyQuestConfig } from '../tables/bounty-quests';
import { openBountyHeroSelectDrawer } from './bounty-hero-select-drawer';

// Holds the response back with a deferred promise, so that the state between the click and the
// answer can be checked. A null response then stands for the failure.
it('the player cannot change the heroes while the quest starts', async () => {
  const hero = new Hero('1', 110_705);
  hero.update({ id: '1', cfgId: 110_705, level: 1 });
  // Auto select can pick only from this hero, so it must meet the star limit of the quest below.
  // Otherwise the start button would stay disabled.
  heroStore.setHeroes([hero]);
  const [cfg] = resolve(BountyQuestConfig).cfgs;
  const response = deferred<object | null>();
  // Every request gets the same pending promise, so nothing reaches the network.
  provide(RsocketClient, { request: () => response.promise } as unknown as RsocketClient);
  const { find } = await mount(<DialogContainer />);
  // The empty cost makes the start button independent of what the player owns. The record names no
  // factions, which leaves the star limit as the only requirement.
  await settle(() => void openBountyHeroSelectDrawer(new BountyQuest({ ...cfg!, cost: [] }, { id: 'a' })));
  await settle(() => find('[data-testid=bounty-auto-select]')!.click());
  // Looks the elements up again on each call, so it sees the current state: first the hero grid,
  // then the auto select button.
  const canChange = () => [
    isReachable(find('[data-testid=lineup-heroes]')!),
    !find<HTMLButtonElement>('[data-testid=bounty-auto-select]')!.disabled,
  ];
  await settle(() => find('[data-testid=bounty-start]')!.click());
  expect(canChange()).toEqual([false, false]);
  // The request fails, so the drawer stays open.
  await settle(() => response.resolve(null));
  expect(canChange()).toEqual([true, true]);
});
