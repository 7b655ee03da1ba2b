/*
 * Thai names of the campaign areas, keyed by area id, so the numbers must not be reordered.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'ป่าหมอก',
  2: 'หุบเขาไม้แห้ง',
  3: 'หนองน้ำแสงจันทร์',
  4: 'เทือกเขาลาวา',
  5: 'วิหารผลึกน้ำแข็ง',
  6: 'ปราสาทร้าง',
  7: 'ซากปรักหักพังลอยฟ้า',
  8: 'โบราณสถานดวงดาว',
};
