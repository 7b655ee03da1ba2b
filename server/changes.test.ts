// @vitest-environment jsdom
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import type { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { registerRequestClient } from '@/core/requests';
import { storeTiers } from '@/core/store-tiers';
import { HeroService } from '@/hero/hero-service';
import { heroStore } from '@/hero/hero-store';
import { LineupService } from '@/hero/lineup/lineup-service';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { HeroExpandCapacityRequest, HeroExpandCapacityResponse } from '@/hero/messages';
import { loadTranslation, resolveLanguage } from '@/i18n-shared';
import { GearService } from '@/inventory/gear/gear-service';
import { IdentifiedGearService } from '@/inventory/identified-gear/identified-gear-service';
import { ItemService } from '@/inventory/item/item-service';
import { CampaignService } from '@/modes/campaign/campaign-service';
import { TowerService } from '@/modes/tower/tower-service';
import { ConnectionManager } from '@/net/connection-manager';
import { recordMeta } from '@/net/record';
import { RsocketClient } from '@/net/rsocket-client';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { PlayerLevelConfig } from '@/player/tables/player-level';
import { CmdSource, LineupType, MailStatus, MailType, SummonType } from '@/proto-enums';
import { BountyService } from '@/quests/bounty/bounty-service';
import { BountyRefreshRequest, BountyRefreshResponse } from '@/quests/bounty/messages';
import { SpinController } from '@/quests/wheel/spin-controller';
import { cmdAddGear, cmdAddHero, cmdAddIdentifiedGear, cmdAddItem, cmdDiamond } from '@/rules/commands';
import { ModulesInitializer } from '@/shell/modules-initializer';
import { startStoresOnConnect } from '@/shell/start/connect-player';
import { SummonService } from '@/shops/summon/summon-service';
import { MailService } from '@/social/mail/mail-service';
import { mailStore } from '@/social/mail/mail-store';
import { sendMail } from './features/social/mail';
import { apply } from './rules/engine';
import { enterAsNewPlayer } from './test-client';
import { testServer } from './testing';
import { injectedFaults } from './wire/faults';
import { dropConnections } from './wire/main-channel';
import { world } from './world/world';

/**
 * The fault in FAULTS that delays execution derives its delay from this pause: 200 / 2 = 100 ms,
 * which puts the request after the first reload and before the second. A much shorter pause would
 * leave too little room between the two.
 */
const PAUSE_BETWEEN_RELOADS_MS = 200;
const GEAR = 1011;

let modules: ModulesInitializer;
/** Called during the next request that changes data, to simulate a fault. `path` is the route of this request. */
let simulateFault: ((path: string) => void) | undefined;
let end: () => void;

// All tests below share this one player and one set of stores, so each action starts from whatever
// the previous ones left behind. The supplies given here must therefore last for the whole file.
beforeAll(async () => {
  await loadTranslation(resolveLanguage('en-US'));
  await import('@/features');
  for (const level of ['info', 'error'] as const) vi.spyOn(logger, level).mockImplementation(() => {});
  const { host } = await testServer();
  const { client, player } = await enterAsNewPlayer(host);
  const { totalExp } = resolve(PlayerLevelConfig).cfg(60);
  Object.assign(player.profile, { level: 60, exp: totalExp, diamond: 1e6, gold: 1e8, heroExp: 1e8 });
  // Every row of FAULTS claims one mail, so three rows need three mails. Another row needs another
  // mail here.
  for (let i = 0; i < 3; i++) sendMail(player, { type: MailType.adminSent, cmds: [cmdDiamond(5)] });
  const things = [
    cmdAddGear(GEAR, 20),
    cmdAddIdentifiedGear(GEAR),
    cmdAddItem(20_025, 9),
    cmdAddItem(10_008, 99),
  ];
  apply(player, CmdSource.GM, things, cmdAddHero(110_706));
  modules = provide(ModulesInitializer, new ModulesInitializer(PAUSE_BETWEEN_RELOADS_MS));
  // The last delay of the schedule repeats, so a schedule of just 0 makes every reconnection
  // attempt start without a pause.
  provide(ConnectionManager, new ConnectionManager([0]));
  const stop = startStoresOnConnect();
  // Requests with an `onFailure` option are the ones that change data. The hook runs before the
  // request is sent, so the injected fault is in place when the server receives it. Loads of the
  // stores pass through untouched.
  registerRequestClient((request, type, options) => {
    if (options?.onFailure) simulateFault?.(recordMeta(request).path);
    return client.request(request, type, options);
  });
  // Connecting comes last because the first load of the stores follows from it. The request
  // wrapper and the stores must be ready by then.
  await client.connect();
  await vi.waitFor(() => expect(modules.isInitialized).toBe(true), 10_000);
  end = () => (stop(), modules.dispose(), client.disconnect());
});
afterAll(() => end());

/** Fields that aren't compared: configuration, internal state of the stores, and data that loads later. */
const LEFT_OUT =
  /^(replay|loaded|generation|disposes|outdatedUntil|appliedUntil|store|loader|timer|keepalive|updatedAt|atom|ratings|cfg|list|players|playerCount|currentHp|changeReload|.*Loads)$/;

/** Converts a store to plain data, without functions and circular references. */
function toPlainData(value: unknown, within: readonly unknown[] = []): unknown {
  // `within` holds the ancestors of the value, not everything visited so far. An object that two
  // siblings share is converted twice, and only a true cycle is cut off.
  if (typeof value === 'function' || within.includes(value)) return undefined;
  // Null becomes undefined, and `toEqual` ignores undefined fields. A field that is null in one
  // copy and missing in the other thus counts as equal.
  if (typeof value !== 'object' || !value) return value ?? undefined;
  const inside = [...within, value];
  // Arrays, sets and maps all become arrays, a map as pairs of key and value. Their order takes
  // part in the comparison.
  if (Symbol.iterator in value)
    return Array.from(value as Iterable<unknown>, (each) => toPlainData(each, inside));
  const fields = Object.entries(value).filter(([name]) => !LEFT_OUT.test(name));
  return Object.fromEntries(fields.map(([name, each]) => [name, toPlainData(each, inside)]));
}

/** Faults to simulate during a request. The stores must then reload `reloads` times and contain the correct data. */
const FAULTS: readonly [request: string, reloads: number, simulate: (path: string) => void][] = [
  [
    'that races with a reload of the stores',
    1,
    (path) => {
      // The response is held back for 40 ms and the reload starts after 10 ms, so the response
      // arrives when the reload is already under way or done.
      injectedFaults.set(path, { responseDelay: 40, times: 1 });
      setTimeout(() => modules.synchronizeNow(), 10);
    },
  ],
  [
    'whose response is lost',
    2,
    (path) => {
      // The connection drops after 20 ms, before the response is due at 40 ms, so the client never
      // learns the result from the request itself.
      injectedFaults.set(path, { responseDelay: 40, times: 1 });
      setTimeout(dropConnections, 20);
    },
  ],
  [
    'that the server executes after the connection was lost',
    2,
    (path) => {
      // The server executes the request between the first and the second reload of the stores.
      injectedFaults.set(path, { delay: PAUSE_BETWEEN_RELOADS_MS / 2, times: 1 });
      setTimeout(dropConnections, 10);
    },
  ],
];

/**
 * Looks up the last hero anew on each call, because reloads and summons can change the list
 * between two calls.
 */
const hero = () => heroStore.heroes.at(-1)!;
/**
 * Each action runs once per fault and must send a request that changes data every time. The gear
 * actions therefore look at the current state and switch between equipping and unequipping.
 */
const ACTIONS: Readonly<Record<string, () => Promise<unknown>>> = {
  'leveling up a hero': () => HeroService.levelUp(hero(), 1),
  'changing a lineup again while it is saved'() {
    // The edits go to a copy, so the lineup in the store stays as it was until the service updates
    // it.
    const lineup = lineupStore.findByType(LineupType.attack)!.clone();
    const first = heroStore.heroes.find(({ id }) => !lineup.positions.includes(id))!;
    lineup.setHeroId(0, first.id);
    // The promise is not awaited yet, so the next edit changes the same object while the save is
    // running. If the store kept this object, the later edit would show up as a difference from
    // the server's data.
    const saved = LineupService.update(lineup);
    lineup.setHeroId(1, hero().id);
    return saved;
  },
  'changing the gear of a hero': () =>
    GearService[hero().getGears().length ? 'unequipAll' : 'equipAll'](hero()),
  'changing the gear of the character': () =>
    IdentifiedGearService[characterStore.getGears().length ? 'unequipAll' : 'equipAll'](),
  'selling gear': () => GearService.sell(GEAR, 1),
  'using an item': () => ItemService.use(20_025, 1),
  'buying attempts': () => TowerService.buyTimes(1),
  fighting: () => TowerService.challenge(true),
  'claiming fast loot': () => CampaignService.fastLoot(),
  'summoning ten heroes': () => SummonService.summon(SummonType.premium10, false, 0),
  'spinning the wheel': () => new SpinController().spin(1, false),
  'claiming the reward of a mail': () =>
    MailService.claim(mailStore.mails.find(({ status }) => status === MailStatus.claimable)!.id),
};

describe.each(FAULTS)('a request %s', (_, reloads, simulate) => {
  test.each(Object.entries(ACTIONS))('leaves correct data in the stores: %s', async (_, act) => {
    const { reloadsStarted } = modules;
    // The hook removes itself first, so one request per test gets the fault. The check after the
    // action relies on this: a hook that is still set means that no changing request was sent, and
    // the test would prove nothing.
    simulateFault = (path) => {
      simulateFault = undefined;
      simulate(path);
    };
    await act();
    expect(simulateFault).toBeUndefined();
    const stores = (storeTiers().flat() as FeatureModule[]).filter(({ options }) => options.eager);
    // Both parts must match at the same moment: the exact number of reloads and no eager store
    // still loading. If the count passes the target, the wait ends in a failure after 5 s.
    const state = () => [modules.reloadsStarted, stores.some(({ loading }) => loading)];
    await vi.waitFor(() => expect(state()).toEqual([reloadsStarted + reloads, false]), 5000);
    // The copy has to be made before the next two lines, because they load the same store objects
    // again. That fresh load from the server is the reference for the comparison.
    const held = toPlainData(stores);
    modules.dispose();
    await modules.initialize();
    expect(held).toEqual(toPlainData(stores));
  });
});

test('does not charge for a refresh that looks free, but was used on another device', async () => {
  await modules.synchronizeNow();
  // Requests without a service don't update the stores, like those of another device.
  for (let i = 0; i < 3; i++)
    await resolve(RsocketClient).request(BountyRefreshRequest.create({}), BountyRefreshResponse);
  // This is the server's own record, so later reads of `profile.diamond` show what was really
  // charged.
  const { profile } = world().players[playerStore.id]!;
  const { diamond } = profile;
  // The elements of the array are evaluated in order, so the diamonds are read after the refresh
  // has finished. The first try is turned down without a charge, and the second, made with the
  // corrected state, costs diamonds.
  expect([await BountyService.refresh(true), profile.diamond]).toEqual([false, diamond]);
  expect([await BountyService.refresh(true), profile.diamond < diamond]).toEqual([true, true]);
});

test('does not charge more for a larger bag than shown, after an expansion on another device', async () => {
  await modules.synchronizeNow();
  const { profile } = world().players[playerStore.id]!;
  await resolve(RsocketClient).request(HeroExpandCapacityRequest.create({}), HeroExpandCapacityResponse);
  // The other device made the first expansion, so the count stays at 1 when the outdated try is
  // turned down and becomes 2 with the next one. These are absolute counts, so no earlier test may
  // expand the bag.
  expect([await HeroService.expandCapacity(), profile.bagExpandTimes]).toEqual([false, 1]);
  expect([await HeroService.expandCapacity(), profile.bagExpandTimes]).toEqual([true, 2]);
});
