/*
 * Claims one achievement step and passes the achievement record of the response to the store, so
 * the chain can move on.
 */
import { perform } from '@/core/requests';
import { achievementStore } from './achievement-store';
import { AchievementClaimRequest, AchievementClaimResponse } from './messages';

export const AchievementService = {
  claim: (cfgId: number) =>
    perform(AchievementClaimRequest.create({ cfgId }), AchievementClaimResponse, 'auto', {
      after: ({ achievement }) => achievementStore.update(achievement),
    }),
};
