import { observable, runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { registerStore } from '@/core/store-tiers';
import { listenPush } from '@/net/listen-push';
import type { NoticeChannel } from '@/proto-enums';
import { EvictUpdateMessage } from './chat/messages';

/**
 * Tracks which lists are outdated ("evicted"), because they have changed on the server since the last request. For
 * chats and mails, this only means that there are new messages: loaded ones don't load again.
 */
export class EvictStore extends FeatureModule {
  readonly types = observable.set<NoticeChannel>();

  constructor() {
    super({ eager: true });
  }

  protected override onInitialize() {
    return [listenPush(EvictUpdateMessage, ({ type }) => type != null && this.evict(type))];
  }

  protected override onDispose() {
    this.types.clear();
  }

  private async evict(list: NoticeChannel) {
    // First mark the list as outdated. A listener of the event can then reload the list and mark it as up to date.
    this.markOutdated(list);
    await eventBus.emit('evict', list);
  }

  markOutdated(list: NoticeChannel) {
    runInAction(() => this.types.add(list));
  }

  isEvicted(list: NoticeChannel) {
    return this.types.has(list);
  }

  /** Undoes `markOutdated`. */
  reset(...lists: NoticeChannel[]) {
    runInAction(() => lists.forEach((list) => this.types.delete(list)));
  }
}

export const evictStore = registerStore('evictStore', new EvictStore());
