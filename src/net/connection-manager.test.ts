/*
 * Tests when the connection manager reconnects, pings, checks and disconnects. The network client
 * is a mock and `fetch` answers with whatever `ping` currently returns, so nothing leaves the
 * process. Tests emit connection events on the shared event bus, move the fake clock forward and
 * then look at the calls of `connect` and `check` or at the manager's state.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { ConnectionStatus, eventBus } from '@/core/event-bus';
import { authState } from './auth-state';
import { ConnectionManager } from './connection-manager';
import { HostManager } from './host-manager';
import { RsocketClient } from './rsocket-client';
import { serverFullState } from './server-full';

const connect = vi.fn();
const check = vi.fn();
let ping: () => Response;
let manager: ConnectionManager;

beforeEach(() => {
  vi.useFakeTimers();
  ping = () => new Response('pong');
  // Calls `ping` through a function, so that a test can replace the answer after this setup.
  vi.stubGlobal('fetch', async () => ping());
  connect.mockReset().mockResolvedValue(null);
  provide(RsocketClient, { connect, check, disconnect: vi.fn() } as unknown as RsocketClient);
  provide(HostManager, new HostManager([{ nodeId: 1, weight: 1, urls: ['host'] }]));
  authState.update({ accessToken: `.${btoa(JSON.stringify({ uid: 1, pid: 2, rls: ['player'] }))}.` });
  manager = new ConnectionManager();
});
afterEach(() => {
  manager.dispose();
  authState.dispose();
  serverFullState.clear();
  vi.useRealTimers();
});

const drop = () => eventBus.emit('connection', ConnectionStatus.disconnected, 'lost');

/** Waits for the next connection attempts. Returns the seconds before each of them. */
async function attempts(count: number) {
  const gaps: number[] = [];
  let last = Date.now();
  // The clock moves in steps of 100 ms, so a gap can be measured slightly too long, which the
  // rounding removes. The loop doesn't end if no further attempt comes.
  while (gaps.length < count) {
    const before = connect.mock.calls.length;
    while (connect.mock.calls.length === before) await vi.advanceTimersByTimeAsync(100);
    gaps.push(Math.round((Date.now() - last) / 1000));
    last = Date.now();
  }
  return gaps;
}

test('waits 0, 3, 5 and 5 s before its attempts to reconnect', async () => {
  await drop();
  expect(await attempts(4)).toEqual([0, 3, 5, 5]);
  expect(manager.retryCountdown).toBe(5);
});

test.each([
  [2900, 5],
  [3000, 0],
])('after a connection that lasted %i ms, the next attempt starts after %i s', async (lifetime, wait) => {
  await drop();
  // These three attempts use up the waits of 0, 3 and 5 s. A wait of 5 s afterwards means that the
  // sequence went on, and 0 means that it started again.
  await attempts(3);
  await eventBus.emit('connection', ConnectionStatus.connected);
  await vi.advanceTimersByTimeAsync(lifetime);
  await drop();
  expect(await attempts(1)).toEqual([wait]);
});

test('if a connection is lost immediately, the next one counts as unstable for 3 s', async () => {
  const stable: boolean[] = [];
  await eventBus.emit('connection', ConnectionStatus.connected);
  for (const _ of [1, 2]) {
    await drop();
    await attempts(1);
    await eventBus.emit('connection', ConnectionStatus.connected);
    stable.push(manager.isStable);
  }
  await vi.advanceTimersByTimeAsync(4000);
  // The first reconnection still counts as stable and the second doesn't, until it has lasted for
  // 4 s.
  expect([...stable, manager.isStable]).toEqual([true, false, true]);
});

test("keeps pinging the server during maintenance, but doesn't connect", async () => {
  ping = () => new Response('{"code":"MAINTENANCE"}', { status: 503 });
  await drop();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(connect).not.toHaveBeenCalled();
  expect(manager.retryCount).toBeGreaterThan(3);
  ping = () => new Response('pong');
  await attempts(1);
});

test.each([
  ['the server is full', () => serverFullState.notifyServerFull()],
  ['the app is in the background', () => manager.handleActiveChange(false)],
  ['nobody is signed in', () => authState.dispose()],
])("doesn't connect while %s", async (_, begin) => {
  begin();
  await drop();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(connect).not.toHaveBeenCalled();
});

test('checks the connection only after the device was asleep', async () => {
  await eventBus.emit('connection', ConnectionStatus.connected);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(check).not.toHaveBeenCalled();
  // Moves the clock without running any timers, as if the device had slept for a minute. Timers
  // run again in the next 10 s.
  vi.setSystemTime(Date.now() + 60_000);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(check).toHaveBeenCalledOnce();
});

test('disconnects at sign-out before the stores are cleared', async () => {
  await eventBus.emit('connection', ConnectionStatus.connected);
  const seen = vi.fn();
  // Reads `connected` during the event itself, because a check after `emit` couldn't show the
  // order.
  const stop = eventBus.on('signOut', () => seen(manager.connected));
  await eventBus.emit('signOut');
  stop();
  expect(seen).toHaveBeenCalledWith(false);
});
