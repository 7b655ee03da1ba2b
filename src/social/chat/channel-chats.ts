import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import type { ChatChannel } from '@/proto-enums';
import { TwoWayCursorLoader } from '../two-way-cursor-loader';
import { ChatRecord } from './chat-record';
import { ChatService } from './chat-service';

const NOTHING: readonly ChatRecord[] = [];

/** The messages of a channel, the newest last. */
export class ChannelMessages {
  chats = NOTHING;
  /** What is held may be of yesterday, or a single message that came by itself: the next load begins anew. */
  outdated = true;
  /** The server has said what there is. Until then an empty list means nothing. */
  known = false;
  /** It was asked and did not answer. */
  failed = false;
  readonly loader;

  constructor(
    channel: ChatChannel,
    /** Each answer says when the player may write again. */
    tellEnableAt: (enableAt?: number | null) => void,
  ) {
    this.loader = new TwoWayCursorLoader<ChatRecord>(false, async (cursor, old) => {
      const before = this.chats;
      const response = await ChatService.list(channel, cursor?.id ?? '', old);
      if (!response) return null;
      tellEnableAt(response.enableAt);
      const records = (response.chats ?? []).map((chat) => new ChatRecord(chat));
      // The answer may lack what came while it was on its way.
      const known = new Set([...before, ...records].map(({ id }) => id));
      records.push(...this.chats.filter(({ id }) => !known.has(id)));
      return { more: !!response.more, records };
    });
    observed(this, 'chats', 'known', 'failed');
  }

  async loadNew() {
    if (!this.outdated) return this.loader.loadNew(() => this.chats);
    runInAction(() => (this.failed = false));
    try {
      const newest = await this.loader.loadNew(() => NOTHING);
      // A failed load is no empty channel.
      if (this.loader.hasNew && !newest.length) return this.chats;
      this.outdated = false;
      runInAction(() => (this.known = true));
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
    this.known = this.failed = false;
  }
}
