/*
 * Pairs each product id with a Traditional Chinese name and description, in that order.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

/**
 * The diamond amount is argument 2, formatted as a number, but the bonus percentages are literal
 * text, from 5% at 100199 to 30% at 109999.
 */
export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number}鑽石', ''],
  100199: ['{2, number}鑽石', '包含額外獎勵 5%'],
  100299: ['{2, number}鑽石', '包含額外獎勵 10%'],
  100499: ['{2, number}鑽石', '包含額外獎勵 12%'],
  100999: ['{2, number}鑽石', '包含額外獎勵 15%'],
  101999: ['{2, number}鑽石', '包含額外獎勵 18%'],
  102999: ['{2, number}鑽石', '包含額外獎勵 22%'],
  104999: ['{2, number}鑽石', '包含額外獎勵 26%'],
  109999: ['{2, number}鑽石', '包含額外獎勵 30%'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['新手召喚禮包', ''],
  200301: ['每日超值禮包', ''],
  200302: ['每日超值禮包', ''],
  200303: ['每日超值禮包', ''],
  200401: ['等級基金', ''],
  200402: ['高級戰令', ''],
});
