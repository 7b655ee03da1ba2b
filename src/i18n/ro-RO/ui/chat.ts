import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: 'Canal',
  clearConversation: 'Șterge conversația',
  clearConversationConfirm: 'Golești conversația la tine? Celălalt jucător va vedea în continuare mesajele.',
  deleteMessage: 'Șterge mesajul',
  emojiOpen: 'Inserează emoji',
  label: 'Chat',
  mentionEmpty: 'Încă nu este nimeni de menționat',
  mentionOpen: 'Menționează un jucător',
  mentionRemove: 'Elimină mențiunea',
  message: {
    max: createTemplate('Lungimea maximă a mesajului este {1}'),
    min: createTemplate('Lungimea minimă a mesajului este {1}'),
  },
  messagesEmpty: 'Niciun mesaj încă',
  rules: [
    'Nu publica comentarii ostile, jignitoare, discriminatorii sau negative.',
    'Dacă te raportează mai mulți jucători, accesul la chat sau la cont poate fi restricționat.',
  ],
  sendTitle: 'Mesaj privat',
  translate: 'Traduce',
};
