import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    'Pilih kesukaran, kemudian selesaikan titik ekspedisi untuk ganjaran.',
    'Gunakan bekalan untuk memulihkan tenaga, HP atau menghidupkan wira yang gugur.',
  ],
  skipBattle: 'Langkau Pertempuran',
  supply: {
    6: 'Pulihkan Tenaga',
    7: 'Pulihkan HP',
    8: 'Hidupkan Semula Wira',
  },
};
