/*
 * Tests how the client connects, reconnects and signs out against a real server in the same
 * process. Before each test, a new player enters and connects, and a new manager takes charge of
 * the retries. The tests then disturb the connection through injected faults, dropped connections,
 * a stopped server or a shifted clock. They judge the result mostly by `events`, one list of
 * connection states, error codes and navigation targets in the order of their arrival. Faults and
 * server state are shared by all tests, so whatever a test leaves set affects the next one.
 */
import { once } from 'node:events';
import { get, type IncomingMessage } from 'node:http';
import { type Frame, FrameTypes, serializeFrame } from 'rsocket-core';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { CmdResultMessage } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { ConnectionStatus, eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { sleep } from '@/core/timing';
import { authState } from '@/net/auth-state';
import { ConnectionManager } from '@/net/connection-manager';
import { listenPush } from '@/net/listen-push';
import { AuthConnectRequest } from '@/net/messages';
import type { RsocketClient } from '@/net/rsocket-client';
import { serverFullState } from '@/net/server-full';
import { Session } from '@/net/session';
import { TokenStore } from '@/net/token-store';
import { registerUpdateManager, updateManagerApi } from '@/net/update-manager-api';
import {
  PlayerChangeNameRequest,
  PlayerChangeNameResponse,
  PlayerDataRequest,
  PlayerDataResponse,
} from '@/player/messages';
import { ErrorCode } from '@/proto-enums';
import { enterAsNewPlayer, startClient } from './test-client';
import { testServer } from './testing';
import { injectedFaults } from './wire/faults';
import { dropConnections, isOnline, push } from './wire/main-channel';
import { serverState } from './wire/server-state';
import { allUsers, revokeTokens } from './world/users';
import type { Player } from './world/world';

const HOUR_MS = 3_600_000;
/**
 * The last delay repeats, so the attempts wait 0, 30, 60, 60 ms and so on.
 */
const RETRIES = [0, 30, 60];

let server: Awaited<ReturnType<typeof testServer>>;
let client: RsocketClient;
let manager: ConnectionManager;
let events: string[];
let player: Player;

beforeAll(async () => {
  // These listeners are registered once and look up `events` at each call. Tests can therefore
  // assign a new array to ignore what happened before.
  eventBus.on('connection', (status) => events.push(ConnectionStatus[status]));
  eventBus.on('error', (code) => events.push(ErrorCode[code]));
  eventBus.on('navigateTo', (target) => events.push(target));
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  server = await testServer();
});

beforeEach(async () => {
  events = [];
  ({ client, player } = await enterAsNewPlayer(server.host));
  manager = new ConnectionManager(RETRIES);
  await client.connect();
  // The server accepts the connection a little later. Requests wait for that, but `push` and `dropConnections` don't.
  await vi.waitFor(() => expect(isOnline(player)).toBe(true));
  // Empties the array in place, because the server keeps adding to this same one. Tests then count
  // only requests made after the setup.
  server.requests.length = 0;
});

afterEach(() => {
  // Some tests replace the clock. It must be real again before the next player enters.
  vi.useRealTimers();
  client.disconnect();
  authState.dispose();
  manager.dispose();
});

/**
 * Serves as a probe throughout the tests: it resolves to null if the request fails, and to the
 * player's data if the connection works.
 */
const load = () => client.request(PlayerDataRequest.create(), PlayerDataResponse);
const connected = () => vi.waitFor(() => expect(manager.connected).toBe(true), { interval: 5 });

test('simultaneous requests share one connection', async () => {
  // Without a connection, both requests need a new one at the same time, which is the case under
  // test.
  client.disconnect();
  events = [];
  const [first, second] = await Promise.all([load(), load()]);
  expect(first?.player).toMatchObject({ id: authState.playerId, level: 1 });
  expect(second?.player?.id).toBe(authState.playerId);
  expect(events.filter((event) => event === 'connected')).toHaveLength(1);
});

test('an error is passed to the error handler of the request, and ignored if this handler is null', async () => {
  const rename = PlayerChangeNameRequest.create({ name: 'Taken' });
  const errorHandler = vi.fn();
  expect(await client.request(rename, PlayerChangeNameResponse, { errorHandler })).toBeNull();
  expect(errorHandler).toHaveBeenCalledWith(expect.objectContaining({ code: ErrorCode.PLAYER_NAME_EXISTS }));
  // A null handler silences the error completely, while a missing handler sends it to the event
  // bus. The order matters: the list must still lack the code after this request, and contain it
  // after the next.
  await client.request(rename, PlayerChangeNameResponse, { errorHandler: null });
  expect(events).not.toContain('PLAYER_NAME_EXISTS');
  await client.request(rename, PlayerChangeNameResponse);
  expect(events).toContain('PLAYER_NAME_EXISTS');
});

test.each([
  ['replaced after the timeout of a change', true],
  ['kept after the timeout of a load', false],
])('the connection is %s', async (_, isChange) => {
  const before = client.connectorId;
  // The server answers after 500 ms, far beyond the timeout of 50 ms. The fault applies once, so
  // the load at the end of the test gets its answer.
  injectedFaults.set(PlayerDataRequest.PATH, { delay: 500, times: 1 });
  const options = { timeout: 50, isChange };
  expect(await client.request(PlayerDataRequest.create(), PlayerDataResponse, options)).toBeNull();
  expect(events).toContain('REQUEST_TIMEOUT');
  await connected();
  expect(client.connectorId !== before).toBe(isChange);
  expect(await load()).not.toBeNull();
});

test('if a change times out, the other running requests count as timed out, too', async () => {
  injectedFaults.set(PlayerDataRequest.PATH, { delay: 500, times: 2 });
  const failures: string[] = [];
  const send = (timeout: number) =>
    client.request(PlayerDataRequest.create(), PlayerDataResponse, {
      timeout,
      isChange: true,
      onFailure: ({ code }) => failures.push(ErrorCode[code]),
    });
  await Promise.all([send(50), send(400)]);
  expect(failures).toEqual(['REQUEST_TIMEOUT', 'REQUEST_TIMEOUT']);
});

test('every listener receives a push, even if one of them fails', async () => {
  const seen = vi.fn();
  const stop = [
    listenPush(CmdResultMessage, () => Promise.reject(new Error('broken'))),
    listenPush(CmdResultMessage, seen),
  ];
  // The failing listener was registered first. If delivery stopped at the first failure, `seen`
  // would never be called.
  push(player, CmdResultMessage.create({ results: { source: 1, results: [] } }));
  await vi.waitFor(() => expect(seen).toHaveBeenCalledOnce());
  expect(seen.mock.calls[0]![0]).toMatchObject({ results: { source: 1 } });
  for (const end of stop) end();
});

test('after a lost connection, the retries follow their schedule until the server responds', async () => {
  const delays: number[] = [];
  const schedule = vi.spyOn(globalThis, 'setTimeout');
  await server.off();
  await vi.waitFor(() => expect(manager.retryCount).toBe(4), { timeout: 5000 });
  // The spy also records timers of unrelated code, so only delays that occur in the schedule are
  // kept.
  for (const [, delay] of schedule.mock.calls) if (RETRIES.includes(delay!)) delays.push(delay!);
  schedule.mockRestore();
  expect(delays.slice(0, 4)).toEqual([0, 30, 60, 60]);
  await server.on();
  await connected();
  expect(await load()).not.toBeNull();
});

test.each([
  [29, 'keeps'],
  [30, 'replaces'],
])('after %i s in the background, the client %s the connection', async (seconds, outcome) => {
  await connected();
  // Only `Date` is faked. Timers and sockets keep running in real time, so the waits below still
  // work while the clock jumps.
  vi.useFakeTimers({ toFake: ['Date'] });
  const before = client.connectorId;
  manager.handleActiveChange(false);
  // The limit is inclusive: 29 s keep the connection, exactly 30 s replace it.
  vi.setSystemTime(Date.now() + seconds * 1000);
  manager.handleActiveChange(true);
  // Gives a replacement time to begin. Otherwise the next check could pass at once with the old
  // connection.
  await sleep(50);
  await connected();
  expect(client.connectorId === before).toBe(outcome === 'keeps');
});

test('after a night without network, the player is still signed in and the token is refreshed once', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  manager.handleActiveChange(false);
  await server.off();
  vi.setSystemTime(Date.now() + 9 * HOUR_MS);
  manager.handleActiveChange(true);
  // More than one attempt has to fail while the server is off, and none of these failures may sign
  // the player out.
  await vi.waitFor(() => expect(manager.retryCount).toBeGreaterThan(1));
  expect(authState.isPlayer).toBe(true);
  await server.on();
  await connected();
  expect(await load()).not.toBeNull();
  // After nine hours the access token needs a refresh. Exactly one request is allowed, however
  // many attempts to connect there were.
  expect(server.requests.filter((path) => path === '/api/auth/token')).toHaveLength(1);
  expect(events).not.toContain('/login');
});

test('an app that starts after a night without network keeps its session', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await server.off();
  vi.setSystemTime(Date.now() + 9 * HOUR_MS);
  // The old manager has to go first, or it would keep retrying next to the new one. Since the new
  // client and manager take over the same variables, the cleanup after the test covers them.
  manager.dispose();
  client = startClient(server.host);
  manager = new ConnectionManager(RETRIES);
  await authState.initialize();
  // The session must be restored while the server is still unreachable, so this can't depend on
  // any response.
  expect(authState.isPlayer).toBe(true);
  expect(await client.connect(null)).toBeNull();
  await server.on();
  await connected();
  expect(await load()).not.toBeNull();
  expect(server.requests.filter((path) => path === '/api/auth/token')).toHaveLength(1);
});

test('a request that the server refuses because the token has expired does not sign the user out', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(Date.now() + 9 * HOUR_MS);
  // The refusal happens once. The next request is accepted, provided that the client has renewed
  // its session instead of giving it up.
  injectedFaults.set(PlayerDataRequest.PATH, { code: ErrorCode.BAD_ACCESS_TOKEN, times: 1 });
  expect(await load()).toBeNull();
  await connected();
  expect(await load()).not.toBeNull();
  expect(events).not.toContain('/login');
});

test.each([
  ['BAD_ACCESS_TOKEN', (userId: string) => revokeTokens(userId)],
  ['PLAYER_NOT_FOUND', (userId: string) => delete allUsers().find(({ id }) => id === userId)!.playerId],
])('the client signs out once if the server ends the session with %s', async (code, end) => {
  // Changes the user on the server while the connection is still open. The client notices only
  // when it reconnects, hence the drop on the next line.
  end(player.userId);
  dropConnections();
  await vi.waitFor(() => expect(events).toContain('/login'));
  // Leaves time for a second sign-out or another retry to show up before the events are counted.
  await sleep(50);
  expect(events.filter((event) => event === '/login')).toHaveLength(1);
  expect(events.filter((event) => event === code)).toHaveLength(1);
  expect(resolve(TokenStore).current).toBeNull();
  expect(manager.status).toBe(ConnectionStatus.idle);
});

test.each<[string, string, () => unknown]>([
  ['a refused connection', 'keeps', () => dropConnections(player)],
  [
    'a refused request',
    'keeps',
    () => {
      injectedFaults.set(PlayerDataRequest.PATH, { code: ErrorCode.BAD_ACCESS_TOKEN, times: 1 });
      return load();
    },
  ],
  ['the player', 'deletes', () => resolve(Session).logout()],
])('a sign-out by %s %s the tokens of a newer sign-in in another tab', async (_, outcome, signOut) => {
  revokeTokens(player.userId);
  const otherTab = new TokenStore();
  // Signs in with the same name through a second store. The stored tokens are now the newer ones,
  // while the store of this client still holds the revoked ones.
  await otherTab.guest(player.profile.name);
  await signOut();
  await vi.waitFor(() => expect(events).toContain('/login'));
  expect(resolve(TokenStore).current).toBeNull();
  // A new store reads what is saved for all tabs, whereas the check above looks at this tab's own
  // state. A forced sign-out may clear only the latter, but a logout by the player clears both.
  expect(new TokenStore().current).toEqual(outcome === 'keeps' ? otherTab.current : null);
});

test.each(['FORCE_LOGOUT', 'NODE_NOT_MATCH'] as const)(
  'if the server refuses the connection with %s at the start, the user is signed out instead of reconnecting',
  async (code) => {
    // Without `times`, the fault stays until it is cleared. Each further attempt would be refused
    // as well and add another event, so a single event proves that the client stopped trying.
    injectedFaults.set(AuthConnectRequest.PATH, { code: ErrorCode[code] });
    dropConnections(player);
    await vi.waitFor(() => expect(events).toContain('/login'));
    // The faults are shared, so the next test couldn't connect if this one remained.
    injectedFaults.clear();
    expect(events.filter((event) => event === code)).toHaveLength(1);
    expect(resolve(TokenStore).current).toBeNull();
  },
);

test('if the server closes every connection, the retries follow their schedule even if there are new requests', async () => {
  injectedFaults.set(AuthConnectRequest.PATH, { code: ErrorCode.ERROR });
  dropConnections(player);
  await vi.waitFor(() => expect(manager.retryCount).toBe(2));
  const before = manager.retryCount;
  events = [];
  // Sends one request after another for half a second. None of them may trigger a connection
  // attempt outside the schedule.
  for (const end = Date.now() + 500; Date.now() < end; await sleep(1)) await load();
  const attempts = events.filter((event) => event === 'connecting').length;
  // If the retry count rises from 2 to 10, at most 9 attempts are allowed. The extra one covers an
  // attempt at the edge of the measured period.
  expect(attempts).toBeLessThanOrEqual(manager.retryCount - before + 1);
  injectedFaults.clear();
  await connected();
  expect(await load()).not.toBeNull();
});

test.each([
  ['a full server', 'full', () => serverFullState.blockReconnect],
  ['a forced update', 'updateForced', () => updateManagerApi().blockReconnect],
] as const)('%s stops all connection attempts', async (_, refusal, isBlocked) => {
  const updateManager = { ...updateManagerApi(), blockReconnect: false };
  registerUpdateManager({
    ...updateManager,
    // Stands in for the real reaction to a required update: it registers a copy that blocks
    // reconnecting. The row's `isBlocked` asks for the current manager on each call, so it sees
    // this copy.
    notifyRequiresUpdate: () => registerUpdateManager({ ...updateManager, blockReconnect: true }),
  });
  serverState[refusal] = true;
  dropConnections(player);
  await vi.waitFor(() => expect(isBlocked()).toBe(true));
  const tries = manager.retryCount;
  events = [];
  expect(await load()).toBeNull();
  // 150 ms exceed the longest delay of the schedule, 60 ms, so a retry that was still planned
  // would appear in the events.
  await sleep(150);
  expect(events).not.toContain('connecting');
  expect(manager).toMatchObject({ connected: false, retryCount: tries });
  expect(authState.isPlayer).toBe(true);
  // The server state outlives the test and must be reset, or later players would be refused, too.
  serverState[refusal] = false;
  await resolve(Session).logout();
  expect(serverFullState.blockReconnect).toBe(false);
  registerUpdateManager(updateManager);
});

test.each([
  ['can', '/api/auth/guest', '*'],
  ['can', '/ping', '*'],
  ['cannot', '/dev/state', null],
])('pages of other origins %s request %s', async (_, path, allowedOrigins) => {
  // Browsers send such an OPTIONS request before certain requests to other origins. A null header
  // means that the server doesn't give permission, and the browser then blocks the page's request.
  const { headers } = await fetch(`http://${server.host}${path}`, { method: 'OPTIONS' });
  expect(headers.get('access-control-allow-origin')).toBe(allowedOrigins);
});

test.each<[number, RequestInit]>([
  [403, { method: 'POST', headers: { 'sec-fetch-site': 'cross-site' } }],
  [403, { method: 'POST', headers: { origin: 'http://other.test' } }],
  [405, { headers: { accept: 'image/*' } }],
])('refuses developer commands from pages of other origins with status %i: %j', async (expected, how) => {
  // The first two rows are POST requests that one header each marks as foreign. The third is a
  // GET, as an image element would send it, and is refused because of its method.
  const { status } = await fetch(`http://${server.host}/dev/drop`, how);
  expect(status).toBe(expected);
});

test('an invalid request body does not count as a server error', async () => {
  // Copies the number before the request, since the server keeps counting in the same object. The
  // body `{` is incomplete JSON.
  const { unexpectedErrors } = serverState;
  const { status } = await fetch(`http://${server.host}/api/auth/guest`, { method: 'POST', body: '{' });
  expect([status, serverState.unexpectedErrors]).toEqual([400, unexpectedErrors]);
});

test('a request with an invalid address gets the status 404', async () => {
  const [hostname, port] = server.host.split(':');
  const [response] = (await once(get({ hostname, port, path: '//' }), 'response')) as [IncomingMessage];
  // `resume` discards the body, so the unread response doesn't keep the socket busy.
  expect(response.resume().statusCode).toBe(404);
});

test('requests after a refused setup affect no other connection', async () => {
  const socket = new WebSocket(`ws://${server.host}/ws`);
  await once(socket, 'open');
  const payload = { flags: 0, data: Buffer.from('{}') };
  const setup = { type: FrameTypes.SETUP, streamId: 0, dataMimeType: '', metadataMimeType: '' } as const;
  const frames = [
    { ...setup, ...payload, keepAlive: 1000, lifetime: 1000, majorVersion: 1, minorVersion: 0 },
    { ...payload, type: FrameTypes.REQUEST_RESPONSE, streamId: 1 },
  ] as Frame[];
  // The frames go out back to back, without waiting for an answer to the setup. The request and
  // the invalid text can thus reach the server while it is refusing the setup.
  for (const frame of frames) socket.send(serializeFrame(frame));
  socket.send('no frame');
  await once(socket, 'close');
  // This uses the client from the setup of the test, whose own connection must have survived.
  expect(await load()).not.toBeNull();
});

test.each([0, 1, 3, 6])(
  'signing out %i ms after the start of a connection attempt leaves no connection',
  async (delay) => {
    // The manager must not reconnect by itself here, because the test starts the single attempt it
    // wants to observe.
    manager.dispose();
    client.disconnect();
    await vi.waitFor(() => expect(isOnline(player)).toBe(false));
    events = [];
    const stop = eventBus.on('connection', (status) => {
      // The delay counts from the moment the attempt begins, so the four values make the sign-out
      // hit different stages of connecting.
      if (status === ConnectionStatus.connecting) setTimeout(() => void resolve(Session).logout(), delay);
    });
    const attempt = client.connect();
    await vi.waitFor(() => expect(events).toContain('/login'));
    const socket = await attempt;
    stop();
    // A connection that wrongly survives may reach the server a little late, so the checks wait
    // for it.
    await sleep(50);
    // The attempt was either canceled, or it succeeded and the sign-out closed the connection.
    expect(socket === null).toBe(!events.includes('connected'));
    expect(isOnline(player)).toBe(false);
    expect(client.connectorId).toBe('');
  },
);
