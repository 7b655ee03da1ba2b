import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { CountdownChip } from '@/kit/countdown-chip';
import { generalShopStore } from '../general-shop-store';
import { ShopService } from '../shop-service';
import { GeneralGoodsConfig } from '../tables/general-goods';
import { GeneralShopConfig } from '../tables/general-shop';
import { GoodsGrid } from './goods-grid';
import { RefreshButton } from './refresh-button';
import type { ShopView } from './shop-view';

const SHOP = {
  buy: ShopService.buyGeneral,
  getCount: (cfgId: number) => generalShopStore.getCount(cfgId),
};

/** Offers a refresh for diamonds only when no free one is left. */
const RefreshBar = observer(function RefreshBar() {
  const { t } = useTranslation();
  const { refreshCost, timesRegen, maxTimes } = resolve(GeneralShopConfig).cfg;
  const { times, regenAt } = generalShopStore;
  const free = times > 0;
  return (
    <div className="flex flex-wrap items-center justify-center gap-3 px-3 text-sm">
      <CountdownChip endAt={regenAt && regenAt + timesRegen} />
      {free && (
        <span>
          {t.ui.store.general.freeTimes} {t.tpl.fraction(times, maxTimes)}
        </span>
      )}
      <RefreshButton cost={free ? [] : refreshCost} refresh={() => ShopService.refreshGeneral(!free)} />
    </div>
  );
});

const GeneralGoods = observer(function GeneralGoods() {
  const pool = resolve(GeneralGoodsConfig);
  // A newer server might offer goods that this client version doesn't know.
  const goods = generalShopStore.cfgIds.flatMap((id) => pool.tryCfg(id) ?? []);
  return <GoodsGrid shop={SHOP} goods={goods} />;
});

export const GENERAL_SHOP: ShopView = {
  stores: [generalShopStore],
  goods: <GeneralGoods />,
  footer: <RefreshBar />,
};
