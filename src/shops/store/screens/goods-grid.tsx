import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { AssetList } from '@/rules/assets/asset-list';
import { StoreEntryCard } from '@/rules/ui/store-entry-card';
import type { Shop } from '../shop-registry';
import type { Goods } from '../tables/goods';

type Seller = Pick<Shop, 'buy' | 'getCount'>;

const GoodsCard = observer(function GoodsCard({ shop, goods }: { shop: Seller; goods: Goods }) {
  const { id, gain, cost, limit, discount, cond } = goods;
  return (
    <StoreEntryCard
      assets={new AssetList([...gain, ...cost])}
      cond={cond}
      count={shop.getCount?.(id)}
      limit={limit}
      discount={discount}
      onBuy={(count) => shop.buy(id, count)}
    />
  );
});

const idOf = ({ id }: Goods) => id;

/** `shop` must be the same object in every render. Otherwise, all cards render again. */
export function GoodsGrid({ shop, goods }: { shop: Seller; goods: readonly Goods[] }) {
  const renderCard = useCallback((row: Goods) => <GoodsCard shop={shop} goods={row} />, [shop]);
  return (
    <VirtualGrid
      {...VIRTUAL_GRID_DEFAULTS}
      items={goods}
      renderItem={renderCard}
      getItemKey={idOf}
      chunkSize={3}
      rowClass="pt-3 pb-3"
    />
  );
}
