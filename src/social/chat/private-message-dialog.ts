import { ChatChannel } from '@/proto-enums';
import { type WritingKind, openWriteDialog } from '../player/write-dialog';
import { ChatService } from './chat-service';
import { chatStore } from './chat-store';
import { openPrivateChat } from './open-chat';

const PRIVATE_MESSAGE: WritingKind = {
  texts({ ui: { chat } }) {
    return { title: chat.sendTitle, tooShort: chat.message.min, tooLong: chat.message.max };
  },
  minLength: 5,
  maxLength: 200,
  inColumns: true,
  wait: () => chatStore.disable,
  async send(playerId, text) {
    if (!(await ChatService.create(text, ChatChannel.PRIVATE, playerId))) return false;
    void openPrivateChat(playerId);
    return true;
  },
};

/** Asks for a first message to a player; the conversation opens once it is sent. */
export const openSendPrivateMessageDialog = (playerId: string) => openWriteDialog(playerId, PRIVATE_MESSAGE);
