import { observer } from 'mobx-react-lite';
import { Direction } from 'radix-ui';
import { useEffect, useLayoutEffect } from 'react';
import { BrowserRouter } from 'react-router-dom';
import { resolve } from '@/core/container';
import { useConfig } from '@/core/local-config';
import { storesReady } from '@/core/store-tiers';
import { useTranslation } from '@/i18n-shared';
import { DialogContainer } from '@/kit/dialog-container';
import { authState } from '@/net/auth-state';
import { removeBootSplash } from '@/page/loading-flame';
import { AuthScene } from './account/login/auth-scene';
import { useAppliedLanguage } from './apply-config';
import { RuneCrawlGate } from './background/rune-crawl-gate';
import { DeepLinkListener } from './deep-link-listener';
import { GlobalToasts } from './global-toasts';
import { Later } from './later';
import { RetryLoading } from './retry-loading';
import { AppRouter } from './router/app-router';
import { PageSource } from './router/page-source';
import { followAppActivity } from './start/app-activity';
import { AppInitializer } from './start/app-initializer';

/** Effects of battles fly over everything. Signing in needs none of their code. */
const battleEffects = new PageSource(async () => (await import('@/battle/vfx/vfx-layer')).VfxOverlayRoot);

/** Fetched while there is a connection: one of them says that it is lost, which players can lose from the start. */
const blockingDialogs = new PageSource(
  async () => (await import('./connection/blocking-dialogs')).BlockingDialogs,
);

/** A new page is built beside the old one, which answers taps meanwhile. */
const ROUTER_FUTURE = { v7_startTransition: true, v7_relativeSplatPath: true };

export const AppRoot = observer(function AppRoot() {
  const { config, setConfig } = useConfig();
  const { dir, locale, failed } = useTranslation();
  useAppliedLanguage({ locale, dir });
  const initializer = resolve(AppInitializer);
  const ready = !initializer.loading && locale !== '';
  useLayoutEffect(() => {
    void initializer.initialize(config, setConfig);
    // The first run counts; settings that change later have their own readers.
    // eslint-disable-next-line react/exhaustive-deps
  }, []);
  useEffect(() => followAppActivity(), []);
  useLayoutEffect(() => {
    if (ready) removeBootSplash();
  }, [ready]);

  return (
    <Direction.Provider dir={dir}>
      {!ready && failed && <RetryLoading />}
      {ready && (
        <BrowserRouter future={ROUTER_FUTURE}>
          <DeepLinkListener />
          <AuthScene />
          <RuneCrawlGate />
          <AppRouter />
          <DialogContainer />
          <Later source={blockingDialogs} now={authState.isPlayer} />
          {authState.isPlayer && storesReady() && <Later source={battleEffects} />}
        </BrowserRouter>
      )}
      <GlobalToasts />
    </Direction.Provider>
  );
});
