/*
 * Opens the chat at a group channel or a private conversation from any other screen.
 */
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { dialogManager } from '@/kit/dialog-manager';
import { ChatChannel } from '@/proto-enums';
import { type ChatView, chatStore } from './chat-store';

/** Closes all dialogs first, because they would cover the chat. */
function open(view: ChatView) {
  dialogManager.dismissAll();
  // Selected before navigating, so that the chat tab doesn't appear with the previous view first.
  chatStore.selectView(view);
  return navigateTo(ROUTES.TAB_SOCIAL, { tab: 'chat' });
}

export const openChatChannel = (channel: ChatChannel) => open({ channel });
export const openPrivateChat = (playerId: string) => open({ channel: ChatChannel.PRIVATE, playerId });
