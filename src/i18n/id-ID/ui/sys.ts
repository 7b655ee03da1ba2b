/*
 * Indonesian text for connection and server states: reconnecting, maintenance, a full world and
 * server choice.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * Closed and full servers pair a message with a hint. The retry countdown adds "detik" itself, so
 * {1} is a bare number of seconds.
 */
export const sys: typeof english.sys = {
  confirmTip: 'Anda yakin?',
  disconnected: 'Koneksi Terputus',
  maintenanceRestarting: 'Server Dimulai Ulang',
  reconnecting: 'Menghubungkan kembali…',
  retryCount: 'Percobaan',
  retryCountdown: createTemplate('Percobaan berikutnya dalam {1} detik'),
  selectServer: 'Pilih Server',
  serverClosed: 'Server ditutup untuk pemeliharaan.',
  serverClosedHint: 'Silakan kembali beberapa menit lagi.',
  serverFull: 'Dunia Penuh',
  serverFullHint: 'Terlalu banyak petualang online. Silakan coba lagi sebentar lagi.',
  success: 'Selesai',
};
