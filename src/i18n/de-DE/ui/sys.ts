import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

export const sys: typeof english.sys = {
  confirmTip: 'Bist du sicher?',
  disconnected: 'Verbindung verloren',
  maintenanceRestarting: 'Server startet neu',
  reconnecting: 'Verbindung wird aufgebaut …',
  retryCount: 'Versuche',
  retryCountdown: createTemplate('Nächster Versuch in {1, plural, one {# Sekunde} other {# Sekunden}}'),
  selectServer: 'Server wählen',
  serverClosed: 'Der Server ist wegen Wartung geschlossen.',
  serverClosedHint: 'Bitte komm in ein paar Minuten wieder.',
  serverFull: 'Das Reich ist voll',
  serverFullHint: 'Zu viele Abenteurer sind online. Bitte versuche es gleich noch einmal.',
  success: 'Fertig',
};
