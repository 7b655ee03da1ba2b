import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('Hindi maaaring lumampas sa {1} characters ang nilalaman'),
    minLen: createTemplate('Dapat ay hindi bababa sa {1} characters ang nilalaman'),
  },
  helpTips: ['Awtomatikong nabubura ang mail na mahigit 30 araw na. Kunin agad ang mga reward.'],
  label: 'Mail',
  mailsEmpty: 'Walang Mail',
  remove: 'Burahin',
  reply: 'Sumagot',
  sendSuccess: 'Matagumpay na naipadala',
  sendTitle: 'Magpadala ng Mail',
  translate: 'Isalin',
};
