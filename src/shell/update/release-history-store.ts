import { runInAction } from 'mobx';
import { CursorList } from '@/core/cursor-list';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { ReleaseType } from '@/proto-enums';
import { AppApi } from './app-api';
import type { ReleaseHistoryPb } from './messages';

export interface ReleaseRecord {
  id: string;
  version: string;
  forced: boolean;
  note: string;
  /** Epoch ms. */
  createdAt: number;
  /** Empty if there is no community post about this release. */
  communityPostId: string;
}

const toRecord = ({
  id,
  version,
  forced,
  note,
  createdAt,
  communityPostId,
}: ReleaseHistoryPb): ReleaseRecord => ({
  id: id ?? '',
  version: version ?? '',
  forced: forced ?? false,
  note: note ?? '',
  createdAt: createdAt ?? 0,
  communityPostId: communityPostId ?? '',
});

const listOf = (type: ReleaseType) =>
  new CursorList<ReleaseRecord>(async (id, createdAt) => {
    const page = await AppApi.releaseHistory(type, { id, createdAt });
    return page && { records: (page.releases ?? []).map(toRecord), more: page.more ?? false };
  });

/** The released versions of the app or of its web bundle, depending on `type`. */
export class ReleaseHistoryStore {
  type = ReleaseType.ASSET;
  private list = listOf(this.type);
  private firstPage = new Replay<unknown>();

  constructor() {
    makeFieldsObservable(this, 'type', 'list', 'firstPage');
  }

  get loading() {
    return this.firstPage.loading || this.list.loading;
  }
  get synced() {
    return this.firstPage.resolved;
  }
  /** Whether the newest releases could not be loaded. */
  get failed() {
    return this.firstPage.rejected;
  }
  get records() {
    return this.list.records;
  }

  /** Selects which releases are shown, and loads the newest ones if they are missing. */
  async setType(type: ReleaseType) {
    if (type !== this.type) this.reset(type);
    const { list } = this;
    const load = async () => {
      await list.loadMore();
      if (list.lacksNewest) throw new Error('The releases could not be loaded');
    };
    // `loadMore` has already reported the error. The next call retries.
    await this.firstPage.resolve(load).catch(() => {});
  }

  /** Call it when a new release is available, so that the list loads again. */
  reset(type = ReleaseType.ASSET) {
    runInAction(() => {
      this.type = type;
      this.list = listOf(type);
      this.firstPage = new Replay();
    });
  }

  loadMore() {
    return this.list.loadMore();
  }
}

export const releaseHistoryStore = new ReleaseHistoryStore();
