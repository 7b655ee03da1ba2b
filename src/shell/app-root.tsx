import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { BrowserRouter } from 'react-router-dom';
import { useTranslation } from '@/i18n-shared';
import { DialogContainer } from '@/kit/dialog-container';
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
        </BrowserRouter>
      )}
      <GlobalToasts />
    </>
  );
});
