import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('本文は{1}文字以内にしてください'),
    minLen: createTemplate('本文は{1}文字以上必要です'),
  },
  helpTips: ['30日を過ぎたメールは自動で削除されます。報酬はお早めに受け取ってください。'],
  label: 'メール',
  mailsEmpty: 'メールはありません',
  remove: '削除',
  reply: '返信',
  sendSuccess: '送信しました',
  sendTitle: 'メールを送る',
  translate: '翻訳',
};
