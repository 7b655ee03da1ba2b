import { runInAction, when } from 'mobx';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { Latest } from '@/core/latest';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import { Replay } from '@/core/replay';
import { registerRecovery } from '@/core/requests';
import { setStoresReady, registerStoreStarter, storesReady, storeTiers } from '@/core/store-tiers';
import { sleep, withTimeout } from '@/core/timing';
import { dialogManager } from '@/kit/dialog-manager';
import { awaitAnswer } from '@/kit/stray-taps';
import { ConnectionManager } from '@/net/connection-manager';
import { isOutdated } from '@/net/outdated';
import { RsocketClient } from '@/net/rsocket-client';
import { ErrorCode } from '@/proto-enums';
import { fetchGame } from './start/load-game';

const INIT_TIMEOUT_MS = 15_000;
const SYNC_PAUSE_MS = 10_000;

/**
 * Starts the feature stores of a signed-in player, tier by tier. A start that fails anywhere is undone as a
 * whole, so that a session never runs with half of its stores.
 */
export class ModulesInitializer {
  private readonly start = new Replay();
  private readonly runs = new Latest();
  /** A re-synchronisation and the pause after it. */
  private syncing?: Promise<void>;
  /** The one that follows because it was asked for meanwhile. */
  private nextSync?: Promise<void>;
  private generation = 0;
  /** Changes when a re-synchronisation begins, and when one has loaded everything. */
  begun = 0;
  served = 0;

  constructor(private readonly pauseMs = SYNC_PAUSE_MS) {
    observed(this, 'served');
  }

  get isInitialized() {
    return storesReady();
  }

  initialize(): Promise<void> {
    return this.start.resolve(() => this.startTiers());
  }

  private async startTiers() {
    const { generation } = this;
    const overtaken = () => generation !== this.generation;
    const client = resolve(RsocketClient);
    setStoresReady(false);
    // A load that fails must fail the start instead of being reported and forgotten.
    client.setErrorHandler((error) => {
      throw error;
    });
    try {
      for (const [index, stores] of storeTiers().entries()) {
        logger.info(`····> [${index + 1}] init start`);
        const outcomes = await Promise.allSettled(
          stores.map((store) => withTimeout(INIT_TIMEOUT_MS, () => store.initialize())),
        );
        // The sign-out has put the stores in order, perhaps for the next session.
        if (overtaken()) return;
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
      if (!overtaken()) client.setErrorHandler(null);
    }
  }

  /**
   * Loads anew what the stores hold, and what they failed to load the last time. Calls during a run, or soon
   * after it, share the next run: the answers of this one may be older than what has happened since.
   */
  synchronize(): Promise<void> {
    return this.syncing ? (this.nextSync ??= this.synchronizeAfter(this.syncing)) : this.synchronizeNow();
  }

  /** For a new connection: a run that began over the last one can't end well, and nobody waits for a pause. */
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
    // The next connection asks by itself.
    if (resolve(ConnectionManager).connected) await this.synchronize();
  }

  private async reloadTiers(isLatest: () => boolean) {
    const number = ++this.begun;
    for (const [index, stores] of storeTiers().entries()) {
      if (!isLatest()) return;
      logger.debug(`····> [${index + 1}] sync start`);
      const due = stores.filter((store) => store.synced || store.reloadFailed);
      await Promise.allSettled(due.map((store) => store.forceSyncData()));
      logger.debug(`====> [${index + 1}] sync end`);
    }
    logger.debug('====> synchronize end');
    if (isLatest() && resolve(ConnectionManager).connected) runInAction(() => (this.served = number));
  }

  /**
   * The server may have done what it was asked or not, or be still at it. The next connection loads what is true;
   * until then nobody should ask again. A server that was too slow has time until everything loads once more.
   */
  async recoverLostAnswer(wasSlow: boolean) {
    await this.loadedAnew();
    if (!this.isInitialized) return;
    const again = this.loadedAnew();
    void this.synchronize();
    if (wasSlow) await again;
  }

  /** Settles when a run that begins from now on has loaded everything, or the session is over. */
  private loadedAnew() {
    const { begun } = this;
    return when(() => this.served > begun || !this.isInitialized);
  }

  dispose() {
    logger.info('····> dispose start');
    this.generation++;
    this.runs.begin();
    this.syncing = undefined;
    this.nextSync = undefined;
    this.start.reset();
    setStoresReady(false);
    resolve(RsocketClient).setErrorHandler(null);
    this.disposeAllModules();
    logger.info('====> dispose end');
  }

  /** Later tiers rest on earlier ones, so they go first. */
  disposeAllModules() {
    for (const store of storeTiers().reverse().flat()) {
      try {
        store.dispose();
      } catch (error) {
        // The others must not keep the data of a player who has gone.
        logger.warn('dispose failed', error);
      }
    }
  }
}

export const initializeModules = () => resolve(ModulesInitializer).initialize();
export const synchronizeModules = () => resolve(ModulesInitializer).synchronize();
export const disposeModules = () => resolve(ModulesInitializer).dispose();

eventBus.on('signOut', disposeModules);

registerRecovery((repeatable) => {
  const asking = repeatable ? undefined : dialogManager.top;
  const { lose, end } = awaitAnswer();
  return {
    end,
    async recover({ code }, answered) {
      const modules = resolve(ModulesInitializer);
      if (answered) {
        end();
        if (isOutdated(code)) void modules.synchronize();
        return;
      }
      if (!repeatable) lose();
      await modules.recoverLostAnswer(!repeatable && code === ErrorCode.REQUEST_TIMEOUT);
      end();
      // The server may have done already what the dialog offers.
      if (!asking?.dismissed) asking?.dismiss();
    },
  };
});

registerStoreStarter(async () => {
  try {
    // A page may ask before the features have entered their stores.
    await fetchGame();
    await initializeModules();
  } catch (error) {
    logger.error('The stores did not start', error);
  }
  return resolve(ModulesInitializer).isInitialized;
});
