import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

export const sys: typeof english.sys = {
  confirmTip: 'Tem certeza?',
  disconnected: 'Conexão perdida',
  maintenanceRestarting: 'Reiniciando o servidor',
  reconnecting: 'Reconectando…',
  retryCount: 'Tentativas',
  retryCountdown: createTemplate('Próxima tentativa em {1, plural, one {# segundo} other {# segundos}}'),
  selectServer: 'Escolher servidor',
  serverClosed: 'O servidor está fechado para manutenção.',
  serverClosedHint: 'Volte em alguns minutos.',
  serverFull: 'O reino está cheio',
  serverFullHint: 'Há aventureiros demais conectados. Tente de novo em instantes.',
  success: 'Pronto',
};
