import { runInAction } from 'mobx';
import { logger } from './logger';
import { makeFieldsObservable } from './observable-fields';

interface CursorRecord {
  id?: string | null;
  /** Epoch ms. */
  createdAt?: number | null;
}

export interface CursorPage<T> {
  records: readonly T[];
  more: boolean;
}

/** Loads the page after the record with this `id`, or the newest page if `id` is empty. Returns null on failure. */
type CursorFetcher<T> = (id: string, createdAt: number) => Promise<CursorPage<T> | null>;

export function compareByCreatedDesc(a: CursorRecord, b: CursorRecord) {
  return (b.createdAt ?? 0) - (a.createdAt ?? 0) || (b.id ?? '').localeCompare(a.id ?? '');
}

/** A list that loads page by page, newest records first. */
export class CursorList<T extends CursorRecord> {
  records: readonly T[] = [];
  /** Whether the server has older records that aren't in the list yet. */
  more = true;
  loading = false;
  /** The next page starts after this record. */
  cursor: T | null = null;
  private running: Promise<readonly T[]> | null = null;
  private evictions = 0;

  constructor(private readonly fetcher: CursorFetcher<T>) {
    makeFieldsObservable(this, 'records', 'more', 'loading', 'cursor');
  }

  /** Whether the newest records are missing: before the first load, and after `evict` until the next load. */
  get lacksNewest() {
    return !this.cursor && (this.more || this.records.length > 0);
  }

  /** Concurrent calls share one load. */
  async loadMore(): Promise<readonly T[]> {
    if (this.running) return this.running;
    const isComplete = !this.more && this.cursor?.id === this.records.at(-1)?.id;
    if (isComplete) return this.records;
    this.running = this.load();
    return this.running;
  }

  /** Call it when the server has new records: the next load starts with the newest page again. */
  evict() {
    this.evictions += 1;
    runInAction(() => this.restartFromNewest());
  }

  private restartFromNewest() {
    const { cursor, records } = this;
    // Between `cursor` and the older records, some records might not have loaded yet. Only `cursor` marks this gap, so
    // remove the older records before resetting it. They will load again.
    if (cursor) this.records = records.filter((record) => compareByCreatedDesc(record, cursor) <= 0);
    if (!this.records.length) this.more = true;
    this.cursor = null;
  }

  setRecords(records: readonly T[], cursor: T | null = records.at(-1) ?? null) {
    runInAction(() => {
      this.records = records;
      this.cursor = cursor;
    });
  }

  private async load(): Promise<readonly T[]> {
    runInAction(() => (this.loading = true));
    try {
      while (await this.loadPage());
    } catch (error) {
      logger.warn('A page of a list could not be loaded', error);
    }
    // Before `loading` changes, because a screen can load the next page as soon as it does.
    this.running = null;
    runInAction(() => (this.loading = false));
    return this.records;
  }

  /** Loads one page. Returns whether another page must be loaded right away. */
  private async loadPage(): Promise<boolean> {
    const { cursor, evictions } = this;
    const page = await this.fetcher(cursor?.id ?? '', cursor?.createdAt ?? 0);
    if (!page) return false;
    const loaded = [...page.records].sort(compareByCreatedDesc);
    const last = loaded.at(-1);
    const held = new Map(this.records.map((record) => [record.id, record]));
    // Whether records are missing between this page and the older records that are already in the list.
    const hasGap =
      page.more &&
      !!last &&
      this.records.some((record) => compareByCreatedDesc(last, record) < 0) &&
      !loaded.some(({ id }) => held.has(id));

    for (const record of loaded) held.set(record.id, record);
    const records = [...held.values()].sort(compareByCreatedDesc);
    runInAction(() => {
      this.more = page.more;
      if (last) this.records = records;
      this.cursor = (hasGap ? last : records.at(-1)) ?? null;
      // `evict` was called during the request: the server has new records that `page` might not contain.
      if (evictions !== this.evictions) this.restartFromNewest();
    });
    return hasGap || evictions !== this.evictions;
  }
}
