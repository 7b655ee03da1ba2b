import { runInAction, when } from 'mobx';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { LatestTracker } from '@/core/latest-tracker';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { setStoresReady, registerStoreStarter, storesReady, storeTiers } from '@/core/store-tiers';
import { sleep, withTimeout } from '@/core/timing';
import { ConnectionManager } from '@/net/connection-manager';
import { RsocketClient } from '@/net/rsocket-client';
import { loadGameCode } from './start/load-game';

const INIT_TIMEOUT_MS = 15_000;
const SYNC_PAUSE_MS = 10_000;

/**
 * Starts the data stores of a signed-in player in groups, called tiers. If one store fails, all are disposed: a session
 * needs all of them.
 */
export class ModulesInitializer {
  private readonly start = new Replay();
  private readonly runs = new LatestTracker();
  /** Resolves when the next synchronization can start: `SYNC_PAUSE_MS` after the end of the current one. */
  private syncing?: Promise<void>;
  /** The synchronization after the current one, shared by all callers who wait for it. */
  private nextSync?: Promise<void>;
  private generation = 0;
  /** Reloads are numbered from 1. `lastCompleteReload` is the last one that wasn't interrupted. */
  reloadsStarted = 0;
  lastCompleteReload = 0;
  /** Whether the last complete reload failed for a store, for example because the server was restarting. */
  hasReloadFailed = false;

  constructor(private readonly pauseMs = SYNC_PAUSE_MS) {
    makeFieldsObservable(this, 'lastCompleteReload');
  }

  get isInitialized() {
    return storesReady();
  }

  initialize(): Promise<void> {
    return this.start.resolve(() => this.startTiers());
  }

  private async startTiers() {
    const { generation } = this;
    const isStale = () => generation !== this.generation;
    const client = resolve(RsocketClient);
    setStoresReady(false);
    // A failed load must make the start fail. By default, errors are only reported.
    client.setErrorHandler((error) => {
      throw error;
    });
    try {
      for (const [index, stores] of storeTiers().entries()) {
        logger.info(`····> [${index + 1}] init start`);
        const outcomes = await Promise.allSettled(
          stores.map((store) => withTimeout(INIT_TIMEOUT_MS, () => store.initialize())),
        );
        // After a sign-out, ignore the result: the stores can already be starting for the next session.
        if (isStale()) return;
        const failed = outcomes.find((outcome) => outcome.status === 'rejected');
        if (failed) throw failed.reason;
        logger.info(`====> [${index + 1}] init end`);
      }
      setStoresReady(true);
    } catch (error) {
      this.disposeAllModules();
      setStoresReady(false, true);
      throw error;
    } finally {
      logger.debug('====> initialize end');
      if (!isStale()) client.setErrorHandler(null);
    }
  }

  /**
   * Reloads all loaded stores, at most once per `SYNC_PAUSE_MS`. A call during a reload waits for the next one, because
   * the running reload might miss the latest changes.
   */
  synchronize(): Promise<void> {
    return this.syncing ? (this.nextSync ??= this.synchronizeAfter(this.syncing)) : this.synchronizeNow();
  }

  /**
   * Like `synchronize`, but doesn't wait for a running reload. Call it after reconnecting: a reload that started on the
   * old connection can't succeed.
   */
  synchronizeNow(): Promise<void> {
    const run = this.reloadTiers(this.runs.begin());
    const pause = run
      .then(() => sleep(this.pauseMs))
      .then(() => {
        if (this.syncing === pause) this.syncing = undefined;
      });
    this.syncing = pause;
    return run;
  }

  private async synchronizeAfter(pause: Promise<void>) {
    const { generation } = this;
    await pause;
    if (generation !== this.generation) return;
    this.nextSync = undefined;
    // Without a connection, do nothing: all stores reload after reconnecting.
    if (resolve(ConnectionManager).connected) await this.synchronize();
  }

  private async reloadTiers(isLatest: () => boolean) {
    const number = ++this.reloadsStarted;
    for (const [index, stores] of storeTiers().entries()) {
      if (!isLatest()) return;
      logger.debug(`····> [${index + 1}] sync start`);
      const due = stores.filter((store) => store.synced || store.reloadFailed);
      await Promise.allSettled(due.map((store) => store.forceSyncData()));
      logger.debug(`====> [${index + 1}] sync end`);
    }
    logger.debug('====> synchronize end');
    if (!isLatest() || !resolve(ConnectionManager).connected) return;
    const failed = storeTiers()
      .flat()
      .filter(({ reloadFailed }) => reloadFailed);
    this.hasReloadFailed = failed.length > 0;
    runInAction(() => (this.lastCompleteReload = number));
    // A response can get lost although the connection stays open. Try once more: otherwise, the player might see outdated
    // data for hours.
    for (const store of failed) store.reload();
  }

  /** Waits for a reload that starts after this call. Resolves when it has finished, or when the session ends. */
  waitForReload() {
    const { reloadsStarted } = this;
    return when(() => this.lastCompleteReload > reloadsStarted || !this.isInitialized);
  }

  dispose() {
    logger.info('····> dispose start');
    this.generation++;
    this.runs.ignorePending();
    this.syncing = undefined;
    this.nextSync = undefined;
    this.start.reset();
    setStoresReady(false);
    resolve(RsocketClient).setErrorHandler(null);
    this.disposeAllModules();
    logger.info('====> dispose end');
  }

  /** Disposes all stores, later tiers first, because they depend on earlier ones. */
  disposeAllModules() {
    for (const store of storeTiers().reverse().flat()) {
      try {
        store.dispose();
      } catch (error) {
        // Continue: the other stores must not keep the data of this player.
        logger.warn('dispose failed', error);
      }
    }
  }
}

export const initializeModules = () => resolve(ModulesInitializer).initialize();
export const synchronizeModules = () => resolve(ModulesInitializer).synchronize();
export const disposeModules = () => resolve(ModulesInitializer).dispose();

eventBus.on('signOut', disposeModules);

registerStoreStarter(async () => {
  try {
    // The game code registers the stores, so load it first.
    await loadGameCode();
    await initializeModules();
  } catch (error) {
    logger.error('The stores did not start', error);
  }
  return resolve(ModulesInitializer).isInitialized;
});
