/*
 * Gives the Romanian messages for lost connections, retries and servers that are closed or full.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * The countdown follows the Romanian plural: 1 gives "1 secundă", 5 gives "5 secunde" and 30 gives
 * "30 de secunde".
 */
export const sys: typeof english.sys = {
  confirmTip: 'Sigur vrei asta?',
  disconnected: 'Conexiune pierdută',
  maintenanceRestarting: 'Serverul repornește',
  reconnecting: 'Se reconectează…',
  retryCount: 'Încercări',
  retryCountdown: createTemplate(
    'Următoarea încercare peste {1, plural, one {# secundă} few {# secunde} other {# de secunde}}',
  ),
  selectServer: 'Alege serverul',
  serverClosed: 'Serverul este închis pentru mentenanță.',
  serverClosedHint: 'Revino în câteva minute.',
  serverFull: 'Tărâmul este plin',
  serverFullHint: 'Sunt prea mulți aventurieri online. Încearcă din nou peste o clipă.',
  success: 'Gata',
};
