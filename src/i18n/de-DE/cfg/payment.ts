/*
 * Supplies German names and bonus notes for the purchasable products, keyed by product id, and
 * lets templateNameDescs turn the string pairs into templates.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

/**
 * Diamond packs share one name pattern that takes its amount from parameter 2; with German number
 * formatting, 6500 reads "6.500 Diamanten". The bonus percentages are literal text and do not
 * follow that amount, so they must be changed separately. Products 200101 and 200102 take their
 * names from items 20023 and 20024 through a tag, so those names are maintained in the item table.
 */
export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number} Diamanten', ''],
  100199: ['{2, number} Diamanten', '5 % extra'],
  100299: ['{2, number} Diamanten', '10 % extra'],
  100499: ['{2, number} Diamanten', '12 % extra'],
  100999: ['{2, number} Diamanten', '15 % extra'],
  101999: ['{2, number} Diamanten', '18 % extra'],
  102999: ['{2, number} Diamanten', '22 % extra'],
  104999: ['{2, number} Diamanten', '26 % extra'],
  109999: ['{2, number} Diamanten', '30 % extra'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Anfänger-Beschwörungspaket', ''],
  200301: ['Tägliches Sparpaket', ''],
  200302: ['Tägliches Sparpaket', ''],
  200303: ['Tägliches Sparpaket', ''],
  200401: ['Stufenfonds', ''],
  200402: ['Premium-Battle-Pass', ''],
});
