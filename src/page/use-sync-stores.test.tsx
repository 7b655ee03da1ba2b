// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { setStoresReady } from '@/core/store-tiers';
import { ConnectionManager } from '@/net/connection-manager';
import { useSyncStores } from './use-sync-stores';

vi.spyOn(logger, 'warn').mockImplementation(() => {});
// Tells React that this environment supports `act`; otherwise it logs warnings about it.
(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;

/**
 * `connected` must be observable here, because the test changes it while the page is mounted and
 * expects the page to react.
 */
class Connection {
  connected = true;
  constructor() {
    makeFieldsObservable(this, 'connected');
  }
}
class Store extends FeatureModule {
  /**
   * A field of the instance, so each store counts its own calls and can fail independently of the
   * others.
   */
  load = vi.fn(async () => {});
  constructor() {
    super({ eager: true });
  }
  protected override onFetchData() {
    return this.load();
  }
}

test('loads the other stores if one fails, and retries on the next visit', async () => {
  const connection = provide(ConnectionManager, new Connection() as unknown as ConnectionManager);
  const [broken, sound] = [new Store(), new Store()];
  const calls = () => [broken, sound].map(({ load }) => load.mock.calls.length);
  // Fails on every call, so each further attempt shows up in the call count.
  broken.load.mockRejectedValue(new Error('no'));
  const Page = observer(function Page() {
    useSyncStores([broken, sound]);
    return null;
  });
  // Each visit creates a new root, so the page starts with fresh hook state while the stores live
  // on. The returned function leaves the page.
  const visit = async () => {
    const root = createRoot(document.createElement('div'));
    await act(async () => root.render(<Page />));
    return () => act(async () => root.unmount());
  };
  const leave = await visit();
  expect(calls()).toEqual([1, 1]);
  // Losing and regaining the connection are separate `act` calls so that the page renders both
  // states. In a single one, React could batch them and the page would see no change.
  await act(async () => runInAction(() => Object.assign(connection, { connected: false })));
  await act(async () => runInAction(() => Object.assign(connection, { connected: true })));
  // Reconnecting loads only the broken store again. The other one has its data and stays at one
  // call, on the next visit as well.
  expect(calls()).toEqual([2, 1]);
  await leave();
  await visit();
  expect(calls()).toEqual([3, 1]);
});

test('loads failed stores again as soon as the game has started', async () => {
  provide(ConnectionManager, new Connection() as unknown as ConnectionManager);
  const store = new Store();
  // Rejects only the first call. Later calls fall back to the default mock, which succeeds.
  store.load.mockRejectedValueOnce(new Error('not started'));
  const Page = observer(function Page() {
    useSyncStores([store]);
    return null;
  });
  const root = createRoot(document.createElement('div'));
  await act(async () => root.render(<Page />));
  expect(store.synced).toBe(false);
  await act(async () => setStoresReady(true));
  expect(store.synced).toBe(true);
  await act(async () => root.unmount());
  // The flag isn't tied to a page or store, so it's reset for the following tests, after
  // unmounting so that this page doesn't react.
  await act(async () => setStoresReady(false));
});

test('reloads outdated stores even if another store fails', async () => {
  provide(ConnectionManager, new Connection() as unknown as ConnectionManager);
  const [broken, followed] = [new Store(), new Store()];
  broken.load.mockRejectedValue(new Error('no'));
  // A reset during the first load makes its response outdated.
  followed.load.mockImplementationOnce(async () => followed.replay.reset());
  const Page = observer(function Page() {
    useSyncStores([broken, followed]);
    return null;
  });
  const root = createRoot(document.createElement('div'));
  await act(async () => root.render(<Page />));
  // The first load resets the store while it runs, so its own response no longer counts and a
  // second load follows, although `broken` keeps failing.
  expect([followed.load.mock.calls.length, followed.synced]).toEqual([2, true]);
  // A reset after a finished load also makes the mounted page fetch again, which is the third
  // call.
  await act(async () => followed.replay.reset());
  expect([followed.load.mock.calls.length, followed.synced]).toEqual([3, true]);
  await act(async () => root.unmount());
});

test('loads another store of a page while the previous one is still loading', async () => {
  provide(ConnectionManager, new Connection() as unknown as ConnectionManager);
  const [slow, next] = [new Store(), new Store()];
  // This promise never settles, so the first store stays in its loading state for the whole test.
  slow.load.mockReturnValue(new Promise(() => {}));
  const Page = observer(function Page({ store }: { store: Store }) {
    useSyncStores([store]);
    return null;
  });
  const root = createRoot(document.createElement('div'));
  await act(async () => root.render(<Page store={slow} />));
  // Rendering into the same root keeps the component and its hook state and changes only the
  // store. The pending load of `slow` must not hold back `next`.
  await act(async () => root.render(<Page store={next} />));
  expect(next.synced).toBe(true);
  await act(async () => root.unmount());
});
