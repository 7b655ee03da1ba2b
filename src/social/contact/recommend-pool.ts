import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { playerStore } from '@/player/player-store';
import { playerCache } from '../player/player-cache';
import { ContactService } from './contact-service';
import { contactStore } from './contact-store';

const BATCH = 10;

/** Loads players that are recommended as friends, in batches. No player appears twice. */
export class ContactRecommendPool {
  loading = false;
  private shown: readonly string[] = [];
  private applied: ReadonlySet<string> = new Set();
  private notYetShown: string[] = [];
  /** Used to skip players who appear again on a later page. A page without new players is the last one. */
  private readonly loadedIds = new Set(['', playerStore.id]);
  private cursor = 0;

  constructor() {
    makeFieldsObservable(this, 'loading', 'shown', 'applied');
  }

  get filtered() {
    return this.shown.filter((id) => this.isRecommendable(id));
  }

  isRecommendable(playerId: string) {
    const isOther = playerId !== playerStore.id && !this.applied.has(playerId);
    // `applied` lacks players who were added or blocked in the player menu, so check the contacts, too.
    return isOther && contactStore.contactType(playerId) === null;
  }

  apply(playerId: string) {
    runInAction(() => (this.applied = new Set([...this.applied, playerId])));
  }

  /** Shows the next players, or none if there are no more. Throws if the request fails. */
  async refresh() {
    if (this.loading) return;
    runInAction(() => (this.loading = true));
    const batch: string[] = [];
    try {
      while (batch.length < BATCH && (this.notYetShown.length || (await this.fetchPage()))) {
        const id = this.notYetShown.shift()!;
        if (this.isRecommendable(id)) batch.push(id);
      }
    } finally {
      runInAction(() => {
        this.shown = batch;
        this.loading = false;
      });
    }
  }

  /** Returns whether the page contained new players. */
  private async fetchPage() {
    const page = await ContactService.recommend(this.cursor);
    if (!page) throw new Error('Recommended players could not be loaded');
    const ids = [...new Set(page.map(({ playerId }) => playerId ?? ''))].filter(
      (id) => !this.loadedIds.has(id),
    );
    for (const id of ids) this.loadedIds.add(id);
    this.cursor = page.at(-1)?.connectedAt ?? this.cursor;
    playerCache.getPlayers(ids);
    this.notYetShown.push(...ids);
    return ids.length > 0;
  }
}
