// @vitest-environment jsdom
import '../register';
import '@/inventory/register-tables';
import { beforeEach, expect, it } from 'vitest';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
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
