import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

export const sys: typeof english.sys = {
  confirmTip: 'Emin misiniz?',
  disconnected: 'Bağlantı Koptu',
  maintenanceRestarting: 'Sunucu Yeniden Başlıyor',
  reconnecting: 'Yeniden bağlanılıyor…',
  retryCount: 'Deneme',
  retryCountdown: createTemplate('{1, plural, one {# saniye} other {# saniye}} sonra yeni deneme'),
  selectServer: 'Sunucu Seç',
  serverClosed: 'Sunucu bakım nedeniyle kapalı.',
  serverClosedHint: 'Lütfen birkaç dakika sonra tekrar gelin.',
  serverFull: 'Diyar Dolu',
  serverFullHint: 'Çok fazla maceracı çevrimiçi. Lütfen birazdan tekrar deneyin.',
  success: 'Tamam',
};
