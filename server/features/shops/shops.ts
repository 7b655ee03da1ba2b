/*
 * Runs the gold, daily and hero shops, which share one kind of sales record per player: what was
 * bought, and since when it counts. They differ in when the record is replaced: after a fixed
 * period, on a new day, or by a paid refresh. The timed shops do this when the record is read, so
 * no timer is needed, and a handler has to get its record through the shop's function before it
 * calls `sell`.
 */
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import {
  HeroShopBuyRequest,
  HeroShopBuyResponse,
  HeroShopDataRequest,
  HeroShopDataResponse,
  HeroShopPb,
  HeroShopRefreshRequest,
  HeroShopRefreshResponse,
} from '@/hero/messages';
import { HeroBagConfig } from '@/hero/tables/hero-bag-config';
import { CmdSource, ErrorCode, ShopType } from '@/proto-enums';
import * as m from '@/shops/store/messages';
import { DailyShopConfig } from '@/shops/store/tables/daily-shop';
import { HeroShopConfig } from '@/shops/store/tables/fixed-shops';
import { GeneralShopConfig } from '@/shops/store/tables/general-shop';
import { GoldShopConfig, goldOfferGain } from '@/shops/store/tables/gold-shop';
import { requireCond } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { type Sold, sell } from '../../rules/sale';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';

/**
 * `resetAt` is the start of the period that `counts` belongs to.
 */
interface Sales {
  counts: Sold;
  resetAt: number;
}
/**
 * Starts empty. A shop's record is made the first time it is needed.
 */
const sales = definePlayerData<Partial<Record<'gold' | 'daily' | 'hero', Sales>>>('shops', () => ({}));
const newSales = (resetAt = Date.now()): Sales => ({ counts: {}, resetAt });

/** The gold shop is restocked every eight hours after the player's first visit. */
function goldShopSales(player: Player) {
  const saved = (sales(player).gold ??= newSales());
  const period = resolve(GeneralShopConfig).cfg.goldShopReset;
  // The new reset time is a whole number of periods after the old one, not the current time, so
  // late visits don't shift the schedule. With a period of 8 hours and a visit 20 hours after the
  // reset, 2 periods have passed, the reset time moves by 16 hours, and the next restock is 4
  // hours away.
  const periods = Math.floor((Date.now() - saved.resetAt) / period);
  return periods ? (sales(player).gold = newSales(saved.resetAt + periods * period)) : saved;
}
/**
 * Compares the start of the day, so a record of any other day is replaced. A missing record
 * differs from today as well.
 */
function dailyShopSales(player: Player) {
  const today = Calendar.startOfDay(Date.now());
  const saved = sales(player).daily;
  return saved?.resetAt === today ? saved : (sales(player).daily = newSales(today));
}
/** In the hero shop, players can buy the same goods again after a refresh. Other shops reset by themselves. */
const heroShopSales = (player: Player) => (sales(player).hero ??= newSales());

const recordOf = (player: Player, { counts, resetAt }: Sales) => ({
  id: player.id,
  playerId: player.id,
  counts,
  resetAt,
});

route(m.GoldShopDataRequest, (player) =>
  m.GoldShopDataResponse.create({ shop: m.GoldShopPb.create(recordOf(player, goldShopSales(player))) }),
);
route(m.GoldShopBuyRequest, (player, { cfgId, count }) => {
  const offer = resolve(GoldShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.GOLD_SHOP_CONFIG_NOT_FOUND);
  // Kept for the response too: `sell` counts the purchase in this same object.
  const sold = goldShopSales(player);
  // The gain depends on the player's profile, so it is set on a copy of the offer and the shared
  // table stays unchanged.
  const results = sell(player, {
    shop: ShopType.gold,
    source: CmdSource.GOLD_SHOP_BUY,
    goods: { ...offer, gain: [goldOfferGain(offer, player.profile)] },
    count,
    sold: sold.counts,
    soldOut: ErrorCode.GOLD_SHOP_BUY_TIMES_INSUFFICIENT,
  });
  return m.GoldShopBuyResponse.create({ results, shop: m.GoldShopPb.create(recordOf(player, sold)) });
});

route(m.DailyShopDataRequest, (player) =>
  m.DailyShopDataResponse.create({ shop: m.DailyShopPb.create(recordOf(player, dailyShopSales(player))) }),
);
route(m.DailyShopBuyRequest, (player, { cfgId, count }) => {
  const goods = resolve(DailyShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.DAILY_SHOP_CONFIG_NOT_FOUND);
  // Unlike the other shops here, the daily shop has a condition for each of its goods, such as a
  // VIP level.
  requireCond(player, goods.cond);
  const sold = dailyShopSales(player);
  const results = sell(player, {
    shop: ShopType.daily,
    source: CmdSource.DAILY_SHOP_BUY,
    goods,
    count,
    sold: sold.counts,
    soldOut: ErrorCode.DAILY_SHOP_BUY_TIMES_INSUFFICIENT,
  });
  return m.DailyShopBuyResponse.create({ results, shop: m.DailyShopPb.create(recordOf(player, sold)) });
});

const heroRecord = (player: Player) => HeroShopPb.create(recordOf(player, heroShopSales(player)));
route(HeroShopDataRequest, (player) => HeroShopDataResponse.create({ shop: heroRecord(player) }));
route(HeroShopBuyRequest, (player, { cfgId, count }) => {
  const results = sell(player, {
    shop: ShopType.hero,
    source: CmdSource.HERO_SHOP_BUY,
    goods: resolve(HeroShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.HERO_SHOP_CONFIG_NOT_FOUND),
    count,
    sold: heroShopSales(player).counts,
    soldOut: ErrorCode.HERO_SHOP_BUY_TIMES_INSUFFICIENT,
  });
  return HeroShopBuyResponse.create({ results, shop: heroRecord(player) });
});
route(HeroShopRefreshRequest, (player) => {
  // If the player can't pay, this throws and the old counts remain.
  const results = apply(player, CmdSource.HERO_SHOP_REFRESH, resolve(HeroBagConfig).cfg.shopRefreshCost);
  // Replaces the record outright, because `heroShopSales` only makes one if there is none.
  sales(player).hero = newSales();
  return HeroShopRefreshResponse.create({ results, shop: heroRecord(player) });
});
