/*
 * Plays the guild features through requests, as a client would, in a new world for each test. Most
 * tests start from a guild of three: Ann leads, Bob and Cem are members. The date is fixed and
 * moved by hand, because donations, rejoining and elections depend on the day. Where a request
 * can't bring about a state quickly, such as a nearly defeated boss, the test writes it straight
 * into the world.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY_MS } from '@/core/time-units';
import { GuildBossAttackRequest, type GuildBossAttackResponse } from '@/guild/boss/messages';
import * as m from '@/guild/messages';
import { UserDeleteRequest } from '@/net/messages';
import { CmdSource, CmdType, ErrorCode, GuildLogType, GuildPosition } from '@/proto-enums';
import { apply } from '../../rules/engine';
import { items } from '../../rules/owned';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';
import { FIRST_GUILD_ID } from './bot-guilds';
import { guilds, membersOf, membership } from './guilds';

const { member, officer, leader } = GuildPosition;
const COIN = 10_004;

// Only Date is faked, so promises and real timers go on as usual. Months count from 0, which makes
// this 6 May, 10:00 UTC.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 4, 6, 10) }));
afterEach(() => void vi.useRealTimers());

/**
 * Sets the level directly, without playing for it. The test of the join limits relies on exactly
 * 40.
 */
const withHighLevel = ({ player, send }: TestPlayer) => {
  player.profile.level = 40;
  return { player, send };
};

/** Creates a guild with three members. The first one is the leader. */
async function threeMembers() {
  const [ann, bob, cem] = [
    withHighLevel(await createWorldWithPlayer('Annabel')),
    withHighLevel(await addTestPlayer('Robert')),
    withHighLevel(await addTestPlayer('Cemile')),
  ];
  const { guild } = await ann.send<m.GuildCreateResponse>(
    m.GuildCreateRequest.create({ name: 'Night Owls', badge: 1004 }),
  );
  for (const { send } of [bob, cem]) await send(m.GuildJoinRequest.create({ id: guild!.id }));
  // Asks as Bob, who stays in the guild throughout, while Ann and Cem leave it at some point.
  const positions = async () => {
    const { members } = await bob.send<m.GuildMembersResponse>(m.GuildMembersRequest.create({}));
    return Object.fromEntries(members!.map(({ playerId, position }) => [playerId, position]));
  };
  return { ann, bob, cem, id: guild!.id!, positions };
}

const data = ({ send }: TestPlayer) => send<m.GuildDataResponse>(m.GuildDataRequest.create({}));
const refused = (code: ErrorCode) => ({ code });

test('members can be promoted or removed, and elect a new leader if the old one deletes the account', async () => {
  const { ann, bob, cem, id, positions } = await threeMembers();
  expect(await data(ann)).toMatchObject({
    guild: { name: 'Night Owls', badge: 1004, memberCount: 3, leaderId: ann.player.id },
    player: { position: leader },
  });
  // Founding the guild took 100 of her 2000 diamonds.
  expect(ann.player.profile.diamond).toBe(1900);
  await ann.send(m.GuildPromoteRequest.create({ playerId: bob.player.id }));
  expect(await positions()).toEqual({
    [ann.player.id]: leader,
    [bob.player.id]: officer,
    [cem.player.id]: member,
  });
  await ann.send(m.GuildKickOutRequest.create({ playerId: cem.player.id }));
  // A player who was kicked out gets the same empty answer as one who never had a guild.
  expect(await data(cem)).toEqual(m.GuildDataResponse.create({}));
  // This works at once: the wait of a day applies to players who quit, not to those who were
  // kicked out.
  await cem.send(m.GuildJoinRequest.create({ id }));

  // The leader can't leave while there are other members. Members can't hold an election while the leader is active.
  await expect(ann.send(m.GuildQuitRequest.create({}))).rejects.toMatchObject(
    refused(ErrorCode.GUILD_LEADER_QUIT_NON_EMPTY_ERROR),
  );
  // A connection today makes the leader count as active, so the election below must be refused.
  ann.player.profile.connectedAt = Date.now();
  await expect(bob.send(m.GuildElectionRequest.create({}))).rejects.toMatchObject(
    refused(ErrorCode.GUILD_LEADER_OFFLINE_TIME_NOT_MATCH),
  );
  await ann.send(UserDeleteRequest.create({}));
  // Deleting the account skips the rule against quitting and leaves the guild without a leader, so
  // nobody's absence has to be checked next.
  expect((await data(bob)).guild).toMatchObject({ leaderId: '', memberCount: 2 });

  for (const { send } of [bob, cem]) await send(m.GuildElectionRequest.create({}));
  // Bob has the higher position, but only Cem has donated, and that is what wins her the election.
  await cem.send(m.GuildDonateRequest.create({ cfgId: 1 }));
  // The election began on 6 May and is still open in the last minute of 8 May. It ends with the
  // third midnight, not after 72 hours, which would be at 10:00.
  vi.setSystemTime(Date.UTC(2026, 4, 8, 23, 59));
  expect(await positions()).toMatchObject({ [bob.player.id]: officer, [cem.player.id]: member });
  vi.setSystemTime(Date.UTC(2026, 4, 9));
  // The next request ends the election, even a refused one.
  await expect(cem.send(m.GuildJoinRequest.create({ id }))).rejects.toMatchObject(
    refused(ErrorCode.GUILD_IS_ALREADY_A_MEMBER),
  );
  expect(await positions()).toEqual({ [bob.player.id]: officer, [cem.player.id]: leader });

  const { logs } = await bob.send<m.GuildLogsResponse>(m.GuildLogsRequest.create({ id: '', createdAt: 0 }));
  const { create, join, promote, kickOut, election } = GuildLogType;
  // The newest entry comes first. Reading from the end: Ann creates the guild, Bob and Cem join,
  // Bob is promoted, Cem is kicked out, returns and is elected. Ann's deleted account and the two
  // candidacies leave no entry.
  expect(logs!.map((log) => JSON.parse(log.data!).type)).toEqual([
    election,
    join,
    kickOut,
    promote,
    join,
    join,
    create,
  ]);
});

// Ann, the leader, sends each request, so none of them fails for lack of authority. The codes are
// names of ErrorCode members, and the const assertion keeps them narrow enough to be used as keys.
test.each([
  [
    'a name that already exists',
    m.GuildChangeNameRequest.create({ name: 'Duskwardens' }),
    'GUILD_NAME_EXISTS',
  ],
  [
    'a name that starts with a space',
    m.GuildChangeNameRequest.create({ name: ' a b ' }),
    'GUILD_NAME_INVALID_FORMAT',
  ],
  ['joining a second guild', m.GuildJoinRequest.create({ id: FIRST_GUILD_ID }), 'GUILD_IS_ALREADY_A_MEMBER'],
  ['a badge that does not exist', m.GuildChangeBadgeRequest.create({ badge: 7 }), 'BAD_REQUEST'],
  [
    'the promotion of a player outside the guild',
    m.GuildPromoteRequest.create({ playerId: '5' }),
    'GUILD_MEMBER_NOT_FOUND',
  ],
  [
    'an attack on a boss of another level',
    GuildBossAttackRequest.create({ cfgId: 2 }),
    'GUILD_BOSS_NOT_ACTIVE',
  ],
] as const)('refuses %s', async (_, request, code) => {
  const { ann } = await threeMembers();
  await expect(ann.send(request)).rejects.toMatchObject(refused(ErrorCode[code]));
  // Still what was left after founding the guild, so a refused request costs nothing.
  expect(ann.player.profile.diamond).toBe(1900);
});

test('a guild can require a level and a combat power from new members', async () => {
  const { ann, bob, id } = await threeMembers();
  const dan = withHighLevel(await addTestPlayer('Daniel'));
  const join = () => dan.send(m.GuildJoinRequest.create({ id }));
  // Both limits are just out of reach: Daniel has level 40 and one point of combat power too
  // little.
  const limits = { minLevel: 41, minCp: dan.player.profile.combatPower + 1 };
  await ann.send(m.GuildConfigRequest.create(limits));
  // Both limits fail here, and the level is the one reported.
  await expect(join()).rejects.toMatchObject(refused(ErrorCode.LEVEL_BELOW_REQUIREMENT));
  dan.player.profile.level = 41;
  await expect(join()).rejects.toMatchObject(refused(ErrorCode.COMBAT_POWER_BELOW_REQUIREMENT));
  expect((await data(bob)).guild).toMatchObject({ ...limits, memberCount: 3 });
  // Leaving out minCp lifts that limit, as Daniel gets in with the same combat power as before.
  await ann.send(m.GuildConfigRequest.create({ minLevel: 41 }));
  await join();
  expect(dan.player.profile.guildId).toBe(id);
});

test('members cannot kick others, and can only rejoin after a day', async () => {
  const { bob, cem, id } = await threeMembers();
  const kick = m.GuildKickOutRequest.create({ playerId: cem.player.id });
  // Bob is an ordinary member and has no authority to kick anyone.
  await expect(bob.send(kick)).rejects.toMatchObject(refused(ErrorCode.GUILD_PERMISSION_DENIED));
  await bob.send(m.GuildQuitRequest.create({}));
  const back = () => bob.send(m.GuildJoinRequest.create({ id }));
  await expect(back()).rejects.toMatchObject(refused(ErrorCode.GUILD_REJOIN_TIME_LIMIT));
  // Exactly one day is enough.
  vi.setSystemTime(Date.now() + DAY_MS);
  await back();
});

test('a new world has guilds whose bots donate every day', async () => {
  const { send, player } = withHighLevel(await createWorldWithPlayer('Annabel'));
  const seen: string[] = [];
  // The index is the number of guilds seen so far, so each page starts where the last one ended.
  for (let more = true; more;) {
    const page = await send<m.GuildListResponse>(m.GuildListRequest.create({ index: seen.length }));
    seen.push(...page.guilds!.map(({ id }) => id!));
    more = page.more!;
  }
  // The set has the same size as the list, so no guild appears on two pages.
  expect([seen.length, new Set(seen).size]).toEqual([12, 12]);
  await send(m.GuildJoinRequest.create({ id: FIRST_GUILD_ID }));
  const first = (await data({ send, player })).guild!;
  // The guild starts with 620 exp, and its six bots have already added 60 for today. The player is
  // the seventh member but hasn't donated.
  expect(first).toMatchObject({ exp: 680, memberCount: 7 });
  const gain = { type: CmdType.changeGuild, exp: 1000 };
  expect(apply(player, CmdSource.GM, gain).results).toMatchObject([{ exp: 1680 }]);
  vi.setSystemTime(Date.now() + DAY_MS);
  // The six bots donate again on the new day: 1680 + 60.
  expect((await data({ send, player })).guild!.exp).toBe(1740);
});

test('a boss keeps the damage of each battle, can be defeated, and gives rewards by rank', async () => {
  const { ann, bob, id } = await threeMembers();
  const attack = ({ send }: TestPlayer, cfgId = 1) =>
    send<GuildBossAttackResponse>(GuildBossAttackRequest.create({ cfgId }));
  const total = (await data(ann)).boss!.totalHealth!;
  const { boss } = await attack(bob);
  // The reward for a battle is paid even though the boss survives.
  expect(items(bob.player)[COIN]).toBe(1800);
  const left = boss!.health0! + boss!.health2! + boss!.health5!;
  expect(left).toBeGreaterThan(0);
  expect(left).toBeLessThan(total);

  const guild = guilds()[id]!;
  // Leaves a single point of health in one slot, so that Ann's attack is sure to defeat the boss.
  guild.boss.health = [0, 0, 1, 0, 0, 0];
  // Bob dealt less than the boss's total health, so this puts Ann ahead of him. The entry for
  // level 1 exists only because Bob has attacked.
  guild.boss.damages[1]![ann.player.id] = total;
  const fight = await attack(ann);
  // Enemies whose health is used up don't appear in the next battle.
  expect(fight.battle!.roles!.filter(({ party }) => party === 1)).toHaveLength(1);
  // The answer already shows the next boss.
  expect(fight.boss).toMatchObject({ cfgId: 2 });
  const [gold, coins] = [bob.player.profile.gold, items(bob.player)[COIN]!];
  expect((await data(bob)).claims).toMatchObject([{ cfgId: 1, rank: 2, claimed: false }]);
  await bob.send(m.GuildBossClaimRequest.create({ cfgId: 1 }));
  // The reward for rank 2, taken as a difference because Bob also has coins from his battle.
  expect([bob.player.profile.gold - gold, items(bob.player)[COIN]! - coins]).toEqual([52_250, 2850]);
  await expect(bob.send(m.GuildBossClaimRequest.create({ cfgId: 1 }))).rejects.toMatchObject(
    refused(ErrorCode.GUILD_BOSS_IS_CLAIMED),
  );

  // A member who joined after the boss was defeated pays for the rewards.
  const dan = withHighLevel(await addTestPlayer('Daniel'));
  await dan.send(m.GuildJoinRequest.create({ id }));
  await dan.send(m.GuildBossClaimRequest.create({ cfgId: 1 }));
  // Daniel dealt no damage, so he gets the reward for rank 0: 1800 coins, where Bob got 2850.
  // Claiming late costs him 36 diamonds.
  expect([dan.player.profile.diamond, items(dan.player)[COIN]]).toEqual([2000 - 36, 1800]);

  // The player's damage isn't negative, even if the boss heals itself.
  guild.boss.health = guild.boss.health.map((full) => Math.floor(full / 2));
  // Starts at 2 because Bob's attack on the first boss counts towards the same day. Boss 2 has to
  // survive all four battles, or the next attack on level 2 would be refused.
  for (let fights = 2; fights <= 5; fights++) await attack(bob, 2);
  expect(guild.boss.damages[2]![bob.player.id]).toBeGreaterThanOrEqual(0);
  // Of his five battles today, two cost no diamonds and the others cost 20, 40 and 80.
  expect(bob.player.profile.diamond).toBe(2000 - 20 - 40 - 80);
  // The price list has five entries, so a sixth battle has no price and is refused.
  await expect(attack(bob, 2)).rejects.toMatchObject(
    refused(ErrorCode.GUILD_BOSS_CHALLENGE_TIMES_INSUFFICIENT),
  );
});

// The player is in no guild here, which works because buffs belong to the player.
test('buffs are bought level by level and increase the combat power, and a reset refunds them', async () => {
  const { player, send } = withHighLevel(await createWorldWithPlayer('Annabel'));
  items(player)[COIN] = 1000;
  const { gold, combatPower } = player.profile;
  // Adds five levels to a buff at 0, and so pays for levels 1 to 5 in one request.
  await send(m.GuildBuffUpgradeRequest.create({ cfgId: 1001, level: 5 }));
  expect(player.profile.combatPower).toBeGreaterThan(combatPower);
  expect([gold - player.profile.gold, items(player)[COIN]]).toEqual([99_750, 800]);
  // Level 5 of the first buff doesn't yet meet the condition of this one.
  await expect(send(m.GuildBuffUpgradeRequest.create({ cfgId: 1002, level: 1 }))).rejects.toMatchObject(
    refused(ErrorCode.GUILD_BUFF_BELOW_REQUIREMENT),
  );
  await send(m.GuildBuffResetRequest.create({ classType: 0 }));
  // Gold and coins are back to their old amounts, so the refund is complete; the reset itself
  // costs 50 diamonds.
  expect([player.profile.gold, items(player)[COIN], player.profile.diamond]).toEqual([gold, 1000, 1950]);
  expect(player.profile.combatPower).toBe(combatPower);
});

test('a guild is deleted when its last member leaves', async () => {
  const { player, send } = withHighLevel(await createWorldWithPlayer('Annabel'));
  const { guild } = await send<m.GuildCreateResponse>(
    m.GuildCreateRequest.create({ name: 'Alone', badge: 1001 }),
  );
  // The founder is a member from the start, without a separate request to join.
  expect(membersOf(guilds()[guild!.id!]!)).toEqual([player]);
  // A leader may quit here because no other members are left.
  await send(m.GuildQuitRequest.create({}));
  // The membership record outlives the guild, but its position is back to member, so the player
  // doesn't enter the next guild as a leader.
  expect([guilds()[guild!.id!], membership(player).position]).toEqual([undefined, member]);
});
