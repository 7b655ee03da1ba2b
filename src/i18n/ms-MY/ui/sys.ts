/*
 * Supplies Malay text for lost connections, retries, and closed or full servers.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * retryCountdown expects whole seconds as a bare number, since the unit is in the text: 5 ends in
 * "dalam 5 saat". The closed and full states each pair a message with a hint.
 */
export const sys: typeof english.sys = {
  confirmTip: 'Anda pasti?',
  disconnected: 'Sambungan Terputus',
  maintenanceRestarting: 'Pelayan Dimulakan Semula',
  reconnecting: 'Menyambung semula…',
  retryCount: 'Percubaan',
  retryCountdown: createTemplate('Percubaan seterusnya dalam {1} saat'),
  selectServer: 'Pilih Pelayan',
  serverClosed: 'Pelayan ditutup untuk penyelenggaraan.',
  serverClosedHint: 'Sila kembali dalam beberapa minit.',
  serverFull: 'Dunia Penuh',
  serverFullHint: 'Terlalu ramai pengembara dalam talian. Sila cuba lagi sebentar lagi.',
  success: 'Selesai',
};
