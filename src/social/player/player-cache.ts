import { runInAction } from 'mobx';
import { onConnected } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { MINUTE_MS } from '@/core/time-units';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import type { PlayerViewPb } from '@/player/messages';
import { PlayerService } from '@/player/player-service';
import { playerStore } from '@/player/player-store';
import { createTtlCache, renewEntries } from '../ttl-cache';
import { isRealId } from './player-id';

const LIFE_MS = 30 * MINUTE_MS;
/** Players that were loaded within this time aren't requested again. */
const FRESH_MS = 5 * MINUTE_MS;
const RETRY_MS = MINUTE_MS;
const BATCH_DELAY_MS = 200;

/** The public data of a player. `playerStore` has the same fields. */
export interface PlayerView {
  readonly id: string;
  readonly name: string;
  /** Configuration id of the hero in the portrait. Null for the sender of system mails, whose `id` is "0". */
  readonly avatarId: number | null;
  readonly level: number;
  readonly vipLevel: number;
  readonly combatPower: number;
  readonly deleted: boolean;
  readonly connectedAt: number;
  readonly disconnectedAt: number;
  /** True after the first request, even if it failed. */
  readonly initialized: boolean;
}

export class PlayerViewRecord implements PlayerView {
  name = '';
  avatarId: number | null;
  level = 0;
  vipLevel = 0;
  combatPower = 0;
  guildId = '0';
  deleted = false;
  connectedAt = 0;
  disconnectedAt = 0;
  initialized = false;
  /** When to retry after a failed request. 0 = no retry. */
  retryAt = 0;

  constructor(readonly id: string) {
    this.avatarId = id === '0' ? null : DEFAULT_AVATAR_ID;
    makeFieldsObservable(
      this,
      'name',
      'avatarId',
      'level',
      'vipLevel',
      'combatPower',
      'guildId',
      'deleted',
      'connectedAt',
      'disconnectedAt',
      'initialized',
    );
  }

  static fromPb(record: PlayerViewPb) {
    return new PlayerViewRecord(record.id!).update(record);
  }

  /** Keeps the earlier data of players that have been deleted. */
  update({ deleted, ...shown }: PlayerViewPb) {
    const known = Object.entries(shown).filter(([, value]) => value != null);
    runInAction(() => {
      if (!deleted) Object.assign(this, Object.fromEntries(known));
      this.deleted = !!deleted;
      this.settle();
    });
    return this;
  }

  /** With `retryAt`, the player's data is requested again after that time. */
  settle(retryAt = 0) {
    runInAction(() => (this.initialized = true));
    this.retryAt = retryAt;
  }

  /** Not a getter: MobX would cache the result, although it depends on the time. */
  shouldLoad() {
    return !this.initialized || (this.retryAt > 0 && this.retryAt <= Date.now());
  }
}

/** Returns blank players immediately and fills them when the server responds. */
class PlayerCache {
  private readonly views = createTtlCache<PlayerViewRecord>(LIFE_MS);
  private readonly pending = new Set<string>();
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    // Retry failed requests as soon as the connection is back.
    onConnected(() => {
      for (const id of renewEntries(this.views, ({ retryAt }) => retryAt > 0)) this.queue(id);
    });
  }

  getPlayer(id: string): PlayerView {
    if (!id) throw new Error(`Invalid player id: [${id}]`);
    if (id === playerStore.id) return playerStore;
    let view = this.views.get(id);
    if (!view) this.views.set(id, (view = new PlayerViewRecord(id)));
    if (view.shouldLoad() && !this.pending.has(id)) this.queue(id);
    return view;
  }

  getPlayers(ids: readonly string[]) {
    return ids.map((id) => this.getPlayer(id));
  }

  addOrUpdate(record: PlayerViewPb) {
    const id = record.id!;
    const view = this.views.peek(id)?.update(record) ?? PlayerViewRecord.fromPb(record);
    this.views.set(id, view);
    return view;
  }

  private queue(id: string) {
    this.pending.add(id);
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      const ids = [...this.pending];
      this.pending.clear();
      void this.load(ids);
    }, BATCH_DELAY_MS);
  }

  private isDue(id: string) {
    if (id === playerStore.id) return false;
    const view = this.views.peek(id);
    if (isRealId(id))
      return !view?.initialized || view.retryAt > 0 || this.views.getRemainingTTL(id) < LIFE_MS - FRESH_MS;
    view?.settle();
    return false;
  }

  private async load(all: readonly string[]) {
    const ids = all.filter((id) => this.isDue(id));
    if (!ids.length) return;
    const remaining = new Set(ids);
    const settle = (finished: Iterable<string>, retryAt?: number) => {
      for (const id of finished) {
        remaining.delete(id);
        this.views.peek(id)?.settle(retryAt);
      }
    };
    const fail = (failed: Iterable<string>) => settle(failed, Date.now() + RETRY_MS);
    try {
      for (const record of await PlayerService.list(ids, fail)) {
        remaining.delete(record.id!);
        this.addOrUpdate(record);
      }
      // These players don't exist on the server. Don't request them again.
      settle([...remaining]);
    } catch (error) {
      logger.error('Failed to load players', error);
      fail([...remaining]);
    }
  }
}

export const playerCache = new PlayerCache();
