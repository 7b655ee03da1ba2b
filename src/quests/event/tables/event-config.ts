import { ConfigTable } from '@/core/config-table';
import { EventCategory, EventType } from '@/proto-enums';
import type { EventCfg } from './event-cfg';
import { EVENT_ROWS } from './event-rows';

const TIMED: ReadonlySet<EventType> = new Set([
  EventType.dailyValuePack,
  EventType.dailyPaySum,
  EventType.timedExchange,
  EventType.timedPaySum,
  EventType.summonScrollRefund,
  EventType.freeMonthlyPassTrial,
]);
const BEGINNER: ReadonlySet<EventType> = new Set([
  EventType.beginnerSummon,
  EventType.playTime,
  EventType.sevenDayQuest,
  EventType.sevenDayValuePack,
  EventType.timedLeveling,
]);
/** These events are at the top of the event list. They have no page: a button in the list claims their reward. */
const LISTED_FIRST: ReadonlySet<EventType> = new Set([
  EventType.summonScrollRefund,
  EventType.freeMonthlyPassTrial,
]);

function categoryOf(type: EventType) {
  if (TIMED.has(type)) return EventCategory.timed;
  return BEGINNER.has(type) ? EventCategory.beginner : EventCategory.common;
}

export class EventConfig extends ConfigTable<number, EventCfg> {
  protected createKeys() {
    return Object.keys(EVENT_ROWS).map(Number);
  }

  protected createConfig(id: number): EventCfg {
    const [type, when, fields] = EVENT_ROWS[id]!;
    const base = { id, type, when, category: categoryOf(type), order: LISTED_FIRST.has(type) ? -1 : 0 };
    // The type `EventRow` ensures that `type` and `fields` match, but TypeScript can't see it here.
    return { ...base, ...fields() } as EventCfg;
  }

  cfgsByType<T extends EventType>(type: T) {
    return this.cfgs.filter((cfg): cfg is EventCfg<T> => cfg.type === type);
  }

  cfgByType<T extends EventType>(type: T) {
    return this.cfgsByType(type)[0];
  }
}
