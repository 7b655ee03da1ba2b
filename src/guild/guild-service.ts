/*
 * Sends the player's guild actions to the server and applies the outcome to the stores of the
 * guild, members, election, shop and buffs. A function builds its request and hands it to a helper
 * from `@/core/requests`, together with the response class and mostly a callback that changes a
 * store. Some callbacks copy data from the response. Others, such as those for positions and the
 * badge, work out the change from the arguments, so the data isn't loaded again. Nothing is kept
 * here between calls.
 */
import { sendRequest, change, perform, save } from '@/core/requests';
import { playerStore } from '@/player/player-store';
import { type ClassType, GuildPosition } from '@/proto-enums';
import { guildBuffStore } from './buff/guild-buff-store';
import type { Guild } from './guild';
import { guildShopStore } from './guild-shop-store';
import { guildStore } from './guild-store';
import { guildElectionStore } from './members/guild-election-store';
import { guildMemberStore } from './members/guild-member-store';
import * as m from './messages';

/**
 * Writes the new values into the same object, so a view that observes this guild shows them.
 * Without a response, or if the list is empty, the loop doesn't run and the guild keeps its old
 * values.
 */
async function refresh(guild: Guild) {
  const request = m.GuildListByIdsRequest.create({ ids: [guild.id] });
  const response = await sendRequest(request, m.GuildListByIdsResponse, { errorHandler: null });
  for (const facade of response?.guilds ?? []) guild.update(facade);
}

/** All functions except `list` return whether the request succeeded. */
export const GuildService = {
  create: (badge: number, name: string) =>
    perform(m.GuildCreateRequest.create({ name, badge }), m.GuildCreateResponse, 'none', {
      // Parts that are absent from the response stay as they are in the store, because `update`
      // skips them.
      before: (response) => guildStore.update(response),
    }),

  // If the store still holds a guild with another id, `update` clears it with its player, boss and
  // claims before it stores the new one.
  join: (id: string) =>
    change(m.GuildJoinRequest.create({ id }), m.GuildJoinResponse, (response) => guildStore.update(response)),

  /** If the server refuses, updates the displayed guild: it might be full by now or have higher requirements. */
  async joinOrRefresh(guild: Guild) {
    const joined = await GuildService.join(guild.id);
    // Awaited, so the caller gets false only after the guild object has been refreshed.
    if (!joined) await refresh(guild);
    return joined;
  },

  // Clearing the store turns `guildId` into an empty string, which triggers the reactions that
  // watch it.
  quit: () => change(m.GuildQuitRequest.create({}), m.GuildQuitResponse, () => guildStore.quit()),

  // `minCp` comes before `minLevel`. Both are numbers, so the compiler doesn't notice if a caller
  // swaps them.
  config: (notice: string, minCp: number, minLevel: number) =>
    save(m.GuildConfigRequest.create({ minCp, minLevel, notice }), m.GuildConfigResponse, ({ guild }) =>
      guildStore.update({ guild }),
    ),

  changeName: (name: string) =>
    perform(m.GuildChangeNameRequest.create({ name }), m.GuildChangeNameResponse, 'none', {
      // Uses the argument, not the response. A reload might have removed the guild in the
      // meantime, in which case there is nothing to rename.
      after: () => guildStore.guild?.setName(name),
    }),

  changeBadge: (badge: number) =>
    save(m.GuildChangeBadgeRequest.create({ badge }), m.GuildChangeBadgeResponse, () =>
      guildStore.guild?.setBadge(badge),
    ),

  /** `offset` is the number of guilds already loaded. Returns null if the request fails. */
  list: (offset: number) => sendRequest(m.GuildListRequest.create({ index: offset }), m.GuildListResponse),

  promote: (playerId: string) =>
    change(m.GuildPromoteRequest.create({ playerId }), m.GuildPromoteResponse, () =>
      guildMemberStore.setPosition(playerId, GuildPosition.officer),
    ),

  demote: (playerId: string) =>
    change(m.GuildDemoteRequest.create({ playerId }), m.GuildDemoteResponse, () =>
      guildMemberStore.setPosition(playerId, GuildPosition.member),
    ),

  transfer: (playerId: string) =>
    change(m.GuildTransferRequest.create({ playerId }), m.GuildTransferResponse, () => {
      // Both positions must change, or the member list would show two leaders. The former leader
      // becomes a plain member, not an officer.
      guildMemberStore.setPosition(playerId, GuildPosition.leader);
      guildMemberStore.setPosition(playerStore.id, GuildPosition.member);
    }),

  kickOut: (playerId: string) =>
    change(m.GuildKickOutRequest.create({ playerId }), m.GuildKickOutResponse, () =>
      guildMemberStore.remove(playerId),
    ),

  /** Makes the player a candidate for leader. */
  election: () =>
    change(m.GuildElectionRequest.create({}), m.GuildElectionResponse, () =>
      guildElectionStore.add(playerStore.id),
    ),

  donate: (cfgId: number) =>
    perform(m.GuildDonateRequest.create({ cfgId }), m.GuildDonateResponse, 'auto', {
      // Passes on only the player, so the guild, the boss and the claims in the store stay
      // untouched.
      before: ({ player }) => guildStore.update({ player }),
    }),

  shopBuy: (cfgId: number, count: number) =>
    perform(m.GuildShopBuyRequest.create({ cfgId, count }), m.GuildShopBuyResponse, 'auto', {
      after: ({ shop }) => guildShopStore.update(shop),
    }),

  shopRefresh: () =>
    perform(m.GuildShopRefreshRequest.create({}), m.GuildShopRefreshResponse, 'none', {
      after: ({ shop }) => guildShopStore.update(shop),
    }),

  buffUpgrade: (cfgId: number, levels: number) =>
    perform(m.GuildBuffUpgradeRequest.create({ cfgId, level: levels }), m.GuildBuffUpgradeResponse, 'none', {
      // The store takes a list, so the single buff is wrapped. Its new level comes from the
      // response and isn't calculated from `levels`.
      after: ({ buff }) => buff && guildBuffStore.update([buff]),
    }),

  buffReset: (classType: ClassType) =>
    perform(m.GuildBuffResetRequest.create({ classType }), m.GuildBuffResetResponse, 'auto', {
      after: ({ buffs }) => buffs && guildBuffStore.update(buffs),
    }),
};
