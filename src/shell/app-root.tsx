import { IonApp } from '@ionic/react';
import { IonReactRouter } from '@ionic/react-router';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from '@/i18n-shared';
import { DialogContainer } from '@/kit/dialog-container';
import { resolve } from './container';
import { DeepLinkListener } from './deep-link-listener';
import { GlobalToasts } from './global-toasts';
import { LoadingFlame, removeBootSplash } from './loading-flame';
import { useConfig } from './local-config';
import { RetryLoading } from './retry-loading';
import { AppRouter } from './router/app-router';
import { followAppActivity } from './start/app-activity';
import { AppInitializer } from './start/app-initializer';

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
        <IonReactRouter>
          <IonApp>
            <DeepLinkListener />
            <AppRouter />
            <DialogContainer />
          </IonApp>
        </IonReactRouter>
      )}
      <GlobalToasts />
    </>
  );
});
