import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import type { EventType } from '@/proto-enums';
import type { EventPb } from './messages';
import { type EventModel, type ModelledType, createEventData } from './models/create-event-data';
import type { EventCfg } from './tables/event-cfg';

/** One event that exists for the player right now. */
export class EventRecord {
  /** Made anew with each record of the server. None for events that only have a door in the list. */
  data: EventModel | null;

  constructor(
    readonly cfg: EventCfg,
    record?: EventPb,
  ) {
    this.data = createEventData(cfg, record?.data);
    observed(this, 'data');
  }

  get cfgId() {
    return this.cfg.id;
  }

  update(record: EventPb) {
    runInAction(() => (this.data = createEventData(this.cfg, record.data)));
  }

  is<T extends EventType>(type: T): this is TypedEventRecord<T> {
    return this.cfg.type === type;
  }
}

/** With the definition and the model of its kind. */
export type TypedEventRecord<T extends EventType> = Omit<EventRecord, 'cfg' | 'data'> & {
  cfg: EventCfg<T>;
  data: T extends ModelledType ? EventModel<T> : null;
};
