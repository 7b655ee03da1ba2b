/*
 * Tests `HttpClient.request` from both ends: what the caller gets for a response, and what goes
 * out to the server. `fetch` is a mock and `HostManager` a stub with a fixed address, so no host
 * is searched for. The mock is reset before each test because the assertions read its recorded
 * calls.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { ErrorCode } from '@/proto-enums';
import { HostManager } from './host-manager';
import { HttpClient } from './http-client';
import { AuthLoginRequest, AuthTokenResponse } from './messages';
import { AuthToken, type TokenStore } from './token-store';

const fetched = vi.fn<typeof fetch>();
const login = AuthLoginRequest.create({ username: 'mira', password: 'secret' });

beforeEach(() => {
  fetched.mockReset();
  vi.stubGlobal('fetch', fetched);
  provide(HostManager, { getApiUrl: async () => 'https://game.example' } as HostManager);
});

// An empty or HTML body with status 200 fails while parsing and becomes a network error. With
// status 400, the code comes from the one-letter key in the body.
test.each([
  [200, '{"a":"token","b":7200}', { accessToken: 'token', expiresIn: 7200 }, undefined],
  [200, '{}', {}, undefined],
  [200, '', null, ErrorCode.ERROR_NETWORK],
  // A public Wi-Fi responds with its own login page.
  [200, '<html>Welcome</html>', null, ErrorCode.ERROR_NETWORK],
  [400, '{"a":18}', null, ErrorCode.BAD_CREDENTIAL],
  [502, '<html>Bad gateway</html>', null, ErrorCode.ERROR_NETWORK],
])('returns the data of a response or reports an error: %i %s', async (status, body, response, code) => {
  fetched.mockResolvedValue(new Response(body, { status }));
  const failed = vi.fn();
  const got = await new HttpClient().request(login, AuthTokenResponse, failed, null);
  // Spreading null would give `{}` and make a failure look like an empty response, so null is
  // kept.
  expect(got && { ...got }).toEqual(response);
  // After a success the handler has no calls, which gives undefined as in the row.
  expect(failed.mock.calls[0]?.[0].code).toBe(code);
});

test('sends records with one-letter keys, and an access token only if there is a token source', async () => {
  // Creates a new response for each call, because a body can be read only once.
  fetched.mockImplementation(async () => new Response('{}'));
  const tokens = { getToken: async () => new AuthToken(Date.now(), 'mine', 60, '') } as TokenStore;
  await new HttpClient().request(login, AuthTokenResponse, undefined, null);
  await new HttpClient().request(login, AuthTokenResponse, undefined, tokens);
  const headers = { 'content-type': 'application/json;charset=utf-8' };
  const call = (extra: object) => [
    'https://game.example/api/auth/login',
    expect.objectContaining({
      method: 'POST',
      headers: { ...headers, ...extra },
      body: '{"a":"mira","b":"secret"}',
    }),
  ];
  // The headers are compared as a whole, so an `authorization` header in the first call would fail
  // the test.
  expect(fetched.mock.calls).toEqual([call({}), call({ authorization: 'Bearer mine' })]);
});
