/*
 * Mexican Spanish texts for the arena screens, all plain strings or lists of strings, held to the
 * key structure of the English object at compile time.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * helpTips explains the arena itself, while hubHelpTips helps the player choose between solo and
 * team modes. The name in soloName, Arena libre, is also written out in the first hub tip.
 */
export const arena: typeof english.arena = {
  attack: 'Atacar',
  buyTickets: 'Comprar boletos',
  dailyRewards: 'Diarias',
  defend: 'Defender',
  freeTimes: 'Gratis',
  helpTips: [
    'Define una alineación de defensa antes de unirte a la temporada.',
    'Los ataques ganados dan puntos y recompensas; los rankings del día y de la temporada dan más.',
    'Tienes algunos desafíos gratis al día; puedes comprar más intentos con diamantes.',
  ],
  hubHelpTips: [
    'Elige la Arena libre para pelear solo o la Arena de equipos para pelear con tres jugadores.',
    'Ambos modos comparten la temporada, los boletos de desafío y la tienda de arena.',
  ],
  replays: 'Repeticiones',
  resultTitle: 'Resultado',
  score: 'Puntuación',
  seasonRewards: 'Temporada',
  skipBattle: 'Saltar batalla',
  soloName: 'Arena libre',
};
