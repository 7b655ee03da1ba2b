import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect, useState } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { routeBackgroundVars } from '../background/route-background';
import { ErrorBoundary } from '../error-boundary';
import { ErrorPage } from '../error-page';
import { LoadingFlame } from '@/page/loading-flame';
import { MissingRecords } from '@/page/missing-content';
import { logger } from '@/core/logger';
import { storesReady } from '@/core/store-tiers';
import { PageContainer } from '@/page/page-container';
import { NO_PAGE, PageViewContext } from '@/page/page-view';
import { TabsStore } from '@/page/tabs-store';
import type { PaneModule } from './panes';

interface SidePaneProps {
  name: string;
  /** The address whose content the pane shows. */
  route: string;
  load?: () => Promise<PaneModule>;
  /** The page in the middle shows the same and takes the room of the pane. */
  hidden: boolean;
  className?: string;
}

interface LoadedPane {
  Content: ComponentType<{ tabsStore: TabsStore }>;
  tabsStore: TabsStore;
}

/** What wide screens show beside the page. Its tab is its own, not that of the address. */
export const SidePane = observer(function SidePane({ name, route, load, hidden, className }: SidePaneProps) {
  const [pane, setPane] = useState<LoadedPane>();
  const missing = !pane && !hidden;
  useEffect(() => {
    if (!missing || !load) return;
    let current = true;
    load().then(
      ({ Content, defs }) => current && setPane({ Content, tabsStore: new TabsStore({ defs }) }),
      (error: unknown) => logger.warn('A side pane did not load', error),
    );
    return () => {
      current = false;
    };
  }, [missing, load]);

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
              {!pane && load && <LoadingFlame />}
              {pane &&
                (storesReady() ? (
                  <pane.Content tabsStore={pane.tabsStore} />
                ) : (
                  <MissingRecords stores={[]} />
                ))}
            </PageContainer>
          </PageViewContext>
        </ErrorBoundary>
      )}
    </aside>
  );
});
