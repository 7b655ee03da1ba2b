import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { FactionFilter } from '@/hero-screens/selection/hero-filter-bar';
import { ALL_FACTIONS } from '@/hero/factions';
import { type FactionType, ShopType } from '@/proto-enums';
import { goodsOf } from '../shop-goods';
import { shopOf } from '../shop-registry';
import { RefreshButton } from './refresh-button';
import { Shelf } from './shelf';
import { ShopFrame, type ShopProps } from './shop-frame';

/** The shop of a feature, which always has the same goods. */
export const GoodsShop = observer(function GoodsShop({ type, tabsStore }: ShopProps & { type: ShopType }) {
  const shop = shopOf(type)!;
  const { refresh } = shop;
  return (
    <ShopFrame
      tabsStore={tabsStore}
      stores={shop.stores}
      footer={
        refresh && (
          <div className="flex justify-center px-3">
            <RefreshButton cost={refresh.cost()} refresh={refresh.run} />
          </div>
        )
      }
    >
      <Shelf shop={shop} goods={goodsOf(type)} />
    </ShopFrame>
  );
});

/** So many heroes that the player may want to see only some factions; none chosen means all. */
export function SummonShop({ tabsStore }: ShopProps) {
  const [factions, setFactions] = useState<readonly FactionType[]>([]);
  const goods = useMemo(
    () => goodsOf(ShopType.summon).filter(({ faction }) => !factions.length || factions.includes(faction!)),
    [factions],
  );
  return (
    <ShopFrame
      tabsStore={tabsStore}
      footer={
        <div className="flex justify-center px-3">
          <FactionFilter
            candidates={ALL_FACTIONS}
            selected={factions}
            onSelect={(chosen = []) => setFactions(chosen)}
          />
        </div>
      }
    >
      <Shelf shop={shopOf(ShopType.summon)!} goods={goods} />
    </ShopFrame>
  );
}
