/*
 * Indonesian text for the solitary dungeon, whose floor, goods and shop stock reset daily.
 */
import type * as english from '@/i18n/en-US/ui/solitary';

/**
 * The help text says a day starts 15 floors below the best: a record of 40 means 25.
 */
export const solitary: typeof english.solitary = {
  dailyStage: 'Lantai Hari Ini',
  helpTips: [
    'Dungeon, barang, dan stok tokonya direset setiap hari.',
    'Lantai tertinggi Anda diingat: setiap hari dimulai 15 lantai di bawahnya.',
  ],
  lineup: 'Pilih Hero Anda',
  lineupTip: 'Pilih hingga enam hero untuk tantangan hari ini.',
  shopTip: 'Ketuk Koin Soliter untuk mengisi ulang satu tawaran acak.',
  supply: {
    16: 'Isi Ulang',
    17: 'Pulihkan Energi',
    18: 'Pulihkan HP',
    19: 'Racuni Boss',
  },
};
