import { compareVersions } from 'compare-versions';
import { runInAction } from 'mobx';
import { ROOT_NAV_OPTIONS, eventBus } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { logger } from '@/core/logger';
import { navigateTo } from '@/core/navigation';
import { observed } from '@/core/observed';
import { Replay } from '@/core/replay';
import { ROUTES, isGamePath } from '@/core/routes';
import {
  BUILTIN_APP_VERSION,
  BUILTIN_ASSET_VERSION,
  type UpdateGate,
  registerUpdateGate,
} from '@/net/update-gate';
import { installedAppVersion } from '@/platform/app';
import { LiveUpdate } from '@/platform/live-update';
import { isNative } from '@/platform/native';
import { ErrorCode } from '@/proto-enums';
import { AppApi } from './app-api';
import { applyBundle, deleteBundles, fetchBundle, reloadApp } from './bundles';
import { ForcedDownload } from './forced-download';
import { releaseHistoryStore } from './release-history-store';
import { VersionInfo } from './version-info';

const CHECK_LIFE_MS = 2000;

interface CheckOptions {
  /** Asks the server in any case. */
  force?: boolean;
  /** Off: the update page does not open by itself. */
  navigate?: boolean;
}

/** Knows what is newer than what runs here, and blocks the game while the server demands it. */
export class UpdateManager implements UpdateGate {
  app = new VersionInfo(BUILTIN_APP_VERSION);
  readonly asset = new VersionInfo(BUILTIN_ASSET_VERSION, true);
  readonly forcedDownload = new ForcedDownload(this.asset);
  blockReconnect = false;
  forceDialogOpen = false;
  /** The server demands an update, but could not be asked which one. */
  forceVersionCheckFailed = false;
  private autoNavigated = false;
  private readonly check = new Replay<void>().setDuration(CHECK_LIFE_MS);

  constructor() {
    observed(this, 'app', 'blockReconnect', 'forceDialogOpen', 'forceVersionCheckFailed');
  }

  get versions() {
    return { app: this.app.version, asset: this.asset.version };
  }
  get attention() {
    return this.app.attention || this.asset.attention;
  }
  get shouldForceGate() {
    return this.app.forced || this.asset.forced;
  }
  /** A game that must be updated first lets no user sign in. */
  get blocksAuth() {
    return this.forceDialogOpen || this.shouldForceGate;
  }

  /** Bundles that are older than a newly installed application would hide it. */
  async checkAppVersion() {
    const installed = await installedAppVersion();
    if (!installed) return;
    runInAction(() => (this.app = new VersionInfo(installed)));
    if (compareVersions(installed, BUILTIN_APP_VERSION) <= 0 || !(await LiveUpdate.bundles()).length) return;
    await this.cleanAll();
  }

  async fetchData({ force = false, navigate = true }: CheckOptions = {}) {
    try {
      const sendRequest = () => this.sendRequest();
      await (force ? this.check.forceResolve(sendRequest) : this.check.resolve(sendRequest));
      runInAction(() => (this.forceVersionCheckFailed = false));
      if (this.shouldForceGate) return await this.beginForceUpdate();
      if (this.forceDialogOpen) return this.closeGate();
      this.clearForceUpdate();
      if (!this.attention) this.autoNavigated = false;
      else if (navigate) await this.openUpdatePage();
    } catch (error) {
      logger.warn('Failed to fetch app version', error);
      if (force) runInAction(() => (this.forceVersionCheckFailed = true));
    }
  }

  private async sendRequest() {
    const response = await AppApi.version(this.versions);
    if (!response) throw new Error('No answer');
    const newest = () => `${this.app.latest} ${this.asset.latest}`;
    const known = newest();
    if (response.app) this.app.update(response.app);
    if (response.asset) this.asset.update(response.asset);
    if (newest() !== known) releaseHistoryStore.reset();
  }

  /** Opens the page once, and again only after there was nothing to update. */
  async openUpdatePage() {
    if (this.autoNavigated || !this.attention) return;
    this.autoNavigated = true;
    if (this.isOnUpdatePage()) return;
    if (isGamePath(locationStore.pathname))
      await navigateTo(ROUTES.TABS_SETTINGS, { ...ROOT_NAV_OPTIONS, tab: 'update' });
    else await navigateTo(ROUTES.PAGE_APP_UPDATE, { action: 'replace' });
  }

  isOnUpdatePage() {
    const inSettings = locationStore.isPath(ROUTES.TABS_SETTINGS) && locationStore.hasQuery('tab', 'update');
    return inSettings || locationStore.isPath(ROUTES.PAGE_APP_UPDATE);
  }

  /** The server refused this version. */
  notifyRequiresUpdate() {
    void this.handleRequiresUpdate();
  }

  async handleRequiresUpdate() {
    this.closeGate();
    await this.fetchData({ force: true, navigate: false });
  }

  private closeGate() {
    runInAction(() => {
      this.blockReconnect = true;
      this.forceDialogOpen = true;
    });
  }

  /** A forced application has nothing to download: its dialog leads to the store. */
  private async beginForceUpdate() {
    this.closeGate();
    await this.forcedDownload.begin();
  }

  private clearForceUpdate() {
    this.forcedDownload.clear();
    runInAction(() => {
      this.blockReconnect = false;
      this.forceDialogOpen = false;
    });
  }

  /** Installs what is newest; `full` takes the bundle that needs no other. */
  async updateVersion(info: VersionInfo, full = false) {
    if (!isNative) return reloadApp();
    if (!(await fetchBundle(info, full))) return;
    try {
      await applyBundle(info.latest);
    } catch (error) {
      logger.warn('Failed to apply asset update', error);
      await eventBus.emit('error', ErrorCode.APP_UPDATE_FAILED_TO_DOWNLOAD);
    }
  }

  /** Back to what was installed. A bundle that could not be deleted would only come back. */
  async cleanAll() {
    if (await deleteBundles()) await reloadApp();
  }

  markReady = () => LiveUpdate.markReady();
}

export const updateManager = new UpdateManager();
registerUpdateGate(updateManager);
