import { computed, runInAction } from 'mobx';
import { Calendar } from '@/core/calendar';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import { ServerClock } from '@/core/server-clock';
import { writeStored } from '@/core/storage';
import { authState } from '@/net/auth-state';
import type { FeatureType } from '@/proto-enums';
import { attentionKeys } from './attention-keys';

const ATTENTION_STORAGE_KEY = 'attention-ignored';
const FOREVER = -1;

type Ignored = ReadonlyMap<string, { expireAt: number }>;
interface Stored {
  id: string | null;
  keys: Record<string, { expireAt: number }>;
}

const readers = new Map<FeatureType, (() => boolean)[]>();

/** Registers a condition under which the buttons of a feature show a red dot. */
export const registerFeatureAttention = (type: FeatureType, reader: () => boolean) =>
  void readers.set(type, [...(readers.get(type) ?? []), reader]);

function load(now: number): { owner: string; ignored: Ignored } {
  try {
    const stored = JSON.parse(localStorage.getItem(ATTENTION_STORAGE_KEY) ?? '{}') as Partial<Stored>;
    if (!('id' in stored) || !stored.keys) return { owner: '', ignored: new Map() };
    const kept = Object.entries(stored.keys).filter(
      ([key, { expireAt }]) => expireAt === FOREVER || (expireAt >= now && attentionKeys.isValid(key)),
    );
    return { owner: stored.id ?? '', ignored: new Map(kept) };
  } catch (error) {
    logger.warn('Failed to load attention data', error);
    return { owner: '', ignored: new Map() };
  }
}

/** Stores which red dots the player has dismissed on this device. */
export class AttentionService {
  /** The player whose dismissals are in `ignored`. */
  private owner: string;
  ignored: Ignored;

  constructor() {
    ({ owner: this.owner, ignored: this.ignored } = load(Date.now()));
    observed(this, 'owner', 'ignored');
  }

  /**
   * Dismisses a dot for this duration. Without a duration, dismisses it forever, or does nothing if it is already
   * dismissed.
   */
  ignore(key?: string, durationMs?: number) {
    if (!key || (!durationMs && this.isIgnored(key))) return;
    this.dismiss(key, durationMs ? Date.now() + durationMs : FOREVER);
  }

  /** Dismisses a dot until midnight UTC. */
  ignoreForToday(key?: string) {
    if (key) this.dismiss(key, Calendar.endOfDay(Date.now()));
  }

  isIgnored(key?: string) {
    const entry = key && this.owner === authState.playerId ? this.ignored.get(key) : undefined;
    if (!entry || entry.expireAt === FOREVER) return entry !== undefined;
    return computed(() => {
      // `ServerClock.now` changes every second. Reading it repeats this check, so the dot reappears even if nothing
      // else changes.
      void ServerClock.now;
      return Date.now() <= entry.expireAt;
    }).get();
  }

  /** Whether to show a dot that stays until the player dismisses it. */
  attention(key?: string) {
    return !!key && attentionKeys.isValid(key) && !this.isIgnored(key);
  }

  feature(type: FeatureType) {
    if (this.isIgnored(attentionKeys.feature(type))) return false;
    return readers.get(type)?.some((reader) => reader()) ?? false;
  }

  /**
   * Also reads the values inside the action. Otherwise, a reaction that dismisses a dot would depend on the value it
   * changes.
   */
  private dismiss(key: string, expireAt: number) {
    const { playerId } = authState;
    const now = Date.now();
    runInAction(() => {
      const kept = this.owner === playerId ? [...this.ignored] : [];
      const current = kept.filter(([, entry]) => entry.expireAt === FOREVER || entry.expireAt >= now);
      this.owner = playerId;
      this.ignored = new Map([...current, [key, { expireAt }]]);
      const keys = Object.fromEntries(this.ignored);
      writeStored(ATTENTION_STORAGE_KEY, { id: playerId || null, keys } satisfies Stored);
    });
  }
}

export const attentionService = new AttentionService();
