/*
 * Loads the code of a pane when it is first visible and shows it with a tab store of its own.
 * Until then a placeholder stands in, first for the code and then for the stores. Hiding the pane
 * unmounts its content but keeps the loaded code and the store in state, so it comes back with the
 * same tab selected.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentType, useRef, useState } from 'react';
import { storesReady } from '@/core/store-tiers';
import { mergeClassNames } from '@/kit/class-names';
import { ContentPlaceholder, StoresPlaceholder, useLoad } from '@/page/content-placeholder';
import { PageContainer } from '@/page/page-container';
import { NO_PAGE, PageViewContext } from '@/page/page-view';
import { TabsStore } from '@/page/tabs-store';
import { loadRequiredCode } from '@/platform/lazy-code';
import { routeBackgroundVars } from '../background/route-background';
import { ErrorBoundary } from '../error-boundary';
import { ErrorPage } from '../error-page';
import type { PaneModule } from './panes';

interface SidePaneProps {
  name: string;
  /** The pane shows the content of this route. */
  route: string;
  /**
   * Without it, a visible pane stays empty and shows no placeholder.
   */
  load?: () => Promise<PaneModule>;
  /** True while the page next to the pane shows the same content. */
  hidden: boolean;
  className?: string;
}

interface LoadedPane {
  Content: ComponentType<{ tabsStore: TabsStore }>;
  tabsStore: TabsStore;
}

/** A pane beside the page on wide screens. Its selected tab doesn't depend on the URL. */
export const SidePane = observer(function SidePane({ name, route, load, hidden, className }: SidePaneProps) {
  const [pane, setPane] = useState<LoadedPane>();
  // A pane that is hidden from the start loads nothing until it is first shown.
  const missing = !pane && !hidden;
  // A ref, because the loader has to read the current value when it runs, and a change needs no
  // render.
  const isManual = useRef(false);
  const loading = useLoad(async () => {
    if (!missing || !load) return;
    const { Content, defs } = await loadRequiredCode(load, isManual.current);
    setPane({ Content, tabsStore: new TabsStore({ defs }) });
  }, missing);

  // The flag is set before the retry starts, so `loadRequiredCode` is told that the user asked for
  // it. `finally` clears it after success and failure alike, and later automatic loads pass false
  // again.
  const retry = () => {
    isManual.current = true;
    return loading.retry().finally(() => (isManual.current = false));
  };

  // Undefined until the pane has loaded. After that the background follows the pane's own tab
  // instead of the page's URL.
  const search = pane && `?tab=${pane.tabsStore.tab}`;
  return (
    <aside
      aria-label={name}
      hidden={hidden}
      className={mergeClassNames('side-pane', className)}
      style={routeBackgroundVars(route, search)}
    >
      {!hidden && (
        <ErrorBoundary fallback={ErrorPage}>
          <PageViewContext value={NO_PAGE}>
            <PageContainer>
              {!pane && load && <ContentPlaceholder failed={loading.failed} retry={retry} />}
              {pane && !storesReady() && <StoresPlaceholder stores={[]} />}
              {pane && storesReady() && <pane.Content tabsStore={pane.tabsStore} />}
            </PageContainer>
          </PageViewContext>
        </ErrorBoundary>
      )}
    </aside>
  );
});
