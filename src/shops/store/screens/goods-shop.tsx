import { action, observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FactionFilter } from '@/hero-screens/selection/hero-filter-bar';
import { ALL_FACTIONS } from '@/hero/factions';
import { type FactionType, ShopType } from '@/proto-enums';
import { goodsOf } from '../shop-goods';
import { getShop } from '../shop-registry';
import { GoodsGrid } from './goods-grid';
import { RefreshButton } from './refresh-button';
import type { ShopView } from './shop-view';

/** Creates the tab of a shop with fixed goods. */
export function createShopView(type: ShopType): ShopView {
  const shop = getShop(type)!;
  const { refresh, stores } = shop;
  return {
    stores,
    goods: <GoodsGrid shop={shop} goods={goodsOf(type)} />,
    footer: refresh && (
      <div key={type} className="flex justify-center px-3">
        <RefreshButton cost={refresh.cost()} refresh={refresh.run} />
      </div>
    ),
  };
}

/** If empty, heroes of all factions are shown. */
const chosenFactions = observable.box<readonly FactionType[]>([], { deep: false });
const chooseFactions = action((factions: readonly FactionType[] = []) => chosenFactions.set(factions));

const SummonGoods = observer(function SummonGoods() {
  const factions = chosenFactions.get();
  const goods = goodsOf(ShopType.summon).filter(
    ({ faction }) => !factions.length || factions.includes(faction!),
  );
  return <GoodsGrid shop={getShop(ShopType.summon)!} goods={goods} />;
});

const SummonFilter = observer(function SummonFilter() {
  useEffect(() => () => chooseFactions(), []);
  return (
    <div className="flex justify-center px-3">
      <FactionFilter candidates={ALL_FACTIONS} selected={chosenFactions.get()} onSelect={chooseFactions} />
    </div>
  );
});

export const SUMMON_SHOP: ShopView = { goods: <SummonGoods />, footer: <SummonFilter /> };
