import { reaction, runInAction } from 'mobx';
import type { CmdResultPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import type { RequestOptions } from '@/net/rsocket-client';
import { eventBus } from './event-bus';
import { lastMoment, loadBesideChanges, momentOf } from './load-order';
import { logger } from './logger';
import { observed } from './observed';
import { Replay } from './replay';
import { ask } from './requests';
import { ensureModulesInitialized } from './store-tiers';

export type Disposer = () => void;
export type MaybeDisposer = Disposer | void | null | undefined;

interface FeatureModuleOptions {
  /** Load as soon as the store is initialised and again on every re-synchronisation. */
  eager: boolean;
  /** Whether the store's feature is open to the player; always, when absent. */
  enabled?: () => boolean;
  /**
   * A first load that fails fails the start of the game, unless this is set. What the player is told then is up
   * to the error handler that the store's request brings.
   */
  optional?: boolean;
}

/**
 * The base of every feature store: initialise once, load once, reload on demand, dispose at sign-out.
 * The generation number takes the place of cancelling: work that a dispose has overtaken does nothing.
 *
 * A load that fails leaves the store as it was, and the next synchronisation or visit asks again.
 */
export abstract class FeatureModule {
  initialized = false;
  /** There is something to show, even while it is outdated, as after each lost connection. */
  loaded = false;
  readonly replay = new Replay<void>();
  /** The last reload failed, so the next re-synchronisation tries again although nothing is loaded. */
  reloadFailed = false;
  /** Whatever the server had told by this moment is in the data, or belongs to another session. */
  private knownUntil = 0;
  /** The newest results that the store has taken. */
  private takenAt = 0;
  private disposes: MaybeDisposer[] = [];
  private generation = 0;
  private initializing?: Promise<void>;

  constructor(readonly options: FeatureModuleOptions) {
    observed(this, 'initialized', 'loaded');
  }

  /** Subscribes to pushes and events and returns the disposers of what it subscribed to. */
  protected onInitialize(): MaybeDisposer[] | Promise<MaybeDisposer[]> {
    return [];
  }
  /** Loads what the store holds, through `ask`. */
  protected onFetchData(_force: boolean): void | Promise<void> {}
  protected onDispose(): void {}
  protected onFeatureDisabled(): void {
    this.forget();
  }

  /** What is held is the player's no longer, so nothing shows until it has loaded anew. */
  protected forget() {
    runInAction(() => (this.loaded = false));
    this.replay.reset();
  }

  /** Hands over what actions have changed. Returns what ends it. */
  protected onResults(take: (results: readonly CmdResultPb[]) => unknown) {
    return eventBus.on('cmds', async ({ results }) => {
      if (!results?.length) return;
      const moment = momentOf(results[0]!);
      if (this.knows(results[0]!)) return;
      await take(results);
      // Totals of a fight that took long may have covered newer ones.
      if (moment < this.takenAt) this.reload();
      else this.takenAt = moment;
    });
  }

  /** Whether the data tell already what this told, and perhaps what came later. */
  knows(told: object) {
    return momentOf(told) <= this.knownUntil;
  }

  /** For a push that tells everything anew. */
  protected knowsAll() {
    this.knownUntil = lastMoment();
  }

  /** Whatever asks for everything anew goes through this. */
  protected async fetch(load: () => void | Promise<void>) {
    const { generation } = this;
    await loadBesideChanges(this, async () => {
      if (generation !== this.generation) return;
      const askedAt = lastMoment();
      await load();
      if (generation === this.generation) this.knownUntil = askedAt;
    });
  }

  /** Without an answer the load has failed. Whatever the server refused has been reported by then. */
  protected async ask<T extends object>(
    request: object,
    type: RecordClass<T>,
    options?: RequestOptions,
  ): Promise<T> {
    const reply = await ask(request, type, options);
    if (!reply) throw new Error(`${type.CLASS} did not come`);
    return reply;
  }

  get isEnabled() {
    return this.options.enabled?.() ?? true;
  }
  get loading() {
    return this.replay.loading;
  }
  /** Up to date: nothing has to be loaded. */
  get synced() {
    return this.replay.resolved;
  }

  async initialize(): Promise<void> {
    // The store counts as initialised while its first load still runs; whoever comes then waits for the data, too.
    if (this.initialized && !this.initializing) return;
    return (this.initializing ??= this.runInitialize());
  }

  private async runInitialize() {
    const { generation } = this;
    try {
      const disposes = [...(await this.onInitialize())];
      if (generation !== this.generation) return this.invokeDisposes(disposes);
      if (this.options.enabled) disposes.push(this.followFeature());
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
      logger.warn('The game starts without the data of a store', error);
    }
  }

  private followFeature() {
    return reaction(
      () => this.isEnabled,
      (open) => {
        if (!open) this.onFeatureDisabled();
        else if (this.options.eager) {
          this.syncData().catch((error: unknown) =>
            logger.warn('A newly opened feature did not load', error),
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

  async forceSyncData(): Promise<void> {
    if (!this.isEnabled) return;
    if (!this.options.eager) return this.replay.reset();
    const { generation } = this;
    return this.replay.forceResolve(() => this.runFetch(generation, true));
  }

  /** For events that wait for no answer. */
  reload() {
    if (!this.initialized) return;
    this.forceSyncData().catch((error: unknown) => logger.warn('A store did not load anew', error));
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
    this.knowsAll();
    runInAction(() => {
      this.clearDisposes();
      this.onDispose();
      this.forget();
      this.reloadFailed = false;
      this.initialized = false;
    });
    this.initializing = undefined;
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
