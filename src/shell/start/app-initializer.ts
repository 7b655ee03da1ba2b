import { runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import type { LocalConfig, LocalConfigPatch } from '@/core/local-config';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import { Replay } from '@/core/replay';
import { loadTranslation, resolveLanguage } from '@/i18n-shared';
import { authState } from '@/net/auth-state';
import { redirectToLoginIfUnauthed } from '@/net/session';
import { deviceLanguage } from '@/platform/device';
import { applyStatusBar, followSafeArea, hideNativeSplash } from '@/platform/screen';
import { annotateCmdDeltas } from '@/rules/results/delta-annotator';
import { consumeLaunchDeepLink } from '../deep-links';
import { pageReady } from '../router/route-definition';
import { updateManager } from '../update/update-manager';
import { scheduleDailySync } from './daily-sync';
import { combineDisposers } from './disposers';
import { relayServerErrors, signOutOnForcedLogout } from './error-rules';
import { startAtOwnAddress } from './first-address';
import { followConnection, followPlayerRole } from './follow-session';
import { handleHardwareBack } from './hardware-back';

type SetConfig = (patch: LocalConfigPatch) => void;

/** Takes the client from the loaded page to a running session, once. */
export class AppInitializer {
  loading = true;
  private readonly run = new Replay<() => Promise<void>>();

  constructor() {
    observed(this, 'loading');
  }

  initialize(config: LocalConfig, setConfig: SetConfig) {
    return this.run.resolve(() => this.start(config, setConfig));
  }

  private async start(config: LocalConfig, setConfig: SetConfig) {
    this.setLoading(true);
    // The native shell waits only so long before it goes back to an older bundle; a slow network is no reason.
    updateManager.markReady().catch(warnOfShell);
    try {
      const session = await restoreSession();
      // All at once: the connection is made while the texts still load.
      const dispose = await combineDisposers(
        session,
        chooseLanguage(config, setConfig),
        scheduleDailySync(),
        prepareScreen(),
        handleHardwareBack(),
        signOutOnForcedLogout(),
        relayServerErrors(),
        annotateResults(),
        followPlayerRole(),
        followConnection(),
        () => {
          this.run.reset();
          this.setLoading(true);
        },
      );
      if (!(await consumeLaunchDeepLink())) startAtOwnAddress();
      // A page that can't be fetched says so itself.
      await pageReady(location.pathname).catch(() => {});
      return dispose;
    } finally {
      hideNativeSplash().catch(() => {});
      this.setLoading(false);
      void checkVersions();
      if (!authState.consumeInitPerformedLogout()) redirectToLoginIfUnauthed();
    }
  }

  private setLoading(loading: boolean) {
    runInAction(() => (this.loading = loading));
  }
}

/** Stores replace the old values, so the changes are worked out before any of them. */
const annotateResults = () => eventBus.on('cmds', ({ results }) => annotateCmdDeltas(results), -1);

const warnOfShell = (error: unknown) => logger.warn('The native shell refused', error);

/** The start doesn't wait for this: an update that is demanded stops the game when it is known. */
async function checkVersions() {
  await updateManager.checkAppVersion().catch(warnOfShell);
  await updateManager.fetchData({ navigate: false });
}

const restoreSession = () =>
  authState.initialize().catch((error: unknown) => {
    logger.error(error);
    return () => authState.dispose();
  });

/** Without its texts the client can't start, but everything else can; the loading view offers another try. */
async function chooseLanguage({ locale }: LocalConfig, setConfig: SetConfig) {
  try {
    const language = resolveLanguage(locale || (await deviceLanguage()));
    await loadTranslation(language);
    // The chosen language stays chosen, also when English had to stand in this time.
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
