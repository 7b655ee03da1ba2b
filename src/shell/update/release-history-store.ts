import { runInAction } from 'mobx';
import { CursorList } from '@/core/cursor-list';
import { observed } from '@/core/observed';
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
  /** The post about the release on the community's board; empty when there is none. */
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

/** The releases so far, of the application or of its bundle. */
export class ReleaseHistoryStore {
  type = ReleaseType.ASSET;
  private list = listOf(this.type);
  private firstPage = new Replay<unknown>();

  constructor() {
    observed(this, 'type', 'list', 'firstPage');
  }

  get loading() {
    return this.firstPage.loading || this.list.loading;
  }
  get synced() {
    return this.firstPage.resolved;
  }
  /** The newest releases did not come. */
  get failed() {
    return this.firstPage.rejected;
  }
  get records() {
    return this.list.records;
  }

  /** Shows one kind of releases, and loads the newest when there are none yet. */
  async setType(type: ReleaseType) {
    if (type !== this.type) this.reset(type);
    const { list } = this;
    const load = async () => {
      await list.loadMore();
      if (list.lacksNewest) throw new Error('The releases did not come');
    };
    // The player has been told; the next call asks again.
    await this.firstPage.resolve(load).catch(() => {});
  }

  /** Begins anew, as when there is a release that the list does not know of. */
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
