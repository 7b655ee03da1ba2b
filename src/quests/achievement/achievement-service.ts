import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/core/container';
import { achievementStore } from './achievement-store';
import {
  AchievementClaimRequest,
  AchievementClaimResponse,
  AchievementDataRequest,
  AchievementDataResponse,
} from './messages';

export const AchievementService = {
  async claim(cfgId: number) {
    const request = AchievementClaimRequest.create({ cfgId });
    const reply = await perform(request, AchievementClaimResponse, 'auto');
    achievementStore.update(reply?.achievement);
    return reply !== null;
  },

  async data() {
    const reply = await resolve(RsocketClient).request(
      AchievementDataRequest.create({}),
      AchievementDataResponse,
    );
    achievementStore.update(reply?.achievement);
    return reply !== null;
  },
};
