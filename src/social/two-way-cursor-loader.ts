import { runInAction } from 'mobx';
import type { CursorPage } from '@/core/cursor-list';
import { observed } from '@/core/observed';

/** Asks for what lies before or after a record, or for the newest page. Null: the request failed. */
type PageLoader<T> = (cursor: T | null, old: boolean) => Promise<CursorPage<T> | null>;

/**
 * Pages a list that the server keeps, from the held records towards newer and towards older ones. The owner
 * keeps the list: it hands in how to read it and takes what comes back. A page that fails fails the load and
 * changes nothing, so the next scroll asks again.
 */
export class TwoWayCursorLoader<T extends { id: string }> {
  hasNew: boolean;
  hasOld: boolean;
  /** There are newer records that no request has asked for yet. */
  unasked: boolean;
  /** Page requests under way. */
  running = 0;
  /** Counts the notices of newer records, which a page under way may lack. */
  private notices = 0;
  /** Counts sign-outs: a page that was asked for by the player before is dropped. */
  private generation = 0;
  private readonly requests = new Map<string, Promise<CursorPage<T> | null>>();

  constructor(
    /** The newest record comes first. */
    private readonly descending: boolean,
    private readonly loadPage: PageLoader<T>,
  ) {
    this.hasNew = this.unasked = !descending;
    this.hasOld = descending;
    observed(this, 'hasNew', 'hasOld', 'unasked', 'running');
  }

  get loading() {
    return this.running > 0;
  }

  setHasNew(hasNew: boolean) {
    if (hasNew) {
      this.notices++;
      this.requests.clear();
    }
    runInAction(() => (this.hasNew = this.unasked = hasNew));
  }

  async loadNew(held: () => readonly T[]): Promise<readonly T[]> {
    if (!this.hasNew) return held();
    const { notices } = this;
    runInAction(() => (this.unasked = false));
    const page = await this.request(held().at(this.descending ? 0 : -1), false);
    if (!page) return held();
    if (notices === this.notices) this.setHasNew(false);
    if (!page.records.length || !page.more) return this.merge(held(), page.records, this.descending);
    // An unknown number of records may lie between this page and the held ones.
    runInAction(() => (this.hasOld = true));
    return page.records;
  }

  async loadOld(held: () => readonly T[]): Promise<readonly T[]> {
    if (!this.hasOld) return held();
    const oldest = () => held().at(this.descending ? -1 : 0);
    const cursor = oldest();
    const page = await this.request(cursor, true);
    // When the list has another end by now, the page would leave a gap.
    if (!page || cursor?.id !== oldest()?.id) return held();
    runInAction(() => (this.hasOld = page.more));
    return this.merge(held(), page.records, !this.descending);
  }

  /** The newest page of a list whose newest record comes first, as it is now: some may have gone, others changed. */
  async refresh(held: () => readonly T[]): Promise<readonly T[]> {
    const { notices } = this;
    const page = await this.request(undefined, true);
    if (!page) return held();
    if (notices === this.notices) this.setHasNew(false);
    const end = held().findIndex(({ id }) => id === page.records.at(-1)?.id) + 1;
    if (page.more && end) return [...page.records, ...held().slice(end)];
    runInAction(() => (this.hasOld = page.more));
    return page.records;
  }

  private merge(held: readonly T[], records: readonly T[], first: boolean) {
    const ids = new Set(held.map(({ id }) => id));
    const added = records.filter(({ id }) => !ids.has(id));
    if (!added.length) return held;
    return first ? [...added, ...held] : [...held, ...added];
  }

  /** Requests for the same page share one answer. Null after a sign-out. */
  private async request(cursor: T | undefined, old: boolean) {
    const { generation } = this;
    const key = `${old} ${cursor?.id}`;
    const shared = this.requests.get(key);
    const request = shared ?? this.loadPage(cursor ?? null, old);
    this.requests.set(key, request);
    this.count(1);
    try {
      const page = await request;
      if (!page) throw new Error('A page of a list did not come');
      return generation === this.generation ? page : null;
    } finally {
      if (this.requests.get(key) === request) this.requests.delete(key);
      if (generation === this.generation) this.count(-1);
    }
  }

  private count(change: number) {
    runInAction(() => (this.running += change));
  }

  /** As at first; the owner empties its list itself. */
  dispose() {
    this.generation++;
    this.requests.clear();
    runInAction(() => {
      this.running = 0;
      if (this.descending) this.hasOld = true;
      else this.hasNew = this.unasked = true;
    });
  }
}
