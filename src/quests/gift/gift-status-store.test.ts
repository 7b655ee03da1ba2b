import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { RsocketClient } from '@/net/rsocket-client';
import { ClaimStatus } from '@/proto-enums';
import { AccountBindRewardStore } from './gift-status-store';

test('keeps the last status of a gift if a request fails, and can request the status again', async () => {
  const request = vi
    .fn()
    .mockResolvedValueOnce({ status: ClaimStatus.claimed })
    .mockRejectedValueOnce('closed')
    .mockResolvedValueOnce({ status: ClaimStatus.active });
  provide(RsocketClient, { request } as unknown as RsocketClient);
  const store = new AccountBindRewardStore();
  await store.fetchData();
  await store.refresh();
  expect(request).toHaveBeenCalledTimes(2);
  expect(store.status).toBe(ClaimStatus.claimed);
  await store.fetchData();
  expect(store.status).toBe(ClaimStatus.active);
});
