/*
 * Mexican Spanish texts for the battle pass, shaped by the English object.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

/**
 * The reset conditions are fixed in the wording: fewer than 30 days left and at least 800 points.
 * By that text, 29 days with 800 points qualifies and 30 days does not. If the rule changes,
 * resetTips must be edited too.
 */
export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Diarias',
  helpTips: [
    'Completa misiones para ganar puntos del pase de batalla y desbloquear recompensas.',
    'Activa la vía premium para obtener más recompensas en cada nivel.',
    'Cerca del final de la temporada puedes reiniciar el pase si cumples las condiciones.',
  ],
  loginToday: 'Inicia sesión hoy',
  point: 'Puntos del pase de batalla',
  resetTips: [
    'Primero reclama todas las recompensas disponibles.',
    'Solo puedes reiniciar si quedan menos de 30 días y tienes al menos 800 puntos.',
    'Al reiniciar se borran todos los puntos y las recompensas extra deben activarse de nuevo.',
  ],
  seasonalQuest: 'De temporada',
  weeklyQuest: 'Semanales',
};
