import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: 'Kanal',
  clearConversation: 'Chat löschen',
  clearConversationConfirm: 'Diesen Chat bei dir leeren? Der andere Spieler sieht die Nachrichten weiterhin.',
  deleteMessage: 'Nachricht löschen',
  emojiOpen: 'Emoji einfügen',
  label: 'Chat',
  mentionEmpty: 'Noch hat niemand geschrieben',
  mentionOpen: 'Spieler erwähnen',
  mentionRemove: 'Erwähnung entfernen',
  message: {
    max: createTemplate('Die maximale Nachrichtenlänge beträgt {1}'),
    min: createTemplate('Die minimale Nachrichtenlänge beträgt {1}'),
  },
  messagesEmpty: 'Noch keine Nachrichten',
  rules: [
    'Bitte schreibe nichts Unfreundliches, Beleidigendes, Verletzendes oder Diskriminierendes.',
    'Wirst du von mehreren Spielern gemeldet, können Chat oder Konto eingeschränkt werden.',
  ],
  sendTitle: 'Private Nachricht senden',
  translate: 'Übersetzen',
};
