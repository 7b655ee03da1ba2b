import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

export const campaign: typeof english.campaign = {
  challenge: 'Défier',
  clearGain: 'Récompense de victoire',
  fastReward: {
    desc: createTemplate(
      'Réclamez instantanément {1, plural, one {# heure} other {# heures}} de récompenses passives',
    ),
    label: 'Récompense rapide',
    remaining: "Restant aujourd'hui",
  },
  helpTips: [
    'Les étapes de la campagne rapportent des récompenses passives au fil du temps.',
    "Les difficultés suivantes s'ouvrent quand la précédente est terminée.",
  ],
  idleGain: createTemplate('Récompenses toutes les {1, plural, one {# seconde} other {# secondes}}'),
  progress: 'Progression',
  stageGain: "Récompenses d'étape",
  status: {
    inProgress: 'En cours',
    notStarted: 'Pas commencée',
  },
};
