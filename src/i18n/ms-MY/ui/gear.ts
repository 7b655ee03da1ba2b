import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

export const gear: typeof english.gear = {
  bound: 'Terikat',
  capacitySubject: 'Beg Kelengkapan',
  equip: 'Pakai',
  equipAll: 'Pakai Semua',
  forge: 'Tempa',
  forgeTitle: 'Tempa Kelengkapan',
  identifiedViewAttrsDesc: createTemplate(
    'Apabila diperoleh, kelengkapan yang dikenal pasti secara rawak mendapat 1–{1} atribut.',
  ),
  identifiedViewDesc: createTemplate(
    'Apabila diperoleh, kelengkapan yang dikenal pasti secara rawak mendapat 1–{1} atribut dengan kualiti rawak.',
  ),
  identify: 'Kenal Pasti',
  identifyPreviewDesc: createTemplate('Menjana secara rawak 1 hingga {1} atribut dengan kualiti rawak'),
  identifySigil: {
    label: 'Kualiti minimum',
    none: 'Rawak',
    tier: createTemplate('Min {1} ({2} meterai)'),
  },
  identifyTips:
    'Kelengkapan yang belum dikenal pasti dipakai oleh wira. Selepas dikenal pasti, ia dipakai oleh Watak anda.',
  select: 'Pilih',
  sell: {
    confirm: 'Sahkan jualan kelengkapan Ungu ke atas',
  },
  sellBatch: 'Jual Pukal',
  unbind: 'Lepas Ikatan',
  unbindTip:
    'Selepas ikatan dilepaskan, kelengkapan boleh disenaraikan di [feat:auction] untuk diperdagangkan.',
  unbound: 'Tidak Terikat',
  unequip: 'Tanggalkan',
  unequipAll: 'Tanggalkan Semua',
  loot: 'Tiada apa ditemui',
};
