// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { resolve } from '@/core/container';
import { ServerClock } from '@/core/server-clock';
import { mount, settle } from '@/kit/testing/mount';
import { EventConfig } from '../tables/event-config';
import { EventDetailInfo } from './event-page-layout';

const DAILY_PAY_SUM = 1016;

beforeEach(() => {
  // Ten seconds before midnight UTC, so the countdown starts with only a few seconds left.
  vi.useFakeTimers({ now: Date.UTC(2026, 2, 11, 23, 59, 50) });
  // Has to come after the fake timers are set, so that the server clock starts at the fake time.
  ServerClock.initialize(Date.now(), Date.now());
});
afterEach(() => {
  ServerClock.dispose();
  vi.useRealTimers();
});

it('restarts the countdown of a daily event at midnight', async () => {
  const { host } = await mount(
    <EventDetailInfo cfg={resolve(EventConfig).cfg(DAILY_PAY_SUM)} hideDescription />,
  );
  expect(host.textContent).toMatch(/^00:00:0/);
  // Twelve seconds lead two seconds past midnight, so a new countdown of a full day shows about
  // 23:59:58.
  await settle(() => vi.advanceTimersByTimeAsync(12_000));
  expect(host.textContent).toMatch(/^23:59:5/);
});
