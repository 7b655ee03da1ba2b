/*
 * Covers what members give and spend: a daily donation, buffs that are bought in levels and can be
 * reset, and a shop with limited goods. The handlers share one order: check the request, let the
 * engine or the sale settle costs and gains, and only then change the player's own records, so a
 * refusal leaves those as they were. Buffs and shop counts are stored with the player, and their
 * handlers don't ask for a guild.
 */
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { GuildBuffConfig } from '@/guild/buff/guild-buff-table';
import * as m from '@/guild/messages';
import { GuildConfig } from '@/guild/tables/guild-config';
import { GuildDonationConfig } from '@/guild/tables/guild-donations';
import '@/guild/register-tables';
import { CmdSource, CondType, ErrorCode, ShopType } from '@/proto-enums';
import { GuildShopConfig } from '@/shops/store/tables/fixed-shops';
import { cmdCountAction } from '../../rules/action-counters';
import { requireValidCount } from '../../rules/amounts';
import { registerCondValue, requireCond } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { type Sold, sell } from '../../rules/sale';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';
import { memberRecord } from './guild';
import * as g from './guilds';

route(m.GuildDonateRequest, (player, { cfgId }) => {
  const guild = g.ownGuild(player);
  const own = g.membership(player);
  const { cost, gain } =
    resolve(GuildDonationConfig).tryCfg(cfgId) ?? refuse(ErrorCode.GUILD_DONATION_CONFIG_NOT_FOUND);
  // One donation a day, whichever of the options was chosen.
  if (Calendar.isToday(own.donateAt)) refuse(ErrorCode.GUILD_DONATED_TODAY);
  const results = apply(player, CmdSource.GUILD_DONATE, cost, gain, cmdCountAction(CondType.guildDonate));
  own.donateAt = Date.now();
  // The first gain is the contribution, so the table must keep it in that place.
  own.contribution += gain[0]!.count!;
  g.notifyMembers(guild);
  return m.GuildDonateResponse.create({ results, player: memberRecord(player) });
});

/** Players keep these buff levels when they join another guild. */
export const guildBuffs = definePlayerData<Record<number, number>>('guildBuffs', () => ({}));
/**
 * Object keys are strings, hence the Number. A buff that was reset stays in the list with level 0.
 */
export const guildBuffRecords = (player: Player) =>
  Object.entries(guildBuffs(player)).map(([cfgId, level]) =>
    m.GuildBuffPb.create({ cfgId: Number(cfgId), level }),
  );

// Lets conditions ask for a buff's level; one that was never bought counts as 0.
registerCondValue(CondType.guildBuff, (player, { cfgId }) => guildBuffs(player)[cfgId!] ?? 0);

route(m.GuildBuffListRequest, (player) =>
  m.GuildBuffListResponse.create({ buffs: guildBuffRecords(player) }),
);

route(m.GuildBuffUpgradeRequest, (player, { cfgId, level }) => {
  const cfg = resolve(GuildBuffConfig).tryCfg(cfgId) ?? refuse(ErrorCode.GUILD_BUFF_UPGRADE_INVALID);
  const levels = guildBuffs(player);
  const before = levels[cfg.id] ?? 0;
  // The request gives the number of levels to add, not the level to reach.
  const after = before + requireValidCount(level);
  if (after > cfg.maxLevel) refuse(ErrorCode.GUILD_BUFF_UPGRADE_MAX);
  requireCond(player, cfg.cond);
  // Each level has its own price: going from 2 to 5 adds up the costs of levels 3, 4 and 5.
  const cost = Array.from({ length: after - before }, (_, index) => cfg.cost(before + index + 1)).flat();
  const results = apply(player, CmdSource.GUILD_BUFF_UPGRADE, cost);
  levels[cfg.id] = after;
  return m.GuildBuffUpgradeResponse.create({
    results,
    buff: m.GuildBuffPb.create({ cfgId: cfg.id, level: after }),
  });
});

route(m.GuildBuffResetRequest, (player, { classType }) => {
  const levels = guildBuffs(player);
  const raised = resolve(GuildBuffConfig)
    .cfgByClassType(classType!)
    .filter(({ id }) => levels[id]);
  // Goes through the levels from 1 up to the current one, so it must run before they are set to 0.
  const refund = raised.flatMap(({ id, revert }) =>
    Array.from({ length: levels[id]! }, (_, index) => revert(index + 1)).flat(),
  );
  // Without this, a player with no buffs of the class would pay the reset cost for nothing.
  if (!refund.length) refuse(ErrorCode.BAD_REQUEST);
  const results = apply(player, CmdSource.GUILD_BUFF_RESET, resolve(GuildConfig).cfg.buffResetCost, refund);
  for (const { id } of raised) levels[id] = 0;
  const buffs = raised.map(({ id }) => m.GuildBuffPb.create({ cfgId: id, level: 0 }));
  return m.GuildBuffResetResponse.create({ results, buffs });
});

const shop = definePlayerData('guildShop', () => ({ counts: {} as Sold, resetAt: Date.now() }));
const shopRecord = (player: Player) => {
  const { counts, resetAt } = shop(player);
  // Copies the counts, so that later purchases don't change a record that was already built.
  return m.GuildShopPb.create({ id: player.id, playerId: player.id, counts: { ...counts }, resetAt });
};

route(m.GuildShopDataRequest, (player) => m.GuildShopDataResponse.create({ shop: shopRecord(player) }));

route(m.GuildShopBuyRequest, (player, { cfgId, count }) => {
  const results = sell(player, {
    shop: ShopType.guild,
    source: CmdSource.GUILD_SHOP_BUY,
    goods: resolve(GuildShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.GUILD_SHOP_CONFIG_NOT_FOUND),
    count,
    sold: shop(player).counts,
    soldOut: ErrorCode.GUILD_SHOP_BUY_TIMES_INSUFFICIENT,
  });
  return m.GuildShopBuyResponse.create({ results, shop: shopRecord(player) });
});

route(m.GuildShopRefreshRequest, (player) => {
  const results = apply(player, CmdSource.GUILD_SHOP_REFRESH, resolve(GuildConfig).cfg.shopRefreshCost);
  // Puts a new, empty object in place of the counts, which makes sold-out goods available again.
  Object.assign(shop(player), { counts: {}, resetAt: Date.now() });
  return m.GuildShopRefreshResponse.create({ results, shop: shopRecord(player) });
});
