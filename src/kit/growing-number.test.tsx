// @vitest-environment jsdom
import { act } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setStoresReady } from '@/core/store-tiers';
import { dialogManager } from './dialog-manager';
import { GrowingNumber } from './growing-number';
import { AnimateRisingValues } from './rising-values';
import { mount, settle } from './testing/mount';

// The tests move the clock by hand, so a count of 700 ms takes no real time. The stores must be
// ready, because changes during loading are not counted up, as the last test checks.
beforeEach(() => {
  vi.useFakeTimers();
  setStoresReady(true);
});
afterEach(() => vi.useRealTimers());

/**
 * `String` as the format keeps the text comparable with plain numbers. The hero's name is the
 * subject, so another name stands for another hero, whose number must not count up from the old
 * one.
 */
const level = (hero: string, value: number) => (
  <AnimateRisingValues subject={hero}>
    <GrowingNumber showGain value={value} format={String} />
  </AnimateRisingValues>
);
/**
 * `act` applies the state updates that the timers cause before the test goes on to its checks.
 */
const wait = (milliseconds: number) =>
  act(async () => void (await vi.advanceTimersByTimeAsync(milliseconds)));

test('counts up to a higher value and then shows the difference', async () => {
  const { host, show, find } = await mount(level('Sara', 10), { animation: { ui: true } });
  await show(level('Sara', 40));
  // The old number stays until the first animation frame writes to the text.
  expect(host.textContent).toBe('10');
  await wait(300);
  // After 300 of 700 ms, the count has slowed down to somewhere near 34, so the check allows for
  // the exact frame times.
  expect(Number(host.textContent)).toBeGreaterThan(10);
  expect(Number(host.textContent)).toBeLessThan(40);
  // The level rises again before the count has reached 40.
  await show(level('Sara', 50));
  // This is longer than the new count (700 ms) but shorter than the time the difference stays
  // (2800 ms), so both can be checked at one moment.
  await wait(1500);
  expect(host.textContent).toBe('50');
  // The difference covers both rises, 50 - 10, and not just the part since the interrupted count.
  expect(find('[data-gain]')?.dataset.gain).toBe('+40');
  await wait(3000);
  expect(find('[data-gain]')).toBeUndefined();
});

test('stops counting if the value drops back, and shows no difference', async () => {
  const { host, show, find } = await mount(level('Sara', 10), { animation: { ui: true } });
  await show(level('Sara', 40));
  await wait(300);
  await show(level('Sara', 10));
  await wait(500);
  expect([host.textContent, find('[data-gain]')]).toEqual(['10', undefined]);
});

test('starts counting only when no dialog covers the number', async () => {
  const page = (value: number) => <div className="page">{level('Sara', value)}</div>;
  const { host, show } = await mount(page(10), { animation: { ui: true } });
  await show(page(40));
  await settle(() => void dialogManager.open(() => null, 'rewards'));
  // This would be enough for a whole count, so an unchanged 10 proves that the count has not
  // begun.
  await wait(2000);
  expect(host.textContent).toBe('10');
  await settle(() => dialogManager.dismissAll());
  await wait(2000);
  expect(host.textContent).toBe('40');
});

test('shows no difference if the value changes and changes back while a dialog covers the number', async () => {
  const page = (value: number) => <div className="page">{level('Sara', value)}</div>;
  const { show, find } = await mount(page(40), { animation: { ui: true } });
  await settle(() => void dialogManager.open(() => null, 'points'));
  await show(page(10));
  await wait(500);
  // If 10 had already been taken as seen, this would be a rise with the difference "+30".
  await show(page(40));
  await settle(() => dialogManager.dismissAll());
  await wait(500);
  expect(find('[data-gain]')).toBeUndefined();
});

test.each([
  ['another hero', level('Callum', 40)],
  ['a loss', level('Sara', 5)],
])('does not count up for %s', async (_, next) => {
  const { host, show, find } = await mount(level('Sara', 10), { animation: { ui: true } });
  await show(next);
  // The expected number is read from the element itself, so `GrowingNumber` must stay the direct
  // child in `level`. There is no wait before this check: the number must change at once.
  expect(host.textContent).toBe(next.props.children.props.value.toString());
  await wait(500);
  expect(find('[data-gain]')).toBeUndefined();
});

test('does not count up for changes while the game is loading', async () => {
  // This has to come before the mount, to replace the value that `beforeEach` has set.
  setStoresReady(false);
  const { host, show, find } = await mount(level('Sara', 10), { animation: { ui: true } });
  await show(level('Sara', 40));
  await settle(() => setStoresReady(true));
  expect([host.textContent, find('[data-gain]')]).toEqual(['40', undefined]);
});
