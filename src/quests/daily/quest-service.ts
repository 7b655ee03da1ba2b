import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/core/container';
import { dailyQuestStore } from './daily-quest-store';
import {
  DailyQuestClaimRequest,
  DailyQuestClaimResponse,
  DailyQuestListRequest,
  DailyQuestListResponse,
} from './messages';

export const QuestService = {
  /** None when the request has failed. */
  async listDaily() {
    const reply = await resolve(RsocketClient).request(
      DailyQuestListRequest.create({}),
      DailyQuestListResponse,
    );
    return reply && (reply.quests ?? []);
  },

  async claimDaily(cfgId: number) {
    const reply = await perform(DailyQuestClaimRequest.create({ cfgId }), DailyQuestClaimResponse, 'auto');
    dailyQuestStore.update(reply?.quest);
    return reply !== null;
  },
};
