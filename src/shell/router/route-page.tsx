import { IonPage } from '@ionic/react';
import { useMemo, useState } from 'react';
import { useLocation } from 'react-router-dom';
import { ErrorBoundary } from '../error-boundary';
import { ErrorPage } from '../error-page';
import { LoadingFlame } from '../loading-flame';
import { PageViewContext } from '../page/page-view';
import type { PageSource } from './page-source';
import { UnreachablePage } from './unreachable-page';
import { usePageCode } from './use-page-code';

interface RoutePageProps {
  path: string;
  exact?: boolean;
  source: PageSource;
}

/**
 * One entry of the page stack. It slides in at once, whether the code of the page is there or not, and keeps a
 * page that fails from taking the others with it.
 */
export function RoutePage({ path, exact = true, source }: RoutePageProps) {
  const { pathname } = useLocation();
  const visible = exact ? pathname === path : pathname.startsWith(path);
  const [pageEl, setPageEl] = useState<HTMLElement | null>(null);
  const { Page, failed, retry } = usePageCode(source, visible);
  const view = useMemo(() => ({ pageEl, visible }), [pageEl, visible]);
  return (
    <IonPage ref={setPageEl as (element: unknown) => void} data-testid="route-page">
      <PageViewContext value={view}>
        <ErrorBoundary fallback={ErrorPage} active={visible}>
          {Page && <Page />}
          {!Page && !failed && <LoadingFlame data-testid="route-loading" />}
          {!Page && failed && <UnreachablePage onRetry={retry} />}
        </ErrorBoundary>
      </PageViewContext>
    </IonPage>
  );
}
