// @vitest-environment jsdom
import '@/player/register';
import './register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { registerStoreStarter } from '@/core/store-tiers';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { GuildLogType, GuildPosition, NoticeChannel } from '@/proto-enums';
import { guildBossDamageStore } from './boss/guild-boss-damage-store';
import { GuildBossService } from './boss/guild-boss-service';
import { GuildBossAttackRequest, GuildBossDamagesRequest } from './boss/messages';
import { GuildHelper } from './guild-helper';
import { GuildListPager } from './guild-list-pager';
import { GuildService } from './guild-service';
import { guildStore } from './guild-store';
import { GuildLog } from './log/guild-log';
import { guildLogStore } from './log/guild-log-store';
import { guildElectionStore } from './members/guild-election-store';
import { guildMemberStore } from './members/guild-member-store';
import { memberActions } from './members/member-actions';
import * as m from './messages';

const { member, officer, leader } = GuildPosition;
/**
 * The stores that are initialized before and disposed after each test. `guildElectionStore` isn't
 * among them, so the test that uses it must dispose it.
 */
const STORES = [guildStore, guildMemberStore, guildLogStore, guildBossDamageStore];

/** The server's responses by request class. Null makes the request fail. */
let responses: Map<unknown, object | null>;

beforeEach(async () => {
  setTranslation(I18N_EN_US);
  registerStoreStarter(async () => true);
  // The guild feature is unlocked at this level. Without it, the guild store would load nothing.
  runInAction(() => (playerStore.level = 21));
  // A new map for each test, because the tests change its entries. The data of the log isn't valid
  // JSON on purpose: the record must still appear in the list.
  responses = new Map<unknown, object | null>([
    [m.GuildDataRequest, { guild: { id: '50000' }, player: { position: leader } }],
    [
      m.GuildMembersRequest,
      {
        members: [
          { playerId: '1', position: member },
          { playerId: '2', position: officer },
        ],
      },
    ],
    [m.GuildLogsRequest, { logs: [{ id: '7', createdAt: 1, data: 'not JSON' }], more: false }],
    [
      GuildBossDamagesRequest,
      {
        damages: [
          { playerId: '1', damage: 5 },
          { playerId: '2', damage: 9 },
        ],
      },
    ],
  ]);
  // Looks up the response when the request is sent, so a test can replace `responses` at any time.
  // A class without an entry gets null, like a failed request. An entry can also be a promise,
  // which lets a test delay or reject the response.
  const request = async ({ constructor }: object) => responses.get(constructor) ?? null;
  provide(RsocketClient, { request } as unknown as RsocketClient);
  for (const store of STORES) await store.initialize();
});
afterEach(() => {
  for (const store of [...STORES, playerStore]) store.dispose();
});

/**
 * Rejects as soon as one of the three requests fails, while the others may still be running.
 */
const load = () =>
  Promise.all([guildMemberStore.syncData(), guildLogStore.syncData(), guildBossDamageStore.fetchData(1)]);
const loadedData = () => [
  guildMemberStore.members.map(({ playerId }) => playerId),
  guildLogStore.records.map(({ id }) => id),
  guildBossDamageStore.records.get(1)?.map(({ playerId }) => playerId),
];
const NOTHING = [[], [], undefined];

test('removes the data of a guild when the player is expelled, and does not show it in the next guild', async () => {
  await load();
  // The damages are sorted from high to low: player 2 with 9 comes before player 1 with 5,
  // although the response lists them the other way round.
  expect(loadedData()).toEqual([['1', '2'], ['7'], ['2', '1']]);

  const noGuild = {};
  // Only the guild request has a response now. Members, logs and damages would get null, and
  // `load` must still resolve.
  responses = new Map([[m.GuildDataRequest, noGuild]]);
  await eventBus.emit('evict', NoticeChannel.guild);
  await load();
  expect([guildStore.guildId, ...loadedData()]).toEqual(['', ...NOTHING]);

  responses.set(m.GuildJoinRequest, { guild: { id: '50001' }, player: { position: member } });
  responses.set(m.GuildMembersRequest, { members: [{ playerId: '3' }] });
  expect(await GuildService.join('50001')).toBe(true);
  // Joining loads no members. The lists stay empty until the next sync, and the old members must
  // not come back.
  expect(loadedData()).toEqual(NOTHING);
  await guildMemberStore.syncData();
  expect(loadedData()[0]).toEqual(['3']);
});

test('ignores a response about the previous guild', async () => {
  let arrive: (response: object) => void;
  // The promise runs its callback immediately, so `arrive` is assigned before it is used below.
  const members = new Promise<object>((done) => (arrive = done));
  responses.set(m.GuildMembersRequest, members);
  const loading = guildMemberStore.syncData();
  // Wait until the request is on its way. Otherwise, the guild would change before the request,
  // and no response would be about the previous guild.
  await vi.waitFor(() => expect(guildMemberStore.loading).toBe(true));
  guildStore.update({ guild: m.GuildPb.create({ id: '50001', name: 'Others' }) });
  arrive!({ members: [{ playerId: '1' }] });
  await loading;
  // The late response is dropped and the store doesn't count as synced, so the next sync sends a
  // new request.
  expect([guildMemberStore.members, guildMemberStore.synced]).toEqual([[], false]);
});

test('can load the data again after a failure', async () => {
  // A copy, because the loop below overwrites entries of the original map.
  const kept = new Map(responses);
  for (const request of [m.GuildMembersRequest, m.GuildLogsRequest, GuildBossDamagesRequest])
    responses.set(request, null);
  await expect(load()).rejects.toThrow();
  // `load` rejects at the first failure, when the log store can still be busy. Wait for it, so
  // that the second `load` starts a new request.
  await vi.waitFor(() => expect(guildLogStore.loading).toBe(false));
  responses = kept;
  await load();
  expect(loadedData()).toEqual([['1', '2'], ['7'], ['2', '1']]);
});

test.each([
  [leader, '1', 'promote transfer kickOut'],
  [leader, '2', 'demote transfer kickOut'],
  [leader, 'a stranger', ''],
  [officer, '1', ''],
  [member, '2', ''],
])('position %i allows these actions on member %s: %s', async (position, playerId, keys) => {
  await guildMemberStore.syncData();
  // Must follow the sync: the prepared guild response contains the position of a leader and could
  // overwrite the tested one.
  guildStore.player.update(m.GuildPlayerPb.create({ position }));
  const actions = memberActions(currentTranslation.t, playerId);
  expect(actions.map(({ key }) => key).join(' ')).toBe(keys);
});

test('loads the start of the election after the player has become the first candidate', async () => {
  // No election is running yet, so the response is empty.
  responses.set(m.GuildElectionDataRequest, {});
  await guildElectionStore.syncData();
  responses.set(m.GuildElectionRequest, {});
  responses.set(m.GuildElectionDataRequest, { election: { createdAt: 5, ids: ['1'] } });
  await GuildService.election();
  // The request to become a candidate returned no start time, so this sync must ask the server
  // again. If the store still counted as synced, `createdAt` wouldn't become 5.
  await guildElectionStore.syncData();
  expect(guildElectionStore.createdAt).toBe(5);
  guildElectionStore.dispose();
});

test('isolates the name of a guild in the log, so that its punctuation stays in place in Arabic', () => {
  const data = JSON.stringify({ type: GuildLogType.changeName, name: 'Owls!' });
  const text = GuildHelper.logText(currentTranslation.t, new GuildLog(m.GuildLogPb.create({ data })));
  // The exclamation mark must be inside the isolated part, between the two invisible characters.
  expect(text).toBe('Guild name changed to \u2068Owls!\u2069');
});

test('adds further guilds to the end of the list, and can continue after a failure', async () => {
  const pager = new GuildListPager();
  const pages = [
    { guilds: [{ id: '1' }, { id: '2' }], more: true },
    null,
    { guilds: [{ id: '2' }, { id: '3' }], more: false },
  ];
  // During startup, failed requests throw. Later, they return null.
  responses.set(m.GuildListRequest, Promise.reject(new Error('Refused')));
  // `loading` must be reset after an error too, or the calls below would return without a request.
  await expect(pager.loadMore()).rejects.toThrow('Refused');
  for (const page of pages) {
    responses.set(m.GuildListRequest, page);
    await pager.loadMore();
    // After the failed page, `more` stays true and the list keeps guilds 1 and 2, so the next call
    // uses offset 2 again. The last page repeats guild 2, which is skipped.
    expect(pager.more).toBe(page?.more ?? true);
  }
  // `more` is false now, so this call returns before it sends anything.
  await pager.loadMore();
  expect(pager.guilds.map(({ id }) => id)).toEqual(['1', '2', '3']);
});

test('updates the boss after a fight, unless the store has loaded a newer state', async () => {
  // Fights once and returns the boss's health in the store afterwards. `health0` is the health in
  // the response to the fight, `reloadedHealth` the one that a reload brings in the meantime.
  const fight = async (health0: number, reloadedHealth?: number) => {
    responses.set(GuildBossAttackRequest, { results: { results: [] }, boss: { health0 } });
    // Simulates a reload while the results of the fight are applied.
    const stop = eventBus.on('cmds', () => {
      if (!reloadedHealth) return;
      const [guild, player] = [{ id: '50000' }, { challengeTimes: 2 }];
      responses.set(m.GuildDataRequest, { guild, player, boss: { health0: reloadedHealth } });
      return guildStore.forceSyncData();
    });
    await GuildBossService.attack(1, true);
    // Unsubscribes, so that this listener doesn't reload during the next fight.
    stop();
    return guildStore.boss.healthSum;
  };
  // The fights run one after the other. The second response says 70, but the reload has already
  // stored 40, which must stay.
  expect([await fight(90), await fight(70, 40), await fight(30)]).toEqual([90, 40, 30]);
  // The first fight counts 1, the reload during the second sets 2, and the third makes it 3. If
  // the second fight were also added after the reload, the result would be 4.
  expect(guildStore.player.challengeTimes).toBe(3);
});

test.each([
  ['looks free', 0, 2],
  ['looks cheaper than it is', 2, 3],
])(
  'starts no boss fight that %s, because the player has fought on another device',
  async (_, shown, challengeTimes) => {
    // The server would accept the fight, so the false below can't come from a failed request.
    responses.set(GuildBossAttackRequest, { results: { results: [] } });
    responses.set(m.GuildDataRequest, { guild: { id: '50000' }, player: { challengeTimes } });
    // Changes only the store. The server's response above has the higher number of attempts, as if
    // the player had fought elsewhere.
    guildStore.update({ player: m.GuildPlayerPb.create({ challengeTimes: shown }) });
    expect(await GuildBossService.attack(1, true)).toBe(false);
  },
);
