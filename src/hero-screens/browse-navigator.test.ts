/*
 * Checks the position that `HeroBrowseNavigator` reports for an id and the item that it opens on a
 * tap. The tests listen for `navigateTo` events and compare the recorded options.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { eventBus } from '@/core/event-bus';
import { HeroBrowseNavigator } from './browse-navigator';

const opened: unknown[] = [];
eventBus.on('navigateTo', (_, options) => void opened.push(options));
// Empties the array in place, because the listener keeps pushing to this same array.
afterEach(() => opened.splice(0));

const LIST = [{ id: 'a' }, { id: 'b' }, { id: 'c' }];

it.each([
  ['a', { index: 1, hasPrev: false, hasNext: true }],
  ['b', { index: 2, hasPrev: true, hasNext: true }],
  ['c', { index: 3, hasPrev: true, hasNext: false }],
  ['gone', { index: 1, hasPrev: false, hasNext: false, current: undefined }],
])('finds the position of item "%s"', (id, expected) => {
  expect(new HeroBrowseNavigator(LIST, id)).toMatchObject({ total: 3, ...expected });
});

it('opens the item next to the one in the URL, even if the page still shows an earlier item', async () => {
  // Built once for `a`, so its own position stays 0 while the id in the URL moves on.
  const navigator = new HeroBrowseNavigator(LIST, 'a');
  const tap = (way: 'next' | 'prev', id: string) => {
    vi.stubGlobal('location', { pathname: '/', search: `?id=${id}` });
    return navigator[way]();
  };
  await tap('next', 'a');
  await tap('next', 'b');
  await tap('next', 'c');
  await tap('prev', 'b');
  await tap('next', 'gone');
  // Five taps give three events: nothing follows `c`, and `gone` isn't in the list.
  expect(opened).toEqual(['b', 'c', 'a'].map((id) => ({ id, action: 'replace' })));
});
