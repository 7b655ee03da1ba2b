import { EventCategory, EventType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';

export type Gain = readonly Cmd[];

/** A reward of an event that is claimed once. */
export interface StageCfg {
  id: number;
  cond: Cond;
  gain: Gain;
}
/** Of one day of the first week, from 1. */
export interface DayStageCfg extends StageCfg {
  day: number;
}
export interface DayPackCfg extends DayStageCfg {
  discount: number;
  cost: readonly Cmd[];
}
export interface MonthlyPassCfg {
  id: number;
  paymentId: number;
  /** On which each purchase entitles to the daily gain. */
  days: number;
  gain: Gain;
}
export interface ExchangeOfferCfg {
  id: number;
  /** How often it can be taken. */
  limit: number;
  cost: readonly Cmd[];
  gain: Gain;
}
export interface ValuePackCfg extends StageCfg {
  paymentId: number;
  limit: number;
  discount: number;
}
export interface ReferralTierCfg {
  id: number;
  level: number;
  gain: Gain;
}

interface Staged {
  cfgs: readonly StageCfg[];
}

/** What each kind of event has besides the common head. */
export interface EventFields {
  [EventType.checkIn]: {
    /** Of the days without a gain of their own: one hero after the other, a month each. */
    shards: readonly Gain[];
    /** Of the days 1 to 30. */
    gain: readonly Gain[];
  };
  [EventType.monthlyPass]: { cfgs: readonly MonthlyPassCfg[] };
  [EventType.beginnerSummon]: Staged & { finalGain: Gain };
  [EventType.playTime]: Staged;
  [EventType.timedLeveling]: Staged;
  [EventType.dailyValuePack]: Staged;
  [EventType.dailyPaySum]: Staged;
  [EventType.paySum]: Staged;
  [EventType.timedPaySum]: Staged;
  [EventType.sevenDayQuest]: {
    completionCfgs: readonly { id: number; count: number; gain: Gain }[];
    cfgs: readonly DayStageCfg[];
    packCfgs: readonly DayPackCfg[];
  };
  [EventType.sevenDayValuePack]: { cfgs: readonly DayPackCfg[] };
  /** The gain is one piece of what is exchanged. */
  [EventType.timedExchange]: { gain: Gain; cfgs: readonly ExchangeOfferCfg[] };
  /** A day counts once the condition holds on it. */
  [EventType.payDays]: { cond: Cond; cfgs: readonly { id: number; gain: Gain }[] };
  [EventType.levelingFund]: Staged & {
    paymentId: number;
    basicTotal: number;
    extraTotal: number;
    extraCond: Cond;
  };
  [EventType.valuePack]: { cfgs: readonly ValuePackCfg[] };
  [EventType.summonScrollRefund]: { factor: number; condRefer: Cond };
  [EventType.freeMonthlyPassTrial]: { paymentId: number };
  [EventType.referralRewards]: {
    refereeCfgs: readonly ReferralTierCfg[];
    referrerCfgs: readonly ReferralTierCfg[];
  };
}

interface EventHead<T extends EventType> {
  id: number;
  type: T;
  /** While it holds, the event exists for the player. */
  when: Cond;
  category: EventCategory;
  /** In the list of events. */
  order: number;
}

type AnyEventCfg = { [K in EventType]: EventHead<K> & EventFields[K] }[EventType];
/** A timed event; the kind decides its other fields. */
export type EventCfg<T extends EventType = EventType> = Extract<AnyEventCfg, { type: T }>;

/** The row of a table before it is expanded. */
export type EventRow = {
  [K in EventType]: readonly [type: K, when: Cond, fields: () => EventFields[K]];
}[EventType];
