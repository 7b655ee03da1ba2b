// @vitest-environment jsdom
import '@/player/register';
import './register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { CmdChangeGuildResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { DAY_MS } from '@/core/time-units';
import { attrsFrom } from '@/hero/attributes/attr-sources';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { ClassType, NoticeChannel } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { condGuildBossTimes, condGuildDonate, condHasGuild } from '@/rules/conditions';
import { GuildBossClaimedPb, GuildBossPb } from './boss/messages';
import { guildBuffStore } from './buff/guild-buff-store';
import { Guild } from './guild';
import { GuildPlayer } from './guild-player';
import { guildStore } from './guild-store';
import { GuildBuffPb, GuildDataResponse, GuildPb, GuildPlayerPb } from './messages';

/**
 * Goes through `update`, because that is where the member limit is calculated.
 */
const guildOf = (fields: Partial<GuildPb>) => new Guild().update(GuildPb.create(fields));

describe('a guild', () => {
  it('the member limit depends on the experience of the guild, not on its level', () => {
    // Level and experience contradict each other on purpose. The level stays as sent, but the
    // limit of 23 belongs to 3000 experience. The badge isn't sent and keeps its default.
    const guild = guildOf({ level: 2, exp: 3000 });
    expect(guild).toMatchObject({ level: 2, memberLimit: 23, badge: 1001 });
  });

  it('the results of an action change the level and experience, but not the member limit', () => {
    const guild = guildOf({ level: 10, exp: 1400 });
    const { memberLimit } = guild;
    // The level 40 is wrong on purpose and must be ignored: 1500 experience means level 11.
    guild.updateByCmd(CmdChangeGuildResultPb.create({ exp: 1500, level: 40 }));
    expect(guild).toMatchObject({ exp: 1500, level: 11, memberLimit });
  });
});

test.each([
  [0, true],
  [1, true],
  [2, false],
  [4, false],
  [5, false],
])('after %i attempts, the next one against the boss is free: %s', (challengeTimes, free) => {
  const player = new GuildPlayer();
  player.update(GuildPlayerPb.create({ challengeTimes }));
  // An attempt is free if its list of costs exists and is empty. For a number of attempts without
  // an entry, the length is undefined, which also gives false.
  expect(player.attentionBoss).toBe(free);
});

describe("the player's guild", () => {
  let response: GuildDataResponse | null;
  beforeEach(() => {
    // Reads `response` at each request, so a test can assign another one before it reloads.
    provide(RsocketClient, { request: async () => response } as unknown as RsocketClient);
    runInAction(() => (playerStore.level = 21));
  });
  afterEach(() => {
    guildStore.dispose();
    playerStore.dispose();
  });

  it('guild conditions are met after the guild has loaded, and a failed reload keeps the guild', async () => {
    const donateAt = Date.now();
    // A function, because the conditions must be checked again after each change of the store.
    const conditionsMet = () =>
      [condHasGuild(), condGuildDonate(1), condGuildBossTimes(2)].map((cond) => conditionStore.satisfy(cond));
    response = GuildDataResponse.create({
      guild: { id: '50000', exp: 100 },
      player: { donateAt, challengeTimes: 2 },
      claims: [1, 2].map((cfgId) => ({ cfgId, rank: 3 })),
    });
    expect(conditionsMet()).toEqual([false, false, false]);
    await guildStore.syncData();
    expect(conditionsMet()).toEqual([true, true, true]);
    // Exactly one day earlier is no longer today. The attempts aren't part of this record and keep
    // their value, so only the donation condition changes.
    guildStore.player.update(GuildPlayerPb.create({ donateAt: donateAt - DAY_MS }));
    expect(conditionsMet()).toEqual([true, false, true]);
    guildStore.addClaimed(GuildBossClaimedPb.create({ cfgId: 2, rank: 1, claimed: true }));
    // Boss 1 was sent without `claimed`, which becomes false. Boss 2 is replaced as a whole but
    // keeps its place, because a map doesn't move an existing key.
    expect([...guildStore.claims.values()]).toEqual([
      { cfgId: 1, rank: 3, claimed: false },
      { cfgId: 2, rank: 1, claimed: true },
    ]);

    response = null;
    // The error occurs before the store is cleared, so the guild is still there afterwards.
    await expect(guildStore.forceSyncData()).rejects.toThrow();
    expect(guildStore.guildId).toBe('50000');
    response = GuildDataResponse.create({ player: { donateAt, challengeTimes: 2 } });
    await guildStore.forceSyncData();
    expect([guildStore.guildId, guildStore.claims.size]).toEqual(['', 0]);
    // The store is cleared first and then takes the player from the response. Therefore, today's
    // donation and fights still count without a guild.
    expect(conditionsMet()).toEqual([false, true, true]);
  });

  it('shows no red dot for free attempts after the last boss is defeated', async () => {
    const boss = { cfgId: 200, health0: 1 };
    // The donation is already made, so only the boss can cause the red dot.
    response = GuildDataResponse.create({ guild: { id: '50000' }, player: { donateAt: Date.now() }, boss });
    await guildStore.syncData();
    expect([guildStore.canFightBossForFree, guildStore.attention]).toEqual([true, true]);
    // The boss record has no `cfgId`, so the store keeps 200. Both the health of 0 and the claim
    // for boss 200 are needed for the boss to count as finally defeated.
    guildStore.update({
      boss: GuildBossPb.create({ health0: 0 }),
      claims: [GuildBossClaimedPb.create({ cfgId: 200 })],
    });
    expect([guildStore.canFightBossForFree, guildStore.attention]).toEqual([false, false]);
  });
});

test('loads the guild when the feature is unlocked, and again after a change in the guild', async () => {
  let response = GuildDataResponse.create({ guild: { id: '50000', exp: 1400 } });
  provide(RsocketClient, { request: async () => response } as unknown as RsocketClient);
  await guildStore.initialize();
  // The player's level is still too low, so initializing the store loads nothing.
  expect([guildStore.guildId, guildStore.attention]).toEqual(['', false]);
  runInAction(() => (playerStore.level = 21));
  // Nobody calls `syncData` here: unlocking the feature must start the loading. The red dot
  // appears because the player hasn't donated today.
  await vi.waitFor(() => expect([guildStore.guildId, guildStore.attention]).toEqual(['50000', true]));

  const results = [CmdChangeGuildResultPb.create({ exp: 1500 })];
  await eventBus.emit('cmds', CmdResultsPb.create({ results }), 'none');
  expect(guildStore.guild).toMatchObject({ exp: 1500, level: 11 });

  response = GuildDataResponse.create({});
  await eventBus.emit('evict', NoticeChannel.mail);
  // Only this notice concerns the guild store, which ignores the one for mail.
  await eventBus.emit('evict', NoticeChannel.guild);
  // The listener starts the reload without returning its promise, so awaiting `emit` isn't enough.
  await vi.waitFor(() => expect(guildStore.guild).toBeNull());
  guildStore.dispose();
});

test('buffs change only the heroes of their class, and only when a level changes', async () => {
  // The server sends no buffs, so all values below come from `update`.
  provide(RsocketClient, { request: async () => ({ buffs: [] }) } as unknown as RsocketClient);
  await guildBuffStore.initialize();
  const attrs = () => [ClassType.warrior, ClassType.mage].map((type) => attrsFrom('ownGuildBuffs', type));
  const update = (cfgId: number, level: number) =>
    guildBuffStore.update([GuildBuffPb.create({ cfgId, level })]);
  const [, mages] = attrs();
  update(1001, 60);
  // No buff has this id. The store must drop it, and `find` returns null.
  update(9999, 1);
  const [warriors, others] = attrs();
  expect(warriors).toMatchObject([{ value: 0.3 }]);
  // Compares the arrays themselves: the mages' attributes must not be calculated again when a
  // warrior buff changes.
  expect([others === mages, guildBuffStore.find(9999)]).toEqual([true, null]);
  update(1001, 60);
  update(2001, 1);
  // Neither the same level again nor a buff of another class may create a new array for the
  // warriors.
  expect(attrs()[0]).toBe(warriors);
  guildStore.quit();
  // The buffs belong to the player and outlast the guild. Only disposing their store removes them.
  expect(guildBuffStore.find(1001)?.level).toBe(60);
  guildBuffStore.dispose();
  expect(attrs()[0]).toEqual([]);
});
