import type { CmdResultsPb } from '@/alias/cmd-results';
import type { CmdsDisplayMode } from '@/core/event-bus';
import { perform } from '@/core/requests';
import type { RecordClass } from '@/net/record';
import { dailyShopStore } from './daily-shop-store';
import { generalShopStore } from './general-shop-store';
import { goldShopStore } from './gold-shop-store';
import * as m from './messages';

interface ShopResponse<S> {
  shop?: S | null;
  results?: CmdResultsPb | null;
}

/** Every response contains the complete new state of the shop. */
function performInShop<S>(
  store: { update(shop?: S | null): void },
  request: object,
  type: RecordClass<ShopResponse<S>>,
  mode: CmdsDisplayMode = 'none',
) {
  return perform(request, type, mode, { after: ({ shop }) => store.update(shop) });
}

export const ShopService = {
  buyCoin: (cfgId: number, count: number) =>
    performInShop(
      goldShopStore,
      m.GoldShopBuyRequest.create({ cfgId, count }),
      m.GoldShopBuyResponse,
      'auto',
    ),

  buyDaily: (cfgId: number, count: number) =>
    performInShop(
      dailyShopStore,
      m.DailyShopBuyRequest.create({ cfgId, count }),
      m.DailyShopBuyResponse,
      'auto',
    ),

  buyGeneral: (cfgId: number, count: number) =>
    performInShop(
      generalShopStore,
      m.GeneralShopBuyRequest.create({ cfgId, count }),
      m.GeneralShopBuyResponse,
      'auto',
    ),
  /** Replaces the goods, either for diamonds or with a free refresh. */
  refreshGeneral: (diamond: boolean) =>
    performInShop(
      generalShopStore,
      m.GeneralShopRefreshRequest.create({ diamond }),
      m.GeneralShopRefreshResponse,
    ),
};
