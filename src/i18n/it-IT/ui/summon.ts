import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Evoca ×1} other {Evoca ×10}}'),
  diamondSummon: 'Evocazione con diamanti',
  diamondSummonTip: 'Evocare un eroe a 5 stelle e ottenere 30 punti?',
  free: 'Gratis',
  helpTips: [
    'Le Evocazioni base sono gratis ogni 8 ore, quelle premium una volta al giorno.',
    'Ogni evocazione dà anche Frammenti Evocazione. Raccoglili per chiamare un eroe a 5 stelle.',
  ],
  normal: 'Evoca',
  point: {
    diamond: 'Evocazioni con diamanti',
    premium: 'Evocazioni premium',
    seer: 'Evocazioni del veggente',
    total: 'Punti',
  },
  seer: 'Veggente',
  seerHelpTips: [
    'Le Evocazioni del veggente chiamano eroi della fazione che scegli.',
    'Spendi le Reliquie del veggente per gli eroi del Negozio evocazioni.',
  ],
  skip: 'Salta',
  themed: 'Tematica',
  themedClaimTips:
    'Una volta riscattata una ricompensa, i punti si azzerano allo scadere del conto alla rovescia.',
  themedHelpTips: [
    'Ogni Evocazione con diamanti dà un eroe a 5 stelle e 30 punti.',
    'Ogni Evocazione premium dà 1 punto.',
    'Ogni Evocazione del veggente dà 2 punti.',
    'Scambiare un eroe costa come nel Negozio evocazioni.',
    'Gli eroi di Luce e Ombra si scambiano solo tra loro, e così quelli delle altre fazioni.',
  ],
  vote: 'Vota',
  voteHelpTips: [
    'Hai un voto gratis al giorno.',
    'Un voto pagato in diamanti vale 10.',
    "L'eroe più votato sarà il prossimo protagonista.",
  ],
  votes: 'Voti',
};
