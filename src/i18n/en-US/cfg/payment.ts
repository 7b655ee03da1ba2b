import { templateNameDescs } from '@/i18n-shared/text-tables';

/** Placeholders: `{1}` is the payment provider, `{2}` the number of diamonds, and `{3}` the VIP experience. */
export const payment = templateNameDescs({
  100099: ['{2, number} Diamonds', ''],
  100199: ['{2, number} Diamonds', 'Extra 5%'],
  100299: ['{2, number} Diamonds', 'Extra 10%'],
  100499: ['{2, number} Diamonds', 'Extra 12%'],
  100999: ['{2, number} Diamonds', 'Extra 15%'],
  101999: ['{2, number} Diamonds', 'Extra 18%'],
  102999: ['{2, number} Diamonds', 'Extra 22%'],
  104999: ['{2, number} Diamonds', 'Extra 26%'],
  109999: ['{2, number} Diamonds', 'Extra 30%'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Beginner Summon Pack', ''],
  200301: ['Daily Value Pack', ''],
  200302: ['Daily Value Pack', ''],
  200303: ['Daily Value Pack', ''],
  200401: ['Level Fund', ''],
  200402: ['Premium Battle Pass', ''],
});
