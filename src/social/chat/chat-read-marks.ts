/*
 * Keeps the ids of read messages per channel and per private partner in an observable map, and
 * mirrors them to device storage under a key for each player. `load` has to set the player first:
 * until then, marks live only in memory. Changes merge the stored marks in before they write
 * everything back.
 */
import { observable, runInAction } from 'mobx';
import { readStored, writeStored } from '@/core/storage';

const keyOf = (playerId: string) => `chat-read:${playerId}`;

/** A channel or, for private messages, the other player's id. */
export type ReadMarksKey = 'public' | 'guild' | (string & {});

interface Stored {
  guild?: unknown;
  private?: unknown;
  public?: unknown;
}

/**
 * Anything but an array gives an empty set. Ids become strings so that they compare equal to
 * message ids.
 */
const idsOf = (value: unknown) => new Set(Array.isArray(value) ? value.map(String) : []);

function read(playerId: string): [ReadMarksKey, ReadonlySet<string>][] {
  const stored = (readStored(keyOf(playerId)) ?? {}) as Stored;
  const partners = typeof stored.private === 'object' ? Object.entries(stored.private ?? {}) : [];
  return [
    ['public', idsOf(stored.public)],
    ['guild', idsOf(stored.guild)],
    ...partners.map(([partner, ids]): [string, Set<string>] => [partner, idsOf(ids)]),
  ];
}

/** Ids of the messages that the player has read, stored on the device. */
export class ChatReadMarks {
  /**
   * With `deep: false`, MobX doesn't track changes inside a set, so each change has to put a new
   * set into the map.
   */
  private readonly lists = observable.map<ReadMarksKey, ReadonlySet<string>>([], { deep: false });
  private owner = '';

  load(playerId: string) {
    if (!playerId || playerId === this.owner) return;
    this.owner = playerId;
    runInAction(() => this.lists.replace(read(playerId)));
  }

  hasAll(key: ReadMarksKey, ids: readonly string[]) {
    const marks = this.lists.get(key);
    return ids.every((id) => marks?.has(id));
  }

  add(key: ReadMarksKey, ids: readonly string[]) {
    if (this.hasAll(key, ids)) return;
    this.addStored();
    this.set(key, new Set([...(this.lists.get(key) ?? []), ...ids]));
  }

  keepOnly(key: ReadMarksKey, ids: readonly string[]) {
    const kept = new Set(ids);
    const isKept = (id: string) => kept.has(id);
    // Nothing to drop means no access to storage. Past this line the key has at least one mark, so
    // the lookup below finds a set.
    if ([...(this.lists.get(key) ?? [])].every(isKept)) return;
    this.addStored();
    this.set(key, new Set([...this.lists.get(key)!].filter(isKept)));
  }

  /** Adds the marks that another tab has stored. Otherwise, `set` would overwrite them. */
  private addStored() {
    if (!this.owner) return;
    runInAction(() => {
      for (const [key, ids] of read(this.owner))
        if (ids.size) this.lists.set(key, new Set([...(this.lists.get(key) ?? []), ...ids]));
    });
  }

  get partners() {
    return [...this.lists.keys()].filter((key) => key !== 'public' && key !== 'guild');
  }

  private set(key: ReadMarksKey, ids: ReadonlySet<string>) {
    // An emptied list loses its key, so the conversation also disappears from `partners`.
    runInAction(() => (ids.size ? this.lists.set(key, ids) : this.lists.delete(key)));
    if (!this.owner) return;
    const marks = (name: ReadMarksKey) => [...(this.lists.get(name) ?? [])];
    writeStored(keyOf(this.owner), {
      guild: marks('guild'),
      private: Object.fromEntries(this.partners.map((partner) => [partner, marks(partner)])),
      public: marks('public'),
    });
  }

  /** Only clears the memory. The marks stay stored on the device. */
  dispose() {
    this.owner = '';
    this.lists.clear();
  }
}
