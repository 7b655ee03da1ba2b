// @vitest-environment jsdom
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { DawnBoxDataRequest } from '@/adventure/pinned-tiles/messages';
import { pinnedTileStore } from '@/adventure/pinned-tiles/pinned-tile-store';
import { QuestDataRequest } from '@/adventure/quest/messages';
import { storyQuestStore } from '@/adventure/quest/story-quest-store';
import { CondValuesRequest } from '@/alias/conditions';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import type { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { storeTiers } from '@/core/store-tiers';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { loadTranslation, resolveLanguage } from '@/i18n-shared';
import { GameSocket } from '@/net/rsocket';
import { PlayerDataRequest } from '@/player/messages';
import { PlayerLevelConfig } from '@/player/tables/player-level';
import { ErrorCode } from '@/proto-enums';
import { ModulesInitializer } from '@/shell/modules-initializer';
import { heroes } from './rules/owned';
import { enterAsNewPlayer } from './test-client';
import { testServer } from './testing';
import { injectedFaults } from './wire/faults';

let host: string;
let modules: ModulesInitializer;

// One server is shared by all tests. The features are imported dynamically because a static import
// would run before the translation is loaded.
beforeAll(async () => {
  await loadTranslation(resolveLanguage('en-US'));
  await import('@/features');
  ({ host } = await testServer());
});

// Each test gets its own initializer in the container, so `initialize` starts from the beginning.
// Logged errors are silenced, since several tests provoke failures on purpose.
beforeEach(() => {
  modules = provide(ModulesInitializer, new ModulesInitializer());
  vi.spyOn(logger, 'error').mockImplementation(() => {});
});
// Disposing ends what the test has started before the next one provides a new initializer.
// Restoring the mocks also removes spies on `GameSocket.prototype`, which would otherwise affect
// later tests.
afterEach(() => {
  modules.dispose();
  vi.restoreAllMocks();
});

/**
 * Returns names instead of a count, so that a failed comparison with an empty list shows which
 * stores are the problem.
 */
const storeNames = (matches: (store: FeatureModule) => boolean) =>
  (storeTiers().flat() as FeatureModule[]).filter(matches).map((store) => store.constructor.name);

test.each([1, 60])('every store starts for a player of level %i', async (level) => {
  const { client, player } = await enterAsNewPlayer(host);
  // Level and experience are set together, because a level 60 player with the experience of a
  // beginner would be inconsistent.
  Object.assign(player.profile, { level, exp: new PlayerLevelConfig().cfg(level).totalExp });
  await modules.initialize();
  expect(storeNames(({ initialized }) => !initialized)).toEqual([]);
  client.disconnect();
});

test('if one request fails, the start is undone, and the next start succeeds', async () => {
  const { client } = await enterAsNewPlayer(host);
  // The fault applies to one request. The first start therefore fails, and the second gets a
  // normal response without any cleanup in the test.
  injectedFaults.set(CondValuesRequest.PATH, { code: 1, times: 1 });
  await expect(modules.initialize()).rejects.toMatchObject({ code: 1 });
  // No store may stay initialized after the failure, including those that had started before the
  // failing request.
  expect(storeNames(({ initialized }) => initialized)).toEqual([]);
  await modules.initialize();
  expect(storeNames(({ initialized }) => !initialized)).toEqual([]);
  client.disconnect();
});

test('every store loads if all responses are empty because the server has no data for the player', async () => {
  const { client, player } = await enterAsNewPlayer(host);
  Object.assign(player.profile, { level: 60, exp: new PlayerLevelConfig().cfg(60).totalExp });
  // Keeps the real method before the spy replaces it. The mock is a `function` rather than an
  // arrow function so that `this` is the socket on which the real method must be called.
  const { request } = GameSocket.prototype;
  vi.spyOn(GameSocket.prototype, 'request').mockImplementation(async function (
    this: GameSocket,
    path,
    ...options
  ) {
    // The player's own data still comes from the server; any other request gets null, as if
    // nothing were stored.
    return path === PlayerDataRequest.PATH ? request.call(this, path, ...options) : null;
  });
  await modules.initialize();
  expect(storeNames(({ initialized }) => !initialized)).toEqual([]);
  // Being initialized isn't enough: an enabled store with the `eager` option must also count as
  // loaded after an empty response.
  expect(storeNames(({ options, isEnabled, loaded }) => options.eager && isEnabled && !loaded)).toEqual([]);
  client.disconnect();
});

test.each([
  ['a Dawn Box', pinnedTileStore, DawnBoxDataRequest, ErrorCode.DAWN_BOX_NOT_FOUND],
  ['story quests', storyQuestStore, QuestDataRequest, ErrorCode.LEVEL_BELOW_REQUIREMENT],
])('without %s, the store still loads, and the player sees no error', async (_, store, { PATH }, code) => {
  const { client, player } = await enterAsNewPlayer(host);
  Object.assign(player.profile, { level: 60, exp: new PlayerLevelConfig().cfg(60).totalExp });
  // The fault has no `times`, so it also meets the second request from `forceSyncData`. Naming the
  // player keeps it away from the players of other tests.
  injectedFaults.set(PATH, { code, player: player.id });
  const errors: ErrorCode[] = [];
  const stop = eventBus.on('error', (code) => void errors.push(code));
  await modules.initialize();
  await store.forceSyncData();
  stop();
  // These two codes mean that the player has nothing to load, so the store counts as loaded with
  // no data, and neither the start nor the explicit reload reports an error.
  expect([store.loaded, errors]).toEqual([true, []]);
  client.disconnect();
});

test('the game starts without a message if the Dawn Box cannot be loaded, and a reload reports the error', async () => {
  const { client, player } = await enterAsNewPlayer(host);
  Object.assign(player.profile, { level: 60, exp: new PlayerLevelConfig().cfg(60).totalExp });
  // Unlike the codes in the previous test, `ERROR` is a real failure. The start goes on without
  // the store and stays silent, while an explicit reload rejects and reports the error once.
  injectedFaults.set(DawnBoxDataRequest.PATH, { code: ErrorCode.ERROR, player: player.id });
  const errors: ErrorCode[] = [];
  const stop = eventBus.on('error', (code) => void errors.push(code));
  await modules.initialize();
  expect([pinnedTileStore.loaded, errors]).toEqual([false, []]);
  await expect(pinnedTileStore.forceSyncData()).rejects.toThrow();
  stop();
  expect(errors).toEqual([ErrorCode.ERROR]);
  client.disconnect();
});

test('the game starts without the Dawn Box if the server does not respond to its request', async () => {
  const { client, player } = await enterAsNewPlayer(host);
  Object.assign(player.profile, { level: 60, exp: new PlayerLevelConfig().cfg(60).totalExp });
  // The response would take 60 seconds, but the clock below advances by only 15, so the start has
  // to finish without it.
  injectedFaults.set(DawnBoxDataRequest.PATH, { delay: 60_000, player: player.id });
  // The connection stays alive, but the fake timers would give it no time to show that.
  vi.spyOn(GameSocket.prototype, 'check').mockImplementation(() => {});
  // Fakes the timers after the player has entered, so connecting still runs in real time.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const start = modules.initialize();
  // Waits until the Dawn Box is the one store still loading. Advancing the clock earlier could
  // pass before its request is even sent.
  await vi.waitFor(() => expect(storeNames(({ loading }) => loading)).toEqual(['PinnedTileStore']));
  await vi.advanceTimersByTimeAsync(15_000);
  await start;
  vi.useRealTimers();
  expect(storeNames(({ initialized }) => !initialized)).toEqual([]);
  client.disconnect();
});

test('the start only looks up the configuration of heroes that the player owns', async () => {
  const { client, player } = await enterAsNewPlayer(host);
  // The table is provided before the start, so that lookups through the container reach this
  // instance and its spy.
  const table = provide(HeroConfigService, new HeroConfigService());
  const looked = new Set<number>();
  vi.spyOn(table, 'cfg').mockImplementation((id) => {
    looked.add(id);
    // The spy replaces `cfg` on the instance alone. Calling the prototype's method gets the real
    // result without running into the spy again.
    return HeroConfigService.prototype.cfg.call(table, id);
  });
  await modules.initialize();
  const owned = new Set(Object.values(heroes(player)).map(({ cfgId }) => cfgId));
  // The default avatar is allowed as well, because it can be looked up without being an owned
  // hero.
  expect([...looked].filter((id) => !owned.has(id) && id !== DEFAULT_AVATAR_ID)).toEqual([]);
  // Without this check, the test would also pass if the spy had recorded no lookup at all.
  expect(looked.size).toBeGreaterThan(0);
  client.disconnect();
});
