/*
 * Contains German texts for activating, upgrading and resetting artifacts.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * Tier 3 gives "Attribute von Rang 3", matching the "Rang" wording in tpl.ts. resetTips excludes
 * gold from the refund, a condition players must see beforehand.
 */
export const artifact: typeof english.artifact = {
  activate: 'Aktivieren',
  helpTips: [
    'Die Werte des Artefakts gelten für jeden Helden deiner Aufstellung.',
    'Schalte Artefakte mit Artefakt-Quests frei und mache sie mit Stufen und Rängen stärker.',
  ],
  questList: 'Artefakt-Quests',
  resetTips: 'Beim Zurücksetzen erhältst du alle Materialien zurück, nur kein Gold',
  select: 'Wählen',
  tier: {
    attr: createTemplate('Attribute von Rang {1}'),
    label: 'Rang',
    tips: 'Für den Rangaufstieg muss die nötige Stufe erreicht sein',
    upgrade: 'Rang erhöhen',
  },
};
