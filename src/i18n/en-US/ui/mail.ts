/*
 * Holds mail wording, including the length errors for a message's content.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * The length bounds are passed as {1}, whereas the 30 days before deletion are literal text in
 * helpTips, an array even with one sentence.
 */
export const mail = {
  content: {
    maxLen: createTemplate('Content cannot exceed {1} characters'),
    minLen: createTemplate('Content must be at least {1} characters'),
  },
  helpTips: ['Mail older than 30 days is deleted automatically. Claim rewards promptly.'],
  label: 'Mail',
  mailsEmpty: 'No Mail',
  remove: 'Delete',
  reply: 'Reply',
  sendSuccess: 'Sent successfully',
  sendTitle: 'Send Mail',
  translate: 'Translate',
};
