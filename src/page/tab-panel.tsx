import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { PageContent } from './page-container';
import type { TabsStore } from './tabs-store';
import { useLazyTabMount } from './use-tabs';

interface TabPanelProps extends ComponentProps<typeof PageContent> {
  tabsStore: TabsStore;
  tab: string;
}

/** The scrolling part of a page for one of its tabs. Once shown, it stays where it was scrolled to. */
export const TabPanel = observer(function TabPanel({ tabsStore, tab, ...props }: TabPanelProps) {
  const mounted = useLazyTabMount(tabsStore.tab);
  return mounted.has(tab) && <PageContent hidden={!tabsStore.isActive(tab)} {...props} />;
});
