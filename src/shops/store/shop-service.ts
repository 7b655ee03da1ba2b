import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/shell/container';
import { dailyShopStore } from './daily-shop-store';
import { generalShopStore } from './general-shop-store';
import { goldShopStore } from './gold-shop-store';
import * as m from './messages';

const ask: RsocketClient['request'] = (request, type) => resolve(RsocketClient).request(request, type);

/** Each answers whether the server did. */
export const ShopService = {
  async fetchCoin() {
    const reply = await ask(m.GoldShopDataRequest.create({}), m.GoldShopDataResponse);
    goldShopStore.update(reply?.shop);
    return !!reply;
  },
  async buyCoin(cfgId: number, count: number) {
    const reply = await perform(m.GoldShopBuyRequest.create({ cfgId, count }), m.GoldShopBuyResponse, 'auto');
    goldShopStore.update(reply?.shop);
    return !!reply;
  },

  async fetchDaily() {
    const reply = await ask(m.DailyShopDataRequest.create({}), m.DailyShopDataResponse);
    dailyShopStore.update(reply?.shop);
    return !!reply;
  },
  async buyDaily(cfgId: number, count: number) {
    const request = m.DailyShopBuyRequest.create({ cfgId, count });
    const reply = await perform(request, m.DailyShopBuyResponse, 'auto');
    dailyShopStore.update(reply?.shop);
    return !!reply;
  },

  async fetchGeneral() {
    const reply = await ask(m.GeneralShopDataRequest.create({}), m.GeneralShopDataResponse);
    generalShopStore.update(reply?.shop);
    return !!reply;
  },
  async buyGeneral(cfgId: number, count: number) {
    const request = m.GeneralShopBuyRequest.create({ cfgId, count });
    const reply = await perform(request, m.GeneralShopBuyResponse, 'auto');
    generalShopStore.update(reply?.shop);
    return !!reply;
  },
  /** Fills the shelves anew, for diamonds or with a free refresh. */
  async refreshGeneral(diamond: boolean) {
    const request = m.GeneralShopRefreshRequest.create({ diamond });
    const reply = await perform(request, m.GeneralShopRefreshResponse, 'none');
    generalShopStore.update(reply?.shop);
    return !!reply;
  },
};
