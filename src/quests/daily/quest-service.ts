import { perform } from '@/core/requests';
import { dailyQuestStore } from './daily-quest-store';
import { DailyQuestClaimRequest, DailyQuestClaimResponse } from './messages';

export const QuestService = {
  async claimDaily(cfgId: number) {
    const reply = await perform(DailyQuestClaimRequest.create({ cfgId }), DailyQuestClaimResponse, 'auto');
    dailyQuestStore.update(reply?.quest);
    return !!reply;
  },
};
