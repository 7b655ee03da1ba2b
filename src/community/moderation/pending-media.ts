/*
 * Holds the images that wait for review and sends the decisions about them. Opening loads the role
 * and the images in parallel. Approving and rejecting share one path, which sends the decision and
 * then fetches the whole list again instead of removing the image locally.
 */
import { runInAction } from 'mobx';
import { LatestTracker } from '@/core/latest-tracker';
import { makeFieldsObservable } from '@/core/observable-fields';
import { CommunityService } from '../community-service';
import { communityStore } from '../community-store';
import type { CommunityMediaPb } from '../messages';

/** Images that a moderator has to review. */
export class PendingMedia {
  media: readonly CommunityMediaPb[] = [];
  /** Whether the player's role and, for moderators, the images have loaded. */
  loaded = false;
  /** Ids of the images whose approval or rejection is being sent. */
  reviewing: readonly string[] = [];
  /**
   * Reviewing two images at once starts overlapping loads. Only the latest may replace `media`.
   */
  private readonly loads = new LatestTracker();

  constructor() {
    makeFieldsObservable(this, 'media', 'loaded', 'reviewing');
  }

  async open() {
    const [roleLoaded, loaded] = await Promise.all([communityStore.loadMe(), this.load()]);
    if (!roleLoaded || (communityStore.isModerator && !loaded))
      throw new Error('Could not load the images to review');
    runInAction(() => (this.loaded = true));
  }

  /**
   * Returns whether a response came, even if a newer load made it obsolete and `media` was left
   * alone.
   */
  private async load() {
    const isLatest = this.loads.begin();
    const response = await CommunityService.listPendingMedia();
    if (response && isLatest()) runInAction(() => (this.media = response.media ?? []));
    return !!response;
  }

  approve(id: string) {
    // The service method is passed unbound, so it must work without `this`.
    return this.review(id, CommunityService.approveMedia);
  }
  reject(id: string) {
    return this.review(id, CommunityService.rejectMedia);
  }

  private async review(id: string, request: (id: string) => Promise<unknown>) {
    runInAction(() => (this.reviewing = [...this.reviewing, id]));
    try {
      await request(id);
      await this.load();
    } finally {
      // Runs after a failure too, so the image doesn't stay marked as being sent.
      runInAction(() => (this.reviewing = this.reviewing.filter((other) => other !== id)));
    }
  }
}
