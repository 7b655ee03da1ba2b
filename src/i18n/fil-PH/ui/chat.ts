/*
 * Contains the Filipino text for chat: channels, mentions, emoji, deletion, conduct rules and
 * message length errors, whose limits are filled in by the caller.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

/**
 * clearConversationConfirm says that clearing affects the player's own side only and that the
 * other person still sees the messages, so keep that distinction when rewording.
 */
export const chat: typeof english.chat = {
  channelPicker: 'Channel',
  clearConversation: 'Burahin ang chat',
  clearConversationConfirm:
    'Burahin ang chat na ito sa panig mo? Makikita pa rin ng kausap mo ang mga mensahe.',
  deleteMessage: 'Burahin ang mensahe',
  emojiOpen: 'Maglagay ng emoji',
  label: 'Chat',
  mentionEmpty: 'Wala pang mababanggit',
  mentionOpen: 'Banggitin ang manlalaro',
  mentionRemove: 'Alisin ang pagbanggit',
  message: {
    max: createTemplate('Ang maximum na haba ng mensahe ay {1}'),
    min: createTemplate('Ang minimum na haba ng mensahe ay {1}'),
  },
  messagesEmpty: 'Wala pang mensahe',
  rules: [
    'Huwag mag-post ng hindi magiliw, nakakasakit, nang-iinsulto, may diskriminasyon, o iba pang negatibong komento.',
    'Kung i-report ka ng maraming manlalaro, maaari kang ma-mute o malimitahan ang account.',
  ],
  sendTitle: 'Magpadala ng Pribadong Mensahe',
  translate: 'Isalin',
};
