import { DEFAULT_BATTLE_OPTIONS } from '@/battle/battle-options';
import { showBattleSettle } from '@/battle/battle-settle';
import { battleStore } from '@/battle/battle-store';
import { ask, perform } from '@/core/requests';
import { guildStore } from '../guild-store';
import {
  GuildBossAttackRequest,
  GuildBossAttackResponse,
  GuildBossClaimRequest,
  GuildBossClaimResponse,
} from './messages';

export const GuildBossService = {
  /** Fights the boss of the guild. True when there was a fight. */
  async attack(cfgId: number, skip = false) {
    const request = GuildBossAttackRequest.create({ skip, cfgId });
    const reply = await ask(request, GuildBossAttackResponse);
    if (reply) guildStore.player.incrementChallengeTimes();
    await battleStore.run(reply?.battle, {
      ...DEFAULT_BATTLE_OPTIONS,
      skip,
      async onSettle(context) {
        await showBattleSettle(reply?.results, skip, context);
        // Only now, since a boss that has fallen makes room for the next one.
        guildStore.update({ boss: reply?.boss });
      },
    });
    return !!reply;
  },

  /** Takes the reward of a boss that has fallen. */
  async claim(cfgId: number) {
    const reply = await perform(GuildBossClaimRequest.create({ cfgId }), GuildBossClaimResponse, 'auto');
    if (reply?.claimed) guildStore.addClaimed(reply.claimed);
    return !!reply;
  },
};
