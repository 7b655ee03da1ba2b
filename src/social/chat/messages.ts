import { boolean, number, struct, record, records, request, response, text, textMap } from '@/net/record';
import type { AuctionCurrency, ChatChannel, NoticeChannel, Quality, ShareType } from '@/proto-enums';

export class ChatPb extends struct('ChatPb', {
  id: text('a'),
  fromId: text('b'),
  toId: text('c'),
  message: text('d'),
  channel: number<ChatChannel>('e'),
  createdAt: number('f'),
  locale: text('g'),
  shareId: text('h'),
  shareType: number<ShareType>('i'),
  cfgId: number('j'),
  expireAt: number('k'),
  quality: number<Quality>('l'),
  price: number('m'),
  currency: number<AuctionCurrency>('n'),
}) {}

export class ChatCreateRequest extends request('ChatCreateRequest', '/api/chat', {
  toId: text('a'),
  message: text('b'),
  channel: number<ChatChannel>('c'),
  locale: text('d'),
}) {}
export class ChatCreateResponse extends response('ChatCreateResponse', {
  /** When the player can send the next message. */
  enableAt: number('a'),
  chat: record('b', () => ChatPb),
}) {}

export class ChatListRequest extends request('ChatListRequest', '/api/chat/list', {
  /** Empty for the newest page. */
  cursorId: text('a'),
  old: boolean('b'),
  channel: number<ChatChannel>('c'),
  toId: text('d'),
}) {}
export class ChatListResponse extends response('ChatListResponse', {
  enableAt: number('a'),
  chats: records('b', () => ChatPb),
  more: boolean('c'),
}) {}

export class ChatTranslateItem extends struct('ChatTranslateItem', {
  id: text('a'),
  message: text('b'),
  locale: text('c'),
}) {}

export class ChatTranslateRequest extends request('ChatTranslateRequest', '/api/chat/translate', {
  items: records('a', () => ChatTranslateItem),
  locale: text('b'),
}) {}
export class ChatTranslateResponse extends response('ChatTranslateResponse', {
  /** Translated texts by message id. */
  translations: textMap('a'),
  /** Detected languages by message id. */
  locales: textMap('b'),
}) {}

export class ChatConversationClearRequest extends request(
  'ChatConversationClearRequest',
  '/api/chat/conversation/clear',
  { toId: text('a') },
) {}
export class ChatConversationClearResponse extends response('ChatConversationClearResponse', {}) {}

export class ChatDeleteRequest extends request('ChatDeleteRequest', '/api/chat/delete', {
  chatId: text('a'),
  channel: number<ChatChannel>('b'),
}) {}
export class ChatDeleteResponse extends response('ChatDeleteResponse', {}) {}

/**
 * The server sends this message when data has changed, for example when new mail has arrived. It is the only push
 * without a route. Declare all others with `push` instead of `struct`: otherwise, the listeners of this message would
 * receive them, too.
 */
export class EvictUpdateMessage extends struct('EvictUpdateMessage', { type: number<NoticeChannel>('a') }) {}
