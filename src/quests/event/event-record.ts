/*
 * Combines the fixed configuration of an event with a model of the player's progress. The model is
 * built from the configuration and the server's data, both at the start and at each update.
 */
import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { EventType } from '@/proto-enums';
import type { EventPb } from './messages';
import { type EventModel, type EventTypeWithData, createEventData } from './models/create-event-data';
import type { EventCfg } from './tables/event-cfg';

export class EventRecord {
  /** Replaced whenever the server sends the event. Null for events without progress. */
  data: EventModel | null;

  constructor(
    readonly cfg: EventCfg,
    record?: EventPb,
  ) {
    // The record is absent if the client itself notices that an event has started. The model then
    // has no server data to start from.
    this.data = createEventData(cfg, record?.data);
    makeFieldsObservable(this, 'data');
  }

  get cfgId() {
    return this.cfg.id;
  }

  update(record: EventPb) {
    // Code that holds the record sees the new model, but a kept reference to the old `data`
    // becomes outdated.
    runInAction(() => (this.data = createEventData(this.cfg, record.data)));
  }

  /**
   * After this check, TypeScript knows the exact types of `cfg` and `data` for the event type.
   */
  is<T extends EventType>(type: T): this is TypedEventRecord<T> {
    return this.cfg.type === type;
  }
}

export type TypedEventRecord<T extends EventType> = Omit<EventRecord, 'cfg' | 'data'> & {
  cfg: EventCfg<T>;
  data: T extends EventTypeWithData ? EventModel<T> : null;
};
