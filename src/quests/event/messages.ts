/*
 * Declares the messages for events: the list, the claim and the push after a change. They share
 * `EventPb`, whose `data` has a different shape for each event type. The base class `EventDataPb`
 * holds the type, and each subclass is tied to one value of `EventType` and adds the fields for
 * its progress. The models and not these classes decide what the fields mean for the player.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import {
  baseType,
  boolean,
  number,
  numbers,
  struct,
  push,
  record,
  records,
  request,
  response,
  subtype,
} from '@/net/record';
import { EventType } from '@/proto-enums';

/**
 * `EventDataPb` is declared further down. The arrow function delays the access until the class
 * exists, while a direct reference would throw during loading.
 */
export class EventPb extends struct('EventPb', {
  cfgId: number('a'),
  data: record('b', () => EventDataPb),
  createdAt: number('c'),
  updatedAt: number('d'),
}) {}

/**
 * The second argument names the field that tells the subtypes apart. Its key `a` is taken, so the
 * fields of the subtypes start at `b`.
 */
export class EventDataPb extends baseType('EventDataPb', 'type', { type: number<EventType>('a') }) {}

/**
 * `claimedDays` is a total over all purchases of the pass. With two purchases of 30 days and 45
 * claimed days, 15 are left.
 */
export class MonthlyPassStagePb extends struct('MonthlyPassStagePb', {
  id: number('a'),
  claimedDays: number('b'),
  claimedAt: number('c'),
}) {}

export class TimedExchangeStagePb extends struct('TimedExchangeStagePb', {
  id: number('a'),
  count: number('b'),
}) {}

export class ValuePackStagePb extends struct('ValuePackStagePb', { id: number('a'), count: number('b') }) {}

export class BeginnerSummonPb extends subtype(EventDataPb, 'BeginnerSummonPb', EventType.beginnerSummon, {
  claimed: numbers('b'),
  claimedAt: number('c'),
}) {}

/**
 * `claimedId` works as a position: 7 means that the days 1 to 7 are claimed and day 8 is next,
 * which opens on the day after `claimedAt`.
 */
export class CheckInPb extends subtype(EventDataPb, 'CheckInPb', EventType.checkIn, {
  index: number('b'),
  /** How many daily rewards the player has claimed. */
  claimedId: number('c'),
  claimedAt: number('d'),
  shardItemCfgId: number('e'),
}) {}

export class DailyPaySumPb extends subtype(EventDataPb, 'DailyPaySumPb', EventType.dailyPaySum, {
  claimed: numbers('b'),
}) {}
export class DailyValuePackPb extends subtype(EventDataPb, 'DailyValuePackPb', EventType.dailyValuePack, {
  claimed: numbers('b'),
}) {}
export class LevelingFundPb extends subtype(EventDataPb, 'LevelingFundPb', EventType.levelingFund, {
  claimed: numbers('b'),
}) {}
export class MonthlyPassPb extends subtype(EventDataPb, 'MonthlyPassPb', EventType.monthlyPass, {
  stages: records('b', () => MonthlyPassStagePb),
}) {}
/**
 * `achievedDays` is the server's count at the time `achievedAt`. It can be behind, so the model
 * adds today's purchase from the player's counters.
 */
export class PayDaysPb extends subtype(EventDataPb, 'PayDaysPb', EventType.payDays, {
  claimed: numbers('b'),
  achievedAt: number('c'),
  achievedDays: number('d'),
}) {}
/**
 * Has the same shape as `TimedPaySumPb`. The claimed stages stay readable even if the server's
 * record has that type.
 */
export class PaySumPb extends subtype(EventDataPb, 'PaySumPb', EventType.paySum, { claimed: numbers('b') }) {}
export class PlayTimePb extends subtype(EventDataPb, 'PlayTimePb', EventType.playTime, {
  claimed: numbers('b'),
}) {}
/**
 * `claimed` mixes the ids of quests and packs, such as 6 and 1003, so its length is not the number
 * of claimed quests.
 */
export class SevenDayQuestPb extends subtype(EventDataPb, 'SevenDayQuestPb', EventType.sevenDayQuest, {
  claimed: numbers('b'),
  /** Number of claimed extra rewards. Players get one for every ten claimed quests. */
  completion: number('c'),
}) {}
export class SevenDayValuePackPb extends subtype(
  EventDataPb,
  'SevenDayValuePackPb',
  EventType.sevenDayValuePack,
  { claimed: numbers('b') },
) {}
/**
 * Unlike the events with a list of claimed ids, this one sends a count for each stage. Value packs
 * work the same way.
 */
export class TimedExchangePb extends subtype(EventDataPb, 'TimedExchangePb', EventType.timedExchange, {
  stages: records('b', () => TimedExchangeStagePb),
}) {}
export class TimedLevelingPb extends subtype(EventDataPb, 'TimedLevelingPb', EventType.timedLeveling, {
  claimed: numbers('b'),
}) {}
export class TimedPaySumPb extends subtype(EventDataPb, 'TimedPaySumPb', EventType.timedPaySum, {
  claimed: numbers('b'),
}) {}
export class ValuePackPb extends subtype(EventDataPb, 'ValuePackPb', EventType.valuePack, {
  stages: records('b', () => ValuePackStagePb),
}) {}
/**
 * `claimed` is a single boolean here, although most subtypes have a list of ids under this name
 * and key. Code that expects a list must check the value first.
 */
export class SummonScrollRefundPb extends subtype(
  EventDataPb,
  'SummonScrollRefundPb',
  EventType.summonScrollRefund,
  { claimed: boolean('b'), count: number('c') },
) {}
export class FreeMonthlyPassTrialPb extends subtype(
  EventDataPb,
  'FreeMonthlyPassTrialPb',
  EventType.freeMonthlyPassTrial,
  { claimed: boolean('b') },
) {}

export class EventListRequest extends request('EventListRequest', '/api/event/list', {}) {}
export class EventListResponse extends response('EventListResponse', {
  events: records('a', () => EventPb),
}) {}

/**
 * For example, `cfgId` 1014 with `stageId` 15 claims the stage with the id 15 of that event.
 */
export class EventClaimRequest extends request('EventClaimRequest', '/api/event/claim', {
  cfgId: number('a'),
  /** 0 claims the reward of the event itself. */
  stageId: number('b'),
  count: number('c'),
}) {}
/**
 * Returns the event after the claim, so the client can replace its progress without loading the
 * list again.
 */
export class EventClaimResponse extends response('EventClaimResponse', {
  event: record('a', () => EventPb),
  results: record('b', () => CmdResultsPb),
}) {}

/**
 * Carries one event in the same form as the list, so the store handles both with `update`.
 */
export class EventUpdateMessage extends push('EventUpdateMessage', '/msg/event/update', {
  event: record('a', () => EventPb),
}) {}
