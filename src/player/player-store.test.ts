/*
 * Tests the player store together with `PlayerService`, replacing only the session and the network
 * clients with fakes. `answer` plays the server for `RsocketClient`, and `apply` delivers command
 * results over the event bus. Before each test, the shared store is disposed and loaded again from
 * `ACCOUNT`, so changes made by one test don't reach the next. Tests that need other answers
 * provide their own client before they act.
 */
import { runInAction } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { CmdChangePlayerResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide, resolve } from '@/core/container';
import { ConnectionStatus, eventBus } from '@/core/event-bus';
import { ServerClock } from '@/core/server-clock';
import { HOUR_MS } from '@/core/time-units';
import { ConnectionManager } from '@/net/connection-manager';
import { HttpClient } from '@/net/http-client';
import { RsocketClient } from '@/net/rsocket-client';
import { Session } from '@/net/session';
import { ErrorCode } from '@/proto-enums';
import { PlayerChangeNameRequest, PlayerDataRequest, PlayerListRequest, PlayerPb } from './messages';
import { PlayerService } from './player-service';
import { playerStore } from './player-store';

const logout = vi.fn();
const keptAlive = vi.fn(async () => {});
const result = (fields: Partial<CmdChangePlayerResultPb>) => CmdChangePlayerResultPb.create(fields);
const apply = (...results: CmdChangePlayerResultPb[]) =>
  eventBus.emit('cmds', CmdResultsPb.create({ results }), 'none');

/**
 * Level 9 doesn't match 800 experience, which reaches level 2, so a test can tell a loaded level
 * from a calculated one. `diamond` is left out to show that a missing field gets its initial
 * value.
 */
const ACCOUNT = { id: '7', gold: 100, exp: 800, level: 9, combatPower: 10_000, muteUntil: 5 };

/**
 * Returns what the server would answer; null stands for a failed request.
 */
function answer(request: object): object | null {
  if (request instanceof PlayerDataRequest) return { player: PlayerPb.create(ACCOUNT), serverStartedAt: 1 };
  if (request instanceof PlayerChangeNameRequest)
    return { results: CmdResultsPb.create({ results: [result({ diamond: 3 })] }) };
  // The request for the second batch of players fails.
  if (request instanceof PlayerListRequest)
    return request.ids!.includes('30') ? null : { players: request.ids!.map((id) => ({ id })) };
  return null;
}

beforeEach(async () => {
  logout.mockClear();
  provide(Session, { logout } as unknown as Session);
  provide(RsocketClient, {
    request: async (request: object) => answer(request),
    send: keptAlive,
  } as unknown as RsocketClient);
  // The fakes must be provided before this, because initializing the store already requests the
  // player data.
  playerStore.dispose();
  await playerStore.initialize();
  // Vitest runs the returned function after each test. Disposing stops the keepalive and restores
  // the initial values.
  return () => {
    playerStore.dispose();
    ServerClock.dispose();
  };
});

test('keeps loaded values until a result changes them', async () => {
  // The loaded level stays 9, because a level is calculated only when a result arrives.
  expect(playerStore).toMatchObject({ ...ACCOUNT, diamond: 0 });
  await apply(result({ gold: 500 }));
  // If the result contains no level, the level is calculated from the experience.
  expect(playerStore).toMatchObject({ gold: 500, level: 2, vipLevel: 0 });
  // Combat power is a difference, so 10,000 becomes 10,120. The 5 VIP experience reaches VIP level
  // 2, the given level 4 wins over the calculated one, and the 0 for gold counts as a value, not
  // as missing.
  await apply(result({ combatPower: 120, vipExp: 5, level: 4, gold: 0 }));
  expect(playerStore).toMatchObject({ combatPower: 10_120, vipLevel: 2, level: 4, gold: 0 });
});

test('clears the data of the previous player', () => {
  // The record contains only an id, so gold and the mute time of `ACCOUNT` must fall back to their
  // initial values.
  playerStore.update(PlayerPb.create({ id: '8' }));
  expect(playerStore).toMatchObject({ id: '8', gold: 0, muteUntil: 0, avatarId: 110_101 });
});

test('trusts the clock if the server sends when an earlier connection began', async () => {
  const connectedAt = Date.now() - HOUR_MS;
  provide(RsocketClient, {
    request: async () => ({ player: { ...ACCOUNT, connectedAt } }),
  } as unknown as RsocketClient);
  await playerStore.forceSyncData();
  expect(ServerClock.toDeviceTime(connectedAt)).toBe(connectedAt);
  // Otherwise, the daily reload would be late.
  expect(ServerClock.recentServerTime()).toBeGreaterThan(connectedAt);
});

test('signs out after a ban and ignores the rest of that result', async () => {
  // The first ban is still running, so its gold is dropped. The second ended long ago, so its
  // diamonds are applied as usual.
  await apply(result({ banUntil: Date.now() + 1000, gold: 1 }), result({ banUntil: 1, diamond: 2 }));
  expect(logout).toHaveBeenCalledOnce();
  expect(playerStore).toMatchObject({ gold: 100, diamond: 2 });
});

test.each([
  [0, 0, 100, 50],
  [25, 0, 300, 50],
  [25, 12_000, 1100, 450],
])(
  'calculates the capacities with %d expansions and %d VIP experience',
  async (bagExpandTimes, vipExp, heroes, gear) => {
    // No VIP level is sent, so it's calculated: 12,000 experience is level 19, which adds 800 to
    // the hero capacity (300 + 800 = 1100) and 400 to the gear capacity (50 + 400 = 450).
    await apply(result({ bagExpandTimes, vipExp }));
    expect([playerStore.heroCapacity, playerStore.gearIdentifiedCapacity]).toEqual([heroes, gear]);
  },
);

test('deducts the price of a new name', async () => {
  // The fake server answers with a balance of 3 diamonds. The store takes over that balance and
  // doesn't subtract a price itself.
  expect(await PlayerService.changeName('Ann')).toBe(true);
  expect(playerStore).toMatchObject({ name: 'Ann', diamond: 3 });
});

test('requests players in batches and leaves out those of a failed batch', async () => {
  // With 30 ids per batch, 61 ids make three requests: 0 to 29, 30 to 59, and 60 alone. The second
  // contains '30' and fails, so 31 players remain, still in order.
  const ids = Array.from({ length: 61 }, (_, index) => String(index));
  const players = await PlayerService.list(ids);
  expect(players.map(({ id }) => id)).toEqual([...ids.slice(0, 30), '60']);
});

test('sends a keepalive every three minutes while connected', () => {
  // The timers must be fake before the connection starts, or the interval would run in real time.
  vi.useFakeTimers();
  const connection = resolve(ConnectionManager);
  const become = (status: ConnectionStatus) => runInAction(() => (connection.status = status));
  become(ConnectionStatus.connected);
  vi.advanceTimersByTime(400_000);
  // One is sent at once, then one each after 180,000 and 360,000 ms.
  expect(keptAlive).toHaveBeenCalledTimes(3);
  become(ConnectionStatus.disconnected);
  vi.advanceTimersByTime(400_000);
  become(ConnectionStatus.connected);
  // Nothing was sent during the 400,000 ms without a connection; the fourth is sent at once on
  // reconnecting.
  expect(keptAlive).toHaveBeenCalledTimes(4);
  // Stops the interval while the fake timers that created it are still installed.
  become(ConnectionStatus.disconnected);
  vi.useRealTimers();
});

test.each([
  [undefined, null, 0],
  [ErrorCode.PLAYER_NAME_EXISTS, ErrorCode.PLAYER_NAME_EXISTS, 0],
  [ErrorCode.REQUEST_TIMEOUT, ErrorCode.ERROR, 1],
])('reports errors, except if the name of a new player is taken: %s', async (code, answered, reported) => {
  const report = vi.fn();
  const remove = eventBus.on('error', report);
  provide(HttpClient, {
    async request(_: object, __: unknown, fail: (error: object) => Promise<void>) {
      // Any object counts as success, even an empty one, so `create` returns null.
      if (code === undefined) return {};
      await fail({ code });
      return null;
    },
  } as unknown as HttpClient);
  expect(await PlayerService.create('Ann', 110_101)).toBe(answered);
  expect(report).toHaveBeenCalledTimes(reported);
  remove();
});
