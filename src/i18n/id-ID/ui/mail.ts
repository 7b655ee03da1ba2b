/*
 * Indonesian text for player mail, from writing and replying to the empty mailbox.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

/**
 * The 30-day deletion period is a literal, while the content length limits are passed in.
 */
export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('Konten tidak boleh lebih dari {1} karakter'),
    minLen: createTemplate('Konten minimal {1} karakter'),
  },
  helpTips: ['Surat lebih dari 30 hari dihapus otomatis. Klaim hadiah segera.'],
  label: 'Surat',
  mailsEmpty: 'Tidak Ada Surat',
  remove: 'Hapus',
  reply: 'Balas',
  sendSuccess: 'Terkirim',
  sendTitle: 'Kirim Surat',
  translate: 'Terjemahkan',
};
