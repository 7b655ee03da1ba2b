import { runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import type { LocalConfig, LocalConfigPatch } from '@/core/local-config';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { loadTranslation, resolveLanguage } from '@/i18n-shared';
import { authState } from '@/net/auth-state';
import { redirectToLoginIfUnauthed } from '@/net/session';
import { deviceLanguage } from '@/platform/device';
import { applyStatusBar, followSafeArea, hideNativeSplash } from '@/platform/screen';
import { annotateCmdDeltas } from '@/rules/results/delta-annotator';
// This import makes the stores reload after a lost response.
import '../connection/lost-response';
import { consumeLaunchDeepLink } from '../deep-links';
import { loadPageWithFrame } from '../router/route-definition';
import { updateManager } from '../update/update-manager';
import { startStoresOnConnect, connectSignedInPlayer } from './connect-player';
import { scheduleDailySync } from './daily-sync';
import { combineDisposers } from './disposers';
// This import signs the user out if the server ends the session.
import './error-rules';
import { listenToHardwareBack } from './hardware-back';
import { redirectFirstPage } from './redirect-first-page';

type SetConfig = (patch: LocalConfigPatch) => void;

/** Starts the client: restores the session, loads the texts and the first page, and connects to the server. */
export class AppInitializer {
  loading = true;
  private readonly run = new Replay<() => Promise<void>>();

  constructor() {
    makeFieldsObservable(this, 'loading');
  }

  initialize(config: LocalConfig, setConfig: SetConfig) {
    return this.run.resolve(() => this.start(config, setConfig));
  }

  private async start(config: LocalConfig, setConfig: SetConfig) {
    this.setLoading(true);
    // Don't wait for the network first: if this call is late after an update, the native app undoes the update.
    updateManager.markReady().catch(logNativeError);
    // After an app update, this can restart the client, so don't wait until the player sees the game.
    updateManager.checkAppVersion().catch(logNativeError);
    try {
      const session = await restoreSession();
      // These steps of the start run in parallel.
      const dispose = await combineDisposers(
        session,
        loadLanguage(config, setConfig),
        scheduleDailySync(),
        prepareScreen(),
        listenToHardwareBack(),
        annotateResults(),
        connectSignedInPlayer(),
        startStoresOnConnect(),
        () => {
          this.run.reset();
          this.setLoading(true);
        },
      );
      if (!(await consumeLaunchDeepLink())) redirectFirstPage();
      // Ignore errors here: `LazyPage` retries, and shows an error page if the retry fails.
      await loadPageWithFrame(location.pathname).catch(() => {});
      return dispose;
    } finally {
      hideNativeSplash().catch(() => {});
      this.setLoading(false);
      // If an update is required, this opens a dialog, even with `navigate: false`.
      void updateManager.fetchData({ navigate: false });
      if (!authState.consumeInitPerformedLogout()) redirectToLoginIfUnauthed();
    }
  }

  private setLoading(loading: boolean) {
    runInAction(() => (this.loading = loading));
  }
}

/**
 * Adds the change of each amount to the results, for example `goldDelta`. Needs the old values, so it runs before the
 * stores apply the results.
 */
const annotateResults = () => eventBus.on('cmds', ({ results }) => annotateCmdDeltas(results), -1);

const logNativeError = (error: unknown) => logger.warn('A call to the native app failed', error);

const restoreSession = () =>
  authState.initialize().catch((error: unknown) => {
    logger.error(error);
    return () => authState.dispose();
  });

/** Doesn't throw if no texts can be loaded: the loading screen then shows a "Retry" button. */
async function loadLanguage({ locale }: LocalConfig, setConfig: SetConfig) {
  try {
    const language = resolveLanguage(locale || (await deviceLanguage()));
    await loadTranslation(language);
    // Save the player's language even if its texts failed to load and English is shown instead.
    setConfig({ locale: language.locale });
  } catch (error) {
    logger.error('No language could be loaded', error);
  }
}

async function prepareScreen() {
  const dispose = await followSafeArea();
  await applyStatusBar();
  return dispose;
}
