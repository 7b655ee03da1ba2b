import { observer } from 'mobx-react-lite';
import { Suspense, lazy, useEffect } from 'react';
import { BrowserRouter } from 'react-router-dom';
import { useTranslation } from '@/i18n-shared';
import { DialogContainer } from '@/kit/dialog-container';
import { authState } from '@/net/auth-state';
import { RuneCrawlGate } from './background/rune-crawl-gate';
import { resolve } from './container';
import { DeepLinkListener } from './deep-link-listener';
import { GlobalToasts } from './global-toasts';
import { LoadingFlame, removeBootSplash } from './loading-flame';
import { useConfig } from './local-config';
import { AuthSceneGate } from './login/auth-scene-gate';
import { RetryLoading } from './retry-loading';
import { AppRouter } from './router/app-router';
import { followAppActivity } from './start/app-activity';
import { AppInitializer } from './start/app-initializer';

/** Effects of battles fly over everything. Signing in needs none of their code. */
const VfxOverlayRoot = lazy(async () => ({
  default: (await import('@/battle/vfx/vfx-layer')).VfxOverlayRoot,
}));

/** Fetched while there is a connection: one of them says that it is lost. */
const BlockingDialogs = lazy(async () => ({
  default: (await import('./connection/blocking-dialogs')).BlockingDialogs,
}));

/** A new page is built beside the old one, which answers taps meanwhile. */
const ROUTER_FUTURE = { v7_startTransition: true, v7_relativeSplatPath: true };

export const AppRoot = observer(function AppRoot() {
  const { config, setConfig } = useConfig();
  const { locale, failed } = useTranslation();
  const initializer = resolve(AppInitializer);
  useEffect(() => {
    removeBootSplash();
    void initializer.initialize(config, setConfig);
    // The first run counts; settings that change later have their own readers.
    // eslint-disable-next-line react/exhaustive-deps
  }, []);
  useEffect(() => followAppActivity(), []);

  return (
    <>
      {initializer.loading || !locale ? (
        <>
          <LoadingFlame />
          {failed && <RetryLoading />}
        </>
      ) : (
        <BrowserRouter future={ROUTER_FUTURE}>
          <DeepLinkListener />
          <AuthSceneGate />
          <RuneCrawlGate />
          <AppRouter />
          <DialogContainer />
          <Suspense>
            <BlockingDialogs />
          </Suspense>
          {authState.isPlayer && (
            <Suspense>
              <VfxOverlayRoot />
            </Suspense>
          )}
        </BrowserRouter>
      )}
      <GlobalToasts />
    </>
  );
});
