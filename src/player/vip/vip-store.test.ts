// @vitest-environment jsdom
import '@/player/register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { attentionService } from '@/attention/attention-service';
import { provide } from '@/core/container';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '../player-store';
import { vipStore } from './vip-store';

/**
 * The levels in the next answer of the simulated server. Null makes the whole answer null.
 */
let claimed: number[] | null;

beforeEach(async () => {
  claimed = [0, 2];
  provide(RsocketClient, {
    request: async () => claimed && { vip: { claimed } },
  } as unknown as RsocketClient);
  // With packs 0 and 2 bought, level 2 leaves pack 1 to claim, while pack 3 is still out of reach.
  runInAction(() => (playerStore.vipLevel = 2));
  await vipStore.initialize();
});
// Empties the claimed levels. Without this, the store would merge them into those of the next
// test.
afterEach(() => vipStore.dispose());

test('shows a red dot for an available pack until the dot is dismissed', () => {
  expect([vipStore.attention, vipStore.canClaimBonus(1), vipStore.canClaimBonus(3)]).toEqual([
    true,
    true,
    false,
  ]);
  attentionService.ignoreForToday('vip');
  expect([vipStore.attention, vipStore.canClaimBonus(1)]).toEqual([false, true]);
});

test('keeps bought packs, even if a reload fails', async () => {
  vipStore.addClaimed(1);
  claimed = [3, 1];
  await vipStore.forceSyncData();
  claimed = null;
  await expect(vipStore.forceSyncData()).rejects.toThrow();
  // The store starts with 0 and 2, then adds 1 locally. The reload contributes only 3, since 1 is
  // already there, and the failed reload changes nothing.
  expect(vipStore.claimed).toEqual([0, 2, 1, 3]);
});
