import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { CountdownChip } from '@/kit/countdown-chip';
import { generalShopStore } from '../general-shop-store';
import { ShopService } from '../shop-service';
import { GeneralGoodsConfig } from '../tables/general-goods';
import { GeneralShopConfig } from '../tables/general-shop';
import { RefreshButton } from './refresh-button';
import { Shelf } from './shelf';
import { ShopFrame, type ShopProps } from './shop-frame';

const STORES = [generalShopStore];
const COUNTER = {
  buy: ShopService.buyGeneral,
  getCount: (cfgId: number) => generalShopStore.getCount(cfgId),
};

/** A refresh is free as long as there are some. */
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

export const GeneralShop = observer(function GeneralShop({ tabsStore }: ShopProps) {
  const { cfgIds } = generalShopStore;
  const pool = resolve(GeneralGoodsConfig);
  // A newer server may offer what this version has no row for.
  const goods = cfgIds.flatMap((id) => pool.tryCfg(id) ?? []);
  return (
    <ShopFrame tabsStore={tabsStore} stores={STORES} footer={<RefreshBar />}>
      <Shelf shop={COUNTER} goods={goods} />
    </ShopFrame>
  );
});
