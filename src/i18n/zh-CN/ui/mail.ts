/*
 * Holds Simplified Chinese mail texts; the length limits arrive as {1}, whereas the 30-day
 * deletion period is fixed wording.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('内容最大长度为{1}'),
    minLen: createTemplate('内容最小长度为{1}'),
  },
  helpTips: ['超过30天的邮件会自动删除，请及时领取奖励。'],
  label: '邮件',
  mailsEmpty: '暂无邮件',
  remove: '删除',
  reply: '回复',
  sendSuccess: '发送成功',
  sendTitle: '发送邮件',
  translate: '翻译',
};
