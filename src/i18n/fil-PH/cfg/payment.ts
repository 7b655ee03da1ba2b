/*
 * Names the purchasable products in Filipino and, for most diamond packs, states the bonus, keyed
 * by product id.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

/**
 * {2, number} prints argument 2 as a formatted number, so amounts stay out of the text. The bonus
 * percentages, from 5% at 100199 to 30% at 109999, are fixed wording and must be edited by hand.
 */
export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number} Diamante', ''],
  100199: ['{2, number} Diamante', 'Dagdag na 5%'],
  100299: ['{2, number} Diamante', 'Dagdag na 10%'],
  100499: ['{2, number} Diamante', 'Dagdag na 12%'],
  100999: ['{2, number} Diamante', 'Dagdag na 15%'],
  101999: ['{2, number} Diamante', 'Dagdag na 18%'],
  102999: ['{2, number} Diamante', 'Dagdag na 22%'],
  104999: ['{2, number} Diamante', 'Dagdag na 26%'],
  109999: ['{2, number} Diamante', 'Dagdag na 30%'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Pack ng Beginner Summon', ''],
  200301: ['Pang-araw-araw na Value Pack', ''],
  200302: ['Pang-araw-araw na Value Pack', ''],
  200303: ['Pang-araw-araw na Value Pack', ''],
  200401: ['Level Fund', ''],
  200402: ['Premium na Battle Pass', ''],
});
