import type { CmdResultsPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import { perform } from '@/rules/results/perform';
import type { CmdsDisplayMode } from '@/core/event-bus';
import { dailyShopStore } from './daily-shop-store';
import { generalShopStore } from './general-shop-store';
import { goldShopStore } from './gold-shop-store';
import * as m from './messages';

interface Reply<S> {
  shop?: S | null;
  results?: CmdResultsPb | null;
}

/** Every reply tells the whole shop as it is now. Answers whether there was one. */
async function ask<S>(
  store: { update(shop?: S | null): void },
  request: object,
  type: RecordClass<Reply<S>>,
  mode: CmdsDisplayMode = 'none',
) {
  const reply = await perform(request, type, mode);
  store.update(reply?.shop);
  return !!reply;
}

export const ShopService = {
  fetchCoin: () => ask(goldShopStore, m.GoldShopDataRequest.create({}), m.GoldShopDataResponse),
  buyCoin: (cfgId: number, count: number) =>
    ask(goldShopStore, m.GoldShopBuyRequest.create({ cfgId, count }), m.GoldShopBuyResponse, 'auto'),

  fetchDaily: () => ask(dailyShopStore, m.DailyShopDataRequest.create({}), m.DailyShopDataResponse),
  buyDaily: (cfgId: number, count: number) =>
    ask(dailyShopStore, m.DailyShopBuyRequest.create({ cfgId, count }), m.DailyShopBuyResponse, 'auto'),

  fetchGeneral: () => ask(generalShopStore, m.GeneralShopDataRequest.create({}), m.GeneralShopDataResponse),
  buyGeneral: (cfgId: number, count: number) =>
    ask(generalShopStore, m.GeneralShopBuyRequest.create({ cfgId, count }), m.GeneralShopBuyResponse, 'auto'),
  /** Fills the shelves anew, for diamonds or with a free refresh. */
  refreshGeneral: (diamond: boolean) =>
    ask(generalShopStore, m.GeneralShopRefreshRequest.create({ diamond }), m.GeneralShopRefreshResponse),
};
