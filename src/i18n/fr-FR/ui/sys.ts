/*
 * Supplies the French connection and server status texts, checked against the English shape. The
 * English import is type-only, so it vanishes at compile time.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * retryCountdown picks its noun by ICU plural: 1 gives "1 seconde", 5 gives "5 secondes".
 */
export const sys: typeof english.sys = {
  confirmTip: 'Êtes-vous sûr ?',
  disconnected: 'Connexion perdue',
  maintenanceRestarting: 'Le serveur redémarre',
  reconnecting: 'Reconnexion…',
  retryCount: 'Tentatives',
  retryCountdown: createTemplate('Prochaine tentative dans {1, plural, one {# seconde} other {# secondes}}'),
  selectServer: 'Choisir un serveur',
  serverClosed: 'Le serveur est fermé pour maintenance.',
  serverClosedHint: 'Revenez dans quelques minutes.',
  serverFull: 'Le royaume est plein',
  serverFullHint: "Trop d'aventuriers sont en ligne. Réessayez dans un instant.",
  success: 'Terminé',
};
