import { runInAction } from 'mobx';
import { Latest } from '@/core/latest';
import { observed } from '@/core/observed';
import { CommunityService } from '../community-service';
import type { CommunityMediaPb } from '../messages';

/** The pictures that wait for a moderator. */
export class PendingMedia {
  media: readonly CommunityMediaPb[] = [];
  /** The picture that is being judged. */
  judged = '';
  private readonly loads = new Latest();

  constructor() {
    observed<PendingMedia>(this, 'media', 'judged');
  }

  async load() {
    const isLatest = this.loads.begin();
    const reply = await CommunityService.listPendingMedia();
    if (isLatest()) runInAction(() => (this.media = reply?.media ?? []));
  }

  approve(id: string) {
    return this.judge(id, CommunityService.approveMedia);
  }
  reject(id: string) {
    return this.judge(id, CommunityService.rejectMedia);
  }

  private async judge(id: string, request: (id: string) => Promise<unknown>) {
    runInAction(() => (this.judged = id));
    try {
      await request(id);
      await this.load();
    } finally {
      runInAction(() => (this.judged = ''));
    }
  }
}
