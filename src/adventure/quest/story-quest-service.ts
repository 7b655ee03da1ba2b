import { change, perform } from '@/core/requests';
import { ClaimStatus } from '@/proto-enums';
import {
  QuestAcceptRequest,
  QuestAcceptResponse,
  QuestClaimRequest,
  QuestClaimResponse,
  QuestDeleteRequest,
  QuestDeleteResponse,
  QuestInteractRequest,
  QuestInteractResponse,
  type QuestPb,
} from './messages';
import type { StoryQuest } from './story-quest';
import { StoryQuestHelper } from './story-quest-helper';
import { storyQuestStore } from './story-quest-store';

/** Updates the quest before the rewards are shown. */
const UPDATE_QUEST = {
  before: ({ quest }: { quest?: QuestPb | null }) => storyQuestStore.addOrUpdate([quest]),
};

/** All functions return whether the request succeeded. */
export const StoryQuestService = {
  async accept(cfgId: number) {
    if (StoryQuestHelper.getClaimStatus(cfgId) !== ClaimStatus.acceptable) return false;
    const request = QuestAcceptRequest.create({ cfgId });
    return perform(request, QuestAcceptResponse, 'toast', UPDATE_QUEST);
  },

  async claim(cfgId: number) {
    const status = StoryQuestHelper.getClaimStatus(cfgId);
    const isDirect = status !== ClaimStatus.claimed && StoryQuestHelper.isDirect(cfgId);
    if (!isDirect && status !== ClaimStatus.claimable) return false;
    const request = QuestClaimRequest.create({ cfgId });
    return perform(request, QuestClaimResponse, 'toast', UPDATE_QUEST);
  },

  /**
   * Reports that the player has finished a conversation that the quest requires. `npcId` is the id of the instance, not
   * of the configuration.
   */
  interact: (cfgId: number, npcId: number) =>
    perform(QuestInteractRequest.create({ cfgId, npcId }), QuestInteractResponse, 'toast'),

  /** Abandons the quest. The response contains the previous quest of the chain, if there is one. */
  delete: ({ id, cfgId }: StoryQuest) =>
    change(QuestDeleteRequest.create({ cfgId }), QuestDeleteResponse, ({ quest }) =>
      quest ? storyQuestStore.addOrUpdate([quest]) : storyQuestStore.remove([id]),
    ),
};
