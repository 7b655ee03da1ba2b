/*
 * Tests `HeroReplacement` without rendering the tab: `syncRoster` passes in the heroes directly,
 * and spies on `HeroService` stand in for the server.
 */
import { expect, it, vi } from 'vitest';
import { Hero } from '@/hero/hero';
import { HeroService } from '@/hero/hero-service';
import { HeroReplacement } from './replace-tab';

const [AT_4, OTHER_AT_4, AT_5] = [110_404, 110_504, 110_405];

it('shows the offered replacement only for its hero, and only until the star of the hero changes', async () => {
  const [hero, other] = [new Hero('1', AT_4), new Hero('2', AT_4)];
  const store = new HeroReplacement();
  store.syncRoster([hero, other]);
  vi.spyOn(HeroService, 'replace').mockResolvedValue(OTHER_AT_4);
  await store.replace(store.hero!);
  expect(store.preview).toBe(OTHER_AT_4);

  store.selection.select(other);
  expect(store.preview).toBeUndefined();
  store.selection.select(hero);
  // The offer ends in 04 and the hero now has 5 stars, so `preview` drops the offer although the
  // same hero is selected.
  hero.setCfgId(AT_5);
  expect(store.preview).toBeUndefined();
});

it('selects another hero after a replacement', async () => {
  const heroes = [new Hero('1', AT_4), new Hero('2', AT_4)];
  const [hero, next] = heroes;
  const store = new HeroReplacement();
  store.syncRoster(heroes);
  vi.spyOn(HeroService, 'replaceConfirm').mockImplementation(async (replaced, cfgId) => {
    // The hero changes in place before the confirmation resolves, so `save` already sees the
    // updated roster when it selects the next hero.
    replaced.setCfgId(cfgId);
    store.syncRoster(heroes);
    return true;
  });
  await store.save(hero!, OTHER_AT_4);
  expect(store.hero).toBe(next);
});
