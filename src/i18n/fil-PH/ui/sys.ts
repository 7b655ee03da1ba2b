import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

export const sys: typeof english.sys = {
  confirmTip: 'Sigurado ka ba?',
  disconnected: 'Nawala ang Koneksyon',
  maintenanceRestarting: 'Nagre-restart ang Server',
  reconnecting: 'Kumokonekta muli…',
  retryCount: 'Mga Subok',
  retryCountdown: createTemplate(
    'Susunod na subok sa loob ng {1, plural, one {# segundo} other {# segundo}}',
  ),
  selectServer: 'Pumili ng Server',
  serverClosed: 'Sarado ang server para sa maintenance.',
  serverClosedHint: 'Bumalik pagkalipas ng ilang minuto.',
  serverFull: 'Puno na ang Kaharian',
  serverFullHint: 'Masyadong maraming adventurer ang online. Pakisubukan muli maya-maya.',
  success: 'Tapos',
};
