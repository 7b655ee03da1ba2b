import { LoadingFlame } from '@/page/loading-flame';
import { usePageVisible } from '@/page/page-view';
import type { PageSource } from './page-source';
import { UnreachablePage } from './unreachable-page';
import { usePageCode } from './use-page-code';

/** Loads the code of a page when the page becomes visible for the first time. */
export function PageCode({ source }: { source: PageSource }) {
  const { Component, failed, retry } = usePageCode(source, usePageVisible());
  if (Component) return <Component />;
  return failed ? <UnreachablePage onRetry={retry} /> : <LoadingFlame data-testid="route-loading" />;
}
