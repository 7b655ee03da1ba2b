import { playerStore } from '@/player/player-store';
import { type ClassType, GuildPosition } from '@/proto-enums';
import { ask, perform } from '@/core/requests';
import { guildBuffStore } from './buff/guild-buff-store';
import { guildShopStore } from './guild-shop-store';
import { guildStore } from './guild-store';
import { guildElectionStore } from './members/guild-election-store';
import { guildMemberStore } from './members/guild-member-store';
import * as m from './messages';

/** What the player does in and about guilds. All but `list` answer whether it was done. */
export const GuildService = {
  async create(badge: number, name: string) {
    const request = m.GuildCreateRequest.create({ name, badge });
    // The experience that results bring needs its guild.
    const before = (reply: m.GuildCreateResponse) => guildStore.update(reply);
    return !!(await perform(request, m.GuildCreateResponse, 'none', { before }));
  },

  async join(id: string) {
    const reply = await ask(m.GuildJoinRequest.create({ id }), m.GuildJoinResponse);
    if (reply) guildStore.update(reply);
    return !!reply;
  },

  async quit() {
    const reply = await ask(m.GuildQuitRequest.create({}), m.GuildQuitResponse);
    if (reply) guildStore.quit();
    return !!reply;
  },

  async config(notice: string, minCp: number, minLevel: number) {
    const request = m.GuildConfigRequest.create({ minCp, minLevel, notice });
    const reply = await ask(request, m.GuildConfigResponse);
    if (reply) guildStore.update({ guild: reply.guild });
    return !!reply;
  },

  async changeName(name: string) {
    const request = m.GuildChangeNameRequest.create({ name });
    const reply = await perform(request, m.GuildChangeNameResponse, 'none');
    if (reply) guildStore.guild?.setName(name);
    return !!reply;
  },

  async changeBadge(badge: number) {
    const reply = await ask(m.GuildChangeBadgeRequest.create({ badge }), m.GuildChangeBadgeResponse);
    if (reply) guildStore.guild?.setBadge(badge);
    return !!reply;
  },

  /** Guilds to join, after those that are held already. Null: the request failed. */
  list: (index: number) => ask(m.GuildListRequest.create({ index }), m.GuildListResponse),

  async promote(playerId: string) {
    const reply = await ask(m.GuildPromoteRequest.create({ playerId }), m.GuildPromoteResponse);
    if (reply) guildMemberStore.setPosition(playerId, GuildPosition.officer);
    return !!reply;
  },

  async demote(playerId: string) {
    const reply = await ask(m.GuildDemoteRequest.create({ playerId }), m.GuildDemoteResponse);
    if (reply) guildMemberStore.setPosition(playerId, GuildPosition.member);
    return !!reply;
  },

  /** Makes another member the leader. */
  async transfer(playerId: string) {
    const reply = await ask(m.GuildTransferRequest.create({ playerId }), m.GuildTransferResponse);
    if (!reply) return false;
    guildMemberStore.setPosition(playerId, GuildPosition.leader);
    guildMemberStore.setPosition(playerStore.id, GuildPosition.member);
    return true;
  },

  async kickOut(playerId: string) {
    const reply = await ask(m.GuildKickOutRequest.create({ playerId }), m.GuildKickOutResponse);
    if (reply) guildMemberStore.remove(playerId);
    return !!reply;
  },

  /** Runs for leader. */
  async election() {
    const reply = await ask(m.GuildElectionRequest.create({}), m.GuildElectionResponse);
    if (reply) guildElectionStore.add(playerStore.id);
    return !!reply;
  },

  async donate(cfgId: number) {
    const request = m.GuildDonateRequest.create({ cfgId });
    const before = ({ player }: m.GuildDonateResponse) => guildStore.update({ player });
    return !!(await perform(request, m.GuildDonateResponse, 'auto', { before }));
  },

  async shopBuy(cfgId: number, count: number) {
    const request = m.GuildShopBuyRequest.create({ cfgId, count });
    const reply = await perform(request, m.GuildShopBuyResponse, 'auto');
    guildShopStore.update(reply?.shop);
    return !!reply;
  },

  async shopRefresh() {
    const reply = await perform(m.GuildShopRefreshRequest.create({}), m.GuildShopRefreshResponse, 'none');
    guildShopStore.update(reply?.shop);
    return !!reply;
  },

  /** Adds so many levels. */
  async buffUpgrade(cfgId: number, level: number) {
    const request = m.GuildBuffUpgradeRequest.create({ cfgId, level });
    const reply = await perform(request, m.GuildBuffUpgradeResponse, 'none');
    if (reply?.buff) guildBuffStore.update([reply.buff]);
    return !!reply;
  },

  /** Takes back all levels of a class. */
  async buffReset(classType: ClassType) {
    const request = m.GuildBuffResetRequest.create({ classType });
    const reply = await perform(request, m.GuildBuffResetResponse, 'auto');
    if (reply?.buffs) guildBuffStore.update(reply.buffs);
    return !!reply;
  },
};
