/*
 * Tests how the guild and team caches combine lookups into requests, when they load again, and how
 * experience maps to guild levels. A fake client records the ids of its requests and answers with
 * generated names, while fake timers drive both batching and expiry. The caches live on from test
 * to test, so each test uses ids of its own.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { ConnectionStatus, eventBus } from '@/core/event-bus';
import { Guild } from '@/guild/guild';
import { guildStore } from '@/guild/guild-store';
import { GuildFacadePb, GuildListByIdsRequest } from '@/guild/messages';
import { GuildLevelConfig } from '@/guild/tables/guild-level';
import type { TeamArenaListByIdsRequest } from '@/modes/team-arena/messages';
import { RsocketClient } from '@/net/rsocket-client';
import { guildFacadeCache } from './guild-facade-cache';
import { teamArenaTeamCache } from './team-arena-team-cache';

/**
 * One entry per request with the ids it asked for.
 */
let requests: string[][];
beforeEach(() => {
  vi.useFakeTimers();
  requests = [];
  provide(RsocketClient, {
    async request(request: GuildListByIdsRequest | TeamArenaListByIdsRequest) {
      requests.push(request.ids!);
      // In the level table at the end, 3000 experience gives level 16 with 23 members: the
      // `memberLimit` that the first test expects.
      const named = request.ids!.map((id) => ({ id, name: `G${id}`, captainName: `C${id}`, exp: 3000 }));
      return request instanceof GuildListByIdsRequest ? { guilds: named } : { teams: named };
    },
  } as unknown as RsocketClient);
  // Vitest calls a function returned by `beforeEach` as cleanup after the test.
  return () => void vi.useRealTimers();
});

test('combines the requests for guilds, and loads a guild again after a minute', async () => {
  const blank = guildFacadeCache.getGuild('12345');
  expect(blank).toMatchObject({ id: '', badge: 1001, memberLimit: 0 });
  for (const id of ['12345', '12346', '1234']) guildFacadeCache.getGuild(id);
  await vi.runAllTimersAsync();
  // 12345 is sent once, because its second lookup finds the cached object. 1234 is not sent, as it
  // doesn't count as a real id.
  expect(requests).toEqual([['12345', '12346']]);
  // The object handed out earlier is filled in place, so whoever holds it sees the data.
  expect(blank).toMatchObject({ id: '12345', name: 'G12345', memberLimit: 23 });
  expect(guildFacadeCache.getGuild('12345')).toBe(blank);
  // One second more than the cache's lifetime of a minute.
  vi.setSystemTime(Date.now() + 61_000);
  expect(guildFacadeCache.getGuild('12345')).not.toBe(blank);
  await vi.runAllTimersAsync();
  expect(requests).toHaveLength(2);
});

test('loads 31 teams with two requests', async () => {
  const teams = Array.from({ length: 31 }, (_, index) => teamArenaTeamCache.getTeam(String(20_000 + index)));
  await vi.runAllTimersAsync();
  // All lookups run in one task and share one batch, which is split after 30 ids. The last team,
  // 20030, is alone in the second request.
  expect(requests.map(({ length }) => length)).toEqual([30, 1]);
  expect(teams[30]).toMatchObject({ captainName: 'C20030' });
});

test('loads a guild that is still shown without data after a long outage', async () => {
  const answer = vi.spyOn(resolve(RsocketClient), 'request').mockResolvedValue(null);
  const shown = guildFacadeCache.getGuild('23456');
  await vi.runAllTimersAsync();
  answer.mockRestore();
  vi.setSystemTime(Date.now() + 61_000);
  // The event makes the cache request blank objects again. The object already handed out must be
  // filled, although its minute is over.
  await eventBus.emit('connection', ConnectionStatus.connected);
  await vi.runAllTimersAsync();
  expect(shown.name).toBe('G23456');
});

test("returns the player's own guild without a request", async () => {
  const own = new Guild().update(GuildFacadePb.create({ id: '55555' }));
  guildStore.guild = own;
  expect(guildFacadeCache.getGuild('55555')).toBe(own);
  await vi.runAllTimersAsync();
  expect(requests).toEqual([]);
});

// The rows test both sides of a threshold: 99 is still level 1 and 100 is level 2. The last row
// shows that levels end at 50.
test.each([
  [0, 1, 15],
  [99, 1, 15],
  [100, 2, 16],
  [1500, 11, 20],
  [3000, 16, 23],
  [53_099, 49, 39],
  [53_100, 50, 40],
  [1e9, 50, 40],
])('a guild with %i experience has level %i and at most %i members', (exp, level, memberLimit) => {
  expect(new GuildLevelConfig().getByExp(exp)).toMatchObject({ level, memberLimit });
});
