/*
 * Gives the purchasable products their Spanish names and bonus notes through templateNameDescs.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

/**
 * {2, number} takes the second positional argument and formats it as a number, so the diamond
 * amount comes from the caller and is not written here. The bonus percentages, by contrast, are
 * fixed text and must be edited by hand. Products 200101 and 200102 take their names from the item
 * table by id.
 */
export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number} diamantes', ''],
  100199: ['{2, number} diamantes', '5% extra'],
  100299: ['{2, number} diamantes', '10% extra'],
  100499: ['{2, number} diamantes', '12% extra'],
  100999: ['{2, number} diamantes', '15% extra'],
  101999: ['{2, number} diamantes', '18% extra'],
  102999: ['{2, number} diamantes', '22% extra'],
  104999: ['{2, number} diamantes', '26% extra'],
  109999: ['{2, number} diamantes', '30% extra'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Paquete de invocación principiante', ''],
  200301: ['Paquete de valor diario', ''],
  200302: ['Paquete de valor diario', ''],
  200303: ['Paquete de valor diario', ''],
  200401: ['Fondo de nivel', ''],
  200402: ['Pase de batalla premium', ''],
});
