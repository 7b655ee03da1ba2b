import { reaction, runInAction } from 'mobx';
import { logger } from './logger';
import { observed } from './observed';
import { Replay } from './replay';
import { ensureModulesInitialized } from './store-tiers';

export type Disposer = () => void;
export type MaybeDisposer = Disposer | void | null | undefined;

interface FeatureModuleOptions {
  /** Load as soon as the store is initialised and again on every re-synchronisation. */
  eager: boolean;
  /** Whether the store's feature is open to the player; always, when absent. */
  enabled?: () => boolean;
}

/**
 * The base of every feature store: initialise once, load once, reload on demand, dispose at sign-out.
 * The generation number takes the place of cancelling: work that a dispose has overtaken does nothing.
 *
 * A store's own loader decides what a failure does to its fields. On a forced reload it keeps what it holds.
 */
export abstract class FeatureModule {
  initialized = false;
  readonly replay = new Replay<void>();
  /** The last reload failed, so the next re-synchronisation tries again although nothing is loaded. */
  reloadFailed = false;
  private disposes: MaybeDisposer[] = [];
  private generation = 0;
  private initializing?: Promise<void>;

  constructor(readonly options: FeatureModuleOptions) {
    observed(this, 'initialized');
  }

  /** Subscribes to pushes and events and returns the disposers of what it subscribed to. */
  protected onInitialize(): MaybeDisposer[] | Promise<MaybeDisposer[]> {
    return [];
  }
  protected onFetchData(_force: boolean): void | Promise<void> {}
  protected onDispose(): void {}
  protected onFeatureDisabled(): void {
    this.replay.reset();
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
    if (this.initialized) return;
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
      if (generation === this.generation && this.options.eager && this.isEnabled) await this.syncData();
    } finally {
      if (generation === this.generation) this.initializing = undefined;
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
    return this.replay.resolve(() => this.load(generation, false));
  }

  async forceSyncData(): Promise<void> {
    if (!this.isEnabled) return;
    if (!this.options.eager) return this.replay.reset();
    const { generation } = this;
    return this.replay.forceResolve(() => this.load(generation, true));
  }

  private async load(generation: number, force: boolean) {
    if (generation !== this.generation) return;
    this.reloadFailed = false;
    try {
      await this.onFetchData(force);
    } catch (error) {
      this.reloadFailed = generation === this.generation;
      throw error;
    }
  }

  dispose() {
    this.generation++;
    runInAction(() => {
      this.clearDisposes();
      this.onDispose();
      this.replay.reset();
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
