import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import {
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabDef,
  useTabs,
} from '@/page';
import { PageStores } from '@/page/page-stores';
import { SHOP_TYPE_LIST, ShopType } from '@/proto-enums';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { goldShopStore } from '../gold-shop-store';
import { shopCurrencies } from '../shop-goods';
import { GENERAL_SHOP } from './general-shop';
import { GOLD_SHOP } from './gold-shop';
import { SUMMON_SHOP, createShopView } from './goods-shop';
import type { ShopView } from './shop-view';

/** Shops with their own view. All others use `createShopView`. */
const SPECIAL_VIEWS: { readonly [type in ShopType]?: ShopView } = {
  [ShopType.gold]: GOLD_SHOP,
  [ShopType.general]: GENERAL_SHOP,
  [ShopType.summon]: SUMMON_SHOP,
};

const TABS = SHOP_TYPE_LIST.map((type): TabDef => ({
  tab: type,
  render: (t) => t.ui.store.tabs[type],
  attention: () => type === ShopType.gold && goldShopStore.attention,
}));

export const StorePage = observer(function StorePage() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: TABS });
  const type: ShopType = TABS.some(({ tab }) => tabsStore.isActive(tab))
    ? Number(tabsStore.tab)
    : ShopType.gold;
  const { goods, stores = [], footer } = SPECIAL_VIEWS[type] ?? createShopView(type);
  return (
    <PageContainer>
      <PageHeader
        hideTitle
        title={t.ui.store.tabs[type]}
        end={<ResourceBar assets={shopCurrencies(type)} />}
        hasResourceBarEnd
      />
      <PageStores stores={stores}>
        <PageContent key={type}>{goods}</PageContent>
        <PageFooter defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} tabMenu />}>
          {footer}
        </PageFooter>
      </PageStores>
    </PageContainer>
  );
});
