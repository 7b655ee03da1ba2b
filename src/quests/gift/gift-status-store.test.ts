/*
 * Tests the gift stores together with GiftService, with only the network client replaced. The fake
 * client decides what the server answers, so the tests can see when a store sends a request and
 * which status it keeps.
 */
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { authState } from '@/net/auth-state';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { GiftService } from './gift-service';
import { AccountBindRewardStore, DiscordJoinRewardStore } from './gift-status-store';
import { DiscordClaimRequest } from './messages';

test('keeps the last status of a gift if a request fails, and can request the status again', async () => {
  const request = vi
    .fn()
    .mockResolvedValueOnce({ status: ClaimStatus.claimed })
    .mockRejectedValueOnce('closed')
    .mockResolvedValueOnce({ status: ClaimStatus.active });
  provide(RsocketClient, { request } as unknown as RsocketClient);
  const store = new AccountBindRewardStore();
  await store.fetchData();
  // Goes past the cache, so the second request is sent at once and fails. The error is logged, not
  // thrown.
  await store.refresh();
  expect(request).toHaveBeenCalledTimes(2);
  expect(store.status).toBe(ClaimStatus.claimed);
  // A failed request must not fill the cache, or this call would send nothing and the status would
  // stay claimed.
  await store.fetchData();
  expect(store.status).toBe(ClaimStatus.active);
});

test('shows a gift as claimed if the player has claimed it on another device', async () => {
  const request = async (question: object) =>
    question instanceof DiscordClaimRequest ? null : { status: ClaimStatus.claimed };
  provide(RsocketClient, { request } as unknown as RsocketClient);
  const store = new DiscordJoinRewardStore();
  // Differs from the server's answer, so the final status can only come from the reload after the
  // failed claim.
  store.setStatus(ClaimStatus.claimable);
  expect(await GiftService.discordClaim(store)).toBe(false);
  expect(store.status).toBe(ClaimStatus.claimed);
});

test('loads the status of the next player who signs in within the cache time', async () => {
  const request = vi
    .fn()
    .mockResolvedValueOnce({ status: ClaimStatus.active })
    .mockResolvedValueOnce({ status: ClaimStatus.claimed });
  provide(RsocketClient, { request } as unknown as RsocketClient);
  const store = new AccountBindRewardStore();
  playerStore.id = authState.playerId = '7';
  await store.fetchData();
  // Both ids change together: the cache depends on the id in `authState`, the visible status on
  // the one in `playerStore`.
  playerStore.id = authState.playerId = '8';
  await store.fetchData();
  expect(store.status).toBe(ClaimStatus.claimed);
});
