/*
 * Gathers chat wording: channel and mention controls, message actions, length errors and conduct
 * rules.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * The length bounds arrive as {1}, so a limit of 200 reads "Maximum message length is 200". The
 * clearing prompt promises a one-sided effect, as the other player keeps the messages.
 */
export const chat = {
  channelPicker: 'Channel',
  clearConversation: 'Delete chat',
  clearConversationConfirm: 'Clear this chat on your side? The other player can still see the messages.',
  deleteMessage: 'Delete message',
  emojiOpen: 'Insert emoji',
  label: 'Chat',
  mentionEmpty: 'No speakers to mention yet',
  mentionOpen: 'Mention player',
  mentionRemove: 'Remove mention',
  message: {
    max: createTemplate('Maximum message length is {1}'),
    min: createTemplate('Minimum message length is {1}'),
  },
  messagesEmpty: 'No messages yet',
  rules: [
    'Please do not post unfriendly, offensive, insulting, discriminatory, or other negative comments.',
    'If you are reported by multiple players, you may be muted or restricted from chat or account access.',
  ],
  sendTitle: 'Send Private Message',
  translate: 'Translate',
};
