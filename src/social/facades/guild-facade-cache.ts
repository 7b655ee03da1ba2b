/*
 * Finds guilds by id. Other guilds than the player's own come from a `PublicDataCache`, which
 * returns a blank `Guild` first and fills it later.
 */
import { Guild } from '@/guild/guild';
import { guildStore } from '@/guild/guild-store';
import { type GuildFacadePb, GuildListByIdsRequest, GuildListByIdsResponse } from '@/guild/messages';
import { requestByIds } from '@/net/request-by-ids';
import { PublicDataCache } from './public-data-cache';

const cache = new PublicDataCache<GuildFacadePb, Guild>({
  create: () => new Guild(),
  async load(ids) {
    const toRequest = (batch: string[]) => GuildListByIdsRequest.create({ ids: batch });
    const responses = await requestByIds(ids, toRequest, GuildListByIdsResponse);
    // Joins the answers of all batches; one without guilds adds nothing.
    return responses.flatMap(({ guilds }) => guilds ?? []);
  },
});

export const guildFacadeCache = {
  /** The player's own guild comes from `guildStore`, which is always up to date. */
  getGuild(id: string): Guild {
    const own = guildStore.guild;
    // For a player without a guild, the comparison fails and the cache answers.
    return own?.id === id ? own : cache.get(id);
  },
};
