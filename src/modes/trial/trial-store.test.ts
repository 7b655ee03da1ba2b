// @vitest-environment jsdom
import '@/player/register';
import { expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { TRIAL_TYPES } from './tables/trial-config';
import { TrialService } from './trial-service';
import { trialStore } from './trial-store';

// Covers the edges of the unlock levels. At 19 nothing is open, so the first stages are returned
// as disabled; at 20 only stage 101 opens. At 60, gold reaches 103, but 203 needs level 65 and 303
// needs level 70.
it.each([
  [19, [101, 201, 301], [false, false, false]],
  [20, [101, 201, 301], [true, false, false]],
  [60, [103, 202, 302], [true, true, true]],
  [160, [108, 208, 308], [true, true, true]],
])('offers players of level %i the stages %o', (level, ids, open) => {
  playerStore.level = level;
  const stages = TRIAL_TYPES.map((type) => trialStore.pickStage(type));
  expect(stages.map(({ cfg }) => cfg.id)).toEqual(ids);
  expect(stages.map(({ enabled }) => enabled)).toEqual(open);
});

it('adds purchased attempts to the free ones', () => {
  // Gold has 2 free + 1 bought - 2 used = 1 attempt left, and 1 of 2 purchases left. The total is
  // 2 + 1 + 0 = 3.
  trialStore.update({ times1: 2, times2: 1, buyTimes1: 1 });
  expect([trialStore.timesLeft(1), trialStore.purchasesLeft(1), trialStore.totalTimesUsed]).toEqual([
    1, 1, 3,
  ]);
});

it.each([
  ['loads the attempts after a fight', () => {}, 2],
  ['sends no request if the player has signed out during the fight', () => trialStore.dispose(), 1],
])('%s', async (_, duringFight, requests) => {
  const request = vi.fn().mockResolvedValue({});
  provide(RsocketClient, { request } as unknown as RsocketClient);
  await trialStore.initialize();
  // Forgets the calls made by `initialize`, then runs `duringFight` inside the fight request,
  // before its response arrives.
  request.mockClear().mockImplementationOnce(async () => (duringFight(), {}));
  await TrialService.challenge(1, 101);
  // The fight itself is one request. The second is the refresh, which a disposed store skips.
  expect(request).toHaveBeenCalledTimes(requests);
});
