import { fight } from '@/battle/fight';
import { perform } from '@/core/requests';
import { ErrorCode } from '@/proto-enums';
import {
  TreasureAttackRequest,
  TreasureAttackResponse,
  TreasureHuntRequest,
  TreasureHuntResponse,
  TreasureSummonBossRequest,
  TreasureSummonBossResponse,
} from './messages';
import { treasureStore } from './treasure-store';

export const TreasureService = {
  /** Looks for a boss. */
  async hunt() {
    const reply = await perform(TreasureHuntRequest.create({}), TreasureHuntResponse, 'auto');
    treasureStore.updateBoss(reply?.boss);
    treasureStore.updateTreasure(reply?.treasure);
    return !!reply;
  },

  /** Brings a boss at once, for what friends have sent. */
  async summonBoss() {
    const request = TreasureSummonBossRequest.create({});
    const reply = await perform(request, TreasureSummonBossResponse, 'auto');
    treasureStore.updateBoss(reply?.boss);
    return !!reply;
  },

  /** Fights a boss. True when there was a fight. */
  attackBoss(bossId: string, skip = false) {
    return fight(TreasureAttackRequest.create({ skip, bossId }), TreasureAttackResponse, {
      skip,
      onFailure({ code }) {
        // Another player has defeated the boss first.
        if (code === ErrorCode.TREASURE_BOSS_NOT_FOUND) treasureStore.removeBoss(bossId);
      },
      store: treasureStore,
      onEnd: ({ boss }) => treasureStore.updateBoss(boss),
    });
  },
};
