import { afterEach, expect, it } from 'vitest';
import { eventBus } from '@/core/event-bus';
import { HeroBrowseNavigator } from './browse-navigator';

const opened: unknown[] = [];
eventBus.on('navigateTo', (_, options) => void opened.push(options));
afterEach(() => opened.splice(0));

const LIST = [{ id: 'a' }, { id: 'b' }, { id: 'c' }];

it.each([
  ['a', { index: 1, hasPrev: false, hasNext: true }],
  ['b', { index: 2, hasPrev: true, hasNext: true }],
  ['c', { index: 3, hasPrev: true, hasNext: false }],
  ['gone', { index: 1, hasPrev: false, hasNext: false, current: undefined }],
])('knows where %s stands', (id, expected) => {
  expect(new HeroBrowseNavigator(LIST, id)).toMatchObject({ total: 3, ...expected });
});

it('lets the address follow, also at the end, but not from nowhere', async () => {
  await new HeroBrowseNavigator(LIST, 'b').next();
  await new HeroBrowseNavigator(LIST, 'c').next();
  await new HeroBrowseNavigator(LIST, 'b').prev();
  await new HeroBrowseNavigator(LIST, 'gone').next();
  expect(opened).toEqual(['c', 'c', 'a'].map((id) => ({ id, action: 'replace' })));
});
