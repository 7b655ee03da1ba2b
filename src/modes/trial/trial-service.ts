import { fight } from '@/battle/fight';
import { perform } from '@/core/requests';
import {
  TrialBuyTimesRequest,
  TrialBuyTimesResponse,
  TrialChallengeRequest,
  TrialChallengeResponse,
  TrialClaimRequest,
  TrialClaimResponse,
} from './messages';
import type { TrialType } from './tables/trial-config';
import { trialStore } from './trial-store';

export const TrialService = {
  /** Returns false if the request fails. */
  async challenge(type: TrialType, stage: number, skip = false) {
    const fought = await fight(TrialChallengeRequest.create({ skip, type, stage }), TrialChallengeResponse, {
      skip,
      merge: false,
      onStart: ({ results }) => trialStore.applyTimes(results?.results),
    });
    // Refresh even if the request failed: the store might still contain yesterday's number of attempts.
    await trialStore.refresh();
    return fought;
  },

  /** Claims the reward without a fight. This costs one attempt. */
  claim: (type: TrialType) =>
    perform(TrialClaimRequest.create({ type }), TrialClaimResponse, 'dialog', {
      merge: false,
      after: ({ trial }) => trialStore.update(trial),
    }),

  buyTimes: (type: TrialType, count: number) =>
    perform(TrialBuyTimesRequest.create({ type, count }), TrialBuyTimesResponse, 'none', {
      after: ({ trial }) => trialStore.update(trial),
    }),
};
