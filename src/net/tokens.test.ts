import { beforeEach, describe, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { ErrorCode } from '@/proto-enums';
import { AuthState } from './auth-state';
import { HttpClient } from './http-client';
import { AuthTokenResponse } from './messages';
import { NetError, type NetErrorHandler } from './net-error';
import { AUTH_TOKEN_KEY, TokenStore } from './token-store';

const LIFE = 7200;
let stored: Record<string, string>;
/** The server's response to a refresh. */
let respond: () => Promise<AuthTokenResponse>;
const request = vi.fn(async (_: object, __: unknown, handle: NetErrorHandler) =>
  respond().catch(async (error: NetError) => {
    await handle(error);
    return null;
  }),
);

beforeEach(() => {
  vi.useFakeTimers();
  stored = {};
  request.mockClear();
  respond = async () => AuthTokenResponse.create({ accessToken: 'new', expiresIn: LIFE, refreshToken: 'r2' });
  provide(HttpClient, { request } as unknown as HttpClient);
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored[key] ?? null,
    setItem: (key: string, value: string) => (stored[key] = value),
    removeItem: (key: string) => delete stored[key],
  });
});

const storedTokens = (secondsLeft: number, accessToken: string) =>
  JSON.stringify({
    createdAt: Date.now() - (LIFE - secondsLeft) * 1000,
    accessToken,
    expiresIn: LIFE,
    refreshToken: 'r1',
  });

/** A store with a token that expires in `secondsLeft` seconds. */
function storeWith(secondsLeft: number, accessToken = 'old') {
  stored[AUTH_TOKEN_KEY] = storedTokens(secondsLeft, accessToken);
  return new TokenStore();
}

test.each([
  [40, 'old'],
  [20, 'new'],
  [-9999, 'new'],
  // More than the lifetime of a token: the device's clock was changed after the token was stored.
  [LIFE + 3600, 'new'],
])('if the stored token expires in %i s, returns the %s token', async (left, expected) => {
  const tokens = storeWith(left);
  const [first, second] = await Promise.all([tokens.getToken(), tokens.getToken()]);
  expect([first?.accessToken, second?.accessToken]).toEqual([expected, expected]);
  expect(request).toHaveBeenCalledTimes(expected === 'new' ? 1 : 0);
  expect(JSON.parse(stored[AUTH_TOKEN_KEY]!)).toMatchObject({ accessToken: expected });
});

test.each([
  [20, 'old'],
  [-1, undefined],
])('without a network, keeps a token that expires in %i s and refreshes it later', async (left, expected) => {
  const tokens = storeWith(left);
  const online = respond;
  respond = () => Promise.reject(new NetError('ERROR_NETWORK'));
  expect((await tokens.getToken())?.accessToken).toBe(expected);
  expect(stored[AUTH_TOKEN_KEY]).toContain('"old"');
  respond = online;
  expect((await tokens.getToken())?.accessToken).toBe('new');
});

test.each(['USER_NOT_FOUND', 'USER_SUSPENDED'] as const)(
  'the refusal %s is reported once and rejects all pending calls',
  async (code) => {
    const tokens = storeWith(-1);
    const reported = vi.fn();
    const stop = eventBus.on('error', reported);
    respond = () => Promise.reject(new NetError(code, 401));
    const settled = Promise.allSettled([tokens.getToken(), tokens.getToken()]);
    await vi.advanceTimersByTimeAsync(1000);
    const waits = await settled;
    for (const wait of waits) expect(wait).toMatchObject({ reason: { code: ErrorCode.BAD_REFRESH_TOKEN } });
    expect(reported.mock.calls).toEqual([[ErrorCode[code], 401, '']]);
    stop();
  },
);

test('a sign-out during a refresh ends the session', async () => {
  const tokens = storeWith(-1);
  const refreshed = tokens.getToken();
  tokens.deleteToken();
  expect(await refreshed).toBeNull();
  expect(stored).toEqual({});
});

const tokenOf = (claims: object) => ({ accessToken: `.${btoa(JSON.stringify(claims))}.` });

describe('if another tab changes the stored tokens', () => {
  const tokenOfUser = (name: string) => tokenOf({ uid: 1, name }).accessToken;
  const renewed = storedTokens(LIFE, tokenOfUser('renewed'));
  const others = storedTokens(LIFE, tokenOf({ uid: 2 }).accessToken);

  test.each([
    ['uses the refreshed tokens without a request', renewed, tokenOfUser('renewed'), 0],
    ['does not overwrite the tokens of another user', others, 'new', 1],
    ['does not store tokens again after a sign-out', undefined, 'new', 1],
  ])('%s', async (_, storedByOtherTab, expected, requests) => {
    const tokens = storeWith(-1, tokenOfUser('old'));
    if (storedByOtherTab) stored[AUTH_TOKEN_KEY] = storedByOtherTab;
    else stored = {};
    expect((await tokens.getToken())?.accessToken).toBe(expected);
    expect(request).toHaveBeenCalledTimes(requests);
    expect(stored[AUTH_TOKEN_KEY]).toBe(storedByOtherTab);
    tokens.deleteToken();
    expect(stored[AUTH_TOKEN_KEY]).toBe(storedByOtherTab === renewed ? undefined : storedByOtherTab);
  });

  test('refreshes with the newest tokens, even if these have expired, too', async () => {
    const tokens = storeWith(-100, tokenOfUser('old'));
    stored[AUTH_TOKEN_KEY] = storedTokens(-1, tokenOfUser('renewed')).replace('r1', 'newest');
    expect((await tokens.getToken())?.accessToken).toBe('new');
    expect(request.mock.calls.map(([sent]) => sent)).toMatchObject([{ refreshToken: 'newest' }]);
    expect(stored[AUTH_TOKEN_KEY]).toContain('"new"');
  });

  test('if the server refuses the old tokens, waits until another tab has stored new ones', async () => {
    const tokens = storeWith(-1, tokenOfUser('old'));
    respond = () => {
      setTimeout(() => (stored[AUTH_TOKEN_KEY] = renewed), 500);
      return Promise.reject(new NetError('BAD_REFRESH_TOKEN', 401));
    };
    const token = tokens.getToken();
    await vi.advanceTimersByTimeAsync(1000);
    expect((await token)?.accessToken).toBe(tokenOfUser('renewed'));
  });
});

test('if the storage was full, stores the tokens after the next refresh', async () => {
  const tokens = new TokenStore();
  const { setItem } = localStorage;
  localStorage.setItem = () => {
    throw new Error('full');
  };
  await tokens.guest('device');
  expect(stored).toEqual({});
  localStorage.setItem = setItem;
  await tokens.refresh(tokens.current!);
  expect(stored[AUTH_TOKEN_KEY]).toContain('"new"');
});

test('does not replace new tokens that could not be stored by older ones', async () => {
  const tokens = storeWith(-1);
  localStorage.setItem = () => {
    throw new Error('full');
  };
  await tokens.getToken();
  vi.setSystemTime(Date.now() + LIFE * 1000);
  await tokens.getToken();
  expect(request.mock.calls.map(([sent]) => sent)).toMatchObject([
    { refreshToken: 'r1' },
    { refreshToken: 'r2' },
  ]);
});

test('ignores unreadable stored data, and treats a token without a creation time as new', () => {
  stored[AUTH_TOKEN_KEY] = '{';
  expect(new TokenStore().current).toBeNull();
  stored[AUTH_TOKEN_KEY] = JSON.stringify({ accessToken: 'x', expiresIn: LIFE, refreshToken: 'r' });
  expect(new TokenStore().current?.isExpired).toBe(false);
});

test('reads the user from the access token', () => {
  const state = new AuthState();
  state.update(tokenOf({ uid: 12, pid: '345000000000000000', nid: 2, rls: ['player'] }));
  expect(state).toMatchObject({ userId: '12', playerId: '345000000000000000', nodeId: 2, isPlayer: true });
  for (const uid of [-1, 1.5, '1a', undefined])
    expect(() => state.update(tokenOf({ uid, pid: 0 }))).toThrow('JWT uid must be a numeric string');
  state.updateAuthorities(['ROLE_admin', 'mail.read']);
  expect([[...state.roles], [...state.authorities]]).toEqual([['admin'], ['mail.read']]);
});
