import type { ReactNode } from 'react';
import { PageContent, PageFooter, ScrollableTabs, type TabsStore } from '@/page';
import { ROUTES } from '@/core/routes';

export interface ShopProps {
  tabsStore: TabsStore;
}

interface ShopFrameProps extends ShopProps {
  /** What there is to do beside buying. */
  footer?: ReactNode;
  /** The goods. */
  children: ReactNode;
}

/** One shop on the store's page. */
export const ShopFrame = ({ tabsStore, footer, children }: ShopFrameProps) => (
  <>
    <PageContent>{children}</PageContent>
    <PageFooter defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} tabMenu />}>
      {footer}
    </PageFooter>
  </>
);
