/*
 * Supplies the Italian texts for connection, retry and server-state messages.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * In retryCountdown, argument 1 picks the plural form: 1 gives "1 secondo" and 5 gives "5
 * secondi".
 */
export const sys: typeof english.sys = {
  confirmTip: 'Confermi?',
  disconnected: 'Connessione persa',
  maintenanceRestarting: 'Il server si sta riavviando',
  reconnecting: 'Riconnessione…',
  retryCount: 'Tentativi',
  retryCountdown: createTemplate('Prossimo tentativo tra {1, plural, one {# secondo} other {# secondi}}'),
  selectServer: 'Scegli server',
  serverClosed: 'Il server è chiuso per manutenzione.',
  serverClosedHint: 'Torna tra qualche minuto.',
  serverFull: 'Il regno è al completo',
  serverFullHint: 'Troppi avventurieri online. Riprova tra un momento.',
  success: 'Fatto',
};
