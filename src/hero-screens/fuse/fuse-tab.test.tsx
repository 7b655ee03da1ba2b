// @vitest-environment jsdom
import { expect, it } from 'vitest';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { mount, settle } from '@/kit/testing/mount';
import type { HeroFuseCandidates } from './fuse-candidates';
import { useHeroFusions } from './fuse-tab';

const DRAGON = 110_705;

it('counts a hero as soon as the player unlocks it, and keeps the chosen heroes', async () => {
  const heroes = ['1', '2'].map((id) => new Hero(id, DRAGON));
  heroes[1]!.setLocked(true);
  heroStore.setHeroes(heroes);
  let store: HeroFuseCandidates | null = null;
  function Tab() {
    store = useHeroFusions(true, '');
    return null;
  }
  await mount(<Tab />);
  const { materials } = store!;
  expect(store!.candidates[0]).toMatchObject({ cfg: { id: DRAGON + 1 }, value: 1 });
  await settle(() => heroes[1]!.setLocked(false));
  expect(store!.candidates[0]).toMatchObject({ cfg: { id: DRAGON + 1 }, value: 2 });
  expect(store!.materials).toBe(materials);
});
