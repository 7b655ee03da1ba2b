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
import { useApplyLanguage } from './apply-config';
import { RuneCrawlGate } from './background/rune-crawl-gate';
import { DeepLinkListener } from './deep-link-listener';
import { GlobalToasts } from './global-toasts';
import { LoadWhenIdle } from './load-when-idle';
import { RetryLoading } from './retry-loading';
import { AppRouter } from './router/app-router';
import { LazyComponent } from './router/lazy-component';
import { followAppActivity } from './start/app-activity';
import { AppInitializer } from './start/app-initializer';

/** Draws battle effects above all pages. Loads after the data stores have started: no fight starts before that. */
const battleEffects = new LazyComponent(async () => (await import('@/battle/vfx/vfx-layer')).VfxOverlayRoot);

/** These dialogs must load early, because one of them reports a lost connection. */
const blockingDialogs = new LazyComponent(
  async () => (await import('./connection/blocking-dialogs')).BlockingDialogs,
);

/** With `v7_startTransition`, the current page still responds to taps while React renders the next one. */
const ROUTER_FUTURE = { v7_startTransition: true, v7_relativeSplatPath: true };

export const AppRoot = observer(function AppRoot() {
  const { config, setConfig } = useConfig();
  const { dir, locale, failed } = useTranslation();
  useApplyLanguage({ locale, dir });
  const initializer = resolve(AppInitializer);
  const ready = !initializer.loading && locale !== '';
  useLayoutEffect(() => {
    void initializer.initialize(config, setConfig);
    // Runs only once. Changed settings are applied elsewhere.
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
          <LoadWhenIdle source={blockingDialogs} immediately={authState.isPlayer} />
          {authState.isPlayer && storesReady() && <LoadWhenIdle source={battleEffects} />}
        </BrowserRouter>
      )}
      <GlobalToasts />
    </Direction.Provider>
  );
});
