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

/** A feature says here when something waits for the player behind its buttons. */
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

/** Remembers which red dots the player has dismissed on this device. */
export class AttentionService {
  /** The player whose dismissals are held. */
  private owner: string;
  ignored: Ignored;

  constructor() {
    ({ owner: this.owner, ignored: this.ignored } = load(Date.now()));
    observed(this, 'owner', 'ignored');
  }

  /** Without a duration for good; a dot dismissed until later keeps that time then. */
  ignore(key?: string, durationMs?: number) {
    if (!key || (!durationMs && this.isIgnored(key))) return;
    this.dismiss(key, durationMs ? Date.now() + durationMs : FOREVER);
  }

  /** Until the game's day ends, at midnight UTC. */
  ignoreForToday(key?: string) {
    if (key) this.dismiss(key, Calendar.endOfDay(Date.now()));
  }

  isIgnored(key?: string) {
    const entry = key && this.owner === authState.playerId ? this.ignored.get(key) : undefined;
    if (!entry || entry.expireAt === FOREVER) return entry !== undefined;
    return computed(() => {
      // Looked at each second, so that a dot comes back in time also on a screen where nothing else changes.
      void ServerClock.now;
      return Date.now() <= entry.expireAt;
    }).get();
  }

  /** For dots without a rule of their own. */
  attention(key?: string) {
    return !!key && attentionKeys.isValid(key) && !this.isIgnored(key);
  }

  feature(type: FeatureType) {
    if (this.isIgnored(attentionKeys.feature(type))) return false;
    return readers.get(type)?.some((reader) => reader()) ?? false;
  }

  /** One action, reading included: a reaction that dismisses a dot must not depend on what it changes. */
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
