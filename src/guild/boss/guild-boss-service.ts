import { fight } from '@/battle/fight';
import { perform } from '@/core/requests';
import { guildStore } from '../guild-store';
import {
  GuildBossAttackRequest,
  GuildBossAttackResponse,
  GuildBossClaimRequest,
  GuildBossClaimResponse,
} from './messages';

export const GuildBossService = {
  /** Returns whether there was a fight. */
  async attack(cfgId: number, skip = false) {
    // If the player has fought on another device, this fight could cost more than shown.
    if (await guildStore.hasPriceChanged(() => guildStore.player.challengeTimes)) return false;
    const request = GuildBossAttackRequest.create({ skip, cfgId });
    return fight(request, GuildBossAttackResponse, {
      skip,
      onStart: () => guildStore.player.incrementChallengeTimes(),
      store: guildStore,
      // The response can already contain the next boss, so update the store only after the playback.
      onEnd: ({ boss }) => guildStore.update({ boss }),
    });
  },

  claim: (cfgId: number) =>
    perform(GuildBossClaimRequest.create({ cfgId }), GuildBossClaimResponse, 'auto', {
      after: ({ claimed }) => claimed && guildStore.addClaimed(claimed),
    }),
};
