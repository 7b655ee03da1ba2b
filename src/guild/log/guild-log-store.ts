/*
 * Loads the guild's event log page by page through a `CursorList` and exposes its state to the log
 * page. The first page comes through `onFetchData`, later ones through `loadMore`, and both end up
 * in the same list. A change of guild replaces this list, as does disposal.
 */
import { runInAction } from 'mobx';
import { CursorList } from '@/core/cursor-list';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { sendRequest } from '@/core/requests';
import { registerStore } from '@/core/store-tiers';
import { FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { currentGuildId, subscribeToGuildChanges } from '../guild-changes';
import { GuildLogsRequest, GuildLogsResponse } from '../messages';
import { GuildLog } from './guild-log';

const createList = () =>
  new CursorList<GuildLog>(async (id, createdAt) => {
    // Without a guild, an empty last page ends the paging, and no request is sent.
    if (!(await currentGuildId())) return { records: [], more: false };
    const response = await sendRequest(GuildLogsRequest.create({ id, createdAt }), GuildLogsResponse);
    // A missing response is passed on as it is, because an empty page would look like the end of
    // the log.
    return (
      response && { records: (response.logs ?? []).map((log) => new GuildLog(log)), more: !!response.more }
    );
  });

/** Events in the guild, newest first, loaded page by page. */
export class GuildLogStore extends FeatureModule {
  private list = createList();

  constructor() {
    super({ eager: false, enabled: featureUnlockChecker(FeatureType.guild) });
    makeFieldsObservable(this, 'list');
  }

  protected override onInitialize() {
    return subscribeToGuildChanges({
      onOutdated: () => {
        this.list.evict();
        this.replay.reset();
      },
      onGuildIdChanged: () => {
        this.resetList();
        this.invalidate();
      },
    });
  }

  protected override async onFetchData() {
    const { list } = this;
    await list.loadMore();
    if (list.lacksNewest) throw new Error('The guild log could not be loaded');
  }

  protected override onDispose() {
    this.resetList();
  }

  private resetList() {
    // Pages still loading for the previous guild end up in the discarded list, not in the new one.
    runInAction(() => (this.list = createList()));
  }

  get records() {
    return this.list.records;
  }
  get more() {
    return this.list.more;
  }
  get loadingMore() {
    return this.list.loading;
  }

  /**
   * An arrow function, so that the page can take it out of the store and pass it on without losing
   * `this`.
   */
  loadMore = () => this.list.loadMore();
}

export const guildLogStore = registerStore('guildLogStore', new GuildLogStore());
