import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';

export interface RecordedFight {
  id?: string | null;
  createdAt?: number | null;
}

/** The player's latest fights, newest first. */
export class ArenaReplayList<T extends RecordedFight> {
  replays: readonly T[] = [];
  /** The class `Replay` caches a request. It has nothing to do with replays of fights. */
  private readonly loaded = new Replay<void>();

  /** `requestReplays` returns null if it fails. */
  constructor(private readonly requestReplays: () => Promise<readonly T[] | null>) {
    makeFieldsObservable(this, 'replays');
  }

  get synced() {
    return this.loaded.resolved;
  }

  /** Sends the request only once, unless it fails. */
  load() {
    return this.loaded.resolve(async () => {
      const replays = await this.requestReplays();
      if (!replays) throw new Error('The replays could not be loaded');
      const newestFirst = replays.toSorted((a, b) => (b.createdAt ?? 0) - (a.createdAt ?? 0));
      runInAction(() => (this.replays = newestFirst));
    });
  }
}
