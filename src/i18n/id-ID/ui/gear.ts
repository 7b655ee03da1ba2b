/*
 * Indonesian text for gear: wearing, forging, identifying, selling and unbinding it. Templates
 * receive the highest attribute count, so the range shown follows the caller's value.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * In the identification texts the lower bound 1 is fixed and {1} is the upper one: passing 4 gives
 * "1–4 atribut". The sigil tier takes two arguments in order, the minimum quality and then the
 * number of sigils.
 */
export const gear: typeof english.gear = {
  bound: 'Terikat',
  capacitySubject: 'Tas Gear',
  equip: 'Pakai',
  equipAll: 'Pakai Semua',
  forge: 'Tempa',
  forgeTitle: 'Tempa Gear',
  identifiedViewAttrsDesc: createTemplate(
    'Saat diperoleh, gear teridentifikasi secara acak mendapat 1–{1} atribut.',
  ),
  identifiedViewDesc: createTemplate(
    'Saat diperoleh, gear teridentifikasi secara acak mendapat 1–{1} atribut dengan kualitas acak.',
  ),
  identify: 'Identifikasi',
  identifyPreviewDesc: createTemplate('Secara acak menghasilkan 1 hingga {1} atribut dengan kualitas acak'),
  identifySigil: {
    label: 'Kualitas minimum',
    none: 'Acak',
    tier: createTemplate('Min {1} ({2} segel)'),
  },
  identifyTips: 'Gear belum teridentifikasi dipakai hero. Setelah diidentifikasi, dipakai Karakter Anda.',
  select: 'Pilih',
  sell: {
    confirm: 'Konfirmasi penjualan gear Ungu ke atas',
  },
  sellBatch: 'Jual Massal',
  unbind: 'Lepas Ikatan',
  unbindTip: 'Setelah lepas ikatan, gear bisa dipasang di [feat:auction] untuk diperdagangkan.',
  unbound: 'Tidak Terikat',
  unequip: 'Lepas',
  unequipAll: 'Lepas Semua',
  loot: 'Tidak ditemukan',
};
