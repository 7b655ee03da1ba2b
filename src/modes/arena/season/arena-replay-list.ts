import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { Replay } from '@/core/replay';

export interface KeptFight {
  id?: string | null;
  createdAt?: number | null;
}

/** The player's latest fights, newest first. */
export class ArenaReplayList<T extends KeptFight> {
  replays: readonly T[] = [];
  private readonly loaded = new Replay<void>();

  /** `request` returns null if it fails. */
  constructor(private readonly sendRequest: () => Promise<readonly T[] | null>) {
    observed(this, 'replays');
  }

  get synced() {
    return this.loaded.resolved;
  }

  /** Sends the request only once, unless it fails. */
  load() {
    return this.loaded.resolve(async () => {
      const found = await this.sendRequest();
      if (!found) throw new Error('The replays did not come');
      const newestFirst = found.toSorted((a, b) => (b.createdAt ?? 0) - (a.createdAt ?? 0));
      runInAction(() => (this.replays = newestFirst));
    });
  }
}
