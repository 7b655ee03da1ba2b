/*
 * Supplies Malay text for a prison challenge that resets daily.
 */
import type * as english from '@/i18n/en-US/ui/solitary';

/**
 * By the help text, a best floor of 40 means starting at 25. The supply keys are ids from 16 to
 * 19, not list positions.
 */
export const solitary: typeof english.solitary = {
  dailyStage: 'Tingkat Hari Ini',
  helpTips: [
    'Penjara ini, barangnya dan stok kedainya diset semula setiap hari.',
    'Tingkat tertinggi anda diingati: setiap hari bermula 15 tingkat di bawahnya.',
  ],
  lineup: 'Pilih Wira Anda',
  lineupTip: 'Pilih sehingga enam wira untuk cabaran hari ini.',
  shopTip: 'Ketik Syiling Soliter untuk mengisi semula satu tawaran rawak.',
  supply: {
    16: 'Isi Semula',
    17: 'Pulihkan Tenaga',
    18: 'Pulihkan HP',
    19: 'Racuni Bos',
  },
};
