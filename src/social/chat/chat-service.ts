/*
 * Sends the chat requests and passes their results to `chatStore`. After `create`,
 * `showSentMessage` starts the cooldown, then reloads the channel or adds the private message.
 * `delete` and `clearConversation` take the messages out of the store in the callback that they
 * give to `change`, while `list` leaves the merging to its caller.
 */
import { sendRequest, change } from '@/core/requests';
import { guildStore } from '@/guild/guild-store';
import { currentTranslation } from '@/i18n-shared';
import { ChatChannel } from '@/proto-enums';
import { evictStore } from '../evict-store';
import { ChatRecord } from './chat-record';
import { ChatRules } from './chat-rules';
import { chatStore } from './chat-store';
import {
  ChatConversationClearRequest,
  ChatConversationClearResponse,
  ChatCreateRequest,
  ChatCreateResponse,
  ChatDeleteRequest,
  ChatDeleteResponse,
  ChatListRequest,
  ChatListResponse,
} from './messages';

export const getReceiverId = (channel: ChatChannel, playerId = '') => {
  if (channel === ChatChannel.PRIVATE) return playerId;
  return channel === ChatChannel.GUILD ? guildStore.guildId : '';
};

/** Resolves when the chat shows the sent message. Public and guild channels also load new messages of others. */
export async function showSentMessage(channel: ChatChannel, { enableAt, chat }: ChatCreateResponse) {
  chatStore.startCooldown(channel, enableAt);
  const sent = chat ? new ChatRecord(chat) : null;
  if (channel !== ChatChannel.PRIVATE) await chatStore.reloadAfterSend(channel);
  else if (sent) chatStore.addPrivate(sent);
  // The server can leave out the message. Then it has to be loaded like those of others.
  else chatStore.privateLoader.setHasNew(true);
  return sent;
}

export const ChatService = {
  async create(message: string, channel: ChatChannel, playerId?: string) {
    const toId = getReceiverId(channel, playerId);
    const locale = currentTranslation.locale || undefined;
    const request = ChatCreateRequest.create({ message, channel, toId, locale });
    const done = await change(request, ChatCreateResponse, (sent) => showSentMessage(channel, sent), {
      repeatable: true,
    });
    // For private messages, `showSentMessage` only adds the sent one or flags the loader. This
    // load fetches what is still missing; the other channels reload there.
    if (done && channel === ChatChannel.PRIVATE) await chatStore.loadNew(channel);
    return done;
  },

  async list(channel: ChatChannel, cursorId: string, old: boolean) {
    // `toId` is empty for private messages too: one list holds the conversations with all players,
    // and the store splits it by partner.
    const request = ChatListRequest.create({ channel, cursorId, old, toId: '' });
    try {
      return await sendRequest(request, ChatListResponse);
    } finally {
      // Runs after a failed request too, so the notice alone can't tell whether the messages have
      // arrived.
      evictStore.reset(ChatRules.channelToNotice(channel));
    }
  },

  delete: ({ id, channel }: Pick<ChatRecord, 'id' | 'channel'>) =>
    change(ChatDeleteRequest.create({ chatId: id, channel }), ChatDeleteResponse, () =>
      chatStore.remove(channel, (chat) => chat.id === id),
    ),

  clearConversation: (playerId: string) =>
    change(ChatConversationClearRequest.create({ toId: playerId }), ChatConversationClearResponse, () =>
      chatStore.removeConversation(playerId),
    ),
};
