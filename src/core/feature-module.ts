import { reaction, runInAction } from 'mobx';
import type { CmdResultPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import type { RequestOptions } from '@/net/rsocket-client';
import { eventBus } from './event-bus';
import { logger } from './logger';
import { makeFieldsObservable } from './observable-fields';
import { Replay } from './replay';
import { sendRequest } from './requests';
import { currentSequence, loadWithChanges, getOrAssignSequence } from './response-order';
import { ensureModulesInitialized } from './store-tiers';
import { SECOND_MS } from './time-units';

const CHANGE_RELOAD_INTERVAL_MS = 2 * SECOND_MS;

export type Disposer = () => void;
export type MaybeDisposer = Disposer | void | null | undefined;

interface FeatureModuleOptions {
  /** Whether the store loads on start and at every synchronization. Otherwise, it loads when a screen needs it. */
  eager: boolean;
  /** Whether the player has unlocked the feature. Default: always. */
  enabled?: () => boolean;
  /** Whether the game starts even if the first load fails. */
  optional?: boolean;
}

/**
 * The base class of all feature stores: initializes and loads once, reloads on demand, and is disposed at sign-out.
 * If a load fails, the store keeps its data and retries at the next synchronization or visit.
 */
export abstract class FeatureModule {
  /** True once the store listens to events, even if its first load is still running. */
  initialized = false;
  /** Whether there is data to show. It can be outdated, for example after a lost connection. */
  loaded = false;
  readonly replay = new Replay<void>();
  /** True if the last load failed. The next synchronization then retries it. */
  reloadFailed = false;
  /** Responses up to this sequence number are outdated: the store has loaded newer data, or the session has ended. */
  private outdatedUntil = 0;
  /** The sequence number of the newest server response that the store has applied or is applying. */
  private appliedUntil = 0;
  private disposes: MaybeDisposer[] = [];
  /** Changes on dispose, so that async work that is still running can notice it and stop. */
  private generation = 0;
  private initializing?: Promise<void>;
  /**
   * Set for at least `CHANGE_RELOAD_INTERVAL_MS` after `reloadAfterChange`. `again`: whether to reload again after that.
   */
  private changeReload?: { timer: ReturnType<typeof setInterval>; again: boolean };

  constructor(readonly options: FeatureModuleOptions) {
    makeFieldsObservable(this, 'initialized', 'loaded');
  }

  /** Override it to subscribe to pushes and events. Returns the functions that unsubscribe. */
  protected onInitialize(): MaybeDisposer[] | Promise<MaybeDisposer[]> {
    return [];
  }
  /** Override it to load the data of the store with `this.sendRequest`. */
  protected onFetchData(_force: boolean): void | Promise<void> {}
  protected onDispose(): void {}
  protected onFeatureDisabled(): void {
    this.invalidate();
  }

  /** Marks the data as invalid: screens don't show it until it has been loaded again. */
  protected invalidate() {
    runInAction(() => (this.loaded = false));
    this.replay.reset();
  }

  /**
   * Calls `apply` with the results of commands, but ignores results that are older than the data of the store. Returns
   * the function that unsubscribes.
   */
  protected onResults(apply: (results: readonly CmdResultPb[]) => unknown) {
    return eventBus.on('cmds', async ({ results }) => {
      if (!results?.length) return;
      const sequence = getOrAssignSequence(results[0]!);
      if (this.hasReloadedSince(results[0]!)) return;
      // Check this before `apply`: newer results can arrive while the map still shows a step of the character.
      const isLate = sequence < this.appliedUntil;
      if (!isLate) this.appliedUntil = sequence;
      await apply(results);
      // The results of a long fight are applied late and may have overwritten newer totals.
      if (isLate) this.reload();
    });
  }

  /**
   * Whether the store has completely reloaded since this response arrived. Changes by the player don't count. Check
   * this before you apply a response late, for example after a fight.
   */
  hasReloadedSince(response: object) {
    return getOrAssignSequence(response) <= this.outdatedUntil;
  }

  /** Call it when a push delivers the complete data. */
  protected ignoreEarlierResponses() {
    this.outdatedUntil = currentSequence();
  }

  /** Loads the complete data of the store. Repeats `load` if the player changes something in the meantime. */
  protected async fetch(load: () => void | Promise<void>) {
    const { generation } = this;
    await loadWithChanges(this, async () => {
      if (generation !== this.generation) return;
      const requestedAt = currentSequence();
      await load();
      if (generation === this.generation) this.outdatedUntil = requestedAt;
    });
  }

  /** Throws if the request fails. The error has already been reported. */
  protected async sendRequest<T extends object>(
    request: object,
    type: RecordClass<T>,
    options?: RequestOptions,
  ): Promise<T> {
    const response = await sendRequest(request, type, options);
    if (!response) throw new Error(`No ${type.CLASS} received`);
    return response;
  }

  get isEnabled() {
    return this.options.enabled?.() ?? true;
  }
  get loading() {
    return this.replay.loading;
  }
  get synced() {
    return this.replay.resolved;
  }

  async initialize(): Promise<void> {
    // `initialized` is already true during the first load. Callers have to wait for that load, too.
    if (this.initialized && !this.initializing) return;
    return (this.initializing ??= this.runInitialize());
  }

  private async runInitialize() {
    const { generation } = this;
    try {
      const disposes = [...(await this.onInitialize())];
      if (generation !== this.generation) return this.invokeDisposes(disposes);
      if (this.options.enabled) disposes.push(this.watchUnlock());
      runInAction(() => {
        this.clearDisposes();
        this.disposes = disposes;
        this.initialized = true;
      });
      if (generation === this.generation && this.options.eager && this.isEnabled) await this.loadFirst();
    } finally {
      if (generation === this.generation) this.initializing = undefined;
    }
  }

  private async loadFirst() {
    try {
      await this.syncData();
    } catch (error) {
      if (!this.options.optional) throw error;
      logger.warn('The game starts although a store could not be loaded', error);
    }
  }

  private watchUnlock() {
    return reaction(
      () => this.isEnabled,
      (unlocked) => {
        if (!unlocked) this.onFeatureDisabled();
        else if (this.options.eager) {
          this.syncData().catch((error: unknown) =>
            logger.warn('A newly unlocked feature could not be loaded', error),
          );
        }
      },
    );
  }

  async syncData(): Promise<void> {
    if (!this.isEnabled) return;
    if (!this.options.eager && !(await ensureModulesInitialized())) return;
    const { generation } = this;
    return this.replay.resolve(() => this.runFetch(generation, false));
  }

  /** Reloads an `eager` store. Other stores only become outdated: they load at the next `syncData`. */
  async forceSyncData(): Promise<void> {
    if (!this.isEnabled) return;
    if (!this.options.eager) {
      // After a failed load, an open page shows a retry button. With a reset, it would show its loading animation forever.
      if (!this.replay.rejected) this.replay.reset();
      return;
    }
    const { generation } = this;
    return this.replay.forceResolve(() => this.runFetch(generation, true));
  }

  /**
   * Reloads the store and returns whether a price has changed because of a purchase on another device. Also returns true
   * if the reload fails. Call it before an action whose price rises each time. `price` can also return the number of
   * earlier purchases.
   */
  async hasPriceChanged(price: () => unknown) {
    const shown = price();
    return this.forceSyncData().then(
      () => price() !== shown,
      () => true,
    );
  }

  /**
   * Whether the player has used the free attempt on another device. Check this before an action that looks free,
   * because it would cost diamonds. Reloads the store to find out.
   */
  async isFreeAttemptGone(isFree: () => boolean) {
    return isFree() && this.hasPriceChanged(isFree);
  }

  reload() {
    if (!this.initialized) return;
    this.forceSyncData().catch((error: unknown) => logger.warn('A store could not be reloaded', error));
  }

  /**
   * Like `reload`, but at most once per `CHANGE_RELOAD_INTERVAL_MS`. Otherwise, if a player taps quickly, all stores could
   * reload after every tap: the next change has already begun when they load.
   */
  reloadAfterChange() {
    if (this.changeReload) {
      this.changeReload.again = true;
      return;
    }
    const timer = setInterval(() => {
      // If the server is slow, wait for its response. Otherwise, the store could always be loading.
      if (this.loading) return;
      const { again } = this.changeReload!;
      clearInterval(timer);
      this.changeReload = undefined;
      if (again) this.reloadAfterChange();
    }, CHANGE_RELOAD_INTERVAL_MS);
    this.changeReload = { timer, again: false };
    this.reload();
  }

  private async runFetch(generation: number, force: boolean) {
    if (generation !== this.generation) return;
    this.reloadFailed = false;
    try {
      await this.fetch(() => this.onFetchData(force));
      if (generation === this.generation) runInAction(() => (this.loaded = true));
    } catch (error) {
      this.reloadFailed = generation === this.generation;
      throw error;
    }
  }

  dispose() {
    this.generation++;
    this.ignoreEarlierResponses();
    runInAction(() => {
      this.clearDisposes();
      this.onDispose();
      this.invalidate();
      this.reloadFailed = false;
      this.initialized = false;
    });
    this.initializing = undefined;
    clearInterval(this.changeReload?.timer);
    this.changeReload = undefined;
  }

  clearDisposes() {
    const { disposes } = this;
    this.disposes = [];
    this.invokeDisposes(disposes);
  }

  invokeDisposes(disposes: readonly MaybeDisposer[]) {
    for (const dispose of disposes) dispose?.();
  }
}
