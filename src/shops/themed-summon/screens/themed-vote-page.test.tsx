// @vitest-environment jsdom
import '@/inventory/register-tables';
import { expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { ServerClock } from '@/core/server-clock';
import { DAY_MS, HOUR_MS, SECOND_MS } from '@/core/time-units';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { SummonThemedVoteRequest } from '../messages';
import { themedSummonStore } from '../themed-summon-store';
import { SummonThemedVotePage } from './themed-vote-page';

const MIDNIGHT = Date.UTC(2026, 2, 11);

it.each([
  ['exact', 0],
  ['an hour behind', -HOUR_MS],
  ['an hour ahead', HOUR_MS],
  ['a day ahead', DAY_MS],
])(
  "sends only one free vote, and not before the server's new day has begun, if the device's clock is %s",
  async (_, clockAhead) => {
    // One second after midnight on the server, as shown by a device whose clock is wrong by
    // `clockAhead`. The calibration below gives `ServerClock` the real time.
    vi.useFakeTimers({ now: MIDNIGHT + SECOND_MS + clockAhead });
    ServerClock.initialize(0, 0);
    ServerClock.calibrate(MIDNIGHT + SECOND_MS, Date.now());
    // The last free vote was at 23:00 on the previous day, so today's is still available.
    themedSummonStore.update({ freeVotedAt: MIDNIGHT - HOUR_MS });
    /** Seconds after midnight on the server. */
    const votedAt: number[] = [];
    const request = async (question: object) => {
      if (question instanceof SummonThemedVoteRequest)
        votedAt.push(Math.round((Date.now() - clockAhead - MIDNIGHT) / SECOND_MS));
      return { votes: {} };
    };
    provide(RsocketClient, { request } as unknown as RsocketClient);
    const { host, show } = await mount(<SummonThemedVotePage />);
    // Free votes are labeled +1 and paid ones +10, so this finds only the free ones.
    const free = () => [...host.querySelectorAll('button')].filter(({ textContent }) => textContent === '+1');
    await settle(() => free()[0]!.click());
    // Closing and reopening the page while the first vote is pending must not allow a second one.
    await show(null);
    await show(<SummonThemedVotePage />);
    await settle(() => free()[1]!.click());
    await settle(() => vi.advanceTimersByTimeAsync(5 * SECOND_MS));
    // The click at second 1 was sent at second 3, the second click sent nothing, and no free vote
    // is left.
    expect([votedAt, free()]).toEqual([[3], []]);
    ServerClock.dispose();
  },
);
