import { type ReactNode, createContext, useContext, useEffect, useMemo, useState } from 'react';
import type { TabsStore } from './tabs-store';

interface PageTabs {
  tabsStore: TabsStore | null;
  setTabsStore(tabsStore: TabsStore | null): void;
}

const PageTabsContext = createContext<PageTabs | null>(null);

export function PageTabsProvider({ children }: { children: ReactNode }) {
  const [tabsStore, setTabsStore] = useState<TabsStore | null>(null);
  const value = useMemo(() => ({ tabsStore, setTabsStore }), [tabsStore]);
  return <PageTabsContext value={value}>{children}</PageTabsContext>;
}

export const usePageTabs = () => useContext(PageTabsContext)?.tabsStore;

/** Tabs inside this component don't count as the tabs of the page. */
export const WithoutPageTabs = ({ children }: { children: ReactNode }) => (
  <PageTabsContext value={null}>{children}</PageTabsContext>
);

/** Connects the tabs of a page with the content that they select, for screen readers. */
export function useSetPageTabs(tabsStore: TabsStore) {
  const setTabsStore = useContext(PageTabsContext)?.setTabsStore;
  useEffect(() => {
    setTabsStore?.(tabsStore);
    return () => setTabsStore?.(null);
  }, [setTabsStore, tabsStore]);
}

export const tabId = ({ id }: TabsStore, tab: string | number) => `${id}-${tab}`;

/**
 * Props for the element with the content of the selected tab. Pages add them automatically. In dialogs and drawers, add
 * them yourself.
 */
export const tabPanelProps = (tabsStore: TabsStore) => ({
  id: tabsStore.id,
  role: 'tabpanel',
  'aria-labelledby': tabId(tabsStore, tabsStore.tab),
});
