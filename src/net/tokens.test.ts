import { beforeEach, expect, test, vi } from 'vitest';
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
/** What the server says to a refresh. */
let answer: () => Promise<AuthTokenResponse>;
const request = vi.fn(async (_: object, __: unknown, handle: NetErrorHandler) =>
  answer().catch(async (error: NetError) => {
    await handle(error);
    return null;
  }),
);

beforeEach(() => {
  stored = {};
  request.mockClear();
  answer = async () => AuthTokenResponse.create({ accessToken: 'new', expiresIn: LIFE, refreshToken: 'r2' });
  provide(HttpClient, { request } as unknown as HttpClient);
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored[key] ?? null,
    setItem: (key: string, value: string) => (stored[key] = value),
    removeItem: (key: string) => delete stored[key],
  });
});

/** A store that finds a token with so many seconds left to live. */
function storeWith(secondsLeft: number) {
  const createdAt = Date.now() - (LIFE - secondsLeft) * 1000;
  stored[AUTH_TOKEN_KEY] = JSON.stringify({
    createdAt,
    accessToken: 'old',
    expiresIn: LIFE,
    refreshToken: 'r1',
  });
  return new TokenStore();
}

test.each([
  [40, 'old'],
  [20, 'new'],
  [-9999, 'new'],
])('a token with %i s left gives the %s one', async (left, expected) => {
  const tokens = storeWith(left);
  const [first, second] = await Promise.all([tokens.getToken(), tokens.getToken()]);
  expect([first?.accessToken, second?.accessToken]).toEqual([expected, expected]);
  expect(request).toHaveBeenCalledTimes(expected === 'new' ? 1 : 0);
  expect(JSON.parse(stored[AUTH_TOKEN_KEY]!)).toMatchObject({ accessToken: expected });
});

test.each([
  [20, 'old'],
  [-1, undefined],
])('without a network a token with %i s left stays for the next try', async (left, expected) => {
  const tokens = storeWith(left);
  const online = answer;
  answer = () => Promise.reject(new NetError('ERROR_NETWORK'));
  expect((await tokens.getToken())?.accessToken).toBe(expected);
  expect(stored[AUTH_TOKEN_KEY]).toContain('"old"');
  answer = online;
  expect((await tokens.getToken())?.accessToken).toBe('new');
});

test('a refusal by the server is reported once and ends every wait', async () => {
  const tokens = storeWith(-1);
  const reported = vi.fn();
  const stop = eventBus.on('error', reported);
  answer = () => Promise.reject(new NetError('USER_NOT_FOUND', 401));
  const waits = await Promise.allSettled([tokens.getToken(), tokens.getToken()]);
  for (const wait of waits) expect(wait).toMatchObject({ reason: { code: ErrorCode.BAD_REFRESH_TOKEN } });
  expect(reported.mock.calls).toEqual([[ErrorCode.USER_NOT_FOUND, 401, '']]);
  stop();
});

test('a refresh that a sign-out has overtaken does not bring the session back', async () => {
  const tokens = storeWith(-1);
  const refreshed = tokens.getToken();
  tokens.deleteToken();
  expect(await refreshed).toBeNull();
  expect(stored).toEqual({});
});

test('unreadable stored text is no token; one without a time is new', () => {
  stored[AUTH_TOKEN_KEY] = '{';
  expect(new TokenStore().token).toBeNull();
  stored[AUTH_TOKEN_KEY] = JSON.stringify({ accessToken: 'x', expiresIn: LIFE, refreshToken: 'r' });
  expect(new TokenStore().token?.isExpired).toBe(false);
});

const tokenOf = (claims: object) => ({ accessToken: `.${btoa(JSON.stringify(claims))}.` });

test('the claims say who is signed in', () => {
  const state = new AuthState();
  state.update(tokenOf({ uid: 12, pid: '345000000000000000', nid: 2, rls: ['player'] }));
  expect(state).toMatchObject({ userId: '12', playerId: '345000000000000000', nodeId: 2, isPlayer: true });
  for (const uid of [-1, 1.5, '1a', undefined])
    expect(() => state.update(tokenOf({ uid, pid: 0 }))).toThrow('JWT uid must be a numeric string');
  state.updateAuthorities(['ROLE_admin', 'mail.read']);
  expect([[...state.roles], [...state.authorities]]).toEqual([['admin'], ['mail.read']]);
});
