/*
 * Provides the Polish text for reading, sending and deleting mail.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

/**
 * The 30-day deletion period is fixed in helpTips, whereas the content length limits arrive as
 * arguments.
 */
export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('Treść nie może przekraczać {1} znaków'),
    minLen: createTemplate('Treść musi mieć co najmniej {1} znaków'),
  },
  helpTips: ['Wiadomości starsze niż 30 dni są usuwane automatycznie. Odbieraj nagrody na czas.'],
  label: 'Poczta',
  mailsEmpty: 'Brak wiadomości',
  remove: 'Usuń',
  reply: 'Odpowiedz',
  sendSuccess: 'Wysłano',
  sendTitle: 'Wyślij wiadomość',
  translate: 'Przetłumacz',
};
