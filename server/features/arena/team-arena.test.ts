/*
 * Plays the team arena through real requests: test players send them, and the tests compare the
 * answers, refusals, pushes, mails and items with what is expected. The clock stands still until a
 * test moves it, and moving it changes nothing by itself. Due changes, such as joining bots, daily
 * rewards or a new season, happen when the next request reaches `updateTeams`. That is why some
 * tests send a data request and ignore its answer.
 */
import { strFromU8, gunzipSync } from 'fflate';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { BattlePb } from '@/alias/battle';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time-units';
import { HeroDisassembleRequest } from '@/hero/messages';
import { TeamArenaAttackSlots } from '@/modes/team-arena/attack-slots';
import * as m from '@/modes/team-arena/messages';
import { UserDeleteRequest } from '@/net/messages';
import { ErrorCode, MailType, TeamState, Visibility } from '@/proto-enums';
import { MailListRequest, type MailListResponse } from '@/social/mail/messages';
import { heroes, items } from '../../rules/owned';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';
import { push } from '../../wire/main-channel';
import { fightTeam } from './fights';
import { savedTeams } from './teams';

// The other exports of the module stay real. Only `push` becomes a spy, so that a test can read
// which player was notified last and with what.
vi.mock(import('../../wire/main-channel'), async (original) => ({ ...(await original()), push: vi.fn() }));

/**
 * Months count from 0, so 4 is May. The season test depends on this day being a Monday.
 */
const MONDAY = Date.UTC(2026, 4, 4, 12);
// With `Date` alone faked, real timers and promises keep working, while time stands still between
// two calls of `advanceTime`.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }).setSystemTime(MONDAY));
afterEach(() => void vi.useRealTimers());

/**
 * Creating and joining a team both check the condition of the feature first, so the level is
 * written straight into the profile before a test begins.
 */
const withHighLevel = (testPlayer: TestPlayer) => {
  testPlayer.player.profile.level = 18;
  return testPlayer;
};
const advanceTime = (ms: number) => vi.setSystemTime(Date.now() + ms);
const refused = (code: keyof typeof ErrorCode) => expect.objectContaining({ code: ErrorCode[code] });

/**
 * Reading the state also runs `updateTeams` on the server, so this helper triggers whatever has
 * become due since the last request.
 */
const state = async ({ send }: TestPlayer) =>
  (await send<m.TeamArenaDataResponse>(m.TeamArenaDataRequest.create({}))).teamArena!;
const create = async ({ send }: TestPlayer, loadout: object = {}) =>
  (await send<m.TeamArenaCreateResponse>(m.TeamArenaCreateRequest.create(loadout))).teamArena!.team!;
const join = ({ send }: TestPlayer, teamId: string) =>
  send<m.TeamArenaJoinResponse>(m.TeamArenaJoinRequest.create({ teamId }));
const recruits = async ({ send }: TestPlayer) =>
  (await send<m.TeamArenaRecruitListResponse>(m.TeamArenaRecruitListRequest.create({}))).teams!;

/**
 * The state is read first because the attack slots are built from the current members, including
 * bots that join during that very request.
 */
async function challenge(testPlayer: TestPlayer) {
  const { team } = await state(testPlayer);
  const attackSlots = TeamArenaAttackSlots.defaultFromTeam(team!).toPb();
  const request = m.TeamArenaChallengeRequest.create({ artifactId: '0', attackSlots });
  return testPlayer.send<m.TeamArenaChallengeResponse>(request);
}

test('two players form a team, and a bot joins as the third member', async () => {
  const ann = withHighLevel(await createWorldWithPlayer('Anna'));
  const bob = withHighLevel(await addTestPlayer('Robert'));
  const [heroId] = Object.keys(heroes(ann.player));
  const { id } = await create(ann, { heroId });
  // Anna's team is expected at index 0 because the recruit list puts teams with real players
  // before bot teams.
  expect((await recruits(bob))[0]).toMatchObject({ id, captainName: 'Anna', memberCount: 1 });
  const disassemble = HeroDisassembleRequest.create({ ids: [heroId!] });
  await expect(ann.send(disassemble)).rejects.toEqual(refused('TEAM_ARENA_HERO_LOCKED'));
  await join(bob, id!);
  // Robert gets the new state as the answer to his own request, so the last push goes to Anna.
  expect(vi.mocked(push).mock.lastCall).toMatchObject([
    ann.player,
    { teamArena: { team: { memberCount: 2 } } },
  ]);

  // Bots don't join teams that are only open to friends.
  const conditions = { minCombatPower: 0, recruitAccess: Visibility.friendsOnly };
  await ann.send(m.TeamArenaUpdateConditionsRequest.create(conditions));
  advanceTime(HOUR_MS);
  expect((await state(ann)).team!.memberCount).toBe(2);
  const open = { ...conditions, recruitAccess: Visibility.everyone };
  await ann.send(m.TeamArenaUpdateConditionsRequest.create(open));
  // The condition change ran `updateTeams` while the team was still closed to bots. This next
  // request is the first one that finds it open, so the bot joins here.
  const { team } = await state(bob);
  // The third member fills the team, which makes it battle ready without a start request.
  expect(team).toMatchObject({ memberCount: 3, status: TeamState.battleReady, captainId: ann.player.id });
  expect(team!.members![0]).toMatchObject({ name: 'Anna', heroId, heroLevel: 1 });
  expect(team!.members![2]!.heroCfgId).toBeGreaterThan(0);
  await expect(bob.send(m.TeamArenaQuitRequest.create({}))).rejects.toEqual(
    refused('TEAM_ARENA_CANNOT_QUIT'),
  );
});

test('a team that is not full can fight after eight hours, and a member replaces a captain who leaves', async () => {
  const ann = withHighLevel(await createWorldWithPlayer('Anna'));
  const bob = withHighLevel(await addTestPlayer('Robert'));
  const { id } = await create(ann);
  await join(bob, id!);
  await ann.send(m.TeamArenaQuitRequest.create({}));
  expect(await state(ann)).toMatchObject({ team: undefined });
  expect((await state(bob)).team).toMatchObject({ captainId: bob.player.id, memberCount: 1 });
  // This keeps bots out during the wait. A full team would be battle ready already, and `start`
  // would be refused with a different code.
  const access = m.TeamArenaUpdateConditionsRequest.create({ recruitAccess: Visibility.guildOnly });
  await bob.send(access);
  const start = () => bob.send<m.TeamArenaStartBattleResponse>(m.TeamArenaStartBattleRequest.create({}));
  // The limit is exact: one millisecond before the eight hours are over the start is refused, and
  // at exactly eight hours it is accepted.
  advanceTime(8 * HOUR_MS - 1);
  await expect(start()).rejects.toEqual(refused('TEAM_ARENA_RECRUIT_WAIT'));
  advanceTime(1);
  expect((await start()).teamArena!.team!.status).toBe(TeamState.battleReady);
});

test('battles change the score of the team, cost tickets after the free ones, and have replays', async () => {
  const ann = withHighLevel(await createWorldWithPlayer('Anna'));
  const bob = withHighLevel(await addTestPlayer('Robert'));
  const { id } = await create(ann);
  await join(bob, id!);
  // Two members are not enough for a battle. After this wait, the state request inside `challenge`
  // lets a bot take the third place.
  advanceTime(2 * MINUTE_MS);
  const { teamArena, battle, results } = await challenge(ann);
  const change = teamArena!.team!.score! - 1000;
  expect(Math.abs(change)).toBeGreaterThan(0);
  expect(results!.results!.length).toBeGreaterThan(1);
  // The score belongs to the team, so Robert sees the change, but battles are counted per player,
  // so his own count is still 0.
  expect(await state(bob)).toMatchObject({ dailyTimes: 0, team: { score: 1000 + change } });
  const ofBob = battle!.roles!.filter((role) => Object.values(role).includes(bob.player.id));
  expect(ofBob).toHaveLength(1);

  await challenge(ann);
  // Two battles have run before this ticket is handed out. It pays for the third, and the fourth
  // is refused.
  items(ann.player)[10_007] = 1;
  await challenge(ann);
  await expect(challenge(ann)).rejects.toEqual(refused('ITEM_COUNT_INSUFFICIENT'));
  // The refused fourth challenge isn't counted, because the payment fails before the counters go
  // up.
  expect(await state(ann)).toMatchObject({ dailyTimes: 3, seasonTimes: 3 });

  const list = m.TeamArenaReplayListRequest.create({});
  const { replays } = await bob.send<m.TeamArenaReplayListResponse>(list);
  expect(replays).toHaveLength(3);
  // The last entry is the first battle, so the list runs from new to old. What one side gains the
  // other loses: a rise from 1000 to 1016 would be stored as 16 and -16.
  expect(replays!.at(-1)).toMatchObject({
    attackerTeamId: id,
    attackerScore: change,
    defenderScore: -change,
  });
  const kept = await bob.send<m.TeamArenaReplayResponse>(
    m.TeamArenaReplayRequest.create({ id: replays!.at(-1)!.id }),
  );
  // Replay data is gzipped JSON with aliased keys, so it has to be unpacked, parsed and mapped
  // back before it can be compared with the battle.
  const seen = BattlePb.fromAlias(JSON.parse(strFromU8(gunzipSync(kept.data!))));
  expect(seen.results).toHaveLength(battle!.results!.length);

  const claim = () => ann.send(m.TeamArenaQuestClaimRequest.create({ id: 1 }));
  await expect(claim()).rejects.toEqual(refused('TEAM_ARENA_TIMES_BELOW_REQUIREMENT'));
  // Three battles are too few for this quest. The stored count is raised directly instead of
  // fighting 17 more.
  Object.assign(ann.player.parts.teamArena!, { seasonTimes: 20 });
  await claim();
  expect(items(ann.player)[10_015]).toBe(5);
  await expect(claim()).rejects.toEqual(refused('TEAM_ARENA_QUEST_CLAIMED'));
});

test('members who join after the defense was saved defend, too', async () => {
  const ann = withHighLevel(await createWorldWithPlayer('Anna'));
  const bob = withHighLevel(await addTestPlayer('Robert'));
  const eve = withHighLevel(await addTestPlayer('Evelyn'));
  const { id } = await create(ann);
  // The defense is saved while Anna is alone, so it has no slot for Robert. Her two slots name
  // positions 3 and 0, and Robert is expected at 1.
  const defenseSlots = [slot(ann.player.id, 3), slot(ann.player.id, 0, false)] as never;
  await ann.send(m.TeamArenaUpdateDefenseRequest.create({ defenseSlots }));
  await join(bob, id!);
  const attacker = savedTeams()[(await create(eve)).id!]!;
  const attack = { slots: [slot(eve.player.id, 0)], artifactId: '0' };
  // Calling `fightTeam` directly skips the checks of the challenge route, so neither team has to
  // be battle ready.
  const { roles } = fightTeam(attacker, savedTeams()[id!]!, attack);
  const posOf = ({ player }: TestPlayer) =>
    roles!.find((role) => Object.values(role).includes(player.id))?.pos;
  expect([posOf(ann), posOf(bob)]).toEqual([3, 1]);
});

test('rankings give daily rewards, and a new season starts without the teams of players', async () => {
  const ann = withHighLevel(await createWorldWithPlayer('Anna'));
  await create(ann);
  // Anna's rank stays 0 until two bots have joined her, so the test sends requests at two later
  // times to let them in.
  advanceTime(4 * MINUTE_MS);
  await state(ann);
  advanceTime(2 * MINUTE_MS);
  const { team, seasonId } = await state(ann);
  const mails = async () => {
    const { mails: all } = await ann.send<MailListResponse>(MailListRequest.create({}));
    return all!.map(({ data }) => JSON.parse(data!) as { type: MailType; rank: number });
  };
  expect(team!.rank).toBeGreaterThan(0);
  advanceTime(DAY_MS);
  await state(ann);
  expect((await mails())[0]).toMatchObject({ type: MailType.teamArenaDaily, rank: expect.any(Number) });
  advanceTime(29 * DAY_MS);
  // Thirty days after Monday, May 4 is Wednesday, June 3. The weeks starting on May 11, 18 and 25
  // and on June 1 have begun since, which makes four new seasons.
  expect(await state(ann)).toMatchObject({ seasonId: seasonId! + 4, team: undefined, seasonTimes: 0 });
  const types = (await mails()).map(({ type }) => type);
  // The days from Monday to Sunday of the first week give seven daily mails. The new season then
  // removes Anna's team, so the later weeks add none. The season mail is the newest one, as the
  // last day is paid before the week ends.
  expect(types.filter((type) => type === MailType.teamArenaDaily)).toHaveLength(7);
  expect(types[0]).toBe(MailType.teamArenaSeason);
  expect((await recruits(ann)).map(({ memberCount }) => memberCount)).toEqual([2, 2, 2]);
});

/**
 * A player can have two fighters in a lineup, told apart by `character`. The tests above can use
 * this constant because their callbacks run after the whole module has loaded.
 */
const slot = (playerId: string, pos: number, character = true) => ({ playerId, pos, character });

// Each row holds a title, a function that builds the request from Anna's id, and the expected
// code. Anna is alone in a new team in all of them. Some rows depend on the order of the checks:
// the empty challenge has no valid slots either, but the status is checked first.
it.each([
  ['a second team', () => m.TeamArenaCreateRequest.create({}), 'TEAM_ARENA_ALREADY_IN_TEAM'],
  [
    'a team that does not exist',
    () => m.TeamArenaJoinRequest.create({ teamId: '7' }),
    'TEAM_ARENA_NOT_FOUND',
  ],
  [
    'a hero of another player',
    () => m.TeamArenaUpdateMemberRequest.create({ heroId: '7' }),
    'HERO_NOT_FOUND',
  ],
  [
    'an artifact that no member has added',
    (id) =>
      m.TeamArenaUpdateDefenseRequest.create({
        defenseArtifactId: '7',
        defenseSlots: [slot(id, 0)] as never,
      }),
    'TEAM_ARENA_ARTIFACT_NOT_IN_POOL',
  ],
  [
    'two fighters at the same position',
    (id) =>
      m.TeamArenaUpdateDefenseRequest.create({ defenseSlots: [slot(id, 0), slot(id, 0, false)] as never }),
    'BAD_REQUEST',
  ],
  [
    'the same fighter twice',
    (id) => m.TeamArenaUpdateDefenseRequest.create({ defenseSlots: [slot(id, 0), slot(id, 1)] as never }),
    'BAD_REQUEST',
  ],
  [
    'a battle before the team is ready',
    () => m.TeamArenaChallengeRequest.create({}),
    'TEAM_ARENA_NOT_BATTLE_READY',
  ],
  ['eleven tickets', () => m.TeamArenaBuyTicketsRequest.create({ count: 11 }), 'BAD_REQUEST'],
] as const satisfies readonly [string, (id: string) => object, keyof typeof ErrorCode][])(
  'refuses %s',
  async (_, request, code) => {
    const ann = withHighLevel(await createWorldWithPlayer('Anna'));
    await create(ann);
    await expect(ann.send(request(ann.player.id))).rejects.toEqual(refused(code));
  },
);

test('players can only join teams whose conditions they meet', async () => {
  const ann = withHighLevel(await createWorldWithPlayer('Anna'));
  const bob = withHighLevel(await addTestPlayer('Robert'));
  const { id } = await create(ann);
  const limit = (fields: object) => ann.send(m.TeamArenaUpdateConditionsRequest.create(fields));
  // A player whose power equals the minimum may join, so the limit has to be one above Robert's
  // power to keep him out.
  await limit({ minCombatPower: bob.player.profile.combatPower + 1 });
  await expect(join(bob, id!)).rejects.toEqual(refused('TEAM_ARENA_CANNOT_JOIN'));
  await limit({ minCombatPower: 0, recruitAccess: Visibility.friendsOrGuild });
  await expect(join(bob, id!)).rejects.toEqual(refused('TEAM_ARENA_CANNOT_JOIN'));
  // Sharing a guild is enough for `friendsOrGuild`, so the two don't have to be friends.
  ann.player.profile.guildId = bob.player.profile.guildId = '77';
  await join(bob, id!);
  // The team is still recruiting, so the next update removes the deleted captain, and Robert moves
  // up.
  await ann.send(UserDeleteRequest.create({}));
  expect((await state(bob)).team).toMatchObject({ captainId: bob.player.id, memberCount: 1 });
});
