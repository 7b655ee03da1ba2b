import { perform } from '@/core/requests';
import { achievementStore } from './achievement-store';
import { AchievementClaimRequest, AchievementClaimResponse } from './messages';

export const AchievementService = {
  async claim(cfgId: number) {
    const request = AchievementClaimRequest.create({ cfgId });
    const reply = await perform(request, AchievementClaimResponse, 'auto');
    achievementStore.update(reply?.achievement);
    return !!reply;
  },
};
