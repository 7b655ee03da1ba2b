import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

export const gear: typeof english.gear = {
  bound: 'Gebunden',
  capacitySubject: 'Ausrüstungstasche',
  equip: 'Ausrüsten',
  equipAll: 'Alles ausrüsten',
  forge: 'Schmieden',
  forgeTitle: 'Ausrüstung schmieden',
  identifiedViewAttrsDesc: createTemplate(
    'Beim Erhalt erhält identifizierte Ausrüstung zufällig 1–{1} Attribute.',
  ),
  identifiedViewDesc: createTemplate(
    'Beim Erhalt erhält identifizierte Ausrüstung zufällig 1–{1} Attribute mit zufälliger Qualität.',
  ),
  identify: 'Identifizieren',
  identifyPreviewDesc: createTemplate('Generiert zufällig 1 bis {1} Attribute mit zufälliger Qualität'),
  identifySigil: {
    label: 'Mindestqualität',
    none: 'Zufällig',
    tier: createTemplate('Mind. {1} ({2} Siegel)'),
  },
  identifyTips: 'Nicht identifizierte Ausrüstung tragen Helden, identifizierte trägt dein Charakter.',
  select: 'Auswählen',
  sell: {
    confirm: 'Verkauf epischer oder besserer Ausrüstung bestätigen',
  },
  sellBatch: 'Mehrere verkaufen',
  unbind: 'Bindung lösen',
  unbindTip:
    'Nach dem Aufheben der Bindung kann die Ausrüstung im [feat:auction] zum Handel eingestellt werden.',
  unbound: 'Nicht gebunden',
  unequip: 'Ablegen',
  unequipAll: 'Alles ablegen',
  loot: 'Nichts gefunden',
};
