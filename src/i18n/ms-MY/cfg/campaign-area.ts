import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'Hutan Berkabut',
  2: 'Lembah Kayu Mati',
  3: 'Rawa Cahaya Bulan',
  4: 'Pegunungan Lava',
  5: 'Sanctum Kristal Es',
  6: 'Kastel Reruntuhan',
  7: 'Reruntuhan Langit',
  8: 'Peninggalan Bintang',
};
