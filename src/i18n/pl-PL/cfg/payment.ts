/*
 * Gives each payment product, by id, a Polish name and description, where an empty description
 * means there is nothing to add.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

/**
 * The amount comes from argument 2 and is formatted as a number, but the bonus percentages are
 * fixed text, so they have to be edited by hand.
 */
export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number} diamentów', ''],
  100199: ['{2, number} diamentów', 'Dodatkowo 5%'],
  100299: ['{2, number} diamentów', 'Dodatkowo 10%'],
  100499: ['{2, number} diamentów', 'Dodatkowo 12%'],
  100999: ['{2, number} diamentów', 'Dodatkowo 15%'],
  101999: ['{2, number} diamentów', 'Dodatkowo 18%'],
  102999: ['{2, number} diamentów', 'Dodatkowo 22%'],
  104999: ['{2, number} diamentów', 'Dodatkowo 26%'],
  109999: ['{2, number} diamentów', 'Dodatkowo 30%'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Pakiet przyzwania dla początkujących', ''],
  200301: ['Codzienny pakiet wartości', ''],
  200302: ['Codzienny pakiet wartości', ''],
  200303: ['Codzienny pakiet wartości', ''],
  200401: ['Fundusz poziomów', ''],
  200402: ['Karnet bojowy premium', ''],
});
