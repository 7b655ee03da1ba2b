/*
 * Sells each player a small set of goods drawn at random for their level, until a refresh draws a
 * new set. Reads go through `shop`, which first brings the free refresh attempts up to date.
 * Buying and refreshing change that stored state in place and answer with a record built from it.
 */
import { resolve } from '@/core/container';
import { CmdSource, ErrorCode, ShopType } from '@/proto-enums';
import * as m from '@/shops/store/messages';
import { GeneralGoodsConfig } from '@/shops/store/tables/general-goods';
import { GeneralShopConfig } from '@/shops/store/tables/general-shop';
import { apply } from '../../rules/engine';
import { changeAttempts, regenerateAttempts } from '../../rules/regenerating-attempts';
import { type Sold, sell } from '../../rules/sale';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';

const settings = () => resolve(GeneralShopConfig).cfg;

const shopData = definePlayerData('generalShop', () => ({
  times: settings().maxTimes,
  regenAt: 0,
  resetAt: Date.now(),
  cfgIds: settings().initItems,
  counts: {} as Sold,
}));

const shop = (player: Player) => regenerateAttempts(shopData(player), settings());

/**
 * `regenAt` is taken out before the spread, so that a stored 0 is sent as undefined and not
 * written back by `own`.
 */
function recordOf(player: Player) {
  const { regenAt, ...own } = shop(player);
  return m.GeneralShopPb.create({
    id: player.id,
    playerId: player.id,
    regenAt: regenAt || undefined,
    ...own,
  });
}

/**
 * Draws without replacement, so the goods of one set differ. The pool is a filtered copy, so
 * `splice` doesn't shrink the config table. It needs at least `itemCount` goods for each level.
 */
function randomGoods({ profile: { level } }: Player) {
  const pool = resolve(GeneralGoodsConfig).cfgs.filter(
    ({ minLevel, maxLevel }) => level >= minLevel && level <= maxLevel,
  );
  return Array.from({ length: settings().itemCount }, () => {
    const drawn = world().random.weighted(pool, ({ weight }) => weight);
    pool.splice(pool.indexOf(drawn), 1);
    return drawn.id;
  });
}

route(m.GeneralShopDataRequest, (player) => m.GeneralShopDataResponse.create({ shop: recordOf(player) }));

route(m.GeneralShopBuyRequest, (player, { cfgId, count }) => {
  const goods = resolve(GeneralGoodsConfig).tryCfg(cfgId) ?? refuse(ErrorCode.GENERAL_SHOP_CONFIG_NOT_FOUND);
  const { cfgIds, counts } = shop(player);
  if (!cfgIds.includes(goods.id)) refuse(ErrorCode.GENERAL_SHOP_ITEM_NOT_FOUND);
  const results = sell(player, {
    shop: ShopType.general,
    source: CmdSource.GENERAL_SHOP_BUY,
    goods,
    count,
    sold: counts,
    soldOut: ErrorCode.GENERAL_SHOP_BUY_TIMES_INSUFFICIENT,
  });
  return m.GeneralShopBuyResponse.create({ results, shop: recordOf(player) });
});

route(m.GeneralShopRefreshRequest, (player, { diamond }) => {
  const own = shop(player);
  if (!diamond && !own.times) refuse(ErrorCode.GENERAL_SHOP_REFRESH_TIMES_INSUFFICIENT);
  // The payment comes first: if the player lacks diamonds, the goods and counts stay. A paid
  // refresh uses no attempt.
  const results = apply(player, CmdSource.GENERAL_SHOP_REFRESH, diamond ? settings().refreshCost : []);
  if (!diamond) changeAttempts(own, -1, settings());
  // Emptying the counts lets goods that are drawn again be bought again.
  Object.assign(own, { cfgIds: randomGoods(player), counts: {}, resetAt: Date.now() });
  return m.GeneralShopRefreshResponse.create({ results, shop: recordOf(player) });
});
