/*
 * Sends the claim for a daily quest and writes the quest from the response into the store, so no
 * new list request is needed.
 */
import { perform } from '@/core/requests';
import { dailyQuestStore } from './daily-quest-store';
import { DailyQuestClaimRequest, DailyQuestClaimResponse } from './messages';

export const QuestService = {
  claimDaily: (cfgId: number) =>
    perform(DailyQuestClaimRequest.create({ cfgId }), DailyQuestClaimResponse, 'auto', {
      after: ({ quest }) => dailyQuestStore.update(quest),
    }),
};
