/*
 * Supplies the Italian interface texts for artifacts, covering activation, reset and tiers.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * Level and tier are separate: raising the tier requires a certain level, and the reset hint
 * excludes gold from what is given back.
 */
export const artifact: typeof english.artifact = {
  activate: 'Attiva',
  helpTips: [
    "Le statistiche dell'artefatto valgono per tutti gli eroi della formazione.",
    'Completa le missioni per sbloccarlo; aumenta livello e grado per renderlo più forte.',
  ],
  questList: 'Missioni artefatto',
  resetTips: "L'azzeramento restituisce tutti i materiali tranne l'oro",
  select: 'Scegli',
  tier: {
    attr: createTemplate('Attributi grado {1}'),
    label: 'Grado',
    tips: 'Per aumentare il grado serve il livello richiesto',
    upgrade: 'Aumenta grado',
  },
};
