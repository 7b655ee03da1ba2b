import { SECOND_MS } from '@/core/time-units';
import type { Translator } from '@/i18n-shared';
import { ChatChannel, NoticeChannel } from '@/proto-enums';
import type { ChatRecord } from './chat-record';

export const CHAT_CHANNELS = [ChatChannel.PUBLIC, ChatChannel.GUILD, ChatChannel.PRIVATE] as const;

export const CHANNEL_COLORS: Readonly<Record<ChatChannel, string>> = {
  [ChatChannel.PUBLIC]: 'text-orange-300',
  [ChatChannel.GUILD]: 'text-emerald-300',
  [ChatChannel.PRIVATE]: 'text-fuchsia-300',
};

const NOTICES: Readonly<Record<ChatChannel, NoticeChannel>> = {
  [ChatChannel.PUBLIC]: NoticeChannel.chatPublic,
  [ChatChannel.GUILD]: NoticeChannel.chatGuild,
  [ChatChannel.PRIVATE]: NoticeChannel.chatPrivate,
};

/** Maximum length of a message. Wide characters, such as Chinese ones, count as two. */
export const MAX_MESSAGE_LENGTH = 200;
const DELETE_WINDOW_MS = 30 * SECOND_MS;

interface ChatConversation {
  /** The other player's id. */
  playerId: string;
  lastChat: ChatRecord;
}

const isLater = (a: ChatRecord, b: ChatRecord) =>
  a.createdAt === b.createdAt ? a.id > b.id : a.createdAt > b.createdAt;

export const ChatRules = {
  channelName: (t: Translator, channel: ChatChannel) => t.enum.chatChannel[channel],

  /** Minimum time between two messages of a player. */
  delayMs: (channel: ChatChannel) => (channel === ChatChannel.PRIVATE ? 1 : 10) * SECOND_MS,

  /** Private messages can't be deleted one by one. Players can only clear a conversation, and only for themselves. */
  canDelete: ({ channel, createdAt }: Pick<ChatRecord, 'channel' | 'createdAt'>, now = Date.now()) =>
    channel !== ChatChannel.PRIVATE && now - createdAt <= DELETE_WINDOW_MS,

  channelToNotice: (channel: ChatChannel) => NOTICES[channel],
  noticeToChannel: (notice: NoticeChannel) =>
    CHAT_CHANNELS.find((channel) => NOTICES[channel] === notice) ?? null,

  /** Returns the other player's id. Call it only for private messages. */
  partnerId: ({ fromId, toId }: Pick<ChatRecord, 'fromId' | 'toId'>, ownId: string) =>
    fromId === ownId ? toId : fromId,

  /** The latest conversation comes first. */
  conversations(chats: readonly ChatRecord[], ownId: string): ChatConversation[] {
    const last = new Map<string, ChatRecord>();
    for (const chat of chats) {
      const partner = ChatRules.partnerId(chat, ownId);
      const previous = last.get(partner);
      if (partner && (!previous || isLater(chat, previous))) last.set(partner, chat);
    }
    return [...last]
      .map(([playerId, lastChat]) => ({ playerId, lastChat }))
      .sort((a, b) => (isLater(a.lastChat, b.lastChat) ? -1 : 1));
  },
};
