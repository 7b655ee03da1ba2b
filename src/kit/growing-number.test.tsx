// @vitest-environment jsdom
import { act } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setStoresReady } from '@/core/store-tiers';
import { dialogManager } from './dialog-manager';
import { GrowingNumber } from './growing-number';
import { Growth } from './growth';
import { mount, settle } from './testing/mount';

beforeEach(() => {
  vi.useFakeTimers();
  setStoresReady(true);
});
afterEach(() => vi.useRealTimers());

const level = (hero: string, value: number) => (
  <Growth of={hero}>
    <GrowingNumber gain value={value} format={String} />
  </Growth>
);
const wait = (milliseconds: number) =>
  act(async () => void (await vi.advanceTimersByTimeAsync(milliseconds)));

test('a number counts up to what it has become, and says how much that is', async () => {
  const { host, show, find } = await mount(level('Sara', 10), { animation: { ui: true } });
  await show(level('Sara', 40));
  expect(host.textContent).toBe('10');
  await wait(300);
  expect(Number(host.textContent)).toBeGreaterThan(10);
  expect(Number(host.textContent)).toBeLessThan(40);
  // More comes before it has arrived.
  await show(level('Sara', 50));
  await wait(1500);
  expect(host.textContent).toBe('50');
  expect(find('[data-gain]')?.dataset.gain).toBe('+40');
  await wait(3000);
  expect(find('[data-gain]')).toBeUndefined();
});

test('growth that is taken back while it counts leaves nothing behind', async () => {
  const { host, show, find } = await mount(level('Sara', 10), { animation: { ui: true } });
  await show(level('Sara', 40));
  await wait(300);
  await show(level('Sara', 10));
  await wait(500);
  expect([host.textContent, find('[data-gain]')]).toEqual(['10', undefined]);
});

test('under a dialog it waits until the player can see it', async () => {
  const page = (value: number) => <div className="page">{level('Sara', value)}</div>;
  const { host, show } = await mount(page(10), { animation: { ui: true } });
  await show(page(40));
  await settle(() => void dialogManager.open(() => null, 'rewards'));
  await wait(2000);
  expect(host.textContent).toBe('10');
  await settle(() => dialogManager.dismissAll());
  await wait(2000);
  expect(host.textContent).toBe('40');
});

test('what goes and comes back under a dialog is no growth', async () => {
  const page = (value: number) => <div className="page">{level('Sara', value)}</div>;
  const { show, find } = await mount(page(40), { animation: { ui: true } });
  await settle(() => void dialogManager.open(() => null, 'points'));
  await show(page(10));
  await wait(500);
  await show(page(40));
  await settle(() => dialogManager.dismissAll());
  await wait(500);
  expect(find('[data-gain]')).toBeUndefined();
});

test.each([
  ['another hero', level('Callum', 40)],
  ['a loss', level('Sara', 5)],
])('%s is no growth', async (_, next) => {
  const { host, show, find } = await mount(level('Sara', 10), { animation: { ui: true } });
  await show(next);
  expect(host.textContent).toBe(next.props.children.props.value.toString());
  await wait(500);
  expect(find('[data-gain]')).toBeUndefined();
});

test('what comes while the game loads is no growth', async () => {
  setStoresReady(false);
  const { host, show, find } = await mount(level('Sara', 10), { animation: { ui: true } });
  await show(level('Sara', 40));
  await settle(() => setStoresReady(true));
  expect([host.textContent, find('[data-gain]')]).toEqual(['40', undefined]);
});
