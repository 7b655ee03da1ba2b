import { runInAction } from 'mobx';
import { onConnected } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import { MINUTE_MS } from '@/core/time-units';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import type { PlayerViewPb } from '@/player/messages';
import { PlayerService } from '@/player/player-service';
import { playerStore } from '@/player/player-store';
import { lifeCache } from '../life-cache';
import { isRealId } from './player-id';

const LIFE_MS = 30 * MINUTE_MS;
/** A view that is younger isn't asked for again. */
const FRESH_MS = 5 * MINUTE_MS;
const RETRY_MS = MINUTE_MS;
const BATCH_DELAY_MS = 200;

/** What every player may see of another one. The own player's store shows the same. */
export interface PlayerView {
  readonly id: string;
  readonly name: string;
  /** A hero's configuration; null: the system. */
  readonly avatarId: number | null;
  readonly level: number;
  readonly vipLevel: number;
  readonly combatPower: number;
  /** The account no longer exists. */
  readonly deleted: boolean;
  readonly connectedAt: number;
  readonly disconnectedAt: number;
  /** The server has been asked. */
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
  /** After a failed request: when to ask again. */
  retryAt = 0;

  constructor(readonly id: string) {
    this.avatarId = id === '0' ? null : DEFAULT_AVATAR_ID;
    observed(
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

  /** A deleted player's record says nothing else. */
  update({ deleted, ...shown }: PlayerViewPb) {
    const known = Object.entries(shown).filter(([, value]) => value != null);
    runInAction(() => {
      if (!deleted) Object.assign(this, Object.fromEntries(known));
      this.deleted = !!deleted;
      this.settle();
    });
    return this;
  }

  /** Nothing more will come, for now or until `retryAt`. */
  settle(retryAt = 0) {
    runInAction(() => (this.initialized = true));
    this.retryAt = retryAt;
  }

  /** No getter: it changes with time alone, and what screens watch is kept as it was. */
  isWanted() {
    return !this.initialized || (this.retryAt > 0 && this.retryAt <= Date.now());
  }
}

/**
 * Gives the view of any player at once and fills it in soon: all players that a screen asks for in one go are
 * fetched together.
 */
class PlayerCache {
  private readonly views = lifeCache<PlayerViewRecord>(LIFE_MS);
  private readonly pending = new Set<string>();
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    // Players whose view was lost with the last connection are due already.
    onConnected(() => {
      for (const [id, { retryAt }] of this.views.entries()) if (retryAt) this.queue(id);
    });
  }

  getPlayer(id: string): PlayerView {
    if (!id) throw new Error(`Invalid player id: [${id}]`);
    if (id === playerStore.id) return playerStore;
    let view = this.views.get(id);
    if (!view) this.views.set(id, (view = new PlayerViewRecord(id)));
    if (view.isWanted() && !this.pending.has(id)) this.queue(id);
    return view;
  }

  getPlayers(ids: readonly string[]) {
    return ids.map((id) => this.getPlayer(id));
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
    const open = new Set(ids);
    const settle = (left: Iterable<string>, retryAt?: number) => {
      for (const id of left) {
        open.delete(id);
        this.views.peek(id)?.settle(retryAt);
      }
    };
    const fail = (failed: Iterable<string>) => settle(failed, Date.now() + RETRY_MS);
    try {
      for (const record of await PlayerService.list(ids, fail)) {
        const id = record.id!;
        open.delete(id);
        this.views.set(id, this.views.peek(id)?.update(record) ?? PlayerViewRecord.fromPb(record));
      }
      // The server doesn't know them.
      settle([...open]);
    } catch (error) {
      logger.error('Failed to load players', error);
      fail([...open]);
    }
  }
}

export const playerCache = new PlayerCache();
