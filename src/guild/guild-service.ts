import { ask, change, perform } from '@/core/requests';
import { playerStore } from '@/player/player-store';
import { type ClassType, GuildPosition } from '@/proto-enums';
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
    return !!(await change(m.GuildJoinRequest.create({ id }), m.GuildJoinResponse, (reply) =>
      guildStore.update(reply),
    ));
  },

  async quit() {
    return !!(await change(m.GuildQuitRequest.create({}), m.GuildQuitResponse, () => guildStore.quit()));
  },

  async config(notice: string, minCp: number, minLevel: number) {
    const request = m.GuildConfigRequest.create({ minCp, minLevel, notice });
    return !!(await change(request, m.GuildConfigResponse, ({ guild }) => guildStore.update({ guild })));
  },

  async changeName(name: string) {
    const request = m.GuildChangeNameRequest.create({ name });
    const reply = await perform(request, m.GuildChangeNameResponse, 'none');
    if (reply) guildStore.guild?.setName(name);
    return !!reply;
  },

  async changeBadge(badge: number) {
    return !!(await change(m.GuildChangeBadgeRequest.create({ badge }), m.GuildChangeBadgeResponse, () =>
      guildStore.guild?.setBadge(badge),
    ));
  },

  /** Guilds to join, after those that are held already. Null: the request failed. */
  list: (index: number) => ask(m.GuildListRequest.create({ index }), m.GuildListResponse),

  async promote(playerId: string) {
    return !!(await change(m.GuildPromoteRequest.create({ playerId }), m.GuildPromoteResponse, () =>
      guildMemberStore.setPosition(playerId, GuildPosition.officer),
    ));
  },

  async demote(playerId: string) {
    return !!(await change(m.GuildDemoteRequest.create({ playerId }), m.GuildDemoteResponse, () =>
      guildMemberStore.setPosition(playerId, GuildPosition.member),
    ));
  },

  /** Makes another member the leader. */
  async transfer(playerId: string) {
    return !!(await change(m.GuildTransferRequest.create({ playerId }), m.GuildTransferResponse, () => {
      guildMemberStore.setPosition(playerId, GuildPosition.leader);
      guildMemberStore.setPosition(playerStore.id, GuildPosition.member);
    }));
  },

  async kickOut(playerId: string) {
    return !!(await change(m.GuildKickOutRequest.create({ playerId }), m.GuildKickOutResponse, () =>
      guildMemberStore.remove(playerId),
    ));
  },

  /** Runs for leader. */
  async election() {
    return !!(await change(m.GuildElectionRequest.create({}), m.GuildElectionResponse, () =>
      guildElectionStore.add(playerStore.id),
    ));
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
