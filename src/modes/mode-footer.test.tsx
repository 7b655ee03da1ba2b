// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ServerClock } from '@/core/server-clock';
import { mount, settle } from '@/kit/testing/mount';
import { LineupType } from '@/proto-enums';
import { ModeFooter } from './mode-footer';

/**
 * `Date.UTC` counts months from 0, so this is March 15, a Sunday, ten seconds before midnight.
 */
const SUNDAY_NIGHT = Date.UTC(2026, 2, 15, 23, 59, 50);

beforeEach(() => {
  vi.useFakeTimers({ now: SUNDAY_NIGHT });
  // Must follow `useFakeTimers`, so that `Date.now()` returns the faked time.
  ServerClock.initialize(Date.now(), Date.now());
});
afterEach(() => {
  ServerClock.dispose();
  vi.useRealTimers();
});

it('counts down to the end of the next season if the page stays open when a season ends', async () => {
  const skip = { id: 'skip', label: '', team: LineupType.attack } as const;
  const { host } = await mount(<ModeFooter skip={skip} status={null} links={null} actions={null} />);
  expect(host.textContent).toMatch(/^00:00:0/);
  // Moves two seconds into the new week. The countdown then has 7 days less 2 seconds left, and
  // the pattern leaves the last digit open.
  await settle(() => vi.advanceTimersByTimeAsync(12_000));
  expect(host.textContent).toMatch(/^6 days 23:59:5/);
});
