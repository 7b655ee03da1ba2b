import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { ChatChannel } from '@/proto-enums';
import { TwoWayCursorLoader } from '../two-way-cursor-loader';
import { ChatRecord } from './chat-record';
import { ChatService } from './chat-service';

const NOTHING: readonly ChatRecord[] = [];

/** The loaded messages of a channel, newest last. */
export class ChannelMessages {
  chats = NOTHING;
  /** If true, the messages can be old or incomplete. The next load replaces them. */
  outdated = true;
  /** Whether the newest messages have loaded. Before that, an empty list doesn't mean that the channel is empty. */
  loaded = false;
  failed = false;
  readonly loader;

  constructor(
    channel: ChatChannel,
    /** Called with the time at which the player can send the next message. */
    onEnableAt: (enableAt?: number | null) => void,
  ) {
    this.loader = new TwoWayCursorLoader<ChatRecord>(false, async (cursor, old, isStale) => {
      const before = this.chats;
      const response = await ChatService.list(channel, cursor?.id ?? '', old);
      if (!response || isStale()) return null;
      onEnableAt(response.enableAt);
      const records = (response.chats ?? []).map((chat) => new ChatRecord(chat));
      // Keep messages that were added during the request. The response might not contain them.
      const known = new Set([...before, ...records].map(({ id }) => id));
      records.push(...this.chats.filter(({ id }) => !known.has(id)));
      return { more: !!response.more, records };
    });
    makeFieldsObservable(this, 'chats', 'loaded', 'failed');
  }

  async loadNew() {
    if (!this.outdated) return this.loader.loadNew(() => this.chats);
    runInAction(() => (this.failed = false));
    try {
      // The loaded messages replace outdated ones, but are added to current ones. Check this when the response arrives:
      // another request might have replaced the outdated ones by then.
      const newest = await this.loader.loadNew(() => (this.outdated ? NOTHING : this.chats));
      // Ignore an empty response if new messages were announced during the request: it might be outdated.
      if (this.loader.hasNew && !newest.length) return this.chats;
      this.outdated = false;
      runInAction(() => (this.loaded = true));
      return newest;
    } catch (error) {
      runInAction(() => (this.failed = true));
      throw error;
    }
  }

  dispose() {
    this.loader.dispose();
    this.chats = NOTHING;
    this.outdated = true;
    this.loaded = this.failed = false;
  }
}
