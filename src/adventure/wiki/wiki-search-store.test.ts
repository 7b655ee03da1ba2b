// @vitest-environment jsdom
import '../register';
import '@/inventory/register-tables';
import { beforeEach, expect, it } from 'vitest';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { ItemSourceType } from '@/rules/obtain/item-sources';
import { MapIds } from '../map/map-ids';
import { wikiSearchStore as store } from './wiki-search-store';

beforeEach(() => setTranslation(I18N_EN_US));

const search = (keyword: string) => {
  store.updateKeyword(keyword);
  return store.filtered.map(({ name }) => name);
};

it('finds who is called so before those in whose entry the name appears', () => {
  expect(search('Captain')[0]).toBe('Captain');
  expect(search('dawn isle')[0]).toBe('Dawn Isle');
  expect(search('xyzzy')).toEqual([]);
});

it('lists characters only where they are', () => {
  const all = search('');
  expect(all).toContain('Elder');
  // She is lost on the beach only while somebody looks for her.
  expect(all).not.toContain('Lost Little Sea Turtle');
});

it('sorts the places of a character by name and number', () => {
  store.updateKeyword('Tide Crab');
  const crab = store.filtered.find((entry) => entry.type === ItemSourceType.npc)!;
  const places = crab.tileIds.map((tileId) => MapIds.getTileName(currentTranslation.t, tileId));
  const beach = places.flatMap((name) => /^Golden Beach (\d+)$/.exec(name)?.[1] ?? []).map(Number);
  expect(beach).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
});
