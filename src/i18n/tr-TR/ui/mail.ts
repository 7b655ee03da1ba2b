import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('İçerik {1} karakteri geçemez'),
    minLen: createTemplate('İçerik en az {1} karakter olmalı'),
  },
  helpTips: ['30 günden eski postalar otomatik silinir. Ödülleri zamanında alın.'],
  label: 'Posta',
  mailsEmpty: 'Posta Yok',
  remove: 'Sil',
  reply: 'Yanıtla',
  sendSuccess: 'Gönderildi',
  sendTitle: 'Posta Gönder',
  translate: 'Çevir',
};
