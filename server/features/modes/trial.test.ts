/*
 * These tests send trial requests through a test world and check rewards, attempt counts and
 * refusals. A helper creates a player at a given level and wraps each request, so a test can
 * change the profile between calls and see what the next request allows.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY_MS } from '@/core/time-units';
import {
  TrialBuyTimesRequest,
  type TrialBuyTimesResponse,
  TrialChallengeRequest,
  type TrialChallengeResponse,
  TrialClaimRequest,
  type TrialClaimResponse,
  TrialDataRequest,
  type TrialDataResponse,
} from '@/modes/trial/messages';
import { BattleParty, ErrorCode } from '@/proto-enums';
import { createWorldWithPlayer } from '../../testing';

// Only `Date` is faked, so promises and timers still run normally while a test can move to another
// day.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const refused = (code: ErrorCode) => expect.objectContaining({ code });

async function createPlayer(level: number) {
  const { player, send } = await createWorldWithPlayer('Trier');
  player.profile.level = level;
  return {
    player,
    data: async () => (await send<TrialDataResponse>(TrialDataRequest.create({}))).trial!,
    challenge: (type: number, stage: number) =>
      send<TrialChallengeResponse>(TrialChallengeRequest.create({ type, stage })),
    claim: (type: number) => send<TrialClaimResponse>(TrialClaimRequest.create({ type })),
    buy: (type: number, count: number) =>
      send<TrialBuyTimesResponse>(TrialBuyTimesRequest.create({ type, count })),
  };
}

test('a victory gives twice the reward of a claim, and both cost an attempt', async () => {
  const { player, data, challenge, claim } = await createPlayer(150);
  const { gold } = player.profile;
  // A lost battle returns no results and uses no attempt, so `times1` stays 0.
  const lost = await challenge(1, 108);
  expect([lost.battle!.winner, lost.results, (await data()).times1]).toEqual([BattleParty.DEF, undefined, 0]);
  player.profile.level = 20;
  // At level 20 the player's stage is 101, so a request for 108 is refused before any battle.
  await expect(challenge(1, 108)).rejects.toEqual(refused(ErrorCode.BAD_REQUEST));
  const won = await challenge(1, 101);
  expect([won.battle!.winner, player.profile.gold - gold]).toEqual([BattleParty.ATK, 200_000]);
  expect((await claim(1)).trial).toMatchObject({ times1: 2, times2: 0 });
  // The victory gave 200,000 and the claim 100,000. Together they used both free attempts.
  expect(player.profile.gold - gold).toBe(300_000);
  await expect(claim(1)).rejects.toEqual(refused(ErrorCode.TRIAL_TIMES_INSUFFICIENT));
  await expect(claim(2)).rejects.toEqual(refused(ErrorCode.LEVEL_BELOW_REQUIREMENT));
});

test('players can buy two more attempts a day', async () => {
  const { player, data, claim, buy } = await createPlayer(60);
  await claim(2);
  // Nothing has been bought yet, and 0 + 3 exceeds the limit of 2.
  await expect(buy(2, 3)).rejects.toEqual(refused(ErrorCode.TRIAL_BUY_TIMES_LIMIT));
  const { diamond } = player.profile;
  expect((await buy(2, 2)).trial).toMatchObject({ times2: 1, buyTimes2: 2 });
  expect(diamond - player.profile.diamond).toBe(100);
  // One day later is past `resetAt`, so the next read clears both counts.
  vi.setSystemTime(Date.now() + DAY_MS);
  expect(await data()).toMatchObject({ times2: 0, buyTimes2: 0 });
});
