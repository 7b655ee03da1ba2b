// @vitest-environment jsdom
import '../register';
import '@/inventory/register-tables';
import { beforeEach, expect, it } from 'vitest';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { ItemSourceType } from '@/rules/obtain/item-sources';
import { MapIds } from '../map/map-ids';
import { wikiSearchStore as store } from './wiki-search-store';

// The tests share one store, and the expected names are English, so the language must be set
// before a search builds the index.
beforeEach(() => setTranslation(I18N_EN_US));

const search = (keyword: string) => {
  store.updateKeyword(keyword);
  return store.filtered.map(({ name }) => name);
};

it('lists entries with a matching name before entries that only mention the keyword', () => {
  // Only the first place is checked, because fuzzy search may find more entries.
  expect(search('Captain')[0]).toBe('Captain');
  expect(search('dawn isle')[0]).toBe('Dawn Isle');
  expect(search('xyzzy')).toEqual([]);
});

it('lists only NPCs that are present now', () => {
  // An empty keyword lists everything, but the filter for present NPCs still applies.
  const all = search('');
  expect(all).toContain('Elder');
  // The turtle only appears during its quest.
  expect(all).not.toContain('Lost Little Sea Turtle');
});

it('sorts the tiles of an NPC by name and number', () => {
  store.updateKeyword('Tide Crab');
  // Other types can match the keyword too, so the type is checked as well.
  const crab = store.filtered.find((entry) => entry.type === ItemSourceType.npc)!;
  const places = crab.tileIds.map((tileId) => MapIds.getTileName(currentTranslation.t, tileId));
  // Names of other places give an empty array and drop out. A plain text sort would give 1, 10,
  // 11, 12, 2.
  const beach = places.flatMap((name) => /^Golden Beach (\d+)$/.exec(name)?.[1] ?? []).map(Number);
  expect(beach).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
});
