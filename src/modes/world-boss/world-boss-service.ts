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

/** Updates the boss after a fight, because other players might have fought it during the playback. */
async function refresh(id: string) {
  const response = await sendRequest(WorldBossDataRequest.create({ id }), WorldBossDataResponse);
  worldBossStore.update(response?.boss);
  const { boss } = worldBossStore;
  // If the boss was defeated or has escaped, load the history, where the player can claim the reward.
  if (boss && !WorldBossRules.isActive(boss)) worldBossStore.reload();
  else await worldBossStore.rankingOf(id).reload();
}

export const WorldBossService = {
  /** Returns whether there was a fight. */
  async attack(skip = false) {
    const id = worldBossStore.boss?.id;
    if (!id) return false;
    // If the player has used the free fights on another device, this one would cost diamonds.
    if (await worldBossStore.isFreeAttemptGone(() => worldBossStore.challengeCost?.length === 0))
      return false;
    return fight(WorldBossAttackRequest.create({ id, skip }), WorldBossAttackResponse, {
      skip,
      merge: false,
      onStart: ({ boss }) => worldBossStore.applyFight(boss),
      onEnd: ({ boss }) => void (boss?.id && refresh(boss.id)),
    });
  },

  claim: (id: string) =>
    perform(WorldBossClaimRequest.create({ id }), WorldBossClaimResponse, 'dialog', {
      merge: false,
      after: () => worldBossStore.setClaimed(id),
    }),
};
