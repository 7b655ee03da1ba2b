import { compareVersions } from 'compare-versions';
import { runInAction, when } from 'mobx';
import { resolve } from '@/core/container';
import { ROOT_NAV_OPTIONS, eventBus } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { logger } from '@/core/logger';
import { navigateTo } from '@/core/navigation';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { ROUTES, isGamePath } from '@/core/routes';
import { TokenStore } from '@/net/token-store';
import {
  BUILTIN_APP_VERSION,
  BUILTIN_ASSET_VERSION,
  type UpdateManagerApi,
  registerUpdateManager,
} from '@/net/update-manager-api';
import { installedAppVersion } from '@/platform/app';
import { LiveUpdate } from '@/platform/live-update';
import { isNative } from '@/platform/native';
import { ErrorCode } from '@/proto-enums';
import { AppApi } from './app-api';
import { applyBundle, deleteBundles, fetchBundle, reloadApp } from './bundles';
import { ForcedDownload } from './forced-download';
import { releaseHistoryStore } from './release-history-store';
import { VersionInfo } from './version-info';

const MIN_CHECK_INTERVAL_MS = 2000;

interface CheckOptions {
  /** Whether to send a request even if the last check is less than 2 seconds old. */
  force?: boolean;
  /** Whether to open the update page if there is an update. Default: true. */
  navigate?: boolean;
}

/**
 * Checks for new versions of the app and of its web bundle (`asset`). Blocks the game until required updates are
 * installed.
 */
export class UpdateManager implements UpdateManagerApi {
  app = new VersionInfo(BUILTIN_APP_VERSION);
  readonly asset = new VersionInfo(BUILTIN_ASSET_VERSION, true);
  readonly forcedDownload = new ForcedDownload(this.asset);
  blockReconnect = false;
  forceDialogOpen = false;
  /** True if an update is required, but its details could not be loaded. */
  forceVersionCheckFailed = false;
  private autoNavigated = false;
  private readonly appCheck = new Replay<void>();
  private readonly check = new Replay<void>().setDuration(MIN_CHECK_INTERVAL_MS);

  constructor() {
    makeFieldsObservable(this, 'app', 'blockReconnect', 'forceDialogOpen', 'forceVersionCheckFailed');
  }

  get attention() {
    return this.app.attention || this.asset.attention;
  }
  get shouldForceGate() {
    return this.app.forced || this.asset.forced;
  }
  /** Users can't sign in before they have installed a required update. */
  get blocksAuth() {
    return this.forceDialogOpen || this.shouldForceGate;
  }

  /**
   * Reads the version of the installed app. After an app update, deletes downloaded bundles: they would run instead of
   * the app's newer bundle.
   */
  checkAppVersion() {
    return this.appCheck.resolve(async () => {
      const installed = await installedAppVersion();
      if (!installed || installed === BUILTIN_APP_VERSION) return;
      runInAction(() => (this.app = new VersionInfo(installed)));
      const isUpdated = compareVersions(installed, BUILTIN_APP_VERSION) > 0;
      if (!isUpdated || !(await LiveUpdate.getDownloadedBundleIds()).length) return;
      // Otherwise, the user might have to sign in again after the restart.
      await resolve(TokenStore).untilRefreshed();
      await this.cleanAll();
    });
  }

  async fetchData({ force = false, navigate = true }: CheckOptions = {}) {
    try {
      const requestVersion = () => this.requestVersion();
      await (force ? this.check.forceResolve(requestVersion) : this.check.resolve(requestVersion));
      runInAction(() => (this.forceVersionCheckFailed = false));
      if (this.shouldForceGate) return await this.beginForceUpdate();
      if (this.forceDialogOpen) return this.blockGame();
      this.clearForceUpdate();
      if (!this.attention) this.autoNavigated = false;
      else if (navigate) await this.openUpdatePage();
    } catch (error) {
      logger.warn('Failed to fetch app version', error);
      if (force) runInAction(() => (this.forceVersionCheckFailed = true));
    }
  }

  private async requestVersion() {
    // The response must be compared with the installed app, which can be older or newer than this client.
    await this.checkAppVersion().catch((error: unknown) =>
      logger.warn('The version of the installed app could not be read', error),
    );
    const response = await AppApi.version();
    if (!response) throw new Error('No version received');
    const newest = () => `${this.app.latest} ${this.asset.latest}`;
    const previous = newest();
    if (response.app) this.app.update(response.app);
    if (response.asset) this.asset.update(response.asset);
    if (newest() !== previous) releaseHistoryStore.reset();
  }

  /** Opens the page only once for each update, so that the player can postpone the update. */
  async openUpdatePage() {
    if (this.autoNavigated || !this.attention) return;
    this.autoNavigated = true;
    // Wait for the router, which opens the page: the first check can end before it exists.
    await when(() => locationStore.key !== '');
    if (this.isOnUpdatePage()) return;
    if (isGamePath(locationStore.pathname))
      await navigateTo(ROUTES.TABS_SETTINGS, { ...ROOT_NAV_OPTIONS, tab: 'update' });
    else await navigateTo(ROUTES.PAGE_APP_UPDATE, { action: 'replace' });
  }

  isOnUpdatePage() {
    const inSettings = locationStore.isPath(ROUTES.TABS_SETTINGS) && locationStore.hasQuery('tab', 'update');
    return inSettings || locationStore.isPath(ROUTES.PAGE_APP_UPDATE);
  }

  /** Called when the server refuses this version. */
  notifyRequiresUpdate() {
    void this.handleRequiresUpdate();
  }

  async handleRequiresUpdate() {
    this.blockGame();
    await this.fetchData({ force: true, navigate: false });
  }

  private blockGame() {
    runInAction(() => {
      this.blockReconnect = true;
      this.forceDialogOpen = true;
    });
  }

  /**
   * Blocks the game with a dialog. If a new web bundle is required, it is downloaded automatically. If a new version of
   * the app itself is required, the dialog links to the app store.
   */
  private async beginForceUpdate() {
    this.blockGame();
    await this.forcedDownload.begin();
  }

  private clearForceUpdate() {
    this.forcedDownload.clear();
    runInAction(() => {
      this.blockReconnect = false;
      this.forceDialogOpen = false;
    });
  }

  /** `full` installs the full bundle instead of the incremental one. */
  async updateVersion(info: VersionInfo, full = false) {
    if (!isNative) return reloadApp();
    const bundleId = await fetchBundle(info, full);
    if (!bundleId) return;
    try {
      await applyBundle(bundleId);
    } catch (error) {
      logger.warn('Failed to apply asset update', error);
      await eventBus.emit('error', ErrorCode.APP_UPDATE_FAILED_TO_DOWNLOAD);
    }
  }

  /** Deletes all downloaded bundles, so that the app starts with its built-in one. */
  async cleanAll() {
    if (await deleteBundles()) await reloadApp();
  }

  markReady = () => LiveUpdate.markReady();
}

export const updateManager = new UpdateManager();
registerUpdateManager(updateManager);
