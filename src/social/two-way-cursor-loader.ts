import { runInAction } from 'mobx';
import type { CursorPage } from '@/core/cursor-list';
import { makeFieldsObservable } from '@/core/observable-fields';

/**
 * Loads records newer than `cursor`, or older if `old`. Without a cursor: the newest page. Returns null on failure.
 * `isStale` returns true if the loader was disposed during the request. Then don't store anything from the response.
 */
type PageLoader<T> = (
  cursor: T | null,
  old: boolean,
  isStale: () => boolean,
) => Promise<CursorPage<T> | null>;

/**
 * Loads newer and older pages of a list that the caller stores. The methods get the current list from `getList` and
 * return the new one. They throw if a request fails.
 *
 * The list must stay sorted by date and without gaps, because its first and last records are the cursors of the next
 * requests. To show another order, sort a copy.
 */
export class TwoWayCursorLoader<T extends { id: string }> {
  /** Whether the server might have newer records. Stays true until they have loaded. */
  hasNew: boolean;
  /** Whether the server might have older records that haven't been loaded. */
  hasOld: boolean;
  /** Whether to request newer records. Set to false before the request, so that a failed one isn't repeated forever. */
  requestDue: boolean;
  runningRequests = 0;
  /**
   * How many times newer records have been announced. If this number changes during a request, the response might
   * not contain the newest records.
   */
  private noticeCount = 0;
  /** Changes on `dispose`, so that pages that were requested before `dispose` are ignored when they arrive. */
  private generation = 0;
  private readonly requests = new Map<string, Promise<CursorPage<T> | null>>();

  constructor(
    /** Whether the newest record comes first. */
    private readonly descending: boolean,
    private readonly loadPage: PageLoader<T>,
  ) {
    this.hasNew = this.requestDue = !descending;
    this.hasOld = descending;
    makeFieldsObservable(this, 'hasNew', 'hasOld', 'requestDue', 'runningRequests');
  }

  get loading() {
    return this.runningRequests > 0;
  }

  setHasNew(hasNew: boolean) {
    if (hasNew) {
      this.noticeCount++;
      this.requests.clear();
    }
    runInAction(() => (this.hasNew = this.requestDue = hasNew));
  }

  async loadNew(getList: () => readonly T[]): Promise<readonly T[]> {
    if (!this.hasNew) return getList();
    const { noticeCount } = this;
    runInAction(() => (this.requestDue = false));
    const page = await this.request(getList().at(this.descending ? 0 : -1), false);
    if (!page) return getList();
    if (noticeCount === this.noticeCount) this.setHasNew(false);
    if (!page.records.length || !page.more) return this.merge(getList(), page.records, this.descending);
    // Drop the loaded records: there could be a gap between them and this page. `loadOld` loads them again.
    runInAction(() => (this.hasOld = true));
    return page.records;
  }

  async loadOld(getList: () => readonly T[]): Promise<readonly T[]> {
    if (!this.hasOld) return getList();
    const oldest = () => getList().at(this.descending ? -1 : 0);
    const cursor = oldest();
    const page = await this.request(cursor, true);
    // Ignore the page if the oldest record has changed during the request. Records between the page and the list could
    // be missing.
    if (!page || cursor?.id !== oldest()?.id) return getList();
    runInAction(() => (this.hasOld = page.more));
    return this.merge(getList(), page.records, !this.descending);
  }

  /** Reloads the newest page of a descending list, because records could have been changed or deleted. */
  async refresh(getList: () => readonly T[]): Promise<readonly T[]> {
    const { noticeCount } = this;
    const page = await this.request(undefined, true);
    if (!page) return getList();
    if (noticeCount === this.noticeCount) this.setHasNew(false);
    const end = getList().findIndex(({ id }) => id === page.records.at(-1)?.id) + 1;
    if (page.more && end) return [...page.records, ...getList().slice(end)];
    runInAction(() => (this.hasOld = page.more));
    return page.records;
  }

  private merge(list: readonly T[], records: readonly T[], first: boolean) {
    const ids = new Set(list.map(({ id }) => id));
    const added = records.filter(({ id }) => !ids.has(id));
    if (!added.length) return list;
    return first ? [...added, ...list] : [...list, ...added];
  }

  /** Returns null if the loader was disposed during the request. Concurrent requests for the same page are shared. */
  private async request(cursor: T | undefined, old: boolean) {
    const { generation } = this;
    const isStale = () => generation !== this.generation;
    const key = `${old} ${cursor?.id}`;
    const shared = this.requests.get(key);
    const request = shared ?? this.loadPage(cursor ?? null, old, isStale);
    this.requests.set(key, request);
    this.count(1);
    try {
      const page = await request;
      if (isStale()) return null;
      if (!page) throw new Error('A page of a list could not be loaded');
      return page;
    } finally {
      if (this.requests.get(key) === request) this.requests.delete(key);
      if (!isStale()) this.count(-1);
    }
  }

  private count(change: number) {
    runInAction(() => (this.runningRequests += change));
  }

  /** Resets the loader and ignores the responses of pending requests. The caller must also empty the list. */
  dispose() {
    this.generation++;
    this.requests.clear();
    runInAction(() => {
      this.runningRequests = 0;
      if (this.descending) this.hasOld = true;
      else this.hasNew = this.requestDue = true;
    });
  }
}
