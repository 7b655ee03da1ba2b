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

/** The quest has its new status before its rewards are shown. */
const TAKE_QUEST = {
  before: ({ quest }: { quest?: QuestPb | null }) => storyQuestStore.addOrUpdate([quest]),
};

/** Each answers whether the server agreed. */
export const StoryQuestService = {
  async accept(cfgId: number) {
    if (StoryQuestHelper.getClaimStatus(cfgId) !== ClaimStatus.acceptable) return false;
    const request = QuestAcceptRequest.create({ cfgId });
    return perform(request, QuestAcceptResponse, 'toast', TAKE_QUEST);
  },

  /** Hands it in. One that is done when it is offered needs no accepting. */
  async claim(cfgId: number) {
    const status = StoryQuestHelper.getClaimStatus(cfgId);
    const direct = status !== ClaimStatus.claimed && StoryQuestHelper.isDirect(cfgId);
    if (!direct && status !== ClaimStatus.claimable) return false;
    const request = QuestClaimRequest.create({ cfgId });
    return perform(request, QuestClaimResponse, 'toast', TAKE_QUEST);
  },

  /** Tells the server that the player has heard out a character, given by the id of its instance. */
  interact: (cfgId: number, npcId: number) =>
    perform(QuestInteractRequest.create({ cfgId, npcId }), QuestInteractResponse, 'toast'),

  /** Gives a quest up. The server may put the step before it in its place. */
  delete: ({ id, cfgId }: StoryQuest) =>
    change(QuestDeleteRequest.create({ cfgId }), QuestDeleteResponse, ({ quest }) =>
      quest ? storyQuestStore.addOrUpdate([quest]) : storyQuestStore.remove([id]),
    ),
};
