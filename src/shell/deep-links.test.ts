/*
 * Checks the way of a link from its text to the route that opens. `parseDeepLink` decides whether
 * the link has a known route, `resolveDeepLinkRoute` adapts the route to the sign-in state, and
 * the handler delays and filters what arrives while the app runs.
 */
import { runInAction } from 'mobx';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { authState } from '@/net/auth-state';
import { createDeepLinkHandler } from './deep-link-handler';
import { parseDeepLink, resolveDeepLinkRoute } from './deep-links';
import { PendingDeepLink } from './pending-deep-link';

/**
 * An empty `userId` stands for a signed-out user, and the role `player` for one who has a player.
 * One action sets both, so observers don't see a mixed state.
 */
const signIn = (userId: string, ...roles: string[]) =>
  runInAction(() => Object.assign(authState, { userId, roles: new Set(roles) }));

// The sign-in state and the waiting link are shared by the whole module graph, so they would leak
// into the next test.
afterEach(() => {
  signIn('');
  PendingDeepLink.clear();
});

// For the app's own scheme, the host is the first part of the path: `game` and `/tabs/guild` give
// `/game/tabs/guild`. A trailing slash is enough to make a path unknown.
it.each([
  ['app.dorvane.quarnveil://game/tabs/guild?id=5', '/game/tabs/guild?id=5'],
  ['app.dorvane.quarnveil:/changelog', '/changelog'],
  ['https://anywhere.example/game/tabs/home', '/game/tabs/home'],
  ['https://anywhere.example/game/tabs/home/', null],
  ['ftp://anywhere.example/login', null],
  ['no link', null],
])('the route of %s is %s', (link, route) => {
  expect(parseDeepLink(link)).toBe(route);
});

it("finds the route in Android's older web views, which treat the host as a part of the path", () => {
  const url = {
    protocol: 'app.dorvane.quarnveil:',
    host: '',
    pathname: '//game/tabs/guild',
    search: '?id=5',
  };
  // `new` needs a normal function here, not an arrow function, and yields the object that it
  // returns. The path first becomes `///game/tabs/guild`, whose leading slashes are then reduced
  // to one.
  vi.stubGlobal('URL', function URL() {
    return url;
  });
  expect(parseDeepLink('app.dorvane.quarnveil://game/tabs/guild?id=5')).toBe('/game/tabs/guild?id=5');
  vi.unstubAllGlobals();
});

const GUILD = '/game/tabs/guild?id=5';
// The last column is the link kept for later. The empty parameter `x` disappears in both the
// opened and the kept route, while `a=1` survives the change from the login page to player
// creation.
it.each([
  ['a signed-out user', [''], `${GUILD}&x=`, '/login', GUILD],
  ['a user without a player', ['1'], GUILD, '/player-create', GUILD],
  ['a player', ['1', 'player'], `${GUILD}&x=`, GUILD, null],
  ['a signed-out user', [''], '/player-create', '/player-create', null],
  ['a user without a player', ['1'], '/login?a=1', '/player-create?a=1', null],
  ['a player', ['1', 'player'], '/login', null, null],
  ['a player', ['1', 'player'], '/player-create', null, null],
  ['a signed-out user', [''], '/changelog', '/changelog', null],
] as const)('for %s (%o), %s opens %s', (_who, [userId, ...roles], route, target, waiting) => {
  signIn(userId, ...roles);
  expect(resolveDeepLinkRoute(route)).toBe(target);
  expect(PendingDeepLink.peek()).toBe(waiting);
});

describe('the running app', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it('ignores a repeated link, and opens only the last link if several arrive at once', () => {
    const opened: string[] = [];
    const links = createDeepLinkHandler((route) => opened.push(route));
    links.handleOpenedLink('https://a.example/changelog');
    vi.advanceTimersByTime(500);
    links.handleOpenedLink('https://a.example/changelog');
    // The clock is now at 1500 ms. The ignored link at 500 ms didn't renew the time of the first
    // one, so the next link is accepted, but `/404` replaces it before its 100 ms are over.
    vi.advanceTimersByTime(1000);
    links.handleOpenedLink('https://a.example/changelog');
    links.handleOpenedLink('https://a.example/404');
    vi.advanceTimersByTime(100);
    expect(opened).toEqual(['/changelog', '/404']);
  });
});
