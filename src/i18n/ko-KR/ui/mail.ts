import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('내용은 최대 {1}자까지 입력할 수 있어요'),
    minLen: createTemplate('내용은 최소 {1}자 이상 입력해야 해요'),
  },
  helpTips: ['30일이 지난 메일은 자동으로 삭제돼요. 보상은 제때 받아 주세요.'],
  label: '메일',
  mailsEmpty: '메일이 없어요',
  remove: '삭제',
  reply: '답장',
  sendSuccess: '보냈어요',
  sendTitle: '메일 보내기',
  translate: '번역',
};
