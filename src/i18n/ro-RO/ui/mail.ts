import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate(
      'Conținutul poate avea cel mult {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
    ),
    minLen: createTemplate(
      'Conținutul trebuie să aibă cel puțin {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
    ),
  },
  helpTips: ['Mesajele mai vechi de 30 de zile se șterg automat. Revendică recompensele la timp.'],
  label: 'Mesaje',
  mailsEmpty: 'Niciun mesaj',
  remove: 'Șterge',
  reply: 'Răspunde',
  sendSuccess: 'Trimis',
  sendTitle: 'Scrie',
  translate: 'Traduce',
};
