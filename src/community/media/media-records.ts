import { observable, runInAction } from 'mobx';
import type { CommunityMediaPb } from '../media-messages';
import { mediaRequests } from './media-requests';

/** The pictures that posts refer to, fetched together for all that ask in one turn. */
export class MediaRecords {
  readonly mediaById = observable.map<string, CommunityMediaPb>([], { deep: false });
  private wanted = new Set<string>();
  private load?: Promise<void>;

  /** Settles when the request that covers the ids is done. What did not come is asked for when wanted again. */
  ensureMedia(ids: readonly string[]): Promise<void> {
    const missing = ids.filter((id) => id && !this.mediaById.has(id));
    if (!missing.length) return Promise.resolve();
    for (const id of missing) this.wanted.add(id);
    return (this.load ??= this.run());
  }

  /** Ids that come while a request runs go together into the next one. */
  private async run() {
    const { wanted } = this;
    // Lets everyone ask who does so in this turn.
    await Promise.resolve();
    while (wanted.size) {
      const ids = [...wanted];
      wanted.clear();
      const response = await mediaRequests.getMedia(ids);
      if (wanted !== this.wanted) return;
      this.mergeMedia(response?.media);
    }
    this.load = undefined;
  }

  mergeMedia(media?: readonly CommunityMediaPb[] | null) {
    runInAction(() => {
      for (const record of media ?? []) if (record.id) this.mediaById.set(record.id, record);
    });
  }

  /** The set is replaced, so that an answer on its way finds itself overtaken. */
  dispose() {
    this.wanted = new Set();
    this.load = undefined;
    this.mediaById.clear();
  }
}
