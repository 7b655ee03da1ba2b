import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number} diamants', ''],
  100199: ['{2, number} diamants', '5 % en plus'],
  100299: ['{2, number} diamants', '10 % en plus'],
  100499: ['{2, number} diamants', '12 % en plus'],
  100999: ['{2, number} diamants', '15 % en plus'],
  101999: ['{2, number} diamants', '18 % en plus'],
  102999: ['{2, number} diamants', '22 % en plus'],
  104999: ['{2, number} diamants', '26 % en plus'],
  109999: ['{2, number} diamants', '30 % en plus'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ["Pack d'invocation débutant", ''],
  200301: ['Pack quotidien', ''],
  200302: ['Pack quotidien', ''],
  200303: ['Pack quotidien', ''],
  200401: ['Fonds de niveau', ''],
  200402: ['Passe de combat Premium', ''],
});
