/*
 * Works out the status of a quest for this player and what an NPC has to offer. `questStatus`
 * holds the rule; this code feeds it the chain's stored quest, the condition check and the
 * player's tile. The lookups for NPCs build on that result. Nothing is cached here, so an answer
 * reflects the stores at the time of the call.
 */
import { resolve } from '@/core/container';
import { characterStore } from '@/player/character/character-store';
import { ClaimStatus } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { NpcConfigService } from '../npc/npc-table';
import { questStatus } from './quest-status';
import { storyQuestStore } from './story-quest-store';
import { type StoryQuestCfg, StoryQuestConfig } from './tables/story-quests';

const { acceptable, active, claimable, claimed } = ClaimStatus;

const isGiverNpcOnCurrentTile = (npcCfgId: number) =>
  resolve(NpcConfigService)
    .cfgs(npcCfgId)
    .some(({ tileId }) => tileId === characterStore.tileId);

const getClaimStatus = (cfgId: number) =>
  questStatus(cfgId, {
    currentQuest: (chainId) => storyQuestStore.findByChainId(chainId),
    satisfy: (cond, values) => conditionStore.satisfy(cond, values),
    isAt: isGiverNpcOnCurrentTile,
  });

function isOffered({ id, givenBy, returnTo }: StoryQuestCfg, npcCfgId: number) {
  const status = getClaimStatus(id);
  if (status === acceptable) return givenBy === npcCfgId;
  if (status === claimable) return returnTo === npcCfgId;
  // An active quest is listed at both of its NPCs. No NPC check is needed, because the caller
  // passes only quests that start or end at this NPC.
  return status === active;
}

export const StoryQuestHelper = {
  /** Returns null if the quest is neither accepted nor available. */
  getClaimStatus,

  /** Whether the player can hand in the quest without accepting it first. */
  isDirect(cfgId: number) {
    const cfg = resolve(StoryQuestConfig).tryCfg(cfgId);
    // No counters are passed, so this asks whether the goals are met by what the player already
    // has, such as items.
    return !!cfg && cfg.givenBy === cfg.returnTo && conditionStore.satisfy(cfg.returnCond);
  },

  canViewQuestDialog(cfgId: number) {
    const status = getClaimStatus(cfgId);
    return status === acceptable || status === active || status === claimable;
  },

  /** Returns the quest status for an NPC's icon. Accepted quests that end at the NPC take precedence over new ones. */
  getNpcClaimStatus(npcCfgId: number): ClaimStatus | null {
    for (const { cfg } of storyQuestStore.quests) {
      // `claimed` also marks quests that end at another NPC, so one comparison skips them together
      // with the finished ones.
      const status = cfg.returnTo === npcCfgId ? getClaimStatus(cfg.id) : claimed;
      if (status !== claimed) return status;
    }
    const offers = resolve(StoryQuestConfig).givenBy(npcCfgId);
    return offers.some(({ id }) => getClaimStatus(id) === acceptable) ? acceptable : null;
  },

  getQuestByNpcCfgId(npcCfgId: number) {
    const config = resolve(StoryQuestConfig);
    const quests = new Set([...config.givenBy(npcCfgId), ...config.returnTo(npcCfgId)]);
    return [...quests].filter((cfg) => isOffered(cfg, npcCfgId));
  },
};
