import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ROUTES } from '@/core/routes';
import { storesReady } from '@/core/store-tiers';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageContent, PageFooter, usePageVisible } from '@/page';
import { StoresPlaceholder } from '@/page/content-placeholder';
import { LoadingFlame } from '@/page/loading-flame';
import { bottomTabDefs, hasTabHref } from '../game/bottom-tabs';
import type { LazyComponent } from './lazy-component';
import { UnreachablePage } from './unreachable-page';
import { useLazyComponent } from './use-lazy-component';

/** These pages don't wait for the data stores. The settings must work even if the stores fail to start. */
const PAGES_WITHOUT_STORES: readonly string[] = [
  ROUTES.TAB_HOME,
  ROUTES.TABS_SETTINGS,
  ROUTES.TABS_SETTINGS_CHANGELOG,
];

interface WaitingPageProps {
  path: string;
  children: ReactNode;
}

/** Shown while a game page is loading, with a back button if there are no bottom tabs. */
function WaitingPage({ path, children }: WaitingPageProps) {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <PageContent columnClassName="flex h-full">{children}</PageContent>
      {!hasTabHref(bottomTabDefs(t), path) && <PageFooter hideTopBorder defaultHref={ROUTES.TAB_HOME} />}
    </PageContainer>
  );
}

export const GamePage = observer(function GamePage({
  path,
  source,
}: {
  path: string;
  source: LazyComponent;
}) {
  const { Component, failed, retry } = useLazyComponent(source, usePageVisible());
  if (Component && (storesReady() || PAGES_WITHOUT_STORES.includes(path))) return <Component />;
  if (!Component && failed) return <UnreachablePage onRetry={retry} />;
  return (
    <WaitingPage path={path}>
      {Component ? <StoresPlaceholder stores={[]} /> : <LoadingFlame data-testid="route-loading" />}
    </WaitingPage>
  );
});
