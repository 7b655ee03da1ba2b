import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { sendRequest } from '@/core/requests';
import { WorldBossDamagesRequest, WorldBossDamagesResponse } from './messages';
import { type WorldBossDamage, toDamage } from './world-boss';

/** Who has done how much damage to one boss, loaded page by page. */
export class DamageRanking {
  damages: readonly WorldBossDamage[] = [];
  /** The server has told the damages. */
  loaded = false;
  private loading = false;
  private more = true;

  constructor(private readonly bossId: string) {
    observed(this, 'damages', 'loaded');
  }

  /** Begins anew; what is held stays in view until the answer is there. */
  reload() {
    return this.load(0);
  }

  /** For screens that open: fails when there is nothing to show. */
  async open() {
    await this.reload();
    if (!this.loaded) throw new Error('A damage ranking did not come');
  }

  async loadMore() {
    if (this.more) await this.load(this.damages.length);
  }

  private async load(index: number) {
    if (this.loading) return;
    this.loading = true;
    try {
      const request = WorldBossDamagesRequest.create({ id: this.bossId, index });
      const response = await sendRequest(request, WorldBossDamagesResponse);
      if (response) this.take(index, (response.damages ?? []).map(toDamage), response.more ?? false);
    } finally {
      this.loading = false;
    }
  }

  /** Players move down while pages are read, so one may come twice. */
  private take(index: number, rows: readonly WorldBossDamage[], more: boolean) {
    const held = index ? this.damages : [];
    const known = new Set(held.map(({ playerId }) => playerId));
    this.more = more;
    runInAction(() => {
      this.loaded = true;
      this.damages = [...held, ...rows.filter(({ playerId }) => !known.has(playerId))];
    });
  }
}
