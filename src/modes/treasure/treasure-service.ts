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
  hunt: () =>
    perform(TreasureHuntRequest.create({}), TreasureHuntResponse, 'auto', {
      after({ boss, treasure }) {
        treasureStore.updateBoss(boss);
        treasureStore.updateTreasure(treasure);
      },
    }),

  /** Brings a boss at once, for what friends have sent. */
  summonBoss: () =>
    perform(TreasureSummonBossRequest.create({}), TreasureSummonBossResponse, 'auto', {
      after: ({ boss }) => treasureStore.updateBoss(boss),
    }),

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
