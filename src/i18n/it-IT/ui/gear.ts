import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

export const gear: typeof english.gear = {
  bound: 'Vincolato',
  capacitySubject: 'Zaino equipaggiamento',
  equip: 'Equipaggia',
  equipAll: 'Equipaggia tutto',
  forge: 'Forgia',
  forgeTitle: 'Forgia equipaggiamento',
  identifiedViewAttrsDesc: createTemplate(
    "Quando si ottiene, l'equipaggiamento identificato riceve a caso da 1 a {1} attributi.",
  ),
  identifiedViewDesc: createTemplate(
    "Quando si ottiene, l'equipaggiamento identificato riceve a caso da 1 a {1} attributi di qualità casuale.",
  ),
  identify: 'Identifica',
  identifyPreviewDesc: createTemplate('Genera a caso da 1 a {1} attributi di qualità casuale'),
  identifySigil: {
    label: 'Qualità minima',
    none: 'Casuale',
    tier: createTemplate('Min {1} ({2} sigilli)'),
  },
  identifyTips:
    "L'equipaggiamento da identificare lo portano gli eroi. Una volta identificato, lo porta il tuo personaggio.",
  select: 'Scegli',
  sell: {
    confirm: 'Conferma la vendita di equipaggiamenti epici o superiori',
  },
  sellBatch: 'Vendita in blocco',
  unbind: 'Svincola',
  unbindTip: "Dopo lo svincolo, l'equipaggiamento può essere messo in vendita nella [feat:auction].",
  unbound: 'Svincolato',
  unequip: 'Togli',
  unequipAll: 'Togli tutto',
  loot: 'Nessun risultato',
};
