import { observable, runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { registerStore } from '@/core/store-tiers';
import { listenPush } from '@/net/listen-push';
import type { NoticeChannel } from '@/proto-enums';
import { EvictUpdateMessage } from './chat/messages';

/** Tracks which lists are outdated ("evicted"), because they have changed on the server since the last request. */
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

  private async evict(type: NoticeChannel) {
    // Mark the list before the event: when the event ends, a listener might already have reloaded the list.
    this.mark(type);
    await eventBus.emit('evict', type);
  }

  /** Marks a list as outdated, after a notice or a failed request. */
  mark(type: NoticeChannel) {
    runInAction(() => this.types.add(type));
  }

  isEvicted(type: NoticeChannel) {
    return this.types.has(type);
  }

  /** Marks lists as up to date. Called when they are requested. */
  reset(...types: NoticeChannel[]) {
    runInAction(() => types.forEach((type) => this.types.delete(type)));
  }
}

export const evictStore = registerStore('evictStore', new EvictStore());
