import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Invocar ×1} other {Invocar ×10}}'),
  diamondSummon: 'Invocação com diamantes',
  diamondSummonTip: 'Invocar um herói de 5 estrelas e ganhar 30 pontos?',
  free: 'Grátis',
  helpTips: [
    'A Invocação Básica é grátis a cada 8 horas, e a Premium uma vez por dia.',
    'Cada invocação também rende Fragmentos de invocação. Junte o bastante para chamar um herói de 5 estrelas.',
  ],
  normal: 'Invocar',
  point: {
    diamond: 'Invocações com diamantes',
    premium: 'Invocações premium',
    seer: 'Invocações do vidente',
    total: 'Pontos',
  },
  seer: 'Vidente',
  seerHelpTips: [
    'As Invocações do Vidente chamam heróis da facção que você escolher.',
    'Gaste Relíquias do Vidente em heróis na Loja de Invocação.',
  ],
  skip: 'Pular',
  themed: 'Temática',
  themedClaimTips: 'Depois de resgatar uma recompensa, seus pontos são zerados quando o tempo acabar.',
  themedHelpTips: [
    'Cada Invocação com diamantes dá um herói de 5 estrelas e 30 pontos.',
    'Cada Invocação Premium rende 1 ponto.',
    'Cada Invocação do Vidente rende 2 pontos.',
    'Trocar um herói custa o mesmo que na Loja de Invocação.',
    'Heróis de Luz e Sombra só podem ser trocados entre si, e os das outras facções também.',
  ],
  vote: 'Votar',
  voteHelpTips: [
    'Você tem um voto grátis por dia.',
    'Um voto pago com diamantes vale por 10.',
    'O herói mais votado é o próximo destaque.',
  ],
  votes: 'Votos',
};
