/*
 * Polish texts for connection loss, retries and server status, with a countdown whose noun follows
 * the number.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * Polish needs several plural forms in retryCountdown: 1 gives "1 sekundę", 3 and 22 give
 * "sekundy", 5 and 12 give "sekund", and fractions fall to other.
 */
export const sys: typeof english.sys = {
  confirmTip: 'Czy na pewno?',
  disconnected: 'Utracono połączenie',
  maintenanceRestarting: 'Serwer uruchamia się ponownie',
  reconnecting: 'Ponowne łączenie…',
  retryCount: 'Próby',
  retryCountdown: createTemplate(
    'Następna próba za {1, plural, one {# sekundę} few {# sekundy} many {# sekund} other {# sekundy}}',
  ),
  selectServer: 'Wybierz serwer',
  serverClosed: 'Serwer jest zamknięty z powodu prac konserwacyjnych.',
  serverClosedHint: 'Wróć za kilka minut.',
  serverFull: 'Królestwo jest pełne',
  serverFullHint: 'Zbyt wielu poszukiwaczy przygód jest online. Spróbuj ponownie za chwilę.',
  success: 'Gotowe',
};
