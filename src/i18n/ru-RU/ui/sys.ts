/*
 * Russian texts for connection loss, reconnecting, and servers that are closed or full.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * Russian needs four plural forms in retryCountdown: 21 takes "one" (секунду), 3 takes "few"
 * (секунды), 5 takes "many" (секунд), and fractions such as 1.5 take "other".
 */
export const sys: typeof english.sys = {
  confirmTip: 'Вы уверены?',
  disconnected: 'Связь потеряна',
  maintenanceRestarting: 'Сервер перезапускается',
  reconnecting: 'Подключение…',
  retryCount: 'Попытки',
  retryCountdown: createTemplate(
    'Следующая попытка через {1, plural, one {# секунду} few {# секунды} many {# секунд} other {# секунды}}',
  ),
  selectServer: 'Выбор сервера',
  serverClosed: 'Сервер закрыт на обслуживание.',
  serverClosedHint: 'Возвращайтесь через несколько минут.',
  serverFull: 'Королевство переполнено',
  serverFullHint: 'В сети слишком много искателей приключений. Попробуйте чуть позже.',
  success: 'Готово',
};
