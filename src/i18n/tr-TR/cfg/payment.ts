/*
 * Builds the Turkish names and descriptions of the purchasable products, as pairs of templates
 * keyed by product id.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

/**
 * {2, number} takes the second argument and formats it as a number; Turkish formatting writes 1000
 * as 1.000. The extra percentages are fixed text, rising from 5 to 30, and must be changed by hand
 * along with the real bonus. Entries such as [item:20023] refer to an item in place of a name.
 */
export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number} Elmas', ''],
  100199: ['{2, number} Elmas', 'Ekstra %5'],
  100299: ['{2, number} Elmas', 'Ekstra %10'],
  100499: ['{2, number} Elmas', 'Ekstra %12'],
  100999: ['{2, number} Elmas', 'Ekstra %15'],
  101999: ['{2, number} Elmas', 'Ekstra %18'],
  102999: ['{2, number} Elmas', 'Ekstra %22'],
  104999: ['{2, number} Elmas', 'Ekstra %26'],
  109999: ['{2, number} Elmas', 'Ekstra %30'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Yeni Başlayan Çağırma Paketi', ''],
  200301: ['Günlük Değer Paketi', ''],
  200302: ['Günlük Değer Paketi', ''],
  200303: ['Günlük Değer Paketi', ''],
  200401: ['Seviye Fonu', ''],
  200402: ['Premium Savaş Bileti', ''],
});
