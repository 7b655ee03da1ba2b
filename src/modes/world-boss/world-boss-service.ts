import { fight } from '@/battle/fight';
import { sendRequest, perform } from '@/core/requests';
import {
  WorldBossAttackRequest,
  WorldBossAttackResponse,
  WorldBossClaimRequest,
  WorldBossClaimResponse,
  WorldBossDataRequest,
  WorldBossDataResponse,
} from './messages';
import { WorldBossRules } from './world-boss';
import { worldBossStore } from './world-boss-store';

/** Loads the boss and its ranking anew: others have fought on while the player has watched. */
async function refresh(id: string) {
  const response = await sendRequest(WorldBossDataRequest.create({ id }), WorldBossDataResponse);
  worldBossStore.update(response?.boss);
  const { boss } = worldBossStore;
  // A boss whose fight is over belongs to the history now, with its reward.
  if (boss && !WorldBossRules.isActive(boss)) worldBossStore.reload();
  else await worldBossStore.rankingOf(id).reload();
}

export const WorldBossService = {
  /** Fights the boss that is there. True when there was a fight. */
  async attack(skip = false) {
    const id = worldBossStore.boss?.id;
    if (!id) return false;
    return fight(WorldBossAttackRequest.create({ id, skip }), WorldBossAttackResponse, {
      skip,
      merge: false,
      onStart: ({ boss }) => worldBossStore.takeFight(boss),
      onEnd: ({ boss }) => void (boss?.id && refresh(boss.id)),
    });
  },

  /** Takes the rank reward of a boss that has ended. */
  claim: (id: string) =>
    perform(WorldBossClaimRequest.create({ id }), WorldBossClaimResponse, 'dialog', {
      merge: false,
      after: () => worldBossStore.setClaimed(id),
    }),
};
