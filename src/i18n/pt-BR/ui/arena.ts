/*
 * Provides the Portuguese texts of the arena screens, covering both the solo mode and the hub it
 * shares with team battles.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * The hubHelpTips quote "Arena Livre" from soloName and "Arena de Equipe" from the feature table,
 * so a renamed mode must change there too.
 */
export const arena: typeof english.arena = {
  attack: 'Ataque',
  buyTickets: 'Comprar bilhetes',
  dailyRewards: 'Diárias',
  defend: 'Defesa',
  freeTimes: 'Grátis',
  helpTips: [
    'Monte uma formação de defesa antes de entrar na temporada.',
    'Vencer ataques rende pontos e recompensas; a classificação diária e a da temporada dão recompensas extras.',
    'Você tem desafios grátis limitados por dia; tentativas extras podem ser compradas com diamantes.',
  ],
  hubHelpTips: [
    'Escolha a Arena Livre para lutas individuais ou a Arena de Equipe para batalhar com uma equipe de três jogadores.',
    'Os dois modos compartilham a temporada, os bilhetes de desafio e a Loja da Arena.',
  ],
  replays: 'Replays',
  resultTitle: 'Resultados',
  score: 'Pontos',
  seasonRewards: 'Temporada',
  skipBattle: 'Pular batalha',
  soloName: 'Arena Livre',
};
