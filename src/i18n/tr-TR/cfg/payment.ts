import type * as english from '@/i18n/en-US/cfg/payment';
import { templateNameDescs } from '@/i18n-shared/records';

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
  200201: ['Beginner Çağır Pack', ''],
  200301: ['Günlük Değer Paketi', ''],
  200302: ['Günlük Değer Paketi', ''],
  200303: ['Günlük Değer Paketi', ''],
  200401: ['Seviye Fund', ''],
  200402: ['Premium Savaş Bileti', ''],
});
