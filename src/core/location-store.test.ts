/*
 * Checks when `LocationStore.update` redirects, by listening for the `navigateTo` event. The
 * redirect waits in a `setTimeout`, so each test runs the fake timers before it looks at the
 * calls.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { eventBus, ROOT_NAV_OPTIONS } from './event-bus';
import { LocationStore } from './location-store';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

// An undefined target means no redirect. A moved path such as `/game/tabs/contacts` keeps its
// query, while an unknown one loses it and leads home.
it.each([
  ['/game/tabs/guild', '', undefined],
  ['/404', '', undefined],
  ['/game/tabs/guild/', '', '/game/tabs/home'],
  ['/nowhere', '?tab=2', '/game/tabs/home'],
  ['/game', '', '/game/tabs/home'],
  ['/game/tabs', '', '/game/tabs/home'],
  ['/game/tabs/contacts', '?tab=friends', '/game/tabs/contacts?tab=friends'],
])('redirects %s%s only if it has no page', (pathname, search, target) => {
  const navigated = vi.fn();
  const stop = eventBus.on('navigateTo', navigated);
  const store = new LocationStore({ pathname: '/', search: '', hash: '' });
  store.update({ pathname, search, hash: '', key: '1' });
  vi.runAllTimers();
  stop();
  expect(navigated.mock.calls).toEqual(target ? [[target, ROOT_NAV_OPTIONS]] : []);
  expect(store).toMatchObject({ pathname, search });
});

it('does not redirect if the user has already opened another page', () => {
  const navigated = vi.fn();
  const stop = eventBus.on('navigateTo', navigated);
  // The browser is already on another page than the one passed to `update`, so the timer's
  // callback does nothing.
  vi.stubGlobal('location', { pathname: '/game/tabs/guild' });
  new LocationStore(location).update({ pathname: '/game/tabs', search: '', hash: '', key: '1' });
  vi.runAllTimers();
  vi.unstubAllGlobals();
  stop();
  expect(navigated).not.toHaveBeenCalled();
});
