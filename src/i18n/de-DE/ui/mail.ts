import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('Der Inhalt darf {1} Zeichen nicht überschreiten'),
    minLen: createTemplate('Der Inhalt muss mindestens {1} Zeichen lang sein'),
  },
  helpTips: ['Post wird nach 30 Tagen gelöscht. Hole deine Belohnungen rechtzeitig ab.'],
  label: 'Post',
  mailsEmpty: 'Keine Post',
  remove: 'Löschen',
  reply: 'Antworten',
  sendSuccess: 'Erfolgreich gesendet',
  sendTitle: 'Post senden',
  translate: 'Übersetzen',
};
