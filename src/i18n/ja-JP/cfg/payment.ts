/*
 * Supplies the Japanese name and description of each payment product, keyed by number.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

/**
 * Diamond names format argument 2 as a number, so 1000 gives "1,000ダイヤ". The bonus percentages are
 * fixed text and must be edited by hand.
 */
export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number}ダイヤ', ''],
  100199: ['{2, number}ダイヤ', '5%増量'],
  100299: ['{2, number}ダイヤ', '10%増量'],
  100499: ['{2, number}ダイヤ', '12%増量'],
  100999: ['{2, number}ダイヤ', '15%増量'],
  101999: ['{2, number}ダイヤ', '18%増量'],
  102999: ['{2, number}ダイヤ', '22%増量'],
  104999: ['{2, number}ダイヤ', '26%増量'],
  109999: ['{2, number}ダイヤ', '30%増量'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['初心者召喚パック', ''],
  200301: ['デイリーお得パック', ''],
  200302: ['デイリーお得パック', ''],
  200303: ['デイリーお得パック', ''],
  200401: ['レベル基金', ''],
  200402: ['プレミアムバトルパス', ''],
});
