import { LoadingFlame } from '@/page/loading-flame';
import { usePageVisible } from '@/page/page-view';
import type { LazyComponent } from './lazy-component';
import { UnreachablePage } from './unreachable-page';
import { useLazyComponent } from './use-lazy-component';

/** Loads the code of a page when the page becomes visible for the first time. */
export function LazyPage({ source }: { source: LazyComponent }) {
  const { Component, failed, retry } = useLazyComponent(source, usePageVisible());
  if (Component) return <Component />;
  return failed ? <UnreachablePage onRetry={retry} /> : <LoadingFlame data-testid="route-loading" />;
}
