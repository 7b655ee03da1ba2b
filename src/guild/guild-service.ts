import { RsocketClient } from '@/net/rsocket-client';
import { resolve } from '@/core/container';
import { guildBuffStore } from './buff/guild-buff-store';
import { guildStore } from './guild-store';
import { GuildBuffListRequest, GuildBuffListResponse, GuildDataRequest, GuildDataResponse } from './messages';

export const GuildService = {
  /** Without a guild the reply is empty: the player has left it, or was removed. */
  async data() {
    const reply = await resolve(RsocketClient).request(GuildDataRequest.create({}), GuildDataResponse);
    if (reply?.guild) guildStore.update(reply);
    else if (reply) guildStore.quit();
    return !!reply;
  },

  async buffList() {
    const reply = await resolve(RsocketClient).request(
      GuildBuffListRequest.create({}),
      GuildBuffListResponse,
    );
    if (reply) guildBuffStore.update(reply.buffs ?? []);
    return !!reply;
  },
};
