/*
 * Checks how the fusion list is ranked and which fusion stays selected. One store goes through all
 * steps in order: an empty roster, owned heroes, a selection by hero and a filter. Each step
 * builds on the state that the previous one left behind.
 */
import { expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { HeroFuseConfig } from '@/hero/tables/hero-fuse';
import { HeroFuseCandidates } from './fuse-candidates';

const DRAGON = 110_705;

/**
 * The ids follow the position in the list, so `h2` is the third hero.
 */
function setOwnedHeroes(...cfgIds: number[]) {
  heroStore.setHeroes(cfgIds.map((cfgId, index) => new Hero(`h${index}`, cfgId)));
  return heroStore.heroes;
}

it('lists the most complete fusions first and keeps the selected one', () => {
  const store = new HeroFuseCandidates();
  store.syncRoster([]);
  const stars = store.candidates.map(({ targetCfg }) => targetCfg.star);
  expect(stars).toEqual(
    resolve(HeroFuseConfig)
      .keys.map((id) => id % 100)
      .sort(),
  );

  // Drops the selection from the first sync. Otherwise the next sync would keep that fusion
  // instead of taking the new first one.
  store.select(null);
  store.syncRoster(setOwnedHeroes(DRAGON, DRAGON, 210_305, 210_305));
  const [first] = store.candidates;
  expect([first!.cfg.id, first!.value, store.fuseCfg?.id, store.materials!.selected.length]).toEqual([
    DRAGON + 1,
    4,
    DRAGON + 1,
    4,
  ]);

  // `selectFor` selects the fusion of this hero, not the first one in the list.
  store.selectFor('h2');
  // Hero `h2` has the config 210_305, and its fusion has the next id.
  expect(store.fuseCfg?.id).toBe(210_306);
  store.filters.setStars([5]);
  expect([store.candidates.every(({ targetCfg }) => targetCfg.star === 5), store.fuseCfg?.id]).toEqual([
    true,
    210_306,
  ]);
  // The selected fusion leads to star 6, which the filter excludes, so this sync falls back to the
  // first candidate.
  store.syncRoster(heroStore.heroes);
  expect(store.fuseCfg).toBe(store.candidates[0]!.cfg);
});
