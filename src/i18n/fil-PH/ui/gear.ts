/*
 * Contains the Filipino text for equipping, forging, identifying, selling and unbinding gear.
 * Templates are used where an attribute limit or a sigil cost has to be shown.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * Attribute ranges start at a fixed 1 and the caller supplies the upper end, so 4 reads "1–4
 * attributes". In identifySigil.tier the quality comes first and the cost second: "Minimum na Epic
 * (3 sigils)". The sale warning starts at "Epic", the label used by quality in heroes.ts.
 */
export const gear: typeof english.gear = {
  bound: 'Naka-bind',
  capacitySubject: 'Bag ng Gear',
  equip: 'Isuot',
  equipAll: 'Isuot Lahat',
  forge: 'I-forge',
  forgeTitle: 'I-forge ang Gear',
  identifiedViewAttrsDesc: createTemplate(
    'Kapag nakuha, ang identified gear ay random na makakakuha ng 1–{1} attributes.',
  ),
  identifiedViewDesc: createTemplate(
    'Kapag nakuha, ang identified gear ay random na makakakuha ng 1–{1} attributes na may random quality.',
  ),
  identify: 'Kilalanin',
  identifyPreviewDesc: createTemplate('Random na bumubuo ng 1 hanggang {1} attributes na may random quality'),
  identifySigil: {
    label: 'Pinakamababang kalidad',
    none: 'Random',
    tier: createTemplate('Minimum na {1} ({2} sigils)'),
  },
  identifyTips:
    'Ang hindi pa nakilalang gear ay para sa mga bayani. Kapag nakilala, para na ito sa iyong Karakter.',
  select: 'Piliin',
  sell: {
    confirm: 'Kumpirmahin ang pagbenta ng Epic o mas mataas na gear',
  },
  sellBatch: 'Maramihang Benta',
  unbind: 'I-unbind',
  unbindTip: 'Pagkatapos i-unbind, maaaring i-list ang gear sa [feat:auction] para sa trade.',
  unbound: 'Hindi naka-bind',
  unequip: 'Hubarin',
  unequipAll: 'Hubarin Lahat',
  loot: 'Walang nahanap',
};
