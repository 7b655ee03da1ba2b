/*
 * Mexican Spanish texts for bounty quests, typed as the English object; quest.limit labels how
 * many quests may be active, a different limit from the daily free refreshes in helpTips.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: 'Actualizar gratis',
  helpTips: [
    'Envía héroes a misiones de recompensa para ganar premios.',
    'Las misiones piden estrellas; los héroes adecuados las terminan más rápido.',
    'Cada día puedes actualizar la lista gratis un número limitado de veces.',
  ],
  nonMatched: 'Ningún héroe cumple',
  quest: {
    dialog: 'Iniciar misión',
    limit: 'Límite de misiones activas',
  },
  speedup: 'Acelerar',
};
