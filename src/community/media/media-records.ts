import { observable, runInAction } from 'mobx';
import type { CommunityMediaPb } from '../media-messages';
import { mediaRequests } from './media-requests';

/** Loads images. All images that are needed at the same time share one request. */
export class MediaRecords {
  readonly mediaById = observable.map<string, CommunityMediaPb>([], { deep: false });
  private requestedIds = new Set<string>();
  private load?: Promise<void>;

  /** Resolves when the request has finished. Images that failed to load are requested again by the next call. */
  ensureMedia(ids: readonly string[]): Promise<void> {
    const missing = ids.filter((id) => id && !this.mediaById.has(id));
    if (!missing.length) return Promise.resolve();
    for (const id of missing) this.requestedIds.add(id);
    return (this.load ??= this.loadRequested());
  }

  /** Ids that are added during a request are loaded by the next request. */
  private async loadRequested() {
    const { requestedIds } = this;
    // Wait until all components that render now have added their ids.
    await Promise.resolve();
    while (requestedIds.size) {
      const ids = [...requestedIds];
      requestedIds.clear();
      const response = await mediaRequests.getMedia(ids);
      if (requestedIds !== this.requestedIds) return;
      this.mergeMedia(response?.media);
    }
    this.load = undefined;
  }

  mergeMedia(media?: readonly CommunityMediaPb[] | null) {
    runInAction(() => {
      for (const record of media ?? []) if (record.id) this.mediaById.set(record.id, record);
    });
  }

  dispose() {
    // Create a new set instead of clearing the old one: `loadRequested` then ignores the response of a pending request.
    this.requestedIds = new Set();
    this.load = undefined;
    this.mediaById.clear();
  }
}
