/*
 * Covers event claims from the request to the changed items, on a fake clock that starts at noon.
 * Each test gets a new world and player, moves through days with `atDay`, earns progress with
 * `give` and collects rewards with `claim`, while `dataOf` reads what the list reports. The
 * numeric ids refer to entries of the event configuration, so a change there can break these
 * tests.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { daysToMs, hoursToMs } from '@/core/time-units';
import { CmdSource, CondType, ErrorCode, EventType } from '@/proto-enums';
import {
  type CheckInPb,
  EventClaimRequest,
  type EventClaimResponse,
  EventListRequest,
  type EventListResponse,
  type MonthlyPassPb,
  type PayDaysPb,
  type PaySumPb,
  type SevenDayQuestPb,
} from '@/quests/event/messages';
import { EventConfig } from '@/quests/event/tables/event-config';
import { cmdAddItem, cmdMarkPaid, cmdVipExp } from '@/rules/commands';
import { cmdCountAction } from '../../rules/action-counters';
import { apply } from '../../rules/engine';
import { items } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';
import type { Player } from '../../world/world';
import { exchangeLoot } from './event';

/**
 * Noon keeps each `atDay` step well inside a calendar day. The date is that of the test run, so
 * the timed events that are running can differ between runs.
 */
const START = Calendar.startOfDay(Date.now()) + hoursToMs(12);
let player: Player;
let send: <T extends object>(request: object) => Promise<T>;

beforeEach(async () => {
  // The clock is set before the world is created, so that timestamps made during the setup already
  // use it.
  vi.useFakeTimers({ now: START });
  ({ player, send } = await createWorldWithPlayer());
  player.profile.createdAt = START;
});
afterEach(() => void vi.useRealTimers());

/**
 * Counts from `START`, not from the current fake time, so calls don't add up.
 */
const atDay = (day: number) => void vi.setSystemTime(START + daysToMs(day));
const give = (...cmds: Parameters<typeof apply>[2][]) => apply(player, CmdSource.GM, ...cmds);
/**
 * Stage 0 claims the reward of the event as a whole.
 */
const claim = async <T>(cfgId: number, stageId = 0, count = 1) =>
  (await send<EventClaimResponse>(EventClaimRequest.create({ cfgId, stageId, count }))).event!.data as T;
/**
 * Gives undefined when the event isn't running, because the list leaves it out.
 */
const dataOf = async <T>(id: number) =>
  (await send<EventListResponse>(EventListRequest.create({}))).events!.find(({ cfgId }) => cfgId === id)
    ?.data as T;
const refused = (code: ErrorCode) => expect.objectContaining({ code });

test('players check in once a day, and a new round starts after 30 days', async () => {
  await expect(claim(1001, 2)).rejects.toEqual(refused(ErrorCode.EVENT_IS_NOT_ACHIEVED));
  expect(await claim<CheckInPb>(1001, 1)).toMatchObject({ claimedId: 1, claimedAt: START });
  await expect(claim(1001, 2)).rejects.toEqual(refused(ErrorCode.EVENT_IS_CLAIMED));
  // Day 1 claims stage 2 and day 29 claims stage 30, which completes the round.
  for (let day = 1; day < 30; day++) {
    atDay(day);
    await claim(1001, day + 1);
  }
  expect(items(player)).toMatchObject({ 111_105: 50, 20_003: 180 });
  // The clock is still at day 29, and the finished round stays visible until the date changes.
  expect(await dataOf<CheckInPb>(1001)).toMatchObject({ claimedId: 30, index: 0 });
  atDay(30);
  expect(await dataOf<CheckInPb>(1001)).toMatchObject({ claimedId: 0, index: 1 });
});

test('completed quests of the first week earn a chest, and the event ends after that week', async () => {
  await expect(claim(1005, 1)).rejects.toEqual(refused(ErrorCode.EVENT_IS_NOT_ACHIEVED));
  give(cmdCountAction(CondType.friendshipSent, 20));
  for (const id of [6, 7, 8, 9, 10, 1001]) await claim(1005, id);
  await expect(claim(1005, 1003)).rejects.toEqual(refused(ErrorCode.EVENT_IS_NOT_ACHIEVED));
  await expect(claim(1005)).rejects.toEqual(refused(ErrorCode.EVENT_IS_NOT_ACHIEVED));
  atDay(1);
  give(cmdCountAction(CondType.heroSummon, 50, CmdSource.SUMMON_PREMIUM));
  for (const id of [16, 17, 18, 19, 20]) await claim(1005, id);
  expect(await claim<SevenDayQuestPb>(1005)).toMatchObject({ completion: 1 });
  atDay(8);
  expect(await dataOf(1005)).toBeUndefined();
  await expect(claim(1005, 1003)).rejects.toEqual(refused(ErrorCode.EVENT_NOT_FOUND));
});

test('a purchase counts for every event that requires one', async () => {
  // `allSettled` keeps all five outcomes, so that one refusal doesn't hide the others.
  const claimAll = () =>
    Promise.allSettled([claim(1014, 1015), claim(1002, 1), claim(1016, 1), claim(1017, 2), claim(1012, 1)]);
  player.profile.level = 15;
  expect((await claimAll()).map(({ status }) => status)).toEqual(Array(5).fill('rejected'));

  give(cmdVipExp(4), cmdMarkPaid(200_401), cmdMarkPaid(200_101), cmdMarkPaid(200_301));
  // Stage 1015 is the extra reward of stage 15. Players must claim stage 15 first.
  await expect(claim(1014, 1015)).rejects.toEqual(refused(ErrorCode.EVENT_IS_NOT_ACHIEVED));
  await claim(1014, 15);
  expect((await claimAll()).map(({ status }) => status)).toEqual(Array(5).fill('fulfilled'));

  atDay(1);
  // The monthly pass pays out again because it allows one claim a day. The other four refuse a
  // second claim.
  expect((await claimAll()).map(({ status }) => status)).toEqual([
    'rejected',
    'fulfilled',
    'rejected',
    'rejected',
    'rejected',
  ]);
  expect((await dataOf<MonthlyPassPb>(1002)).stages).toEqual([
    expect.objectContaining({ id: 1, claimedDays: 2 }),
  ]);
  give(cmdVipExp(2));
  expect(await dataOf<PayDaysPb>(1012)).toMatchObject({ achievedDays: 2, claimed: [1] });
});

test('the amount paid beyond the last stage counts for the next round', async () => {
  give(cmdVipExp(512));
  for (const id of [1, 2, 3, 4, 5, 6]) await claim(1013, id);
  // Claiming the seventh and last stage empties the list at once. What remains of the 512 is
  // enough for stage 1 but not for stage 2.
  expect(await claim<PaySumPb>(1013, 7)).toMatchObject({ type: EventType.paySum, claimed: [] });
  await claim(1013, 1);
  await expect(claim(1013, 2)).rejects.toEqual(refused(ErrorCode.EVENT_IS_NOT_ACHIEVED));
});

test('an exchange has a limit, which is reset when the event returns', async () => {
  const { events } = await send<EventListResponse>(EventListRequest.create({}));
  const { cfgId } = events!.find(({ data }) => data!.type === EventType.timedExchange)!;
  // Which exchange runs depends on the date, so the player receives four different items to pay
  // with.
  for (const token of [10_021, 10_022, 10_023, 10_024]) give(cmdAddItem(token, 1000));
  const before = items(player)[10_011] ?? 0;
  await claim(cfgId!, 1, 14);
  expect(items(player)[10_011]).toBe(before + 14);
  await expect(claim(cfgId!, 1, 2)).rejects.toEqual(refused(ErrorCode.EVENT_EXCHANGE_LIMIT));
  // A negative count would pass the limit check, as 14 - 5 is below 15, so it has to be refused
  // before that.
  await expect(claim(cfgId!, 1, -5)).rejects.toEqual(refused(ErrorCode.BAD_REQUEST));
  atDay(24);
  await claim(cfgId!, 1, 15);
});

test('while an exchange runs, campaign loot contains its tokens', async () => {
  const { cfgId } = (await send<EventListResponse>(EventListRequest.create({}))).events!.find(
    ({ data }) => data!.type === EventType.timedExchange,
  )!;
  const [{ cfgId: token }] = exchangeLoot(player, 1)[0]!.cmds as [{ cfgId: number }];
  expect(resolve(EventConfig).cfg(cfgId!)).toMatchObject({ gain: [{ cfgId: token }] });
  // At a chance of one half, about 200 of the 400 draws succeed, so random variation won't
  // realistically bring the total down to 100.
  give(exchangeLoot(player, 400));
  expect(items(player)[token]).toBeGreaterThan(100);
});
