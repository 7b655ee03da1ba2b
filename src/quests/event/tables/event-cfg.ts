import { EventCategory, EventType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';

export type Gain = readonly Cmd[];

/** A stage of an event: a condition, and the reward for meeting it. */
export interface StageCfg {
  id: number;
  cond: Cond;
  gain: Gain;
}
/** A reward that unlocks on a certain day. Day 1 is the day on which the player joined. */
export interface DayStageCfg extends StageCfg {
  day: number;
}
export interface DayPackCfg extends DayStageCfg {
  /** Remaining part of the price: 0.8 means 20 % off. */
  discount: number;
  cost: readonly Cmd[];
}
export interface MonthlyPassCfg {
  id: number;
  paymentId: number;
  /** For how many days a purchase gives the daily reward. */
  days: number;
  gain: Gain;
}
export interface ExchangeOfferCfg {
  id: number;
  /** How often the player can use the offer. */
  limit: number;
  cost: readonly Cmd[];
  gain: Gain;
}
export interface ValuePackCfg extends StageCfg {
  paymentId: number;
  limit: number;
  /** Remaining price in tenths: 8 means 20 % off. */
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

export interface EventFields {
  [EventType.checkIn]: {
    /** The rewards of the days 1 to 30. If the entry of a day is empty, the player gets hero shards on that day. */
    gain: readonly Gain[];
    /** The hero shards for each round of 30 days, in order. */
    shards: readonly Gain[];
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
    /** The player gets `gain` after claiming `count` quests. */
    completionCfgs: readonly { id: number; count: number; gain: Gain }[];
    cfgs: readonly DayStageCfg[];
    packCfgs: readonly DayPackCfg[];
  };
  [EventType.sevenDayValuePack]: { cfgs: readonly DayPackCfg[] };
  /** During this event, the campaign drops an item that players can exchange. `gain` contains this item. */
  [EventType.timedExchange]: { gain: Gain; cfgs: readonly ExchangeOfferCfg[] };
  /** Rewards for the number of days on which the player has met `cond`. */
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

interface EventBase<T extends EventType> {
  id: number;
  type: T;
  when: Cond;
  category: EventCategory;
  /** The event with the lowest number is at the top of the list. */
  order: number;
}

type AnyEventCfg = { [K in EventType]: EventBase<K> & EventFields[K] }[EventType];
export type EventCfg<T extends EventType = EventType> = Extract<AnyEventCfg, { type: T }>;

export type EventRow = {
  [K in EventType]: readonly [type: K, when: Cond, fields: () => EventFields[K]];
}[EventType];
