import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: 'Saluran',
  clearConversation: 'Padam sembang',
  clearConversationConfirm: 'Kosongkan sembang ini di pihak anda? Pemain lain masih boleh melihat mesejnya.',
  deleteMessage: 'Padam mesej',
  emojiOpen: 'Sisip emoji',
  label: 'Sembang',
  mentionEmpty: 'Belum ada sesiapa untuk disebut',
  mentionOpen: 'Sebut pemain',
  mentionRemove: 'Buang sebutan',
  message: {
    max: createTemplate('Panjang mesej maksimum ialah {1}'),
    min: createTemplate('Panjang mesej minimum ialah {1}'),
  },
  messagesEmpty: 'Belum ada mesej',
  rules: [
    'Jangan tulis komen yang kasar, menghina, mendiskriminasi atau negatif.',
    'Jika dilaporkan oleh ramai pemain, anda mungkin dibisukan atau akses sembang dan akaun anda dihadkan.',
  ],
  sendTitle: 'Hantar Mesej Peribadi',
  translate: 'Terjemah',
};
