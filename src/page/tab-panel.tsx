import { observer } from 'mobx-react-lite';
import { type ComponentProps, useCallback } from 'react';
import { PageContent } from './page-container';
import type { TabsStore } from './tabs-store';
import { useLazyTabMount } from './use-tabs';

interface TabPanelProps extends ComponentProps<typeof PageContent> {
  tabsStore: TabsStore;
  tab: string;
}

/** Content that a page has given up while it was left comes back where it was, as soon as it is long enough. */
const usePlace = ({ places }: TabsStore, tab: string) =>
  useCallback(
    (scroller: HTMLElement) => {
      const place = places.get(tab);
      const growth = new ResizeObserver(() => {
        if (!scroller.scrollTop) scroller.scrollTop = place!;
        if (scroller.scrollTop) growth.disconnect();
      });
      if (place) growth.observe(scroller.firstElementChild!);
      return () => {
        growth.disconnect();
        places.set(tab, scroller.scrollTop);
      };
    },
    [places, tab],
  );

/** The scrolling part of a page for one of its tabs. Once shown, it stays where it was scrolled to. */
export const TabPanel = observer(function TabPanel({ tabsStore, tab, ...props }: TabPanelProps) {
  const mounted = useLazyTabMount(tabsStore.tab);
  const place = usePlace(tabsStore, tab);
  return mounted.has(tab) && <PageContent ref={place} hidden={!tabsStore.isActive(tab)} {...props} />;
});
