import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

export const gear: typeof english.gear = {
  bound: 'Legat',
  capacitySubject: 'Geantă de echipament',
  equip: 'Echipează',
  equipAll: 'Echipează tot',
  forge: 'Forjează',
  forgeTitle: 'Forjează echipament',
  identifiedViewAttrsDesc: createTemplate(
    'La obținere, echipamentul identificat primește aleatoriu 1–{1} atribute.',
  ),
  identifiedViewDesc: createTemplate(
    'La obținere, echipamentul identificat primește aleatoriu 1–{1} atribute de calitate aleatorie.',
  ),
  identify: 'Identifică',
  identifyPreviewDesc: createTemplate('Generează aleatoriu între 1 și {1} atribute de calitate aleatorie'),
  identifySigil: {
    label: 'Calitate minimă',
    none: 'Aleatoriu',
    tier: createTemplate('Min. {1} ({2} sigilii)'),
  },
  identifyTips:
    'Echipamentul neidentificat este purtat de eroi. După identificare, îl poartă personajul tău.',
  select: 'Alege',
  sell: {
    confirm: 'Confirmă vânzarea echipamentului violet sau mai bun',
  },
  sellBatch: 'Vinde în masă',
  unbind: 'Dezleagă',
  unbindTip: 'După dezlegare, echipamentul poate fi scos la vânzare aici: [feat:auction].',
  unbound: 'Dezlegat',
  unequip: 'Scoate',
  unequipAll: 'Scoate tot',
  loot: 'Nu s-a găsit nimic',
};
