import { ChatChannel } from '@/proto-enums';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { type ChatView, chatStore } from './chat-store';

function open(view: ChatView) {
  chatStore.setView(view);
  return navigateTo(ROUTES.TAB_SOCIAL, { tab: 'chat' });
}

export const openChatChannel = (channel: ChatChannel) => open({ channel });
export const openPrivateChat = (playerId: string) => open({ channel: ChatChannel.PRIVATE, playerId });
