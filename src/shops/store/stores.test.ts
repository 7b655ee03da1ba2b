/*
 * Tests how the gold, daily and general shop stores load their data and when that data counts as
 * outdated. The tests share one fake client that answers with whatever `response` holds at that
 * moment, so `response` has to be set before `syncData` is called. The clock is fake and starts at
 * `NOW`. The stores are shared by the tests too, which is why they are disposed after each one.
 */
import '@/inventory/register-tables';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { registerStoreStarter } from '@/core/store-tiers';
import { HOUR_MS } from '@/core/time-units';
import { RsocketClient } from '@/net/rsocket-client';
import { dailyShopStore } from './daily-shop-store';
import { generalShopStore } from './general-shop-store';
import { goldShopStore } from './gold-shop-store';

const NOW = Date.UTC(2026, 2, 11, 12);
let response: object | null;
provide(RsocketClient, { request: async () => response } as unknown as RsocketClient);
registerStoreStarter(async () => true);

beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(() => {
  for (const store of [goldShopStore, dailyShopStore, generalShopStore]) store.dispose();
  vi.useRealTimers();
});

// The free offer has a limit of 2. After one purchase one is left, after two none, and missing
// counts mean that nothing was bought.
it.each([
  [undefined, true],
  [{ 1: 1 }, true],
  [{ 1: 2 }, false],
])('after the purchases %o, the free gold has a red dot: %s', async (counts, attention) => {
  expect(goldShopStore.attention).toBe(false);
  response = { shop: { counts, resetAt: NOW } };
  await goldShopStore.syncData();
  expect(goldShopStore.attention).toBe(attention);
});

it('loads shops again after a failure', async () => {
  response = null;
  for (const store of [goldShopStore, dailyShopStore, generalShopStore])
    await expect(store.syncData()).rejects.toThrow();
  response = { shop: { counts: { 3: 4 } } };
  await dailyShopStore.syncData();
  expect([dailyShopStore.synced, dailyShopStore.getCount(3), dailyShopStore.getCount(4)]).toEqual([
    true,
    4,
    0,
  ]);
});

it('the general shop is outdated when a free refresh has regenerated', async () => {
  response = { shop: { times: 4, regenAt: NOW - HOUR_MS, cfgIds: [1018] } };
  await generalShopStore.syncData();
  // The new `regenAt` restarts the timer.
  generalShopStore.update({ times: 3, regenAt: NOW });
  // A timer left over from the first `regenAt` would fire one hour after `NOW` and fail the next
  // check.
  vi.advanceTimersByTime(2 * HOUR_MS - 1);
  expect(generalShopStore.synced).toBe(true);
  vi.advanceTimersByTime(1);
  expect(generalShopStore.synced).toBe(false);
  // Neither a missing `regenAt` nor one whose two hours have already passed may leave a timer
  // behind.
  for (const regenAt of [undefined, NOW - HOUR_MS]) generalShopStore.update({ regenAt });
  expect(vi.getTimerCount()).toBe(0);
});
