import { CmdAddChatResultPb, CmdResultMessage, CmdResultsPb } from '@/alias/cmd-results';
import { displayWidth } from '@/core/texts';
import { ChatChannel, CmdSource, CmdType, ContactType, ErrorCode } from '@/proto-enums';
import { ChatRules, MAX_MESSAGE_LENGTH } from '@/social/chat/chat-rules';
import {
  ChatConversationClearRequest,
  ChatCreateRequest,
  ChatCreateResponse,
  ChatDeleteRequest,
  ChatListRequest,
  ChatListResponse,
  ChatPb,
  EvictUpdateMessage,
} from '@/social/chat/messages';
import { push } from '../../wire/main-channel';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world, defineWorldData } from '../../world/world';
import { findPlayer } from '../player/player';
import { contactTypeOf } from './contact';

const PAGE_SIZE = 30;
const MAX_SAVED_CHATS = 500;
const MAX_LOCALE = 20;

type Chat = Partial<ChatPb> & { id: string; fromId: string; channel: ChatChannel; createdAt: number };

/** The oldest message is first. */
const chats = defineWorldData<{ all: Chat[] }>('chats', () => ({ all: [] }));
const chatData = definePlayerData('chat', () => ({
  /** Time of the player's last message. */
  at: 0,
  /**
   * The conversations that the player has cleared. The keys are the ids of the other players, the values the ids of the
   * last hidden messages.
   */
  cleared: {} as Record<string, string>,
}));

const guildIdOf = ({ profile }: Player) => profile.guildId;

function canRead(player: Player, chat: Chat) {
  if (chat.channel === ChatChannel.PUBLIC) return true;
  if (chat.channel === ChatChannel.GUILD) return chat.toId === guildIdOf(player);
  if (chat.fromId !== player.id && chat.toId !== player.id) return false;
  const partner = world().players[chat.fromId === player.id ? chat.toId! : chat.fromId];
  const blocked =
    chat.fromId !== player.id && partner && contactTypeOf(player, partner) === ContactType.BLOCKED;
  return !blocked && chat.id > (chatData(player).cleared[partner?.id ?? ''] ?? '');
}

route(ChatListRequest, (player, { channel, cursorId, old }) => {
  const readable = chats().all.filter((chat) => chat.channel === channel && canRead(player, chat));
  const found = readable.filter(({ id }) => !cursorId || (old ? id < cursorId : id > cursorId));
  return ChatListResponse.create({
    enableAt: chatData(player).at && chatData(player).at + ChatRules.delayMs(channel!),
    chats: found.slice(-PAGE_SIZE).map((chat) => ChatPb.create(chat)),
    more: found.length > PAGE_SIZE,
  });
});

function notifyReaders(writer: Player, chat: Chat) {
  const notice = EvictUpdateMessage.create({ type: ChatRules.channelToNotice(chat.channel) });
  for (const player of Object.values(world().players))
    if (player !== writer && canRead(player, chat)) push(player, notice);
}

/** Sends a private message to its recipient. In other channels, players only get a notice to load new messages. */
function pushPrivateChat(reader: Player, chat: Chat) {
  if (!canRead(reader, chat)) return;
  const result = CmdAddChatResultPb.create({ type: CmdType.addChat, chat: ChatPb.create(chat) });
  const results = CmdResultsPb.create({ source: CmdSource.CHAT, results: [result] });
  push(reader, CmdResultMessage.create({ results }));
}

/** `toId` is only needed for private messages. */
type Recipient = Pick<ChatCreateRequest, 'channel' | 'toId'>;

export function requireChatAccess(player: Player, { channel, toId }: Recipient) {
  if (channel == null || !(channel in ChatChannel)) return refuse(ErrorCode.BAD_REQUEST);
  if (channel === ChatChannel.PRIVATE && findPlayer(toId) === player) refuse(ErrorCode.BAD_REQUEST);
  if (channel === ChatChannel.GUILD && guildIdOf(player) === '0') refuse(ErrorCode.GUILD_NOT_A_MEMBER);
  if (player.profile.muteUntil > Date.now()) refuse(ErrorCode.PLAYER_IS_MUTED);
  if (Date.now() < chatData(player).at + ChatRules.delayMs(channel)) refuse(ErrorCode.OPERATION_TOO_FREQUENT);
}

export function post(player: Player, { channel, toId }: Recipient, content: Partial<ChatPb>) {
  const now = Date.now();
  chatData(player).at = now;
  const chat: Chat = {
    ...content,
    id: world().nextId(),
    fromId: player.id,
    toId: channel === ChatChannel.GUILD ? guildIdOf(player) : (toId ?? ''),
    channel: channel!,
    createdAt: now,
  };
  chats().all = [...chats().all.slice(1 - MAX_SAVED_CHATS), chat];
  if (channel === ChatChannel.PRIVATE) pushPrivateChat(findPlayer(toId), chat);
  else notifyReaders(player, chat);
  return { enableAt: now + ChatRules.delayMs(chat.channel), chat: ChatPb.create(chat) };
}

route(ChatCreateRequest, (player, { message, locale, ...to }) => {
  if (!message?.trim() || displayWidth(message) > MAX_MESSAGE_LENGTH) return refuse(ErrorCode.BAD_REQUEST);
  if ((locale?.length ?? 0) > MAX_LOCALE) refuse(ErrorCode.BAD_REQUEST);
  requireChatAccess(player, to);
  return ChatCreateResponse.create(post(player, to, { message, locale }));
});

route(ChatDeleteRequest, (player, { chatId }) => {
  const chat = chats().all.find(({ id, fromId }) => id === chatId && fromId === player.id);
  if (!chat || !ChatRules.canDelete(chat)) return refuse(ErrorCode.CHAT_DELETE_EXPIRED);
  chats().all = chats().all.filter((each) => each !== chat);
  // Don't notify the readers: their clients would only look for newer messages and show a red dot. The deleted message
  // disappears when a client reloads the whole channel, for example after a lost connection.
});

/** Clears a conversation, but only for this player. The other player keeps the messages. */
route(ChatConversationClearRequest, (player, { toId }) => {
  chatData(player).cleared[findPlayer(toId).id] = chats().all.at(-1)?.id ?? '';
});
