import type { PhraseBook } from '@/i18n-shared/phrases';

/** "phe địch hàng trước 2 mục tiêu anh hùng"; nothing agrees with the count. */
const group = (side: string) => `${side} <count> anh hùng`;
const random = (side: string) => `${side} <random> anh hùng`;

export const phrases: PhraseBook = {
  active: 'Kỹ năng nộ',
  passive: 'Hiệu ứng bị động',
  basicAttackBecomes: 'Đòn đánh thường chuyển thành',
  atkDamage: '<percent> sát thương tấn công',
  trueDamage: '{n, number} sát thương chuẩn',
  times: '{n} lần',
  blocks: '{n} lần',
  buffs: '{n} hiệu ứng có lợi',
  debuffs: '{n} hiệu ứng bất lợi',
  stacks: '{n} tầng',
  count: ['{n, plural, =-1 {tất cả} =6 {tất cả} other {# mục tiêu}}', 'tất cả'],
  random: '{n, plural, =-1 {tất cả} =6 {tất cả} other {ngẫu nhiên #}}',
  allies: group('phe ta'),
  frontAllies: group('phe ta hàng trước'),
  backAllies: group('phe ta hàng sau'),
  weakestAllies: group('phe ta có HP thấp nhất'),
  randomAllies: random('phe ta'),
  enemies: group('phe địch'),
  frontEnemies: group('phe địch hàng trước'),
  backEnemies: group('phe địch hàng sau'),
  weakestEnemies: group('phe địch có HP thấp nhất'),
  strongestEnemies: group('phe địch có HP cao nhất'),
  randomEnemies: random('phe địch'),
  randomBackEnemies: random('phe địch hàng sau'),
  randomOrFrontEnemies:
    'phe địch {n, plural, =0 {tất cả hàng trước} =-1 {tất cả} =6 {tất cả} other {ngẫu nhiên #}} anh hùng',
};
