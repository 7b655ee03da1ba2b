/*
 * Indonesian text for chat, from channel choice, mentions and emoji to message deletion and the
 * conduct rules.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

/**
 * Length limits arrive as {1}, so changing a limit needs no edit here. The clearing prompt
 * promises that other players still see the messages; reword it if clearing ever reaches further.
 */
export const chat: typeof english.chat = {
  channelPicker: 'Saluran',
  clearConversation: 'Hapus obrolan',
  clearConversationConfirm: 'Kosongkan obrolan ini di sisi Anda? Pemain lain tetap dapat melihat pesannya.',
  deleteMessage: 'Hapus pesan',
  emojiOpen: 'Sisipkan emoji',
  label: 'Obrolan',
  mentionEmpty: 'Belum ada yang bisa disebut',
  mentionOpen: 'Sebut pemain',
  mentionRemove: 'Hapus sebutan',
  message: {
    max: createTemplate('Panjang pesan maksimal adalah {1}'),
    min: createTemplate('Panjang pesan minimal adalah {1}'),
  },
  messagesEmpty: 'Belum ada pesan',
  rules: [
    'Mohon tidak menulis komentar yang kasar, menghina, diskriminatif, atau negatif.',
    'Jika dilaporkan banyak pemain, Anda dapat dibisukan atau akses chat maupun akun Anda dibatasi.',
  ],
  sendTitle: 'Kirim Pesan Pribadi',
  translate: 'Terjemahkan',
};
