import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { Guild } from './guild';
import { GuildService } from './guild-service';

/** All guilds, as far as a screen has looked through them. */
export class GuildListPager {
  guilds: readonly Guild[] = [];
  /** The server has further ones. */
  more = true;
  loading = false;

  constructor() {
    observed(this, 'guilds', 'more', 'loading');
  }

  /** A page that fails changes nothing, so it is asked for again. */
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

  /** Guilds that have moved to a later page meanwhile stay where they came first. */
  private addAll(guilds: readonly Guild[], more: boolean) {
    const held = new Set(this.guilds.map(({ id }) => id));
    runInAction(() => {
      this.guilds = [...this.guilds, ...guilds.filter(({ id }) => !held.has(id))];
      this.more = more;
    });
  }
}
