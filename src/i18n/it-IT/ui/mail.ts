import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('Il contenuto può avere al massimo {1} caratteri'),
    minLen: createTemplate('Il contenuto deve avere almeno {1} caratteri'),
  },
  helpTips: ['I messaggi più vecchi di 30 giorni vengono eliminati. Riscatta in tempo le ricompense.'],
  label: 'Posta',
  mailsEmpty: 'Nessun messaggio',
  remove: 'Elimina',
  reply: 'Rispondi',
  sendSuccess: 'Messaggio inviato',
  sendTitle: 'Scrivi',
  translate: 'Traduci',
};
