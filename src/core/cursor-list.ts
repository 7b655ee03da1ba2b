import { runInAction } from 'mobx';
import { logger } from './logger';
import { observed } from './observed';

export interface CursorRecord {
  id?: string | null;
  /** Epoch ms. */
  createdAt?: number | null;
}

export interface CursorPage<T> {
  records: readonly T[];
  /** Further records lie beyond this page, in the direction that was asked for. */
  more: boolean;
}

/** Asks the server for the page after a record ("" and 0: the newest one); null when that failed. */
export type CursorFetcher<T> = (id: string, createdAt: number) => Promise<CursorPage<T> | null>;

export function compareByCreatedDesc(a: CursorRecord, b: CursorRecord) {
  return (b.createdAt ?? 0) - (a.createdAt ?? 0) || (b.id ?? '').localeCompare(a.id ?? '');
}

/** A list that the server gives page by page, the newest first. */
export class CursorList<T extends CursorRecord> {
  records: readonly T[] = [];
  /** The server has more after the last page. */
  more = true;
  loading = false;
  /** The next page starts after this record. */
  cursor: T | null = null;
  private running: Promise<readonly T[]> | null = null;
  private evictions = 0;

  constructor(private readonly fetcher: CursorFetcher<T>) {
    observed(this, 'records', 'more', 'loading', 'cursor');
  }

  /** The newest page was never loaded, or has not come since the list grew. */
  get lacksNewest() {
    return !this.cursor && (this.more || this.records.length > 0);
  }

  /** Two calls at a time share one load. */
  loadMore(): Promise<readonly T[]> {
    this.running ??= this.load().finally(() => (this.running = null));
    return this.running;
  }

  /** The list has grown at its head: the next load begins with the newest page again. */
  evict() {
    this.evictions += 1;
    runInAction(() => this.beginAnew());
  }

  /** What lies beyond a gap that is still open goes, and comes again with its page: else nothing would fill the gap. */
  private beginAnew() {
    const { cursor, records } = this;
    if (cursor) this.records = records.filter((record) => compareByCreatedDesc(record, cursor) <= 0);
    this.cursor = null;
  }

  setRecords(records: readonly T[], cursor: T | null = records.at(-1) ?? null) {
    runInAction(() => {
      this.records = records;
      this.cursor = cursor;
    });
  }

  private async load(): Promise<readonly T[]> {
    if (!this.more && this.cursor?.id === this.records.at(-1)?.id) return this.records;
    runInAction(() => (this.loading = true));
    try {
      while (await this.loadPage());
    } catch (error) {
      logger.warn('A page of a list could not be loaded', error);
    }
    runInAction(() => (this.loading = false));
    return this.records;
  }

  /**
   * Whether the next page has to follow at once: it fills a gap between this one and the records held before, or holds
   * what the list has grown by meanwhile.
   */
  private async loadPage(): Promise<boolean> {
    const { cursor, evictions } = this;
    const page = await this.fetcher(cursor?.id ?? '', cursor?.createdAt ?? 0);
    if (!page) return false;
    const loaded = [...page.records].sort(compareByCreatedDesc);
    const last = loaded.at(-1);
    const held = new Map(this.records.map((record) => [record.id, record]));
    const gap =
      page.more &&
      !!last &&
      this.records.some((record) => compareByCreatedDesc(last, record) < 0) &&
      !loaded.some(({ id }) => held.has(id));

    for (const record of loaded) held.set(record.id, record);
    const records = [...held.values()].sort(compareByCreatedDesc);
    runInAction(() => {
      this.more = page.more;
      if (last) this.records = records;
      this.cursor = (gap ? last : records.at(-1)) ?? null;
      // Evicted while the page was on its way: what is new still has to be asked for.
      if (evictions !== this.evictions) this.beginAnew();
    });
    return gap || evictions !== this.evictions;
  }
}
