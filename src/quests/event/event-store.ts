/*
 * Keeps the list of running events in step with the time and with the server. A clock compares the
 * configured time conditions with the list, adding events that have started and removing those
 * that have ended. Server data comes from the first fetch, from push messages and from claims, and
 * goes through `update`. Both paths replace the list through `setEvents`, which keeps it sorted.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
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
/** Events start and end only at multiples of ten minutes. */
const EVENT_TIME_STEP_MS = minutesToMs(10);

/**
 * The result is later than `now`, even if `now` is itself a multiple: with a length of 10, both 13
 * and 10 give 20 and 20 is followed by 30.
 */
const nextMultiple = (now: number, length: number) => now - (now % length) + length;

/** The events that are available to the player. */
export class EventStore extends FeatureModule {
  /** Sorted by id. */
  events: readonly EventRecord[] = [];
  /** The next time when an event can start or end. */
  private validateAt = 0;

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.event) });
    makeFieldsObservable(this, 'events');
  }

  protected override onInitialize() {
    return [
      this.startClock(),
      listenPush(EventUpdateMessage, ({ event }) => event && this.update([event]), 'event'),
    ];
  }

  protected override async onFetchData() {
    // This merges the response into the list and doesn't replace it. An event that is missing from
    // the response stays until `validate` finds that it has ended.
    this.update((await this.sendRequest(EventListRequest.create({}), EventListResponse)).events);
  }

  protected override onDispose() {
    this.events = [];
    // Without this, the first check after a restart could be skipped until the time step of the
    // old session.
    this.validateAt = 0;
  }

  /** Checks the events at the seconds 0, 10, 20 and so on, so that they change at the same time for all players. */
  private startClock() {
    let interval: ReturnType<typeof setInterval> | undefined;
    const now = Date.now();
    // The timeout only aligns the interval, so the first check comes one interval after it. A
    // start at 12:04:53 begins the interval at 12:05:00 and checks first at 12:05:10.
    const start = setTimeout(
      () => {
        interval = setInterval(() => this.validate(), EVENT_VALIDATE_INTERVAL);
      },
      nextMultiple(now, EVENT_VALIDATE_INTERVAL) - now,
    );
    // The store can stop before the interval exists. `clearInterval` ignores undefined, so both
    // timers can be cleared without a check.
    return () => {
      clearTimeout(start);
      clearInterval(interval);
    };
  }

  /** Adds events that have started and removes events that have ended. */
  validate() {
    const now = Date.now();
    // The interval runs every ten seconds, but the conditions are evaluated at most once per time
    // step. The first call passes because `validateAt` starts at 0.
    if (now < this.validateAt) return;
    this.validateAt = nextMultiple(now, EVENT_TIME_STEP_MS);
    ServerClock.tick();
    const isActive = (id: number) => conditionStore.satisfy(resolve(EventConfig).cfg(id).when);
    const activeIds = resolve(EventConfig).keys.filter(isActive);
    // Events that go on keep their record and with it the data from the server. New records are
    // created just for ids that are not in the list.
    const stillActive = this.events.filter(({ cfgId }) => activeIds.includes(cfgId));
    const newIds = activeIds.filter((id) => !this.find(id));
    // If nothing has started or ended, the list stays the same object and its observers don't
    // react.
    if (newIds.length || stillActive.length < this.events.length)
      this.setEvents([...stillActive, ...newIds.map((id) => new EventRecord(resolve(EventConfig).cfg(id)))]);
  }

  private setEvents(events: readonly EventRecord[]) {
    // `toSorted` returns a copy, so the caller's array is not changed.
    runInAction(() => (this.events = events.toSorted((a, b) => a.cfgId - b.cfgId)));
  }

  /** Ignores events that this client version doesn't know. */
  update(records?: readonly EventPb[] | null) {
    const added: EventRecord[] = [];
    // One action covers the whole batch, so observers see the list and the records after the last
    // change and not in between.
    runInAction(() => {
      for (const record of records ?? []) {
        // A known event gets new data in its existing record. New ones are collected first, so
        // that the list is sorted and replaced once.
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
    // Waits for the first load, because records that the clock has added may lack the player's
    // real progress.
    return this.isEnabled && this.loaded && this.events.some(EventHelper.claimable);
  }
}

export const eventStore = registerStore('eventStore', new EventStore());
