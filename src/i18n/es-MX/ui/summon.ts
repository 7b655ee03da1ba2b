import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Invocar ×1} other {Invocar ×10}}'),
  diamondSummon: 'Invocación de diamante',
  diamondSummonTip: '¿Invocar un héroe de 5 estrellas y ganar 30 puntos?',
  free: 'Gratis',
  helpTips: [
    'La invocación básica es gratis cada 8 horas y la premium una vez al día.',
    'Cada invocación también da fragmentos. Reúne suficientes para llamar a un héroe de 5 estrellas.',
  ],
  normal: 'Invocar',
  point: {
    diamond: 'Invocaciones de diamante',
    premium: 'Invocaciones premium',
    seer: 'Invocaciones del vidente',
    total: 'Puntos',
  },
  seer: 'Vidente',
  seerHelpTips: [
    'La invocación del vidente llama a héroes de la facción que elijas.',
    'Cambia tus reliquias del vidente por héroes en la tienda de invocación.',
  ],
  skip: 'Omitir',
  themed: 'Temática',
  themedClaimTips: 'Si reclamas una recompensa, tus puntos se borran al terminar la cuenta regresiva.',
  themedHelpTips: [
    'Cada invocación de diamante da un héroe de 5 estrellas y 30 puntos.',
    'Cada invocación premium da 1 punto.',
    'Cada invocación del vidente da 2 puntos.',
    'Cambiar un héroe cuesta lo mismo que en la tienda de invocación.',
    'Los héroes de Luz y Sombra solo se cambian entre sí, igual que los de las otras facciones.',
  ],
  vote: 'Votar',
  voteHelpTips: [
    'Tienes un voto gratis al día.',
    'Un voto pagado con diamantes vale por 10.',
    'El héroe con más votos será el próximo destacado.',
  ],
  votes: 'Votos',
};
