import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

export const sys: typeof english.sys = {
  confirmTip: '¿Seguro?',
  disconnected: 'Conexión perdida',
  maintenanceRestarting: 'El servidor se está reiniciando',
  reconnecting: 'Reconectando…',
  retryCount: 'Intentos',
  retryCountdown: createTemplate('Próximo intento en {1, plural, one {# segundo} other {# segundos}}'),
  selectServer: 'Elegir servidor',
  serverClosed: 'El servidor está cerrado por mantenimiento.',
  serverClosedHint: 'Vuelve en unos minutos.',
  serverFull: 'El reino está lleno',
  serverFullHint: 'Hay demasiados aventureros en línea. Intenta de nuevo en un momento.',
  success: 'Listo',
};
