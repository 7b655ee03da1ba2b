import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { minutesToMs, secondsToMs } from '@/core/time-units';
import { listenPush } from '@/net/listen-push';
import { FeatureType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { EventHelper } from './event-helper';
import { EventRecord } from './event-record';
import { EventListRequest, EventListResponse, type EventPb, EventUpdateMessage } from './messages';
import { EventConfig } from './tables/event-config';

const EVENT_VALIDATE_INTERVAL = secondsToMs(10);
/** Events begin and end at these times of the clock at the earliest. */
const VALIDATE_WINDOW = minutesToMs(10);

/** The next multiple of a length of time after now. */
const nextMark = (now: number, length: number) => now - (now % length) + length;

/** The timed events that exist for the player right now. */
export class EventStore extends FeatureModule {
  /** By rising id. */
  events: readonly EventRecord[] = [];
  /** Until then nothing can begin or end. */
  private validateAt = 0;

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.event) });
    observed(this, 'events');
  }

  protected override onInitialize() {
    return [
      this.startClock(),
      listenPush(EventUpdateMessage, ({ event }) => event && this.update([event]), 'event'),
    ];
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(EventListRequest.create({}), EventListResponse)).events);
  }

  protected override onDispose() {
    this.events = [];
    this.validateAt = 0;
  }

  /** Ticks with the clock on the wall, so that events change for all players at once. */
  private startClock() {
    let interval: ReturnType<typeof setInterval> | undefined;
    const now = Date.now();
    const start = setTimeout(
      () => {
        interval = setInterval(() => this.validate(), EVENT_VALIDATE_INTERVAL);
      },
      nextMark(now, EVENT_VALIDATE_INTERVAL) - now,
    );
    return () => {
      clearTimeout(start);
      clearInterval(interval);
    };
  }

  /** Adds the events that have begun and drops those that have ended. */
  validate() {
    const now = Date.now();
    if (now < this.validateAt) return;
    this.validateAt = nextMark(now, VALIDATE_WINDOW);
    ServerClock.tick();
    const isOpen = (id: number) => conditionStore.satisfy(resolve(EventConfig).cfg(id).when);
    const open = new Set(resolve(EventConfig).keys.filter(isOpen));
    const kept = this.events.filter(({ cfgId }) => open.has(cfgId));
    for (const { cfgId } of kept) open.delete(cfgId);
    if (open.size || kept.length < this.events.length)
      this.setEvents([...kept, ...[...open].map((id) => new EventRecord(resolve(EventConfig).cfg(id)))]);
  }

  private setEvents(events: readonly EventRecord[]) {
    runInAction(() => (this.events = events.toSorted((a, b) => a.cfgId - b.cfgId)));
  }

  /** Events that this version does not know are passed over. */
  update(records?: readonly EventPb[] | null) {
    const added: EventRecord[] = [];
    runInAction(() => {
      for (const record of records ?? []) {
        const known = this.find(record.cfgId);
        const cfg = resolve(EventConfig).tryCfg(record.cfgId);
        if (known) known.update(record);
        else if (cfg) added.push(new EventRecord(cfg, record));
      }
      if (added.length) this.setEvents([...this.events, ...added]);
    });
  }

  find(cfgId?: number | null) {
    return this.events.find((record) => record.cfgId === cfgId);
  }

  get visible() {
    return this.events.filter(EventHelper.isVisible);
  }

  get attention() {
    return this.isEnabled && this.loaded && this.events.some(EventHelper.claimable);
  }
}

export const eventStore = registerStore('eventStore', new EventStore());
