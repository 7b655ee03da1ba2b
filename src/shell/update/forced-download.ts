/*
 * Carries out an update that the user can't skip. In the native app, it downloads the bundle,
 * retries after failures with a visible countdown and then applies the bundle. In a browser, it
 * reloads the page. `failed` and `countdown` are observable for the UI, while the private fields
 * make sure that one sequence runs at a time.
 */
import { runInAction } from 'mobx';
import { itemAtOrLast } from '@/core/lists';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { SECOND_MS } from '@/core/time-units';
import { isNative } from '@/platform/native';
import { applyBundle, fetchBundle, reloadApp } from './bundles';
import type { VersionInfo } from './version-info';

const FORCE_DOWNLOAD_MAX_ATTEMPTS = 3;
/**
 * The first failure waits 3 seconds and the second 5. The third reaches the maximum, so no delay
 * follows it.
 */
const FORCE_DOWNLOAD_RETRY_DELAYS_MS = [3000, 5000];
const TICK_MS = 250;
const RELOADED_KEY = 'forced-update-reloaded';

/** Returns false if the page has already reloaded for this version. This prevents endless reloads. */
function registerReload(version: string) {
  try {
    if (sessionStorage.getItem(RELOADED_KEY) === version) return false;
    sessionStorage.setItem(RELOADED_KEY, version);
    return true;
  } catch {
    // Storage can be blocked. Without a record of the reload, the page could reload forever, so
    // this counts as already reloaded.
    return false;
  }
}

/** Downloads a required update. Retries automatically at first, then only when the user taps "Retry". */
export class ForcedDownload {
  failed = false;
  /** Seconds until the next attempt. 0 if none is planned. */
  countdown = 0;
  private started = false;
  private failures = 0;
  private retryTimer?: ReturnType<typeof setTimeout>;
  private ticker?: ReturnType<typeof setInterval>;

  constructor(private readonly webBundle: VersionInfo) {
    makeFieldsObservable(this, 'failed', 'countdown');
  }

  /**
   * Starts the update only once, even if the version is checked several times. Browsers reload the page instead of
   * downloading.
   */
  async begin() {
    if (!this.webBundle.forced || this.started) return;
    // Set before anything is awaited, so that a second call in the meantime returns above.
    this.started = true;
    if (isNative) return this.run();
    if (registerReload(this.webBundle.latest)) await reloadApp();
    else this.fail();
  }

  /**
   * Clearing first gives the user a full set of attempts again. In a browser, this reloads without
   * `registerReload`, because each reload needs a tap and can't loop by itself.
   */
  async retry() {
    this.clear();
    this.started = true;
    await (isNative ? this.run() : reloadApp());
  }

  clear() {
    this.stopTimers();
    this.started = false;
    this.failures = 0;
    runInAction(() => (this.failed = false));
  }

  private async run(): Promise<void> {
    const { webBundle } = this;
    // Checked again on each attempt, because the update may no longer be required when the retry
    // timer fires.
    if (!webBundle.forced) return;
    if (!webBundle.url && !webBundle.fullUrl) {
      logger.warn('Forced asset update missing download url');
      return this.fail();
    }
    const bundleId = await fetchBundle(webBundle);
    if (!bundleId) {
      this.failures++;
      if (this.failures < FORCE_DOWNLOAD_MAX_ATTEMPTS) this.scheduleRetry();
      else this.fail();
      return;
    }
    this.failures = 0;
    try {
      await applyBundle(bundleId);
    } catch (error) {
      logger.warn('Failed to apply forced asset update', error);
      this.fail();
    }
  }

  private fail() {
    runInAction(() => (this.failed = true));
  }

  private scheduleRetry() {
    this.stopTimers();
    const delay = itemAtOrLast(FORCE_DOWNLOAD_RETRY_DELAYS_MS, this.failures - 1);
    const due = Date.now() + delay;
    // Computed from the due time instead of counted down, so late ticks can't add up to an error.
    // With 2750 ms left, it shows 3.
    const count = () => runInAction(() => (this.countdown = Math.ceil((due - Date.now()) / SECOND_MS)));
    count();
    this.ticker = setInterval(count, TICK_MS);
    this.retryTimer = setTimeout(() => {
      this.stopTimers();
      void this.run();
    }, delay);
  }

  private stopTimers() {
    clearTimeout(this.retryTimer);
    clearInterval(this.ticker);
    runInAction(() => (this.countdown = 0));
  }
}
