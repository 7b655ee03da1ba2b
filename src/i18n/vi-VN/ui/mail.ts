/*
 * Words reading, sending and replying to mail in Vietnamese.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

/**
 * content.maxLen and content.minLen take the limit as {1}, whereas the 30 days in helpTips are
 * literal text.
 */
export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('Nội dung không được vượt quá {1} ký tự'),
    minLen: createTemplate('Nội dung phải có ít nhất {1} ký tự'),
  },
  helpTips: ['Thư cũ hơn 30 ngày sẽ tự động bị xóa. Hãy nhận thưởng kịp thời.'],
  label: 'Thư',
  mailsEmpty: 'Không có thư',
  remove: 'Xóa',
  reply: 'Trả lời',
  sendSuccess: 'Gửi thành công',
  sendTitle: 'Gửi thư',
  translate: 'Dịch',
};
