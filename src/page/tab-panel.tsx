import { observer } from 'mobx-react-lite';
import { type ComponentProps, useCallback } from 'react';
import { PageContent } from './page-container';
import type { TabsStore } from './tabs-store';
import { useLazyTabMount } from './use-tabs';

interface TabPanelProps extends ComponentProps<typeof PageContent> {
  tabsStore: TabsStore;
  tab: string;
}

/** Restores the scroll position when the content is mounted again, as soon as it's long enough. */
const usePlace = ({ places }: TabsStore, tab: string) =>
  useCallback(
    (scroller: HTMLElement) => {
      const place = places.get(tab) ?? 0;
      let reached = 0;
      const growth = new ResizeObserver(() => {
        const scrolls = scroller.scrollTop !== reached;
        if (!scrolls) scroller.scrollTop = place;
        reached = scroller.scrollTop;
        if (scrolls || reached > place - 1) growth.disconnect();
      });
      if (place) growth.observe(scroller.firstElementChild!);
      // Hidden tabs have no height, and their scroll position is 0.
      const note = () => scroller.clientHeight && places.set(tab, scroller.scrollTop);
      scroller.addEventListener('scroll', note);
      return () => {
        growth.disconnect();
        scroller.removeEventListener('scroll', note);
      };
    },
    [places, tab],
  );

/** The scrollable content of one tab. It stays mounted when the player selects another tab. */
export const TabPanel = observer(function TabPanel({ tabsStore, tab, ...props }: TabPanelProps) {
  const mounted = useLazyTabMount(tabsStore.tab);
  const place = usePlace(tabsStore, tab);
  return mounted.has(tab) && <PageContent ref={place} hidden={!tabsStore.isActive(tab)} {...props} />;
});
