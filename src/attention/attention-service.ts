import { computed, runInAction } from 'mobx';
import { Calendar } from '@/core/calendar';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ServerClock } from '@/core/server-clock';
import { writeStored } from '@/core/storage';
import { authState } from '@/net/auth-state';
import type { FeatureType } from '@/proto-enums';
import { attentionKeys } from './attention-keys';

const ATTENTION_STORAGE_KEY = 'attention-ignored';
const FOREVER = -1;

type Dismissals = ReadonlyMap<string, { expireAt: number }>;
interface Stored {
  id: string | null;
  keys: Record<string, { expireAt: number }>;
}

const conditions = new Map<FeatureType, (() => boolean)[]>();

/** Registers a condition under which the buttons of a feature show a red dot. */
export const registerFeatureAttention = (type: FeatureType, condition: () => boolean) =>
  void conditions.set(type, [...(conditions.get(type) ?? []), condition]);

function load(now: number): { owner: string; dismissals: Dismissals } {
  try {
    const stored = JSON.parse(localStorage.getItem(ATTENTION_STORAGE_KEY) ?? '{}') as Partial<Stored>;
    if (!('id' in stored) || !stored.keys) return { owner: '', dismissals: new Map() };
    const unexpired = Object.entries(stored.keys).filter(
      ([key, { expireAt }]) => expireAt === FOREVER || (expireAt >= now && attentionKeys.isValid(key)),
    );
    return { owner: stored.id ?? '', dismissals: new Map(unexpired) };
  } catch (error) {
    logger.warn('Failed to load attention data', error);
    return { owner: '', dismissals: new Map() };
  }
}

/** Remembers which red dots the player has dismissed on this device. */
export class AttentionService {
  /** The player to whom `dismissals` belongs. */
  private owner: string;
  dismissals: Dismissals;

  constructor() {
    ({ owner: this.owner, dismissals: this.dismissals } = load(Date.now()));
    makeFieldsObservable(this, 'owner', 'dismissals');
  }

  /** Dismisses a red dot for `durationMs`, by default forever. */
  ignore(key?: string, durationMs?: number) {
    // If the dot is already dismissed for a limited time, a call without `durationMs` must not dismiss it forever.
    if (!key || (!durationMs && this.isIgnored(key))) return;
    this.dismiss(key, durationMs ? Date.now() + durationMs : FOREVER);
  }

  /** Dismisses a red dot until midnight UTC. */
  ignoreForToday(key?: string) {
    if (key) this.dismiss(key, Calendar.endOfDay(Date.now()));
  }

  isIgnored(key?: string) {
    const entry = key && this.owner === authState.playerId ? this.dismissals.get(key) : undefined;
    if (!entry || entry.expireAt === FOREVER) return entry !== undefined;
    return computed(() => {
      // Reading `ServerClock.now` repeats this check every second, so the dot reappears in time.
      void ServerClock.now;
      return Date.now() <= entry.expireAt;
    }).get();
  }

  /** Whether to show a red dot that stays until the player dismisses it. */
  attention(key?: string) {
    return !!key && attentionKeys.isValid(key) && !this.isIgnored(key);
  }

  feature(type: FeatureType) {
    if (this.isIgnored(attentionKeys.feature(type))) return false;
    return conditions.get(type)?.some((condition) => condition()) ?? false;
  }

  /**
   * Reads `dismissals` only inside the action, where MobX doesn't track reads. Otherwise, a reaction that dismisses a
   * red dot would depend on `dismissals`, and its own change would trigger it again.
   */
  private dismiss(key: string, expireAt: number) {
    const { playerId } = authState;
    const now = Date.now();
    runInAction(() => {
      // Another tab might have stored more dismissals.
      const stored = load(now);
      const earlier = [
        ...(this.owner === playerId ? this.dismissals : []),
        ...(stored.owner === playerId ? stored.dismissals : []),
      ];
      const unexpired = earlier.filter(([, entry]) => entry.expireAt === FOREVER || entry.expireAt >= now);
      this.owner = playerId;
      this.dismissals = new Map([...unexpired, [key, { expireAt }]]);
      const keys = Object.fromEntries(this.dismissals);
      writeStored(ATTENTION_STORAGE_KEY, { id: playerId || null, keys } satisfies Stored);
    });
  }
}

export const attentionService = new AttentionService();
