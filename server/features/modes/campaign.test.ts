/*
 * Plays the campaign through its requests: battles, idle rewards, fast rewards and milestones. The
 * tests control the clock, because idle rewards grow with time and fast rewards reset by day.
 * Progress and currencies are often written straight into the player to reach a late stage without
 * fighting for it. Most expectations compare balances before and after a request, so the starting
 * amounts of a new player don't matter.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { CmdResultsPb } from '@/alias/cmd-results';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time-units';
import {
  CampaignChallengeRequest,
  type CampaignChallengeResponse,
  CampaignClaimRequest,
  type CampaignClaimResponse,
  CampaignDataRequest,
  type CampaignDataResponse,
  CampaignFastLootRequest,
  type CampaignFastLootResponse,
  CampaignQuestClaimRequest,
  type CampaignQuestClaimResponse,
} from '@/modes/campaign/messages';
import { BattleParty, ErrorCode } from '@/proto-enums';
import { gears } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';
import type { Player } from '../../world/world';

// Only `Date` is replaced. Real timers keep running, so asynchronous requests still finish, while
// the time that the rewards depend on stands still until a test moves it.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const advanceTime = (ms: number) => vi.setSystemTime(Date.now() + ms);
const refused = (code: ErrorCode) => expect.objectContaining({ code });
const gearCount = (player: Player) => Object.values(gears(player)).reduce((sum, count) => sum + count, 0);
const balance = ({ profile: { heroExp, gold, exp, bountyPoint } }: Player) => [
  heroExp,
  gold,
  exp,
  bountyPoint,
];
/**
 * Marks all stages up to this one as cleared without any battle or reward.
 */
const skipTo = (player: Player, clearedId: number) => Object.assign(player.parts.campaign!, { clearedId });

async function createPlayer() {
  const { player, send } = await createWorldWithPlayer();
  const { campaign } = await send<CampaignDataResponse>(CampaignDataRequest.create({}));
  return { player, send, campaign: campaign! };
}

test('a new player wins the first stages, then loses one without a reward', async () => {
  const { player, send } = await createPlayer();
  const before = balance(player);
  let response: CampaignChallengeResponse;
  let fights = 0;
  do {
    response = await send<CampaignChallengeResponse>(CampaignChallengeRequest.create({}));
    // Only the first win has its exact reward checked: 500 hero experience, 240 gold, 300
    // experience and no bounty points.
    if (++fights === 1) {
      expect(balance(player).map((now, index) => now - before[index]!)).toEqual([500, 240, 300, 0]);
    }
  } while (response.battle!.winner === BattleParty.ATK);
  // The last battle was lost: it gives no reward and no progress.
  expect([response.results, response.campaign!.clearedId]).toEqual([undefined, fights - 1]);
  // The first defeat has to come somewhere from the 21st to the 39th fight.
  expect(fights).toBeGreaterThan(20);
  expect(fights).toBeLessThan(40);
});

test.each([
  [50, ErrorCode.LEVEL_BELOW_REQUIREMENT],
  [640, ErrorCode.CAMPAIGN_IS_MAX],
])('after stage %i, a new player cannot continue', async (clearedId, code) => {
  const { player, send } = await createPlayer();
  skipTo(player, clearedId);
  await expect(send(CampaignChallengeRequest.create({}))).rejects.toEqual(refused(code));
});

test('idle rewards depend on the time since the last claim, up to a limit', async () => {
  const { player, send } = await createPlayer();
  skipTo(player, 100);
  const claim = async () => {
    const before = balance(player);
    const { results } = await send<CampaignClaimResponse>(CampaignClaimRequest.create({}));
    return [!!results, balance(player).map((now, index) => now - before[index]!), gearCount(player)];
  };
  // No time has passed since the player was created, so there are no results at all.
  expect(await claim()).toEqual([false, [0, 0, 0, 0], 0]);
  // Gear is only added every five minutes, so there is none after four minutes.
  advanceTime(4 * MINUTE_MS);
  // Rewards come in steps of five seconds, and four minutes contain 48 of them. At stage 100, each
  // step gives 42 hero experience, 40 gold, 36 experience and 1 bounty point.
  expect(await claim()).toEqual([true, [42 * 48, 40 * 48, 36 * 48, 48], 0]);
  advanceTime(MINUTE_MS + 3 * SECOND_MS);
  // The 63 seconds contain 12 full steps. Gear time carries over from the previous claim: four
  // minutes and this one together pass the five-minute mark, which gives one piece.
  expect(await claim()).toEqual([true, [42 * 12, 40 * 12, 36 * 12, 12], 1]);
  advanceTime(30 * HOUR_MS);
  const full = 5760;
  // The limit is 5760 steps of five seconds, which is eight hours, although 30 hours have passed.
  // Eight hours also hold 96 gear intervals, and with the piece from before the bag contains 97.
  expect(await claim()).toEqual([true, [42 * full, 40 * full, 36 * full, full], 97]);
});

test('players can claim three fast rewards a day, and only the first one is free', async () => {
  const { player, send } = await createPlayer();
  skipTo(player, 100);
  const take = async () => {
    const [diamond, [heroExp]] = [player.profile.diamond, balance(player)];
    const { campaign } = await send<CampaignFastLootResponse>(CampaignFastLootRequest.create({}));
    return [campaign!.fastLoot, diamond - player.profile.diamond, balance(player)[0]! - heroExp!];
  };
  // At this level, the rewards cause no level-ups, which would add diamonds.
  player.profile.level = 300;
  // A fast reward is worth two hours: 1440 steps × 42 hero experience = 60,480.
  expect(await take()).toEqual([1, 0, 60_480]);
  expect(await take()).toEqual([2, 50, 60_480]);
  // The third claim costs 100 diamonds. The attempt with 99 must not use up a claim, so the next
  // success still reports 3.
  player.profile.diamond = 99;
  await expect(take()).rejects.toEqual(refused(ErrorCode.PLAYER_DIAMOND_INSUFFICIENT));
  player.profile.diamond = 100;
  expect(await take()).toEqual([3, 100, 60_480]);
  // No diamonds are left at this point, yet the error names the daily limit, so the limit is
  // checked before the price.
  await expect(take()).rejects.toEqual(refused(ErrorCode.CAMPAIGN_BUY_FAST_LOOT_LIMIT));
  // A day later the counter starts again at 1, and the claim is free, which matters because the
  // player has no diamonds.
  advanceTime(24 * HOUR_MS);
  // Don't compare the experience, because it is higher if the world boss has been defeated today.
  expect((await take()).slice(0, 2)).toEqual([1, 0]);
});

test('milestones are claimed in order, each after its stage is cleared', async () => {
  const { player, send } = await createPlayer();
  const claim = () => send<CampaignQuestClaimResponse>(CampaignQuestClaimRequest.create({}));
  const resultCount = (results?: CmdResultsPb | null) => results?.results?.length;
  await expect(claim()).rejects.toEqual(refused(ErrorCode.CAMPAIGN_QUEST_IS_NOT_ACHIEVED));
  skipTo(player, 5);
  // The two claims run one after the other. Stage 5 is enough for the first two milestones, but
  // not for the third.
  expect([(await claim()).cfgId, (await claim()).cfgId]).toEqual([1, 2]);
  await expect(claim()).rejects.toEqual(refused(ErrorCode.CAMPAIGN_QUEST_IS_NOT_ACHIEVED));
  skipTo(player, 640);
  expect(resultCount((await claim()).results)).toBe(2);
  // Milestone 78 is the last one, so after it there is nothing left to find, even with all stages
  // cleared.
  Object.assign(player.parts.campaign!, { claimedQuest: 78 });
  await expect(claim()).rejects.toEqual(refused(ErrorCode.CAMPAIGN_QUEST_NOT_FOUND));
});
