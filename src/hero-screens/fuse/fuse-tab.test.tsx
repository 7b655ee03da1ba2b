// @vitest-environment jsdom
import { expect, it, vi } from 'vitest';
import { eventBus } from '@/core/event-bus';
import { targetUrl } from '@/core/navigation';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { mount, settle } from '@/kit/testing/mount';
import type { HeroFuseCandidates } from './fuse-candidates';
import { HeroFuseList, useHeroFusions } from './fuse-tab';

/**
 * The tests expect the fusion that uses up such a hero under the next id, for example 110706 for a
 * hero with 110705.
 */
const [DRAGON, ORRIK] = [110_705, 210_305];

/**
 * Runs the hook in a small component and hands out the store it returned at the last render before
 * `openTab` ends. `setHeroId` renders the same component type again, so React keeps the hook's
 * state, as it does when the player changes tabs.
 */
async function openTab(heroId = '') {
  let store: HeroFuseCandidates | null = null;
  function Tab({ id }: { id: string }) {
    store = useHeroFusions(true, id);
    return store && <HeroFuseList store={store} />;
  }
  const { show, find } = await mount(<Tab id={heroId} />);
  return { store: store!, find, setHeroId: (id: string) => show(<Tab id={id} />) };
}

it('counts a hero as soon as the player unlocks it, and keeps the chosen heroes', async () => {
  const heroes = ['1', '2'].map((id) => new Hero(id, DRAGON));
  heroes[1]!.setLocked(true);
  heroStore.setHeroes(heroes);
  const { store } = await openTab();
  const { materials } = store;
  expect(store.candidates[0]).toMatchObject({ cfg: { id: DRAGON + 1 }, value: 1 });
  // Unlocking changes neither an id nor a cfgId, so this reaches the store through the recount
  // reaction alone.
  await settle(() => heroes[1]!.setLocked(false));
  expect(store.candidates[0]).toMatchObject({ cfg: { id: DRAGON + 1 }, value: 2 });
  // `toBe` compares identity, so a rebuilt list with equal content would fail too.
  expect(store.materials).toBe(materials);
});

it('preselects the fusion of a hero, and keeps the chosen heroes when the player changes tabs', async () => {
  heroStore.setHeroes([new Hero('1', DRAGON), new Hero('2', ORRIK)]);
  const { store, setHeroId } = await openTab('2');
  const { materials } = store;
  expect(store.fuseCfg!.id).toBe(ORRIK + 1);
  await setHeroId('');
  await setHeroId('2');
  expect(store.materials).toBe(materials);
});

it('keeps the fusion that the player selects instead of the one for the hero in the URL', async () => {
  vi.stubGlobal('innerWidth', 375);
  heroStore.setHeroes([new Hero('1', DRAGON), new Hero('2', ORRIK)]);
  // Starts with the old id, so that the test fails if the click causes no navigation.
  let url = '?id=2';
  const stop = eventBus.on('navigateTo', (...args) => void (url = targetUrl(...args)));
  const { store, find, setHeroId } = await openTab('2');
  await settle(() => find('[aria-pressed]')!.click());
  await setHeroId('');
  await setHeroId(new URLSearchParams(url.split('?')[1]).get('id') ?? '');
  expect(store.fuseCfg!.id).toBe(DRAGON + 1);
  stop();
});
