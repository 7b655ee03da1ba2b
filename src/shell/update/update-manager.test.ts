/*
 * Tests `UpdateManager` against a fake device and a fake server, two mutable objects that the
 * module mocks read on each call. A test sets their fields, runs a check and then looks at the
 * manager's flags and at `device.log`, which lists downloads, selections and reloads in order.
 * Before each test the fakes are reset, a new manager is created and the clock is faked, so time
 * passes only when a test advances it. `releaseHistoryStore` is shared by all tests.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { eventBus } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { logger } from '@/core/logger';
import { ROUTES } from '@/core/routes';
import { TokenStore } from '@/net/token-store';
import { ErrorCode, ReleaseType } from '@/proto-enums';
import { AppVersionResponse, type VersionPb } from './messages';
import { releaseHistoryStore } from './release-history-store';
import { UpdateManager } from './update-manager';

/**
 * `vi.mock` factories are moved above the imports, so the objects they use must be hoisted too.
 */
const device = vi.hoisted(() => ({
  native: true,
  installed: '1.1.3',
  bundles: [] as string[],
  stuck: false,
  offline: false,
  log: [] as string[],
}));
vi.mock('@/platform/native', () => ({
  // A getter, so that a test can switch `device.native` after the module has been loaded.
  get isNative() {
    return device.native;
  },
  platformName: 'android',
}));
vi.mock('@/platform/app', () => ({
  installedAppVersion: async () => (device.native ? device.installed : null),
}));
vi.mock('@/platform/live-update', () => ({
  LiveUpdate: {
    getDownloadedBundleIds: async () => device.bundles,
    getCurrentBundleId: async () => null,
    async remove(id: string) {
      if (device.stuck) throw new Error('in use');
      device.bundles = device.bundles.filter((bundle) => bundle !== id);
    },
    async download(id: string, url: string) {
      // Logged before the offline check, so failed attempts appear in the log as well.
      device.log.push(`download ${url}`);
      if (device.offline) throw new Error('offline');
      device.bundles = [...device.bundles, id];
    },
    selectBundle: async (id: string) => void device.log.push(`select ${id}`),
    reload: async () => void device.log.push('reload'),
  },
}));

const server = vi.hoisted(() => ({
  asset: {} as object,
  app: {} as object,
  requests: 0,
  offline: false,
  releases: [] as object[],
}));
vi.mock('./app-api', () => ({
  AppApi: {
    async version() {
      server.requests++;
      // The manager turns null into an error, which makes this the case of a failed check.
      return server.offline ? null : AppVersionResponse.create(server as never);
    },
    releaseHistory: async () => (server.offline ? null : { releases: server.releases, more: false }),
  },
}));

/**
 * Replaces both answers: without the second argument, the server no longer offers an app version.
 */
const offer = (asset: Partial<VersionPb>, app: Partial<VersionPb> = {}) =>
  Object.assign(server, { asset, app });
/**
 * Has both URLs, so the log reveals which bundle was chosen.
 */
const FORCED = { latest: '2.0.0', forced: true, url: 'https://cdn/part', fullUrl: 'https://cdn/full' };

/**
 * `openUpdatePage` waits until the location key isn't empty. Without this call, checks that open
 * the page would never end.
 */
const startRouter = () =>
  locationStore.update({ pathname: ROUTES.PAGE_LOGIN, search: '', hash: '', key: 'default' });

let manager: UpdateManager;
beforeEach(() => {
  vi.useFakeTimers();
  startRouter();
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  // Starts empty for each test, but outlives a second `UpdateManager` within the same test, as the
  // real storage outlives a page reload.
  const kept = new Map<string, string>();
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
  Object.assign(device, {
    native: true,
    installed: '1.1.3',
    bundles: [],
    stuck: false,
    offline: false,
    log: [],
  });
  // `releases` keeps its value, so tests that read the history set it themselves.
  Object.assign(server, { asset: {}, app: {}, requests: 0, offline: false });
  manager = new UpdateManager();
});
afterEach(() => vi.useRealTimers());

// Each row has a title, the changes to the device, and the bundles and log expected afterwards.
// The rows rely on 1.1.4 being newer than `BUILTIN_APP_VERSION` and 1.1.3 not being newer.
it.each<[string, Partial<typeof device>, bundles: string[], log: string[]]>([
  ['deletes downloaded bundles after an app update', { installed: '1.1.4' }, [], ['reload']],
  [
    'does not reload the app if the bundles cannot be deleted',
    { installed: '1.1.4', stuck: true },
    ['1', '2'],
    [],
  ],
  ['keeps downloaded bundles without an app update', {}, ['1', '2'], []],
])('the check of the app version %s', async (_, state, bundles, log) => {
  Object.assign(device, { bundles: ['1', '2'] }, state);
  await manager.checkAppVersion();
  expect([device.bundles, device.log]).toEqual([bundles, log]);
  expect(manager.app.version).toBe(device.installed);
});

it('does not restart the app while the token is being refreshed, because the new one would be lost', async () => {
  Object.assign(device, { installed: '1.1.4', bundles: ['1'] });
  const refresh = deferred<void>();
  provide(TokenStore, { untilRefreshed: () => refresh.promise } as TokenStore);
  const check = manager.checkAppVersion();
  // Gives the check time to get as far as it can. It must then be waiting for the token, with
  // nothing deleted yet.
  await vi.advanceTimersByTimeAsync(1000);
  expect([device.bundles, device.log]).toEqual([['1'], []]);
  refresh.resolve();
  await check;
  expect([device.bundles, device.log]).toEqual([[], ['reload']]);
});

it('still offers an update if the check of the app version ends after the first request', async () => {
  device.installed = '1.1.4';
  offer({}, { latest: '2.0.0' });
  await manager.fetchData({ navigate: false });
  // `fetchData` has already run this check. Running it anew would replace `app` with a fresh
  // `VersionInfo` and lose 2.0.0, which the next call, still within two seconds, would not request
  // again.
  await manager.checkAppVersion();
  await manager.fetchData({ navigate: false });
  expect(manager.attention).toBe(true);
});

// The installed version counts, not the built-in constant: with 1.1.4 installed, a latest version
// of 1.1.4 opens nothing, although it is newer than `BUILTIN_APP_VERSION`.
it.each([
  ['1.1.4', '1.1.4', false],
  ['1.1.2', '1.1.3', true],
])(
  'if app %s is installed and %s is the latest, the update page opens: %s',
  async (installed, latest, opens) => {
    device.installed = installed;
    offer({}, { latest });
    const opened = vi.fn();
    const stop = eventBus.on('navigateTo', opened);
    await manager.fetchData();
    expect(opened).toHaveBeenCalledTimes(Number(opens));
    stop();
  },
);

it('opens the update page as soon as the router has started', async () => {
  const opened = vi.fn();
  const stop = eventBus.on('navigateTo', opened);
  locationStore.key = '';
  offer({ latest: '1.2.0', url: 'https://cdn/part' });
  // Not awaited, because the call can't end before `startRouter` sets the key below.
  const check = manager.fetchData();
  await vi.advanceTimersByTimeAsync(1000);
  expect(opened).not.toHaveBeenCalled();
  startRouter();
  await check;
  expect(opened).toHaveBeenCalledTimes(1);
  stop();
});

it('sends at most one request in two seconds, unless forced', async () => {
  const fetchVersions = (force = false) => manager.fetchData({ force, navigate: false });
  await Promise.all([fetchVersions(), fetchVersions()]);
  vi.advanceTimersByTime(1000);
  await fetchVersions();
  // The two simultaneous calls share one request, and the call after one second reuses its result.
  expect(server.requests).toBe(1);
  await fetchVersions(true);
  vi.advanceTimersByTime(3000);
  await fetchVersions();
  // The forced call was the second request. Three seconds later its result is too old, so the last
  // call sends the third.
  expect(server.requests).toBe(3);
});

it('opens the update page once for each available update', async () => {
  const opened: string[] = [];
  const stop = eventBus.on('navigateTo', (target) => void opened.push(target));
  const check = async (asset: Partial<VersionPb>) => {
    offer(asset);
    await manager.fetchData({ force: true });
  };
  // A version without a URL can't be installed. It needs no attention and doesn't use up the one
  // automatic opening.
  await check({ latest: '1.2.0' });
  expect(manager.attention).toBe(false);
  await check({ latest: '1.2.0', url: 'https://cdn/part' });
  await check({ latest: '1.2.0', url: 'https://cdn/part' });
  expect(opened).toHaveLength(1);
  // With no update left, `fetchData` resets `autoNavigated`, so 1.3.0 can open the page again.
  await check({});
  await check({ latest: '1.3.0', fullUrl: 'https://cdn/full' });
  expect(opened).toHaveLength(2);
  stop();
});

it('reloads the release notes when a new release is available', async () => {
  const versions = async () => {
    await releaseHistoryStore.setType(ReleaseType.ASSET);
    return releaseHistoryStore.records.map(({ version }) => version);
  };
  server.releases = [{ id: '1', version: '1.1.25', createdAt: 1, communityPostId: '77' }];
  expect(await versions()).toEqual(['1.1.25']);
  expect(releaseHistoryStore.records[0]).toMatchObject({ communityPostId: '77' });
  server.releases = [{ id: '2', version: '1.1.26', createdAt: 2 }, ...server.releases];
  // Still the old list, since the store doesn't reload a page it already has.
  expect(await versions()).toEqual(['1.1.25']);
  // The change of `latest` alone makes `requestVersion` reset the store, even without a URL.
  offer({ latest: '1.1.26' });
  await manager.fetchData({ navigate: false });
  expect(await versions()).toEqual(['1.1.26', '1.1.25']);
});

it('loads the release notes again after an error', async () => {
  // Drops the list that an earlier test may have loaded into the shared store.
  releaseHistoryStore.reset();
  server.releases = [{ id: '1', version: '1.1.25', createdAt: 1 }];
  server.offline = true;
  await releaseHistoryStore.setType(ReleaseType.ASSET);
  // `setType` swallows the rejection, so the failure shows only in these getters.
  expect(releaseHistoryStore).toMatchObject({ failed: true, synced: false });
  server.offline = false;
  // The type is unchanged, so nothing is reset: the rejected first page itself is retried.
  await releaseHistoryStore.setType(ReleaseType.ASSET);
  expect(releaseHistoryStore).toMatchObject({ failed: false, synced: true });
  expect(releaseHistoryStore.records).toHaveLength(1);
});

describe('required updates', () => {
  it('installs a required update immediately', async () => {
    offer(FORCED);
    await manager.fetchData();
    // With both URLs on offer, the incremental bundle is taken.
    expect(device.log).toEqual(['download https://cdn/part', 'select 2.0.0', 'reload']);
    expect([manager.blocksAuth, manager.blockReconnect, manager.forceDialogOpen]).toEqual([true, true, true]);
  });

  it('tries to download a required update three times, then only when the user retries', async () => {
    const codes: ErrorCode[] = [];
    const stop = eventBus.on('error', (code) => void codes.push(code));
    const { forcedDownload } = manager;
    device.offline = true;
    offer(FORCED);
    await manager.fetchData();
    // The first failure leads to a wait of 3 seconds, the second to one of 5, and the third ends
    // the automatic attempts.
    expect(forcedDownload.countdown).toBe(3);
    await vi.advanceTimersByTimeAsync(3000);
    expect(forcedDownload.countdown).toBe(5);
    await vi.advanceTimersByTimeAsync(5000);
    // A timer count of 0 proves that no further attempt is scheduled.
    expect([forcedDownload.countdown, forcedDownload.failed, vi.getTimerCount()]).toEqual([0, true, 0]);
    expect(codes).toEqual(Array(3).fill(ErrorCode.APP_UPDATE_FAILED_TO_DOWNLOAD));

    device.offline = false;
    await forcedDownload.retry();
    expect(device.log.at(-1)).toBe('reload');
    stop();
  });

  it('reloads the web page only once for each required version', async () => {
    device.native = false;
    offer(FORCED);
    await manager.fetchData();
    // The page has reloaded, but is still the old version.
    manager = new UpdateManager();
    await manager.fetchData();
    // A forced check can't reuse the last result, so the update begins once more and still must
    // not reload.
    await manager.fetchData({ force: true });
    expect(device.log).toEqual(['reload']);
    expect([manager.forceDialogOpen, manager.forcedDownload.failed]).toEqual([true, true]);
    // A retry by the user is exempt from the limit of one reload.
    await manager.forcedDownload.retry();
    expect(device.log).toEqual(['reload', 'reload']);
  });

  it('does not download a required version of the native app, because only the app store can install it', async () => {
    offer({}, { latest: '2.0.0', forced: true });
    await manager.fetchData();
    // `begin` runs here too, but without a forced bundle it neither downloads nor reports a
    // failure.
    expect([device.log, manager.forceDialogOpen, manager.forcedDownload.failed]).toEqual([[], true, false]);
  });

  it('blocks the game if an update is required, even if the version check fails', async () => {
    server.offline = true;
    await manager.handleRequiresUpdate();
    // The game is blocked before the request is sent, so a failed check can't let the player
    // through.
    expect([manager.forceDialogOpen, manager.forceVersionCheckFailed]).toEqual([true, true]);
    server.offline = false;
    // This answer forces nothing, yet the dialog stays: `fetchData` returns at `forceDialogOpen`
    // before it reaches `clearForceUpdate`.
    await manager.handleRequiresUpdate();
    expect([manager.forceDialogOpen, manager.blockReconnect, manager.forceVersionCheckFailed]).toEqual([
      true,
      true,
      false,
    ]);
  });
});

it('downloads the full bundle if the user has chosen it', async () => {
  // If it were forced, `fetchData` would already download the incremental bundle.
  offer({ ...FORCED, forced: false });
  await manager.fetchData({ navigate: false });
  await manager.updateVersion(manager.asset, true);
  expect(device.log[0]).toBe('download https://cdn/full');
});

it('does not start a second download while one is running, even if a newer version appears', async () => {
  const { asset } = manager;
  asset.update({ latest: '2.0.0', url: 'https://cdn/2.0.0' });
  // Not awaited, so that the second call meets a running download.
  const first = manager.updateVersion(asset);
  asset.update({ latest: '2.0.1', url: 'https://cdn/2.0.1' });
  await Promise.all([first, manager.updateVersion(asset)]);
  // The set ignores repeated entries, as both calls may apply the same bundle. What matters is
  // that 2.0.1 never appears.
  expect([...new Set(device.log)]).toEqual(['download https://cdn/2.0.0', 'select 2.0.0', 'reload']);
});
