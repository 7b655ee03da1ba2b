/*
 * Provides the Polish text for gear: wearing, forging, identifying, unbinding and selling it.
 * Heroes wear unidentified gear and the player's character wears identified gear, a split that
 * identifyTips explains.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * The two identifiedView texts differ in that only identifiedViewDesc mentions random quality;
 * with 4 both promise "1–4 atrybutów". identifySigil.tier shortens its noun to "piecz.", which
 * avoids plural endings after the count. unbindTip contains the token [feat:auction], which is not
 * text to translate.
 */
export const gear: typeof english.gear = {
  bound: 'Związane',
  capacitySubject: 'pojemność torby wyposażenia',
  equip: 'Załóż',
  equipAll: 'Załóż wszystko',
  forge: 'Wykuj',
  forgeTitle: 'Wykuj wyposażenie',
  identifiedViewAttrsDesc: createTemplate(
    'Po uzyskaniu zidentyfikowane wyposażenie losowo otrzymuje 1–{1} atrybutów.',
  ),
  identifiedViewDesc: createTemplate(
    'Po uzyskaniu zidentyfikowane wyposażenie losowo otrzymuje 1–{1} atrybutów o losowej jakości.',
  ),
  identify: 'Zidentyfikuj',
  identifyPreviewDesc: createTemplate('Losowo generuje od 1 do {1} atrybutów o losowej jakości'),
  identifySigil: {
    label: 'Minimalna jakość',
    none: 'Losowa',
    tier: createTemplate('Min. {1} ({2} piecz.)'),
  },
  identifyTips: 'Niezidentyfikowane wyposażenie noszą bohaterowie. Po identyfikacji nosi je twoja Postać.',
  select: 'Wybierz',
  sell: {
    confirm: 'Potwierdź sprzedaż wyposażenia od jakości fioletowej wzwyż',
  },
  sellBatch: 'Sprzedaj wiele',
  unbind: 'Odwiąż',
  unbindTip: 'Po odwiązaniu wyposażenie można wystawić na sprzedaż ([feat:auction]).',
  unbound: 'Odwiązane',
  unequip: 'Zdejmij',
  unequipAll: 'Zdejmij wszystko',
  loot: 'Nic nie znaleziono',
};
