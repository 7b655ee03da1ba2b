import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { sendRequest } from '@/core/requests';
import { WorldBossDamagesRequest, WorldBossDamagesResponse } from './messages';
import { type WorldBossDamage, toDamage } from './world-boss';

/** The damage that players have done to a boss, loaded page by page. */
export class DamageRanking {
  damages: readonly WorldBossDamage[] = [];
  /** Whether the first page has loaded. */
  loaded = false;
  /** The last load. The next one waits for it. */
  private lastLoad = Promise.resolve();
  /** A reload that hasn't started yet. Callers share it. */
  private nextReload?: Promise<void>;
  private hasMore = true;

  constructor(private readonly bossId: string) {
    makeFieldsObservable(this, 'damages', 'loaded');
  }

  /** Loads all pages again that the player has seen. The current rows stay visible until then. */
  reload() {
    // A running load might miss the latest attacks, so load again after it.
    return (this.nextReload ??= this.enqueue(() => {
      this.nextReload = undefined;
      return this.loadPages([], this.damages.length);
    }));
  }

  /** Reloads the ranking. Throws if the request fails and there is no older ranking to show. */
  async loadOrThrow() {
    await this.reload();
    if (!this.loaded) throw new Error('The damage ranking could not be loaded');
  }

  loadMore() {
    return this.enqueue(async () => {
      if (this.hasMore) await this.loadPages(this.damages);
    });
  }

  private enqueue(load: () => Promise<void>) {
    const run = this.lastLoad.then(load);
    this.lastLoad = run.catch(() => {});
    return run;
  }

  /** Adds at least one page to `rows`, and more until there are `minCount` rows. */
  private async loadPages(rows: readonly WorldBossDamage[], minCount = 0) {
    let added: readonly WorldBossDamage[];
    let hasMore: boolean;
    do {
      const request = WorldBossDamagesRequest.create({ id: this.bossId, index: rows.length });
      const response = await sendRequest(request, WorldBossDamagesResponse);
      if (!response) return;
      // Leave out players who are already listed: if the ranking changes between two requests, they can be on both pages.
      const known = new Set(rows.map(({ playerId }) => playerId));
      added = (response.damages ?? []).map(toDamage).filter(({ playerId }) => !known.has(playerId));
      rows = [...rows, ...added];
      hasMore = response.more ?? false;
    } while (hasMore && added.length && rows.length < minCount);
    this.hasMore = hasMore;
    runInAction(() => {
      this.loaded = true;
      this.damages = rows;
    });
  }
}
