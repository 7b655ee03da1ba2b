/*
 * Maps the campaign area ids 1 to 8 to their Turkish names.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

/**
 * The keys are the area ids shared with the English table, so reordering the names would label the
 * wrong areas.
 */
export const campaignArea: typeof english.campaignArea = {
  1: 'Sisli Orman',
  2: 'Kuru Ağaç Vadisi',
  3: 'Ay Işığı Bataklığı',
  4: 'Lav Dağları',
  5: 'Buz Kristali Tapınağı',
  6: 'Harabe Kale',
  7: 'Gökyüzü Kalıntıları',
  8: 'Yıldız Kalıntıları',
};
