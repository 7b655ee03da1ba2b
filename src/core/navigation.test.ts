/*
 * Checks how addresses are built, compared and guarded against double taps. The duplicate tests
 * run on a fake clock, because that check keeps the previous navigation and its time in module
 * state, which outlives a single test.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { isDuplicateNavigation, isSameUrl, targetUrl } from './navigation';
import { ROUTES, ROUTE_PATHS } from './routes';

it('every page has a unique path', () => {
  expect(ROUTE_PATHS.size).toBe(Object.keys(ROUTES).length);
});

// Options override the target's own query, which overrides the tab of a moved path: `tab=1` with
// option 2 gives `tab=2`, and the empty `x` disappears.
it.each([
  ['/game/tabs/store', { tab: 2, action: 'replace' }, '/game/tabs/store?tab=2'],
  ['/game/tabs/store?tab=1&x=&y=3', { tab: 2 }, '/game/tabs/store?tab=2&y=3'],
  ['/game/tabs/guild', { tab: '', id: null, unmount: true, direction: 'root' }, '/game/tabs/guild'],
  ['/game/tabs/contacts?tab=friends', {}, '/game/tabs/social?tab=friends'],
  ['/game/tabs/mail?id=4', {}, '/game/tabs/social?tab=mail&id=4'],
  ['/game/tabs/wiki', {}, '/game/tabs/home'],
] as const)('navigating to %s with the options %o opens %s', (target, options, url) => {
  expect(targetUrl(target, options)).toBe(url);
});

it('ignores the order of query parameters when it compares addresses', () => {
  expect(isSameUrl('/a', '?x=1&y=2', '/a?y=2&x=1&z=')).toBe(true);
  expect(isSameUrl('/a', '', '/a?x=1')).toBe(false);
});

describe('a second navigation to the same address', () => {
  beforeEach(() => vi.useFakeTimers({ now: 1_000_000 }));
  afterEach(() => vi.useRealTimers());

  it('is a duplicate within 100 ms of the first', () => {
    // The steps add up, so the checks run at 0, 50 and 150 ms. The duplicate at 50 ms doesn't
    // restart the window.
    const results = [0, 50, 100].map((step) => {
      vi.advanceTimersByTime(step);
      return isDuplicateNavigation('/', '/a', 'forward', 'push');
    });
    expect(results).toEqual([false, true, false]);
    expect(isDuplicateNavigation('/', '/a', 'forward', 'replace')).toBe(false);
  });

  it('is no duplicate if it starts from another address', () => {
    // `/b` keeps these keys apart from the one remembered from the test above.
    expect(isDuplicateNavigation('/old', '/b', 'root', 'replace')).toBe(false);
    expect(isDuplicateNavigation('/older', '/b', 'root', 'replace')).toBe(false);
  });
});
