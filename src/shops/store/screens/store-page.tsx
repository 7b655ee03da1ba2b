import { observer } from 'mobx-react-lite';
import { type ComponentType, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageHeader, type TabDef, useTabs } from '@/page';
import { SHOP_TYPE_LIST, ShopType } from '@/proto-enums';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { goldShopStore } from '../gold-shop-store';
import { shopCurrencies } from '../shop-goods';
import { shopOf } from '../shop-registry';
import { GeneralShop } from './general-shop';
import { GoldShop } from './gold-shop';
import { GoodsShop, SummonShop } from './goods-shop';
import type { ShopProps } from './shop-frame';

/** The other shops are alike. */
const OWN_SHOPS: { readonly [type in ShopType]?: ComponentType<ShopProps> } = {
  [ShopType.gold]: GoldShop,
  [ShopType.general]: GeneralShop,
  [ShopType.summon]: SummonShop,
};

/** A shop opens when its feature has entered it. */
const storeTabs = (): TabDef[] =>
  SHOP_TYPE_LIST.filter((type) => OWN_SHOPS[type] ?? shopOf(type)).map((type) => ({
    tab: type,
    render: (t) => t.ui.store.tabs[type],
    attention: () => type === ShopType.gold && goldShopStore.attention,
  }));

/** All shops of the game. */
export const StorePage = observer(function StorePage() {
  const { t } = useTranslation();
  const [defs] = useState(storeTabs);
  const tabsStore = useTabs({ defs });
  const type: ShopType = defs.some(({ tab }) => tabsStore.isActive(tab))
    ? Number(tabsStore.tab)
    : ShopType.gold;
  const OwnShop = OWN_SHOPS[type];
  return (
    <PageContainer>
      <PageHeader
        hideTitle
        title={t.ui.store.tabs[type]}
        end={<ResourceBar assets={shopCurrencies(type)} />}
        hasResourceBarEnd
      />
      {OwnShop ? (
        <OwnShop key={type} tabsStore={tabsStore} />
      ) : (
        <GoodsShop key={type} type={type} tabsStore={tabsStore} />
      )}
    </PageContainer>
  );
});
