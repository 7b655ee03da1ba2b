import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: 'Kanal',
  clearConversation: 'Sohbeti sil',
  clearConversationConfirm:
    'Bu sohbet sizin tarafınızda silinsin mi? Diğer oyuncu mesajları görmeye devam eder.',
  deleteMessage: 'Mesajı sil',
  emojiOpen: 'Emoji ekle',
  label: 'Sohbet',
  mentionEmpty: 'Henüz bahsedilecek kimse yok',
  mentionOpen: 'Oyuncudan bahset',
  mentionRemove: 'Bahsetmeyi kaldır',
  message: {
    max: createTemplate('Maksimum mesaj uzunluğu {1}'),
    min: createTemplate('Minimum mesaj uzunluğu {1}'),
  },
  messagesEmpty: 'Henüz mesaj yok',
  rules: [
    'Lütfen kaba, saldırgan, aşağılayıcı, ayrımcı veya başka olumsuz yorumlar yazmayın.',
    'Birden çok oyuncu sizi şikâyet ederse susturulabilir veya hesabınız kısıtlanabilir.',
  ],
  sendTitle: 'Özel Mesaj Gönder',
  translate: 'Çevir',
};
