/*
 * Runs the real `ModulesInitializer` and store registry with small fake stores that write each
 * load, reload and disposal to `log`. The tests make single stores fail or hang through `onLoad`,
 * then compare the log or the state of the stores. The stores are registered once and shared by
 * all tests, so `beforeEach` must return them to their unloaded state.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { ensureModulesInitialized, registerStore, type StoreName } from '@/core/store-tiers';
import { ConnectionManager } from '@/net/connection-manager';
import { ModulesInitializer } from './modules-initializer';

/** `fetched` resolves when the code of the features has loaded. */
const game = vi.hoisted(() => ({ fetched: Promise.resolve() }));
// Reads `game.fetched` on each call, so a test can replace the promise later.
vi.mock('./start/load-game', () => ({ loadGameCode: () => game.fetched }));

/** The stores in one line start together, after those in the lines above. */
const TIERS = [
  ['playerStore'],
  ['itemStore', 'gearStore', 'heroStore'],
  ['lineupStore'],
  ['mailStore'],
  ['vipStore'],
] as const;
const NAMES = TIERS.flat();
/**
 * Only the tiers are reversed. Within a tier the order stays the same, so `itemStore` still comes
 * before `gearStore`.
 */
const DISPOSE_ORDER = TIERS.toReversed().flat();

let log: string[] = [];
/**
 * What a store does before its load is logged. Stores without an entry load at once.
 */
let onLoad: Partial<Record<StoreName, () => Promise<void>>> = {};
let initializer: ModulesInitializer;

class TestStore extends FeatureModule {
  constructor(private readonly name: StoreName) {
    super({ eager: true });
  }
  /**
   * If the entry in `onLoad` rejects, the line below it isn't reached, so failed loads don't
   * appear in the log.
   */
  protected override async onFetchData(force: boolean) {
    await onLoad[this.name]?.();
    log.push(`${force ? 'reload' : 'load'} ${this.name}`);
  }
  protected override onDispose() {
    log.push(`dispose ${this.name}`);
  }
}

const stores = Object.fromEntries(NAMES.map((name) => [name, registerStore(name, new TestStore(name))]));

// Dispose before clearing the log, because disposal writes to it as well.
beforeEach(() => {
  for (const store of Object.values(stores)) store.dispose();
  log = [];
  onLoad = {};
  initializer = provide(ModulesInitializer, new ModulesInitializer());
  vi.spyOn(logger, 'error').mockImplementation(() => {});
});

test('if one store fails to start, all are disposed and can start again', async () => {
  onLoad.heroStore = () => Promise.reject(new Error('no heroes'));
  await expect(initializer.initialize()).rejects.toThrow('no heroes');
  // `gearStore` is logged although `heroStore` in the same tier fails, because the whole tier
  // settles first. Later tiers never load, but their stores are disposed too.
  expect(log).toEqual([
    'load playerStore',
    'load itemStore',
    'load gearStore',
    ...DISPOSE_ORDER.map((name) => `dispose ${name}`),
  ]);
  expect(initializer.isInitialized).toBe(false);

  onLoad = {};
  // The failed start must not be remembered, or this call would fail again.
  expect(await ensureModulesInitialized()).toBe(true);
  expect(stores.vipStore!.synced).toBe(true);
});

test('the start fails if a store does not load within 15 seconds', async () => {
  vi.useFakeTimers();
  onLoad.playerStore = () => new Promise(() => {});
  // Attach the expectation before the clock moves, so that the rejection is already handled when
  // it occurs.
  const start = expect(initializer.initialize()).rejects.toThrow('timeout');
  await vi.advanceTimersByTimeAsync(15_000);
  await start;
  vi.useRealTimers();
});

test('a start that is interrupted by a sign-out does not affect the next session', async () => {
  const slow = deferred<void>();
  onLoad.lineupStore = () => slow.promise;
  const first = initializer.initialize();
  // Interrupt the start in the middle: the first two tiers have loaded and the third is waiting.
  await vi.waitFor(() => expect(stores.lineupStore!.loading).toBe(true));
  initializer.dispose();
  onLoad = {};
  await initializer.initialize();
  slow.reject(new Error('too late'));
  // The old start resolves despite the late rejection, because its generation is outdated. It must
  // not dispose the stores of the new session either.
  await first;
  expect(initializer.isInitialized).toBe(true);
  expect(stores.mailStore!.initialized).toBe(true);
});

test('a synchronization reloads all loaded stores and those that failed the last time', async () => {
  await initializer.initialize();
  log = [];
  onLoad.mailStore = () => Promise.reject(new Error('no mail'));
  await initializer.synchronize();
  expect(stores.mailStore!.synced).toBe(false);
  expect(log).toEqual(NAMES.filter((name) => name !== 'mailStore').map((name) => `reload ${name}`));
  // `mailStore` is no longer synced now, so only its failed reload makes it due again.
  onLoad = {};
  // Use a new initializer, because the first one would wait before its next synchronization.
  await new ModulesInitializer().synchronize();
  expect(log).toContain('reload mailStore');
});

test('a store whose reload fails is loaded once more', async () => {
  // Without a connection, the synchronization would end before it retries the failed stores.
  provide(ConnectionManager, { connected: true } as ConnectionManager);
  await initializer.initialize();
  // Rejects the reload once. The second attempt uses the default function and succeeds.
  onLoad.mailStore = vi.fn(async () => {}).mockRejectedValueOnce(new Error('lost response'));
  await initializer.synchronize();
  await vi.waitFor(() => expect(stores.mailStore!.synced).toBe(true));
});

// The last column is the total number of reloads, including the first one. Both extra calls share
// one waiting synchronization, so the total is 1 + 1 = 2, not 3.
test.each([
  ['one more synchronization', true, 2],
  ['no other synchronization if the connection is lost', false, 1],
])('calls within ten seconds after a synchronization cause %s', async (_, connected, runs) => {
  vi.useFakeTimers();
  provide(ConnectionManager, { connected } as ConnectionManager);
  await initializer.initialize();
  log = [];
  const reloads = () => log.filter((line) => line === 'reload itemStore').length;
  await initializer.synchronize();
  const calls = [initializer.synchronize(), initializer.synchronize()];
  // The pause lasts 10,000 ms, so one millisecond earlier nothing more may have been reloaded.
  await vi.advanceTimersByTimeAsync(9_999);
  expect(reloads()).toBe(1);
  await vi.advanceTimersByTimeAsync(1);
  await Promise.all(calls);
  expect(reloads()).toBe(runs);
  vi.useRealTimers();
});

test('a page that needs the stores early waits until all features have loaded', async () => {
  const fetched = deferred<void>();
  game.fetched = fetched.promise;
  log = [];
  const started = ensureModulesInitialized();
  // A timer runs after all pending promise callbacks, so a store that started too early would be
  // in the log by now.
  await new Promise((done) => setTimeout(done));
  expect(log).toEqual([]);
  fetched.resolve();
  expect(await started).toBe(true);
  expect(log).toHaveLength(NAMES.length);
});
