import type { ReactNode } from 'react';
import { ROUTES } from '@/core/routes';
import { PageContent, PageFooter, ScrollableTabs, type TabsStore } from '@/page';
import { PageStores } from '@/page/page-stores';
import type { Store } from '@/page/use-sync-stores';

export interface ShopProps {
  tabsStore: TabsStore;
}

interface ShopFrameProps extends ShopProps {
  /** Nothing is on sale before they have loaded. */
  stores?: readonly Store[];
  /** What there is to do beside buying. */
  footer?: ReactNode;
  /** The goods. */
  children: ReactNode;
}

const NO_STORES: readonly Store[] = [];

/** One shop on the store's page. */
export const ShopFrame = ({ tabsStore, stores = NO_STORES, footer, children }: ShopFrameProps) => (
  <PageStores stores={stores}>
    <PageContent>{children}</PageContent>
    <PageFooter defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} tabMenu />}>
      {footer}
    </PageFooter>
  </PageStores>
);
