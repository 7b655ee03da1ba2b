/*
 * Tests how a server is found: building addresses, pinging, racing several hosts, drawing a node
 * by weight, following the access token and noticing the end of maintenance. The stubbed `fetch`
 * answers from the `responses` table, so tests that depend on a ping result fill it first.
 * Replacing the table in the middle of a test changes what later pings see.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { authState } from './auth-state';
import { HostManager, randomHost } from './host-manager';
import { MaintenancePoller } from './maintenance-poller';
import { pingHost, pingUrl, raceFastestUrl, wsUrl } from './ping';

/** The response of each host: delay in milliseconds, status, body. Status 0: no connection. */
let responses: Record<string, [delay: number, status: number, body?: string]>;

beforeEach(() => {
  vi.stubGlobal('fetch', async (url: string) => {
    // A host without an entry fails like one that can't be reached.
    const [delay, status, body] = responses[new URL(url).host] ?? [0, 0];
    // Uses the global timer at the time of the call, so fake timers also control the responses.
    await new Promise((done) => setTimeout(done, delay));
    if (!status) throw new TypeError('Failed to fetch');
    return new Response(body, { status });
  });
});

const MAINTENANCE = '{"code":"MAINTENANCE"}';

test.each([
  ['192.168.1.7:5173', 'http://192.168.1.7:5173/ping', 'ws://192.168.1.7:5173/ws'],
  ['localhost:80', 'http://localhost:80/ping', 'ws://localhost:80/ws'],
  ['game.local', 'http://game.local/ping', 'ws://game.local/ws'],
  ['s1.example.com', 'https://s1.example.com/ping', 'wss://s1.example.com/ws'],
  ['[::1]', 'https://[::1]/ping', 'wss://[::1]/ws'],
])('for the host %s, pings %s and connects to %s', (host, ping, socket) => {
  expect([pingUrl(host), wsUrl(host)]).toEqual([ping, socket]);
});

// Only status 503 together with the maintenance code counts as maintenance. One without the other
// is merely unreachable.
test.each([
  [200, 'pong', 'ok'],
  [503, MAINTENANCE, 'maintenance'],
  [503, 'busy', 'unreachable'],
  [503, '{"code":"OTHER"}', 'unreachable'],
  [500, MAINTENANCE, 'unreachable'],
])('a ping with the response %i %s returns "%s"', async (status, body, expected) => {
  responses = { a: [0, status, body] };
  expect(await pingHost('a')).toBe(expected);
});

// The delays set the order of arrival. In the first row, `c` reports maintenance at once, but `b`
// wins after 3 ms because an available host beats an earlier maintenance report. In the second
// row, `c` answers after `a` and is selected.
test.each([
  ['that is available first', { a: [9, 200], b: [3, 200], c: [0, 503, MAINTENANCE] }, 'ok', 'b'],
  [
    'that reports maintenance last, if none is available',
    { a: [0, 503, MAINTENANCE], b: [2, 0], c: [9, 503, MAINTENANCE] },
    'maintenance',
    'c',
  ],
  ['listed first, if all are unreachable', { a: [3, 500], b: [0, 0], c: [0, 0] }, 'unreachable', 'a'],
] as const)('selects the host %s', async (_, hosts, status, url) => {
  responses = hosts as unknown as typeof responses;
  expect(await raceFastestUrl(['a', 'b', 'c'])).toEqual({ status, url });
});

/**
 * With a single URL, `HostManager` returns it without a race.
 */
const node = (nodeId: number, weight: number) => ({ nodeId, weight, urls: [`node${nodeId}`] });

// With 30 and 70, the draw 0.3 gives 30, which the first node still covers. The draw 0.31 gives
// 31, so 1 is left for the second node. A weight of 0 is passed over for any draw above 0.
test.each([
  [100, 0, 1, 1],
  [30, 70, 0.3, 1],
  [30, 70, 0.31, 2],
  [0, 5, 0.5, 2],
])('with the weights %i and %i, the random number %d selects node %i', (first, second, draw, chosen) => {
  expect(randomHost([node(1, first), node(2, second)], draw).nodeId).toBe(chosen);
});

test('uses the node in the access token until sign-out', async () => {
  // With the weight 0, node 2 can't win the draw here, so only the token can lead to it.
  const hosts = new HostManager([node(1, 100), node(2, 0)]);
  expect(await hosts.getApiUrl()).toBe('https://node1');
  const claims = btoa(JSON.stringify({ uid: 1, pid: 2, nid: 2 }));
  authState.update({ accessToken: `.${claims}.` });
  expect(await hosts.getApiUrl()).toBe('https://node2');
  authState.dispose();
  expect(await hosts.getApiUrl()).toBe('https://node1');
  // Ends the reaction to the shared `authState`, which would otherwise outlive the test.
  hosts.dispose();
});

test('maintenance ends with the first successful ping', async () => {
  // Must come before polling begins, or the poller would wait on real timers.
  vi.useFakeTimers();
  const poller = new MaintenancePoller();
  responses = { a: [0, 503, MAINTENANCE] };
  poller.beginPolling('a');
  poller.setActive(true);
  await vi.advanceTimersByTimeAsync(10_001);
  expect(poller.active).toBe(true);
  responses = { a: [0, 200] };
  await vi.advanceTimersByTimeAsync(10_000);
  expect(poller.active).toBe(false);
  // Polling has to stop by itself once maintenance is over, so no timer may be left.
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
});
