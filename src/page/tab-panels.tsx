import { type ReactNode, createContext, useContext, useEffect, useMemo, useState } from 'react';
import type { TabsStore } from './tabs-store';

/** Which tabs choose what a page shows. */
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

/** Tabs inside the content of a page choose only a part of it. */
export const WithoutPageTabs = ({ children }: { children: ReactNode }) => (
  <PageTabsContext value={null}>{children}</PageTabsContext>
);

/** Makes the content of the page around the tabs their panel. */
export function useSetPageTabs(tabsStore: TabsStore) {
  const setTabsStore = useContext(PageTabsContext)?.setTabsStore;
  useEffect(() => {
    setTabsStore?.(tabsStore);
    return () => setTabsStore?.(null);
  }, [setTabsStore, tabsStore]);
}

export const tabId = ({ id }: TabsStore, tab: string | number) => `${id}-${tab}`;

/** For the element that shows what the tabs choose. Pages do so themselves; dialogs and drawers pass it on. */
export const tabPanelProps = (tabsStore: TabsStore) => ({
  id: tabsStore.id,
  role: 'tabpanel',
  'aria-labelledby': tabId(tabsStore, tabsStore.tab),
});
