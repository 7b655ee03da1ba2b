/*
 * Sends the player's treasure actions to the server and writes the returned boss and attempts into
 * `treasureStore`. Hunting and summoning are plain requests, while an attack also plays a battle
 * through `fight`.
 */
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
  hunt: () =>
    perform(TreasureHuntRequest.create({}), TreasureHuntResponse, 'auto', {
      after({ boss, treasure }) {
        treasureStore.updateBoss(boss);
        treasureStore.updateTreasure(treasure);
      },
    }),

  /** Summons a boss without a hunt. This costs friendship sigils. */
  summonBoss: () =>
    perform(TreasureSummonBossRequest.create({}), TreasureSummonBossResponse, 'auto', {
      after: ({ boss }) => treasureStore.updateBoss(boss),
    }),

  /** Returns false if the request fails. */
  attackBoss(bossId: string, skip = false) {
    // `skip` is needed twice: in the request for the server, and in the options for `fight`.
    return fight(TreasureAttackRequest.create({ skip, bossId }), TreasureAttackResponse, {
      skip,
      onFailure({ code }) {
        // Another player has defeated the boss first.
        if (code === ErrorCode.TREASURE_BOSS_NOT_FOUND) treasureStore.removeBoss(bossId);
      },
      store: treasureStore,
      // The boss gets its new health at the end of the fight, so the list does not reveal the
      // result earlier.
      onEnd: ({ boss }) => treasureStore.updateBoss(boss),
    });
  },
};
