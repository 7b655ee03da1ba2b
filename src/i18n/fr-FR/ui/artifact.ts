/*
 * Holds the French texts of the artifact screen, checked against the English type.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * tier.attr alone takes a value: 2 gives "Attributs de palier 2". resetTips states that gold is
 * not returned, so it must follow the reset rule.
 */
export const artifact: typeof english.artifact = {
  activate: 'Activer',
  helpTips: [
    "Les attributs de l'artefact profitent à tous les héros de votre composition.",
    "Accomplissez des quêtes d'artefact pour en débloquer ; montez leur niveau et leur palier pour les renforcer.",
  ],
  questList: "Quêtes d'artefact",
  resetTips: "La réinitialisation rend tous les matériaux, sauf l'or",
  select: 'Sélectionner',
  tier: {
    attr: createTemplate('Attributs de palier {1}'),
    label: 'Palier',
    tips: 'Il faut atteindre le niveau requis pour changer de palier',
    upgrade: 'Palier suivant',
  },
};
