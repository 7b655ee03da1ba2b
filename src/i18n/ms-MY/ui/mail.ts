/*
 * Supplies Malay text for reading, writing and deleting mail.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

/**
 * The length limits arrive through {1}, but the 30 days in helpTips are fixed text and must follow
 * the real retention period.
 */
export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('Kandungan tidak boleh melebihi {1} aksara'),
    minLen: createTemplate('Kandungan mesti sekurang-kurangnya {1} aksara'),
  },
  helpTips: ['Mel lebih 30 hari dipadam secara automatik. Tuntut ganjaran segera.'],
  label: 'Mel',
  mailsEmpty: 'Tiada Mel',
  remove: 'Padam',
  reply: 'Balas',
  sendSuccess: 'Berjaya dihantar',
  sendTitle: 'Hantar Mel',
  translate: 'Terjemah',
};
