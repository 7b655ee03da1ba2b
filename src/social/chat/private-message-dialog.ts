/*
 * Configures the general write dialog for private messages, from the cooldown and the sending to
 * the conversation that opens afterwards.
 */
import { ChatChannel } from '@/proto-enums';
import { type WriteDialogOptions, openWriteDialog } from '../player/write-dialog';
import { ChatService } from './chat-service';
import { chatStore } from './chat-store';
import { openPrivateChat } from './open-chat';

const PRIVATE_MESSAGE: WriteDialogOptions = {
  texts({ ui: { chat } }) {
    return { title: chat.sendTitle, tooShort: chat.message.min, tooLong: chat.message.max };
  },
  minLength: 5,
  maxLength: 200,
  countsWideAsTwo: true,
  // A function, because the remaining seconds change while the dialog is open.
  secondsLeft: () => chatStore.disable,
  send: (playerId, text) => ChatService.create(text, ChatChannel.PRIVATE, playerId),
  // Nothing waits for the navigation, so its promise is discarded.
  onSent: (playerId) => void openPrivateChat(playerId),
};

export const openSendPrivateMessageDialog = (playerId: string) => openWriteDialog(playerId, PRIVATE_MESSAGE);
