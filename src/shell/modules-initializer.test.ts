import { beforeEach, describe, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { change, registerRequestClient, save } from '@/core/requests';
import { ensureModulesInitialized, registerStore, type StoreName } from '@/core/store-tiers';
import { dialogManager } from '@/kit/dialog-manager';
import { ConnectionManager } from '@/net/connection-manager';
import { NetError } from '@/net/net-error';
import type { RecordClass } from '@/net/record';
import { ErrorCode } from '@/proto-enums';
import { ModulesInitializer } from './modules-initializer';

/** When the stores of the features are there. */
const game = vi.hoisted(() => ({ fetched: Promise.resolve() }));
vi.mock('./start/load-game', () => ({ fetchGame: () => game.fetched }));

/** One store a tier and two more in the second. */
const NAMES = [
  'playerStore',
  'itemStore',
  'gearStore',
  'heroStore',
  'lineupStore',
  'mailStore',
  'vipStore',
] as const;
const BACKWARDS = [
  'vipStore',
  'mailStore',
  'lineupStore',
  'itemStore',
  'gearStore',
  'heroStore',
  'playerStore',
];

let log: string[] = [];
/** What a store's load does instead of succeeding. */
let loads: Partial<Record<StoreName, () => Promise<void>>> = {};
let initializer: ModulesInitializer;

class TestStore extends FeatureModule {
  constructor(private readonly name: StoreName) {
    super({ eager: true });
  }
  protected override async onFetchData(force: boolean) {
    await loads[this.name]?.();
    log.push(`${force ? 'reload' : 'load'} ${this.name}`);
  }
  protected override onDispose() {
    log.push(`dispose ${this.name}`);
  }
}

const stores = Object.fromEntries(NAMES.map((name) => [name, registerStore(name, new TestStore(name))]));

beforeEach(() => {
  for (const store of Object.values(stores)) store.dispose();
  log = [];
  loads = {};
  initializer = provide(ModulesInitializer, new ModulesInitializer());
  vi.spyOn(logger, 'error').mockImplementation(() => {});
});

test('a store that fails undoes the whole start, and the next start works', async () => {
  loads.heroStore = () => Promise.reject(new Error('no heroes'));
  await expect(initializer.initialize()).rejects.toThrow('no heroes');
  // The rest of its tier has settled, no later tier has begun, and the last tier goes first.
  expect(log).toEqual([
    'load playerStore',
    'load itemStore',
    'load gearStore',
    ...BACKWARDS.map((name) => `dispose ${name}`),
  ]);
  expect(initializer.isInitialized).toBe(false);

  loads = {};
  expect(await ensureModulesInitialized()).toBe(true);
  expect(stores.vipStore!.synced).toBe(true);
});

test('a store that never settles fails the start after 15 seconds', async () => {
  vi.useFakeTimers();
  loads.playerStore = () => new Promise(() => {});
  const start = expect(initializer.initialize()).rejects.toThrow('timeout');
  await vi.advanceTimersByTimeAsync(15_000);
  await start;
  vi.useRealTimers();
});

test('a start that a sign-out has overtaken leaves the stores of the next session alone', async () => {
  const slow = deferred<void>();
  loads.lineupStore = () => slow.promise;
  const first = initializer.initialize();
  await vi.waitFor(() => expect(stores.lineupStore!.loading).toBe(true));
  initializer.dispose();
  loads = {};
  await initializer.initialize();
  slow.reject(new Error('too late'));
  await first;
  expect(initializer.isInitialized).toBe(true);
  expect(stores.mailStore!.initialized).toBe(true);
});

test('a re-synchronisation reloads what is loaded and what failed the last time', async () => {
  await initializer.initialize();
  log = [];
  loads.mailStore = () => Promise.reject(new Error('no mail'));
  await initializer.synchronize();
  expect(stores.mailStore!.synced).toBe(false);
  expect(log).toEqual(NAMES.filter((name) => name !== 'mailStore').map((name) => `reload ${name}`));
  loads = {};
  // A new initializer has no pause to keep.
  await new ModulesInitializer().synchronize();
  expect(log).toContain('reload mailStore');
});

test.each([
  ['one more run', true, 2],
  ['no run while there is no connection', false, 1],
])('what is asked for within ten seconds of a run is served by %s', async (_, connected, runs) => {
  vi.useFakeTimers();
  provide(ConnectionManager, { connected } as ConnectionManager);
  await initializer.initialize();
  log = [];
  const reloads = () => log.filter((line) => line === 'reload itemStore').length;
  await initializer.synchronize();
  const asked = [initializer.synchronize(), initializer.synchronize()];
  await vi.advanceTimersByTimeAsync(9_999);
  expect(reloads()).toBe(1);
  await vi.advanceTimersByTimeAsync(1);
  await Promise.all(asked);
  expect(reloads()).toBe(runs);
  vi.useRealTimers();
});

describe('a change', () => {
  /** Begins a change that is refused, or whose answer does not come. */
  const begin = (code: keyof typeof ErrorCode, answered: boolean, order = change) => {
    registerRequestClient(async (_request, _type, options) => {
      options!.onFailure!(new NetError(code), answered);
      return null;
    });
    return order({}, { CLASS: 'Reply' } as RecordClass);
  };
  beforeEach(async () => {
    provide(ConnectionManager, { connected: true } as ConnectionManager);
    await initializer.initialize();
  });

  test.each([
    ['TREASURE_BOSS_EXISTS', 1],
    ['TOWER_TIMES_INSUFFICIENT', 1],
    ['GUILD_NAME_EXISTS', 0],
    ['PLAYER_GOLD_INSUFFICIENT', 1],
    ['ACCOUNT_REWARD_CLAIMED', 1],
    ['COMMUNITY_BUG_INVALID_STATUS', 1],
    ['COMMUNITY_POST_LOCKED', 0],
  ] as const)('that is refused with %s loads the stores %i times', async (code, times) => {
    expect(await begin(code, true)).toBe(false);
    expect(initializer.begun).toBe(times);
  });

  test.each([
    ['lost', 'the next connection has loaded everything', 'ALREADY_CLOSED', 1],
    ['late', 'everything has loaded twice', 'REQUEST_TIMEOUT', 2],
    ['lost', 'the session ends', 'ALREADY_CLOSED', 0],
  ] as const)('whose answer is %s waits until %s', async (_, __, code, loads) => {
    for (const key of ['under', 'asking']) dialogManager.open(() => null, key);
    const over = vi.fn();
    const changed = begin(code, false).then(over);
    dialogManager.open(() => null, 'later');
    for (let i = 0; i < loads; i++) {
      await new Promise((done) => setTimeout(done));
      expect(over).not.toHaveBeenCalled();
      await initializer.synchronizeNow();
    }
    if (!loads) initializer.dispose();
    await changed;
    const open = dialogManager.dialogs.filter(({ dismissed }) => !dismissed).map(({ groupKey }) => groupKey);
    expect(open).toEqual(['under', 'later']);
  });

  test('that costs nothing when it is repeated waits for one load only, and its dialog stays', async () => {
    dialogManager.dismissAll();
    dialogManager.open(() => null, 'asking');
    const over = vi.fn();
    void begin('REQUEST_TIMEOUT', false, save).then(over);
    for (let loads = 0; loads < 2; loads++) {
      await new Promise((done) => setTimeout(done));
      expect(over).toHaveBeenCalledTimes(loads);
      await initializer.synchronizeNow();
    }
    expect(dialogManager.top?.groupKey).toBe('asking');
  });
});

test('a page that asks early waits for the stores of all features', async () => {
  const fetched = deferred<void>();
  game.fetched = fetched.promise;
  log = [];
  const started = ensureModulesInitialized();
  await new Promise((done) => setTimeout(done));
  expect(log).toEqual([]);
  fetched.resolve();
  expect(await started).toBe(true);
  expect(log).toHaveLength(NAMES.length);
});
