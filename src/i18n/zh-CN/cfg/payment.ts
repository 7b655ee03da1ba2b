/*
 * Chinese name and description pairs for purchases, keyed by numeric id. The diamond rows share
 * one name pattern that formats argument 2 as a number, whereas their bonus percentages are fixed
 * text and must be edited by hand. An empty second entry means no description.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number}钻石', ''],
  100199: ['{2, number}钻石', '包含额外奖励 5%'],
  100299: ['{2, number}钻石', '包含额外奖励 10%'],
  100499: ['{2, number}钻石', '包含额外奖励 12%'],
  100999: ['{2, number}钻石', '包含额外奖励 15%'],
  101999: ['{2, number}钻石', '包含额外奖励 18%'],
  102999: ['{2, number}钻石', '包含额外奖励 22%'],
  104999: ['{2, number}钻石', '包含额外奖励 26%'],
  109999: ['{2, number}钻石', '包含额外奖励 30%'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['新手召唤礼包', ''],
  200301: ['每日超值礼包', ''],
  200302: ['每日超值礼包', ''],
  200303: ['每日超值礼包', ''],
  200401: ['等级基金', ''],
  200402: ['高级战令', ''],
});
