import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Invoquer ×1} other {Invoquer ×10}}'),
  diamondSummon: 'Invocation diamant',
  diamondSummonTip: 'Invoquer un héros 5 étoiles et gagner 30 points ?',
  free: 'Gratuit',
  helpTips: [
    "L'invocation basique est gratuite toutes les 8 heures, l'invocation premium une fois par jour.",
    'Chaque invocation rapporte aussi des éclats. Réunissez-en assez pour appeler un héros 5 étoiles.',
  ],
  normal: 'Invoquer',
  point: {
    diamond: 'Invocations diamant',
    premium: 'Invocations premium',
    seer: 'Invocations de voyant',
    total: 'Points',
  },
  seer: 'Voyant',
  seerHelpTips: [
    "L'invocation de voyant appelle des héros de la faction de votre choix.",
    "Échangez vos reliques de voyant contre des héros dans la boutique d'invocation.",
  ],
  skip: 'Passer',
  themed: 'Thème',
  themedClaimTips: 'Une fois une récompense réclamée, vos points sont effacés à la fin du compte à rebours.',
  themedHelpTips: [
    'Chaque invocation diamant donne un héros 5 étoiles et 30 points.',
    'Chaque invocation premium rapporte 1 point.',
    'Chaque invocation de voyant rapporte 2 points.',
    "Échanger un héros coûte autant que dans la boutique d'invocation.",
    "Les héros de Lumière et d'Ombre ne s'échangent qu'entre eux, comme ceux des autres factions.",
  ],
  vote: 'Voter',
  voteHelpTips: [
    'Vous avez un vote gratuit par jour.',
    'Un vote payé en diamants compte pour 10.',
    "Le héros qui reçoit le plus de votes sera le prochain à l'honneur.",
  ],
  votes: 'Votes',
};
