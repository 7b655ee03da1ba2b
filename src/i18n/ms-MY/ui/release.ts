/*
 * Supplies Malay text for application and asset updates, including forced updates, download
 * failures and release notes.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * Two remedies for a failed update are worded separately: cleanTip advises clearing the download
 * cache, while updateTip suggests a full update after an incremental one fails and warns of higher
 * data use. title and update share the same wording but remain separate keys.
 */
export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Kemas Kini Aplikasi',
    version: 'Versi Aplikasi',
  },
  asset: {
    label: 'Kemas Kini Aset',
    showLessNotes: 'Kurang',
    showMoreNotes: 'Lagi',
    version: 'Versi Aset',
  },
  changelog: 'Log Perubahan',
  changelogEmpty: 'Belum ada nota keluaran.',
  clean: 'Padam Keluaran',
  cleanTip: 'Jika kemas kini gagal, kosongkan cache muat turun dan cuba lagi.',
  device: {
    label: 'Maklumat Peranti',
  },
  forceAppStore: 'Sila kemas kini aplikasi dari gedung aplikasi untuk meneruskan.',
  forced: 'Wajib',
  forceDownloadFailed: 'Muat turun gagal. Sila cuba lagi.',
  forceDownloading: 'Memuat turun kemas kini…',
  forceRequired: 'Kemas Kini Diperlukan',
  forceRetry: 'Cuba Lagi',
  fullUpdate: 'Kemas Kini Penuh',
  optional: 'Pilihan',
  status: {
    upToDate: 'Terkini',
  },
  title: 'Kemas Kini',
  update: 'Kemas Kini',
  updateTip: 'Jika kemas kini berperingkat gagal, cuba kemas kini penuh. Ia menggunakan lebih banyak data.',
};
