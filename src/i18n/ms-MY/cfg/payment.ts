import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number} Berlian', ''],
  100199: ['{2, number} Berlian', 'Bonus 5%'],
  100299: ['{2, number} Berlian', 'Bonus 10%'],
  100499: ['{2, number} Berlian', 'Bonus 12%'],
  100999: ['{2, number} Berlian', 'Bonus 15%'],
  101999: ['{2, number} Berlian', 'Bonus 18%'],
  102999: ['{2, number} Berlian', 'Bonus 22%'],
  104999: ['{2, number} Berlian', 'Bonus 26%'],
  109999: ['{2, number} Berlian', 'Bonus 30%'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Pakej Seruan Pemula', ''],
  200301: ['Pakej Nilai Harian', ''],
  200302: ['Pakej Nilai Harian', ''],
  200303: ['Pakej Nilai Harian', ''],
  200401: ['Dana Tahap', ''],
  200402: ['Pas Pertempuran Premium', ''],
});
