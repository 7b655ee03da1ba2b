/*
 * Russian texts for reading, writing and deleting mail, with length limits passed in as {1}, so a
 * changed limit needs no new translation.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('Текст не может превышать {1} символов'),
    minLen: createTemplate('Текст должен содержать не менее {1} символов'),
  },
  helpTips: ['Письма старше 30 дней удаляются автоматически. Вовремя забирайте награды.'],
  label: 'Почта',
  mailsEmpty: 'Писем нет',
  remove: 'Удалить',
  reply: 'Ответить',
  sendSuccess: 'Отправлено',
  sendTitle: 'Написать письмо',
  translate: 'Перевести',
};
