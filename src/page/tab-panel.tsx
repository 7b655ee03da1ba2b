import { observer } from 'mobx-react-lite';
import { type ComponentProps, useCallback } from 'react';
import { PageContent } from './page-container';
import type { TabsStore } from './tabs-store';
import { useLazyTabMount } from './use-tabs';

interface TabPanelProps extends ComponentProps<typeof PageContent> {
  tabsStore: TabsStore;
  tab: string;
}

/** Restores the scroll position when the content is mounted again, as soon as the content is long enough. */
const useScrollPosition = ({ scrollPositions }: TabsStore, tab: string) =>
  useCallback(
    (scroller: HTMLElement) => {
      const position = scrollPositions.get(tab) ?? 0;
      let reached = 0;
      const resizeObserver = new ResizeObserver(() => {
        const scrolls = scroller.scrollTop !== reached;
        if (!scrolls) scroller.scrollTop = position;
        reached = scroller.scrollTop;
        if (scrolls || reached > position - 1) resizeObserver.disconnect();
      });
      if (position) resizeObserver.observe(scroller.firstElementChild!);
      // Don't save the position of a hidden tab: it has no height, so its scroll position is 0.
      const savePosition = () => scroller.clientHeight && scrollPositions.set(tab, scroller.scrollTop);
      scroller.addEventListener('scroll', savePosition);
      return () => {
        resizeObserver.disconnect();
        scroller.removeEventListener('scroll', savePosition);
      };
    },
    [scrollPositions, tab],
  );

/** The scrollable content of one tab. It stays mounted when the player selects another tab. */
export const TabPanel = observer(function TabPanel({ tabsStore, tab, ...props }: TabPanelProps) {
  const mounted = useLazyTabMount(tabsStore.tab);
  const scrollerRef = useScrollPosition(tabsStore, tab);
  return mounted.has(tab) && <PageContent ref={scrollerRef} hidden={!tabsStore.isActive(tab)} {...props} />;
});
