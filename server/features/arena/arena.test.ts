/*
 * Plays the arena through the requests of test players: joining, battles, replays, reward mails,
 * quests, the shop and the leaderboards. The date is fixed to a Monday and moved by hand, so that
 * days and seasons end exactly where a test wants it. Helpers set up a player whose hero level
 * decides battles; the stronger kind has already set a defense and joined. Some tests write
 * straight to the stored player data to reach a state without playing up to it.
 */
import { gunzipSync, strFromU8 } from 'fflate';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BattlePb } from '@/alias/battle';
import { DAY_MS } from '@/core/time-units';
import { LineupUpdateRequest } from '@/hero/lineup/messages';
import * as m from '@/modes/arena/messages';
import { LeaderboardDataRequest, type LeaderboardDataResponse } from '@/modes/leaderboard/messages';
import { ARENA_TICKET } from '@/modes/shared-arena-settings';
import { BattleParty, CondType, ErrorCode, LeaderboardType, LineupType, MailType } from '@/proto-enums';
import { MailListRequest, type MailListResponse } from '@/social/mail/messages';
import { counters, heroes, items } from '../../rules/owned';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';
import { lineups } from '../hero/lineups';

/**
 * `Date.UTC` counts months from 0, so this is noon on Monday, 5 January 2026. Seven days later
 * exactly one weekly season has ended.
 */
const MONDAY = Date.UTC(2026, 0, 5, 12);
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: MONDAY }));
afterEach(() => void vi.useRealTimers());

const refused = (code: ErrorCode) => expect.objectContaining({ code });

/** A player who wins or loses depending on `heroLevel`. */
async function arenaPlayer(playerPromise: Promise<TestPlayer>, heroLevel: number) {
  const { player, send } = await playerPromise;
  player.profile.level = 30;
  for (const hero of Object.values(heroes(player))) hero.level = heroLevel;
  const join = async () => (await send<m.ArenaJoinResponse>(m.ArenaJoinRequest.create({}))).arena!;
  const state = async () => (await send<m.ArenaDataResponse>(m.ArenaDataRequest.create({}))).arena!;
  const challenge = (index = 0) =>
    send<m.ArenaChallengeResponse>(m.ArenaChallengeRequest.create({ index, skip: true }));
  const replays = async () =>
    (await send<m.ArenaReplayListResponse>(m.ArenaReplayListRequest.create({}))).replays!;
  const defend = () => {
    const lineup = { ...lineups(player)[LineupType.attack], type: LineupType.arenaDefense };
    return send(LineupUpdateRequest.create({ lineup }));
  };
  return { player, send, join, state, challenge, replays, defend };
}

const veteran = async (playerPromise: Promise<TestPlayer> = createWorldWithPlayer('Veteran')) => {
  const made = await arenaPlayer(playerPromise, 100);
  // The defense must be set first, because joining is refused without one.
  await made.defend();
  await made.join();
  return made;
};

test('a player needs a defense lineup to join, and gets five opponents', async () => {
  const { player, state, join, defend } = await arenaPlayer(createWorldWithPlayer(), 1);
  // Season 0 stands for a player who hasn't joined.
  expect((await state()).seasonId).toBe(0);
  await expect(join()).rejects.toEqual(refused(ErrorCode.LINEUP_CANNOT_BE_EMPTY));
  await defend();
  player.profile.level = 17;
  await expect(join()).rejects.toEqual(refused(ErrorCode.LEVEL_BELOW_REQUIREMENT));
  player.profile.level = 18;
  const joined = await join();
  expect(joined).toMatchObject({ score: 1000, dailyTimes: 0, questClaimed: [] });
  // Without a `playerId` the opponents are mob groups, each 50 points above the starting score of
  // 1000.
  expect(joined.roles!.map(({ index, playerId, score }) => [index, playerId, score])).toEqual(
    [0, 1, 2, 3, 4].map((index) => [index, undefined, 1050]),
  );
  expect(new Set(joined.roles!.map(({ mobId }) => mobId)).size).toBe(5);
  // A second join must neither reset the score nor draw new opponents.
  expect(await join()).toEqual(joined);
});

test('a battle changes the score and the opponents, and costs a ticket from the third one of a day', async () => {
  const { player, state, challenge } = await veteran();
  const before = await state();
  const { battle, results, arena } = await challenge(3);
  // The win adds 16 points to the starting score of 1000.
  expect([battle!.winner, arena!.score, arena!.dailyTimes]).toEqual([BattleParty.ATK, 1016, 1]);
  expect(results!.results!.length).toBeGreaterThan(0);
  expect(arena!.roles).not.toEqual(before.roles);
  expect(arena!.rank).toBeLessThan(before.rank!);

  for (const hero of Object.values(heroes(player))) hero.level = 1;
  player.profile.level = 18;
  // One hero at level 1 in the whole lineup makes sure that the battle is lost.
  lineups(player)[LineupType.attack] = { type: LineupType.attack, pos2: Object.keys(heroes(player))[0]! };
  const lost = await challenge();
  expect(lost.battle!.winner).toBe(BattleParty.DEF);
  expect(lost.arena!.score).toBeLessThan(1016);

  // The two battles so far were free, and without a ticket the third is refused. The refusal must
  // leave the arena state as it was.
  await expect(challenge()).rejects.toEqual(refused(ErrorCode.ITEM_COUNT_INSUFFICIENT));
  expect(await state()).toEqual(lost.arena);
  items(player)[ARENA_TICKET] = 1;
  expect((await challenge()).arena!.seasonTimes).toBe(3);
  expect(items(player)[ARENA_TICKET] ?? 0).toBe(0);
  await expect(challenge(7)).rejects.toEqual(refused(ErrorCode.ARENA_TARGET_NOT_FOUND));
  // Quests use the player's highest score, not the current one.
  expect(Object.values(counters(player)).find(({ type }) => type === CondType.arenaScore)?.value).toBe(1016);
});

test('players can challenge each other, and both can watch the replay', async () => {
  // Joins first, so that the stronger player can find this one among the opponents drawn on
  // joining.
  const weak = await arenaPlayer(createWorldWithPlayer('Weak'), 1);
  await weak.defend();
  await weak.join();
  const strong = await veteran(addTestPlayer('Strong'));
  const target = (await strong.state()).roles!.find(({ playerId }) => playerId === weak.player.id)!;
  await strong.challenge(target.index!);
  // Between players with equal scores the points move from one to the other: 14 each way, so the
  // sum stays 2000.
  expect([(await strong.state()).score, (await weak.state()).score]).toEqual([1014, 986]);

  const [replay] = await weak.replays();
  expect([await strong.replays(), await weak.replays()]).toEqual([[replay], [replay]]);
  expect(replay).toMatchObject({ attackerId: strong.player.id, attackerScore: 14, defenderScore: -14 });
  const request = m.ArenaReplayRequest.create({ id: replay!.id });
  const { data } = await weak.send<m.ArenaReplayResponse>(request);
  expect(BattlePb.fromAlias(JSON.parse(strFromU8(gunzipSync(data!)))).winner).toBe(BattleParty.ATK);
  const stranger = await addTestPlayer('Stranger');
  // Someone who took no part gets a reply without data and no error.
  expect((await stranger.send<m.ArenaReplayResponse>(request)).data).toBeUndefined();
});

test('daily and seasonal rewards arrive by mail, and the score is reset each season', async () => {
  const { player, send, state, challenge } = await veteran();
  await challenge();
  const newMails = async () => {
    const { mails } = await send<MailListResponse>(MailListRequest.create({}));
    // The list comes newest first. It is turned round to match the order of sending, and the
    // oldest mail is dropped, because it isn't an arena reward.
    return mails!
      .map(({ data }) => (JSON.parse(data!) as { type: MailType }).type)
      .reverse()
      .slice(1);
  };
  vi.setSystemTime(MONDAY + DAY_MS);
  // A refused challenge doesn't undo the daily reset or the mail with the rewards.
  await expect(challenge(99)).rejects.toEqual(refused(ErrorCode.ARENA_TARGET_NOT_FOUND));
  // The new day resets only the daily count, while score and season count go on.
  expect(await state()).toMatchObject({ score: 1016, dailyTimes: 0, seasonTimes: 1 });
  expect(await newMails()).toEqual([MailType.arenaDaily]);
  vi.setSystemTime(MONDAY + 7 * DAY_MS);
  expect((await state()).seasonId).toBe(0);
  // Seven daily mails in all, as the one checked above is still in the list: 1 + 6.
  expect(await newMails()).toEqual([...Array(7).fill(MailType.arenaDaily), MailType.arenaSeason]);
  // The old score stays stored after the season ends; joining the new one sets it back to 1000.
  expect((player.parts.arena as { score: number }).score).toBe(1016);
  expect(await send<m.ArenaJoinResponse>(m.ArenaJoinRequest.create({}))).toMatchObject({
    arena: { score: 1000, seasonTimes: 0 },
  });
});

test('challenges earn rewards, and honor buys items in the shop', async () => {
  const { player, send, state } = await veteran();
  const claim = (id: number) => send(m.ArenaQuestClaimRequest.create({ id }));
  await expect(claim(1)).rejects.toEqual(refused(ErrorCode.ARENA_TIMES_BELOW_REQUIREMENT));
  // Sets the battle count directly to meet the quest's requirement without 20 battles.
  Object.assign(player.parts.arena!, { seasonTimes: 20 });
  await claim(1);
  await expect(claim(1)).rejects.toEqual(refused(ErrorCode.ARENA_QUEST_CLAIMED));
  await expect(claim(7)).rejects.toEqual(refused(ErrorCode.ARENA_QUEST_NOT_FOUND));
  expect((await state()).questClaimed).toEqual([1]);

  const buy = () => send(m.ArenaShopBuyRequest.create({ cfgId: 16, count: 2 }));
  await expect(buy()).rejects.toEqual(refused(ErrorCode.ITEM_COUNT_INSUFFICIENT));
  items(player)[10_001] = 250;
  await buy();
  // Two items cost 200 of the 250 honor, so 100 each.
  expect([items(player)[10_001], items(player)[10_026]]).toEqual([50, 2]);

  player.profile.diamond = 50;
  await send(m.ArenaBuyTicketsRequest.create({ count: 2 }));
  expect([items(player)[ARENA_TICKET], player.profile.diamond]).toEqual([2, 10]);
  // 11 is over the limit for one purchase. It must fail as a bad request although the 10 diamonds
  // left wouldn't pay for it either, so the count is checked before the price.
  for (const count of [0, 11, 1.5])
    await expect(send(m.ArenaBuyTicketsRequest.create({ count }))).rejects.toEqual(
      refused(ErrorCode.BAD_REQUEST),
    );
});

// A numeric enum also has its names as values, and the filter keeps just the numbers.
test.each(Object.values(LeaderboardType).filter((type) => typeof type === 'number'))(
  'leaderboard %d is sorted and has ranks without gaps',
  async (type) => {
    const { send } = await veteran();
    const { ranks } = await send<LeaderboardDataResponse>(LeaderboardDataRequest.create({ type }));
    expect(ranks!.length).toBeGreaterThanOrEqual(10);
    // Equal values still get different ranks: 1, 2, 3 and so on.
    expect(ranks!.map(({ rank }) => rank)).toEqual(ranks!.map((_, index) => index + 1));
    expect(ranks!.map(({ value }) => value)).toEqual(ranks!.map(({ value }) => value!).sort((a, b) => b - a));
  },
);

test.each([LeaderboardType.combatPower, LeaderboardType.arena, LeaderboardType.treasure])(
  'players disappear from leaderboard %d after three days of absence',
  async (type) => {
    const { player, send } = await veteran();
    // All three values are set, so the player leads whichever board is being tested.
    player.profile.combatPower = 1e9;
    Object.assign(player.parts.arena!, { score: 1e9 });
    player.parts.treasure = { points: 1e9 };
    const first = async () =>
      (await send<LeaderboardDataResponse>(LeaderboardDataRequest.create({ type }))).ranks![0]!.id;
    expect(await first()).toBe(player.id);
    vi.setSystemTime(MONDAY + 4 * DAY_MS);
    // The request comes from the absent player, and making it must not bring them back at once.
    expect(await first()).not.toBe(player.id);
  },
);
