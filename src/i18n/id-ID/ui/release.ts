/*
 * Indonesian text for updates, which keeps two kinds apart: the app itself, obtained from a store,
 * and its downloadable assets.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * Forced updates have their own strings for the store prompt, download progress, failure and
 * retry. The tips give two remedies for a failed update: clearing the download cache, or a full
 * update that uses more data.
 */
export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Pembaruan Aplikasi',
    version: 'Versi Aplikasi',
  },
  asset: {
    label: 'Pembaruan Aset',
    showLessNotes: 'Lebih Sedikit',
    showMoreNotes: 'Lebih Banyak',
    version: 'Versi Aset',
  },
  changelog: 'Catatan Perubahan',
  changelogEmpty: 'Belum ada catatan rilis.',
  clean: 'Hapus Unduhan',
  cleanTip: 'Jika pembaruan gagal, hapus cache unduhan dan coba lagi.',
  device: {
    label: 'Info Perangkat',
  },
  forceAppStore: 'Perbarui aplikasi dari toko untuk melanjutkan.',
  forced: 'Wajib',
  forceDownloadFailed: 'Unduhan gagal. Silakan coba lagi.',
  forceDownloading: 'Mengunduh pembaruan…',
  forceRequired: 'Perlu Pembaruan',
  forceRetry: 'Coba Lagi',
  fullUpdate: 'Pembaruan Penuh',
  optional: 'Opsional',
  status: {
    upToDate: 'Sudah Terbaru',
  },
  title: 'Pembaruan',
  update: 'Perbarui',
  updateTip: 'Jika pembaruan bertahap gagal, coba pembaruan penuh. Kuota data yang dipakai lebih besar.',
};
