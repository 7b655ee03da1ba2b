/*
 * Gives the campaign areas their Arabic names under the keys 1 to 8, typed after the English
 * table.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'الغابة الضبابية',
  2: 'الوادي الذابل',
  3: 'مستنقع ضوء القمر',
  4: 'الصخرة المنصهرة',
  5: 'معبد الجليد',
  6: 'القلعة المدمرة',
  7: 'أطلال السقوط السماوي',
  8: 'الأطلال النجمية',
};
