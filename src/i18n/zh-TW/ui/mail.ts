/*
 * Mail texts; the help tip states the 30-day deletion, which also loses unclaimed rewards, so its
 * number must follow the rule.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('內容最大長度為{1}'),
    minLen: createTemplate('內容最小長度為{1}'),
  },
  helpTips: ['超過30天的郵件會自動刪除，請及早領取獎勵。'],
  label: '郵件',
  mailsEmpty: '暫無郵件',
  remove: '刪除',
  reply: '回覆',
  sendSuccess: '發送成功',
  sendTitle: '發送郵件',
  translate: '翻譯',
};
