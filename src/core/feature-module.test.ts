/*
 * Takes a store through its life cycle by means of a small subclass: start, first load, reload,
 * locking and disposal. Its requests go to a fake client that answers with the shared `response`,
 * so a test chooses how a load ends: an object succeeds, null makes `sendRequest` throw, and a
 * promise keeps the load pending until it settles. The spies `start` and `fetched` record
 * initializations and loads.
 */
import { observable, runInAction } from 'mobx';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { CmdResultPb, CmdResultsPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import { deferred } from './deferred';
import { eventBus } from './event-bus';
import { FeatureModule, type MaybeDisposer } from './feature-module';
import { makeFieldsObservable } from './observable-fields';
import { registerRequestClient } from './requests';
import { registerStoreStarter } from './store-tiers';

const Rows = { CLASS: 'Rows' } as RecordClass;
let response: object | null;
registerRequestClient(async () => response as never);
beforeEach(() => (response = {}));

class Store extends FeatureModule {
  rows: number[] = [];
  fetched = vi.fn<(force: boolean) => void>();
  start = vi.fn<() => MaybeDisposer[] | Promise<MaybeDisposer[]>>(() => []);

  constructor(options: ConstructorParameters<typeof FeatureModule>[0] = { eager: true }) {
    super(options);
    // Has to run here, not in the base constructor: the field `rows` is created only after `super`
    // returns.
    makeFieldsObservable(this, 'rows');
  }
  get count() {
    return this.rows.length;
  }
  protected override onInitialize() {
    return this.start();
  }
  protected override async onFetchData(force: boolean) {
    // Recorded before the request, so that failed loads count, too.
    this.fetched(force);
    await this.sendRequest({}, Rows);
  }
}

describe('FeatureModule', () => {
  it('initializes and loads once for concurrent callers', async () => {
    const store = new Store();
    await Promise.all([store.initialize(), store.initialize()]);
    // By now `initializing` is cleared and `initialized` is true, so this call returns at once.
    // The two above shared one promise.
    await store.initialize();
    expect(store.start).toHaveBeenCalledTimes(1);
    expect(store.fetched.mock.calls).toEqual([[false]]);
    expect(store.synced).toBe(true);
  });

  it('lets callers during the first load wait for the data', async () => {
    const store = new Store();
    const arrival = deferred<object>();
    response = arrival.promise;
    const first = store.initialize();
    // `initialized` is already true at this point, so the second call has to join the pending
    // promise instead of returning early.
    await vi.waitFor(() => expect(store.loading).toBe(true));
    const second = store.initialize().then(() => store.synced);
    arrival.resolve({});
    expect(await second).toBe(true);
    await first;
  });

  it('unsubscribes if it is disposed during initialization', async () => {
    const store = new Store();
    const starting = deferred<MaybeDisposer[]>();
    const unsubscribe = vi.fn();
    store.start.mockReturnValueOnce(starting.promise);
    const done = store.initialize();
    // `onInitialize` is still pending. Because `dispose` raises `generation`, `runInitialize`
    // later calls the late disposers itself instead of storing them.
    store.dispose();
    starting.resolve([unsubscribe]);
    await done;
    expect(unsubscribe).toHaveBeenCalledTimes(1);
    expect([store.initialized, store.fetched.mock.calls.length]).toEqual([false, 0]);
  });

  it('loads when its feature is unlocked and clears its data when it is locked', async () => {
    const open = observable.box(false);
    const store = new Store({ eager: true, enabled: () => open.get() });
    // While the feature is locked, the store only starts to watch `isEnabled` and skips the first
    // load.
    await store.initialize();
    expect(store.fetched).not.toHaveBeenCalled();
    runInAction(() => open.set(true));
    await vi.waitFor(() => expect(store.synced).toBe(true));
    runInAction(() => open.set(false));
    // No wait is needed: the reaction runs as the action ends, and `invalidate` clears both flags
    // synchronously.
    expect([store.synced, store.loaded]).toEqual([false, false]);
  });

  it('reloads a lazy store on its next use and keeps showing the old data until then', async () => {
    registerStoreStarter(() => Promise.resolve(true));
    const store = new Store({ eager: false });
    await store.syncData();
    // For a lazy store, this only resets `replay`: `synced` becomes false, `loaded` stays true and
    // nothing is fetched.
    await store.forceSyncData();
    expect([store.fetched.mock.calls.length, store.synced, store.loaded]).toEqual([1, false, true]);
    await store.syncData();
    expect(store.fetched.mock.calls).toEqual([[false], [false]]);
  });

  it('keeps the retry button on a page during a synchronization if a lazy store has failed to load', async () => {
    const store = new Store({ eager: false });
    response = null;
    await expect(store.syncData()).rejects.toThrow('No Rows received');
    // Doesn't reject, because a lazy store requests nothing here. It leaves a rejected `replay`
    // untouched.
    await store.forceSyncData();
    expect(store.replay.rejected).toBe(true);
  });

  it.each([
    ['starts if it is optional', true, 'fulfilled'],
    ['does not start if it is required', undefined, 'rejected'],
  ])('a store whose first load fails %s', async (_, optional, outcome) => {
    response = null;
    const store = new Store({ eager: true, optional });
    const [start] = await Promise.allSettled([store.initialize()]);
    expect([start.status, store.synced, store.reloadFailed]).toEqual([outcome, false, true]);
  });

  it('keeps its data during a reload and sets `reloadFailed` until a reload succeeds', async () => {
    const store = new Store();
    const state = () => [store.loaded, store.synced, store.reloadFailed];
    await store.initialize();
    response = null;
    // Not awaited, so that the next check sees the running reload: `runFetch` touches `loaded`
    // only after a success.
    const reload = store.forceSyncData();
    expect(state()).toEqual([true, false, false]);
    await expect(reload).rejects.toThrow('No Rows received');
    expect(state()).toEqual([true, false, true]);
    response = {};
    await store.forceSyncData();
    expect(state()).toEqual([true, true, false]);
    store.dispose();
    expect(state()).toEqual([false, false, false]);
  });

  it('finishes slow reloads although there are changes all the time', async () => {
    vi.useFakeTimers();
    const store = new Store();
    await store.initialize();
    response = new Promise((done) => setTimeout(() => done({}), 2500));
    // Load 1 was `initialize`. Load 2 starts at 0 ms and ends at 2500. The interval skips its tick
    // at 2000 because the store is still loading, and its tick at 4000 starts load 3 for the
    // changes noted meanwhile.
    for (let ms = 0; ms < 2600; ms += 100) {
      store.reloadAfterChange();
      await vi.advanceTimersByTimeAsync(100);
    }
    const { synced } = store;
    await vi.advanceTimersByTimeAsync(2000);
    vi.useRealTimers();
    expect([synced, store.synced, store.fetched.mock.calls.length]).toEqual([true, true, 3]);
  });

  it('does not reload if other results arrive while it still applies earlier ones', async () => {
    class MapStore extends Store {
      protected override onInitialize() {
        return [this.onResults(async ([result]) => result === step && (await arrival.promise))];
      }
    }
    const [step, chat] = [CmdResultPb.create({}), CmdResultPb.create({})];
    const arrival = deferred<void>();
    const store = new MapStore();
    await store.initialize();
    // Not awaited, because the handler blocks on `arrival`. `isLate` is determined before that, so
    // the newer `chat` raises `appliedUntil` without making `step` late.
    const walk = eventBus.emit('cmds', CmdResultsPb.create({ results: [step] }), 'none');
    await eventBus.emit('cmds', CmdResultsPb.create({ results: [chat] }), 'none');
    arrival.resolve();
    await walk;
    expect(store.fetched).toHaveBeenCalledTimes(1);
  });

  it('loads nothing after sign-out', async () => {
    const store = new Store();
    await store.initialize();
    store.dispose();
    // `dispose` has reset `initialized`, so this returns before any request.
    store.reload();
    expect(store.fetched).toHaveBeenCalledTimes(1);
  });
});
