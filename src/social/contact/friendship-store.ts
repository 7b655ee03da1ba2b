import { observable, runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { TimeFormat } from '@/i18n-shared/time-format';
import { listenPush } from '@/net/listen-push';
import { playerStore } from '@/player/player-store';
import { ContactType } from '@/proto-enums';
import { ContactConfig } from './contact-config';
import { contactStore } from './contact-store';
import {
  FriendshipListRequest,
  FriendshipListResponse,
  type FriendshipPb,
  FriendshipSendMessage,
} from './messages';

const keyOf = (fromId?: string | null, toId?: string | null) => `${fromId}-${toId}`;

/** The daily gifts between friends. There is one record for the gifts from A to B, and one for those from B to A. */
export class FriendshipStore extends FeatureModule {
  private readonly friendships = observable.map<string, FriendshipPb>([], { deep: false });

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this);
  }

  protected override onInitialize() {
    return [listenPush(FriendshipSendMessage, ({ friendship }) => friendship && this.update([friendship]))];
  }

  protected override async onFetchData() {
    this.update(
      (await this.sendRequest(FriendshipListRequest.create({}), FriendshipListResponse)).friendships,
    );
  }

  protected override onDispose() {
    this.friendships.clear();
  }

  find(fromId: string, toId: string) {
    return this.friendships.get(keyOf(fromId, toId)) ?? null;
  }

  update(records?: readonly FriendshipPb[] | null) {
    runInAction(() =>
      records?.forEach((record) => this.friendships.set(keyOf(record.fromId, record.toId), record)),
    );
  }

  /** A separate getter, so that observers update when the day changes and not every second. */
  private get today() {
    return TimeFormat.startOfDay(ServerClock.now);
  }
  private isToday(time?: number | null) {
    return TimeFormat.isSameDay(time, this.today);
  }

  stateOf(friendId: string) {
    const own = this.find(playerStore.id, friendId);
    const theirs = this.find(friendId, playerStore.id);
    return {
      sent: this.isToday(own?.sentAt),
      /** Whether the friend has sent a gift today. */
      offered: this.isToday(theirs?.sentAt),
      received: this.isToday(theirs?.receivedAt),
      /**
       * Whether the player can accept a gift from this friend today. The friend only has to send one gift: from then
       * on, the player can accept one every day.
       */
      receivable: theirs !== null && !this.isToday(theirs.receivedAt),
    };
  }

  private get friendIds() {
    return contactStore.getContacts(ContactType.FRIEND).map(({ toId }) => toId);
  }

  get sendableIds() {
    return this.friendIds.filter((id) => !this.stateOf(id).sent);
  }

  /** Friends whose gifts can be accepted within the daily limit. */
  get receivableIds() {
    return this.friendIds
      .filter((id) => this.stateOf(id).receivable)
      .slice(0, this.remainingReceiveDailyLimit);
  }

  get todayReceivedCount() {
    const received = ({ toId, receivedAt }: FriendshipPb) =>
      toId === playerStore.id && this.isToday(receivedAt);
    return [...this.friendships.values()].filter(received).length;
  }

  get remainingReceiveDailyLimit() {
    const { friendshipReceiveDailyLimit } = resolve(ContactConfig).cfg;
    return Math.max(friendshipReceiveDailyLimit - this.todayReceivedCount, 0);
  }

  get isReceiveDailyLimitReached() {
    return this.remainingReceiveDailyLimit === 0;
  }

  get attention() {
    return this.sendableIds.length > 0 || this.receivableIds.length > 0;
  }
}

export const friendshipStore = registerStore('friendshipStore', new FriendshipStore());
