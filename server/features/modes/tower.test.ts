/*
 * Exercises the tower requests from outside: attempts, battles, purchases, treasures and replays
 * are checked through responses and the player's stored data. Each test gets its player from
 * towerPlayer, whose helpers send requests or overwrite stored tower fields to reach a distant
 * state quickly. The clock is fake, so attempts come back only when a test moves the time.
 */
import { strFromU8, gunzipSync } from 'fflate';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BattlePb } from '@/alias/battle';
import { CmdTowerTimesResultPb } from '@/alias/cmd-results';
import { MINUTE_MS } from '@/core/time-units';
import {
  TowerBuyTimesRequest,
  type TowerBuyTimesResponse,
  TowerChallengeRequest,
  type TowerChallengeResponse,
  TowerClaimRequest,
  type TowerClaimResponse,
  TowerDataRequest,
  type TowerDataResponse,
  TowerReplayListRequest,
  type TowerReplayListResponse,
  TowerReplayRequest,
  type TowerReplayResponse,
} from '@/modes/tower/messages';
import { BattleParty, ErrorCode } from '@/proto-enums';
import { gears } from '../../rules/owned';
import { addTestPlayer, createWorldWithPlayer } from '../../testing';

// Only Date is faked, so real timers and promises keep running and awaited requests can finish.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const advanceMinutes = (minutes: number) => vi.setSystemTime(Date.now() + minutes * MINUTE_MS);
const refused = (code: ErrorCode) => expect.objectContaining({ code });

/**
 * Accepts a promise so that a test can add a second player to the existing world instead of
 * creating a new one. The level set here is also the one that a saved replay reports.
 */
async function towerPlayer(playerPromise = createWorldWithPlayer('Climber')) {
  const { player, send } = await playerPromise;
  player.profile.level = 24;
  const state = async () => (await send<TowerDataResponse>(TowerDataRequest.create({}))).tower!;
  const challenge = () => send<TowerChallengeResponse>(TowerChallengeRequest.create({}));
  const buy = (count: number) => send<TowerBuyTimesResponse>(TowerBuyTimesRequest.create({ count }));
  // The first data request creates the player's tower record. Without it, set would have no object
  // to write to.
  await state();
  const set = (fields: object) => void Object.assign(player.parts.tower!, fields);
  return { player, send, state, challenge, buy, set };
}

// The first battle takes the attempts from 10 to 9. With stage 900 the player meets floor 901 and
// loses: the attempts drop to 8, the stage stays, and results is undefined.
test('each battle costs an attempt, but only a victory gives progress and a reward', async () => {
  const { player, state, challenge, set } = await towerPlayer();
  const { gold } = player.profile;
  const won = await challenge();
  expect([won.battle!.winner, won.tower!.stage, won.tower!.times]).toEqual([BattleParty.ATK, 1, 9]);
  expect(player.profile.gold - gold).toBe(3300);
  set({ stage: 900 });
  const lost = await challenge();
  expect([lost.battle!.winner, lost.results]).toEqual([BattleParty.DEF, undefined]);
  expect(await state()).toMatchObject({ stage: 900, times: 8 });
});

test('attempts regenerate one by one up to the maximum, and bought ones can exceed it', async () => {
  const { player, state, challenge, buy } = await towerPlayer();
  player.profile.diamond = 60;
  // Returns the attempts and the minutes since regenAt, or undefined when no regeneration is
  // running.
  const at = async () => {
    const { times, regenAt } = await state();
    return [times, regenAt && (Date.now() - regenAt) / MINUTE_MS];
  };
  await challenge();
  advanceMinutes(10);
  await challenge();
  // The second battle does not restart the countdown that the first one began, so 10 minutes have
  // already passed.
  expect(await at()).toEqual([8, 10]);
  advanceMinutes(25);
  // After 35 minutes one attempt is back and 5 minutes remain, because regeneration keeps the time
  // left over after a full interval of 30 minutes.
  expect(await at()).toEqual([9, 5]);
  advanceMinutes(600);
  expect(await at()).toEqual([10, undefined]);

  const { results } = await buy(10);
  // Each bought attempt is a command of its own with its own result, so the last result of this
  // type holds the final number: 10 + 10 = 20.
  expect(results!.results!.filter((result) => result instanceof CmdTowerTimesResultPb).at(-1)).toMatchObject({
    value: 20,
  });
  await challenge();
  advanceMinutes(600);
  // Above the maximum of 10 nothing regenerates, so 19 stays 19. Ten attempts cost 50 of the 60
  // diamonds.
  expect([...(await at()), player.profile.diamond]).toEqual([19, undefined, 10]);
  // Three attempts would cost 15 diamonds and only 10 are left. The next line checks that the
  // refusal adds no attempts, not even the two that the player could pay for.
  await expect(buy(3)).rejects.toEqual(refused(ErrorCode.PLAYER_DIAMOND_INSUFFICIENT));
  expect(await at()).toEqual([19, undefined]);
});

// The 1000 diamonds rule out a lack of money as the reason. The count 11 is just above the limit,
// since the test above buys 10 at once.
test.each([0, -1, 1.5, 11])('refuses to sell %d attempts', async (count) => {
  const { player, buy } = await towerPlayer();
  player.profile.diamond = 1000;
  await expect(buy(count)).rejects.toEqual(refused(ErrorCode.BAD_REQUEST));
});

// Stage 2000 is the last floor, so there is no next one to fight on. The regenAt far in the future
// keeps regeneration from refilling the zero attempts before the check.
test.each([
  [{ stage: 2000 }, ErrorCode.TOWER_MAX_STAGE],
  [{ times: 0, regenAt: 1e15 }, ErrorCode.TOWER_TIMES_INSUFFICIENT],
])('refuses a battle if the player has %o', async (fields, code) => {
  const { challenge, set } = await towerPlayer();
  set(fields);
  await expect(challenge()).rejects.toEqual(refused(code));
});

test('treasures are claimed in order, up to the highest floor that the player has cleared', async () => {
  const { player, send, set } = await towerPlayer();
  const claim = () => send<TowerClaimResponse>(TowerClaimRequest.create({}));
  set({ stage: 12 });
  // The claims must run one after the other, because each starts from the floor that the previous
  // one stored. The third would need floor 15, but the player has cleared only 12.
  expect([(await claim()).claimed, (await claim()).claimed]).toEqual([5, 10]);
  expect(gears(player)).toMatchObject({ 1022: 1, 2022: 1 });
  await expect(claim()).rejects.toEqual(refused(ErrorCode.TOWER_LEVEL_BELOW_REQUIREMENT));
  set({ stage: 2000, claimed: 2000 });
  await expect(claim()).rejects.toEqual(refused(ErrorCode.TOWER_MAX_STAGE));
});

test('players can watch replays in which others win the next floor', async () => {
  const first = await towerPlayer();
  const { battle } = await first.challenge();
  const list = async ({ send }: typeof first) =>
    (await send<TowerReplayListResponse>(TowerReplayListRequest.create({}))).replays!;
  // The first player has moved on to floor 2, and the saved victory belongs to floor 1.
  expect(await list(first)).toEqual([]);

  // The new player has cleared nothing, so floor 1 is next and the victory on it is listed.
  const next = await towerPlayer(addTestPlayer('Follower'));
  const [replay] = await list(next);
  expect(replay).toMatchObject({ playerId: first.player.id, level: 24 });
  expect(replay!.combatPower).toBeGreaterThan(0);
  const { data } = await next.send<TowerReplayResponse>(TowerReplayRequest.create({ id: replay!.id }));
  // The replay is gzipped JSON in the alias form of the battle, so it has to be unpacked and
  // converted before the comparison.
  const kept = BattlePb.fromAlias(JSON.parse(strFromU8(gunzipSync(data!))));
  expect(kept.results).toHaveLength(battle!.results!.length);
});
