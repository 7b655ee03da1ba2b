// @vitest-environment jsdom
import '@/inventory/register-tables';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { HOUR_MS } from '@/core/time-units';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { goldShopStore } from '../gold-shop-store';
import { GoldShopConfig } from '../tables/gold-shop';
import { GoldOfferCard } from './gold-shop';

const NOW = Date.UTC(2026, 2, 11, 12);
beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(async () => {
  await settle(() => goldShopStore.dispose());
  vi.useRealTimers();
});

it('counts down after the free gold was claimed, then offers it again', async () => {
  const request = vi.fn(async () => ({ shop: { counts: {}, resetAt: Date.now() } }));
  provide(RsocketClient, { request } as unknown as RsocketClient);
  await goldShopStore.initialize();
  request.mockClear();
  goldShopStore.update({ counts: { 1: 2 }, resetAt: NOW - 8 * HOUR_MS + 5000 });
  const { host } = await mount(<GoldOfferCard offer={resolve(GoldShopConfig).first} />);
  const button = () => [...host.querySelectorAll('button')].at(-1)!;
  expect([button().textContent, button().disabled]).toEqual(['00:00:05', true]);
  await settle(() => vi.advanceTimersByTimeAsync(4000));
  expect(request).not.toHaveBeenCalled();
  await settle(() => vi.advanceTimersByTimeAsync(3000));
  expect(request).toHaveBeenCalledTimes(1);
  expect([button().textContent, button().disabled]).toEqual(['Claim', false]);
});
