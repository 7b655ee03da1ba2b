/*
 * Picks the model class for an event by the type in its config and builds it from the config and
 * the stored record. The `MODELS` table drives the type guard, the exported types and the
 * construction, so a new entry there updates all of them.
 */
import { EventType } from '@/proto-enums';
import type { EventDataPb } from '../messages';
import type { EventCfg } from '../tables/event-cfg';
import { CheckInEventData } from './check-in-data';
import {
  BeginnerSummonEventData,
  FreeMonthlyPassTrialEventData,
  LevelingFundEventData,
  MonthlyPassEventData,
  PayDaysEventData,
  SevenDayQuestEventData,
  SevenDayValuePackEventData,
  StagedEventData,
  SummonScrollRefundEventData,
  TimedExchangeEventData,
  ValuePackEventData,
} from './event-data';

/**
 * Types with plain stages share `StagedEventData`. A type that isn't listed here gets no model,
 * and `createEventData` returns null for it.
 */
const MODELS = {
  [EventType.beginnerSummon]: BeginnerSummonEventData,
  [EventType.checkIn]: CheckInEventData,
  [EventType.dailyPaySum]: StagedEventData,
  [EventType.dailyValuePack]: StagedEventData,
  [EventType.freeMonthlyPassTrial]: FreeMonthlyPassTrialEventData,
  [EventType.levelingFund]: LevelingFundEventData,
  [EventType.monthlyPass]: MonthlyPassEventData,
  [EventType.payDays]: PayDaysEventData,
  [EventType.paySum]: StagedEventData,
  [EventType.playTime]: StagedEventData,
  [EventType.sevenDayQuest]: SevenDayQuestEventData,
  [EventType.sevenDayValuePack]: SevenDayValuePackEventData,
  [EventType.summonScrollRefund]: SummonScrollRefundEventData,
  [EventType.timedExchange]: TimedExchangeEventData,
  [EventType.timedLeveling]: StagedEventData,
  [EventType.timedPaySum]: StagedEventData,
  [EventType.valuePack]: ValuePackEventData,
};

/** The event types for which the player's progress is stored. */
export type EventTypeWithData = keyof typeof MODELS;
export type EventModel<T extends EventTypeWithData = EventTypeWithData> = InstanceType<(typeof MODELS)[T]>;

const hasData = (type: EventType): type is EventTypeWithData => type in MODELS;

/** Only the type in `cfg` counts, not the one in the record. */
export function createEventData(cfg: EventCfg, record?: EventDataPb | null): EventModel | null {
  if (!hasData(cfg.type)) return null;
  // The cast is needed because TypeScript can't link the union of constructors to the matching
  // config. The lookup by `cfg.type` keeps the two in step.
  const Model = MODELS[cfg.type] as new (cfg: EventCfg, record: object) => EventModel;
  // Without a record, the model gets an empty object and uses its defaults, such as 0 claims.
  return new Model(cfg, record ?? {});
}
