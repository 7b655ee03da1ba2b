/*
 * Words the gear screens: equipping, forging, identifying, selling and unbinding.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * In the attribute messages {1} is only the upper bound, since the lower bound 1 is fixed text:
 * passing 4 reads "1–4 attributes". identifySigil.tier takes the quality first and the sigil count
 * second, so "Epic" and 3 give "Min Epic (3 sigils)".
 */
export const gear = {
  bound: 'Bound',
  capacitySubject: 'Gear Bag',
  equip: 'Equip',
  equipAll: 'Equip All',
  forge: 'Forge',
  forgeTitle: 'Forge Gear',
  identifiedViewAttrsDesc: createTemplate('When obtained, identified gear randomly gains 1–{1} attributes.'),
  identifiedViewDesc: createTemplate(
    'When obtained, identified gear randomly gains 1–{1} attributes with random quality.',
  ),
  identify: 'Identify',
  identifyPreviewDesc: createTemplate('Randomly generates 1 to {1} attributes with random quality'),
  identifySigil: {
    label: 'Quality floor',
    none: 'Random',
    tier: createTemplate('Min {1} ({2} sigils)'),
  },
  identifyTips:
    'Unidentified gear is equipped by heroes. After identification, it is equipped by your Character.',
  select: 'Select',
  sell: {
    confirm: 'Confirm sale of Epic or higher gear',
  },
  sellBatch: 'Batch Sell',
  unbind: 'Unbind',
  unbindTip: 'After unbinding, gear can be listed on the [feat:auction] for trade.',
  unbound: 'Unbound',
  unequip: 'Unequip',
  unequipAll: 'Unequip All',
  loot: 'Nothing found',
};
