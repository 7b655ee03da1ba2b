import { observable, runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { registerStore } from '@/core/store-tiers';
import { listenPush } from '@/net/listen-push';
import type { NoticeChannel } from '@/proto-enums';
import { EvictUpdateMessage } from './chat/messages';

/** Which lists have changed on the server since this client last asked for them. */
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

  /** Marked before the listeners are told: one of them may ask for the list at once, which ends the mark. */
  private async evict(type: NoticeChannel) {
    this.mark(type);
    await eventBus.emit('evict', type);
  }

  /** Also called when a request for the list has failed. */
  mark(type: NoticeChannel) {
    runInAction(() => this.types.add(type));
  }

  isEvicted(type: NoticeChannel) {
    return this.types.has(type);
  }

  /** The lists have been asked for again. */
  reset(...types: NoticeChannel[]) {
    runInAction(() => types.forEach((type) => this.types.delete(type)));
  }
}

export const evictStore = registerStore('evictStore', new EvictStore());
