import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'Hutan Berkabut',
  2: 'Lembah Kayu Mati',
  3: 'Paya Cahaya Bulan',
  4: 'Pergunungan Lava',
  5: 'Sanctum Kristal Ais',
  6: 'Istana Runtuh',
  7: 'Runtuhan Langit',
  8: 'Peninggalan Bintang',
};
