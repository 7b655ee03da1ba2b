import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Guild } from './guild';
import { GuildService } from './guild-service';

export class GuildListPager {
  guilds: readonly Guild[] = [];
  /** Whether the server has more guilds. */
  more = true;
  loading = false;

  constructor() {
    makeFieldsObservable(this, 'guilds', 'more', 'loading');
  }

  /** If a request fails, the next call requests the same page again. */
  loadMore = async () => {
    if (!this.more || this.loading) return;
    runInAction(() => (this.loading = true));
    try {
      const page = await GuildService.list(this.guilds.length);
      if (page)
        this.addAll(
          (page.guilds ?? []).map((facade) => new Guild().update(facade)),
          !!page.more,
        );
    } finally {
      runInAction(() => (this.loading = false));
    }
  };

  /** Skips duplicates: if the order changes between two requests, both pages can contain the same guild. */
  private addAll(guilds: readonly Guild[], more: boolean) {
    const held = new Set(this.guilds.map(({ id }) => id));
    runInAction(() => {
      this.guilds = [...this.guilds, ...guilds.filter(({ id }) => !held.has(id))];
      this.more = more;
    });
  }
}
