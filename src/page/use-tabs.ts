import { useEffect, useState } from 'react';
import { useLocation } from 'react-router-dom';
import { usePageVisible } from './page-view';
import { type TabsOptions, TabsStore } from './tabs-store';

/** Returns the tabs of a page. Later changes of the options have no effect. */
export function useTabs(options: TabsOptions = {}) {
  const { pathname, search } = useLocation();
  const [store] = useState(() => {
    const created = new TabsStore({ identity: pathname, ...options });
    created.followLocation();
    return created;
  });
  const visible = usePageVisible();
  useEffect(() => store.followLocation(), [store, pathname, search, visible]);
  useEffect(() => store.setViewEntered(visible), [store, visible]);
  return store;
}

/**
 * Calls `run` after two frames, when the browser has drawn the latest changes. Returns a function that cancels the
 * call.
 */
export function afterTwoFrames(run: () => void) {
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(run);
  });
  return () => cancelAnimationFrame(frame);
}

/** Returns the tabs whose content is mounted. A newly selected tab is added after two frames. */
export function useLazyTabMount(tab: string): ReadonlySet<string> {
  const [mounted, setMounted] = useState<ReadonlySet<string>>(() => new Set([tab]));
  useEffect(() => {
    if (mounted.has(tab)) return;
    return afterTwoFrames(() => setMounted((others) => new Set([...others, tab])));
  }, [tab, mounted]);
  return mounted;
}
