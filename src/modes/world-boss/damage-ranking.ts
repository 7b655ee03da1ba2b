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
  private loading?: Promise<void>;
  private hasMore = true;

  constructor(private readonly bossId: string) {
    makeFieldsObservable(this, 'damages', 'loaded');
  }

  /** The current rows stay visible until the response arrives. */
  reload() {
    return this.load(0);
  }

  /** Reloads the ranking. Throws if the request fails and there is no older ranking to show. */
  async loadOrThrow() {
    await this.reload();
    if (!this.loaded) throw new Error('The damage ranking could not be loaded');
  }

  async loadMore() {
    if (this.hasMore) await this.load(this.damages.length);
  }

  /** If a load is already running, waits for it instead. */
  private load(index: number) {
    return (this.loading ??= this.loadPage(index).finally(() => (this.loading = undefined)));
  }

  private async loadPage(index: number) {
    const request = WorldBossDamagesRequest.create({ id: this.bossId, index });
    const response = await sendRequest(request, WorldBossDamagesResponse);
    if (response) this.addRows(index, (response.damages ?? []).map(toDamage), response.more ?? false);
  }

  /**
   * Leaves out players who are already listed: if the ranking changes between two requests, they can be on both pages.
   */
  private addRows(index: number, rows: readonly WorldBossDamage[], hasMore: boolean) {
    const previous = index ? this.damages : [];
    const known = new Set(previous.map(({ playerId }) => playerId));
    this.hasMore = hasMore;
    runInAction(() => {
      this.loaded = true;
      this.damages = [...previous, ...rows.filter(({ playerId }) => !known.has(playerId))];
    });
  }
}
