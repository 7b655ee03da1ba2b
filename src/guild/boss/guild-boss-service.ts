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
  /** Fights the boss of the guild. True when there was a fight. */
  attack(cfgId: number, skip = false) {
    const request = GuildBossAttackRequest.create({ skip, cfgId });
    return fight(request, GuildBossAttackResponse, {
      skip,
      onStart: () => guildStore.player.incrementChallengeTimes(),
      store: guildStore,
      // The boss changes only after the fight: one that has fallen makes room for the next.
      onEnd: ({ boss }) => guildStore.update({ boss }),
    });
  },

  /** Takes the reward of a boss that has fallen. */
  claim: (cfgId: number) =>
    perform(GuildBossClaimRequest.create({ cfgId }), GuildBossClaimResponse, 'auto', {
      after: ({ claimed }) => claimed && guildStore.addClaimed(claimed),
    }),
};
