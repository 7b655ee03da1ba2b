// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { registerStoreStarter } from '@/core/store-tiers';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { LeaderboardType } from '@/proto-enums';
import { leaderboardStore } from './leaderboard-store';
import { parseLeaderboardTab } from './leaderboard-types';
import type { LeaderboardDataRequest } from './messages';
import { LeaderboardList } from './screens/leaderboard-list';

const { arena, guild, tower } = LeaderboardType;
/**
 * Rank 2 is left out, which the podium test relies on.
 */
const request = vi.fn(async ({ type }: LeaderboardDataRequest): Promise<object | null> => ({
  type,
  ranks: [1, 3, 4, 5].map((rank) => ({ id: String(10_000 + rank), rank, value: 3000 })),
}));

beforeEach(() => {
  // Just `Date` is faked, so real timers still run while `pass` moves the clock.
  vi.useFakeTimers({ toFake: ['Date'] });
  registerStoreStarter(async () => true);
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // All tests share this store, so its ranks and the record of recent loads have to be dropped.
  // `mockClear` then forgets the calls but keeps the default answer.
  leaderboardStore.dispose();
  request.mockClear();
});
afterEach(() => void vi.useRealTimers());

const pass = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

// ' 3 ' is accepted because `Number` ignores surrounding spaces, while 2.5 is a number but not a
// leaderboard.
it.each([
  ['2', arena],
  [' 3 ', guild],
  ['0', LeaderboardType.campaign],
  ['', null],
  [' ', null],
  ['99', null],
  ['2.5', null],
  ['arena', null],
])('parses the tab %j as leaderboard %s', (text, type) => expect(parseLeaderboardTab(text)).toBe(type));

test('loads each leaderboard at most every 30 seconds, and again after a failure', async () => {
  // The two simultaneous calls share one request, and after 5 seconds the result is still fresh.
  // Each type has its own load, so tower adds the second request.
  await Promise.all([leaderboardStore.fetchData(arena), leaderboardStore.fetchData(arena)]);
  pass(5);
  await leaderboardStore.fetchData(arena);
  await leaderboardStore.fetchData(tower);
  expect(request.mock.calls.map(([{ type }]) => type)).toEqual([arena, tower]);

  // Arena was loaded 45 seconds ago now, which is beyond the limit of 30.
  pass(40);
  request.mockResolvedValueOnce(null);
  await expect(leaderboardStore.fetchData(arena)).rejects.toThrow();
  // A failed load leaves the earlier ranks in place.
  expect(leaderboardStore.find(arena)).toHaveLength(4);
  // No time passes before this call. A failure doesn't count as fresh, so this sends the fourth
  // request.
  await leaderboardStore.fetchData(arena);
  expect(request).toHaveBeenCalledTimes(4);
});

test('shows the players with ranks 1 to 3 on the podium, even if a rank is missing', async () => {
  await mount(<LeaderboardList type={arena} />);
  await settle(() => {});
  const badges = document.querySelectorAll(
    '[data-testid=leaderboard-podium] [data-testid=leaderboard-rank-badge]',
  );
  // Ranks 4 and 5 don't move up to fill the gap.
  expect([...badges].map(({ textContent }) => textContent)).toEqual(['1', '3']);
});

test('shows the level of guilds instead of their experience', async () => {
  await mount(<LeaderboardList type={guild} />);
  await settle(() => {});
  // The experience of 3000 corresponds to level 16, and the label follows without a space in the
  // text content.
  expect(document.querySelector('[data-testid=leaderboard-value-column]')!.textContent).toBe('16Level');
});
