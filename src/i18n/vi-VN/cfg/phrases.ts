import type { PhraseBook } from '@/i18n-shared/phrases';

const random = (heroes: string) =>
  `{n, plural, =-1 {tất cả ${heroes}} =6 {tất cả ${heroes}} other {# ${heroes} ngẫu nhiên}}`;

export const phrases: PhraseBook = {
  active: 'Kỹ năng chủ động',
  passive: 'Hiệu ứng bị động',
  basicAttackBecomes: 'Đòn đánh thường chuyển thành',
  atkDamage: '<percent> sát thương tấn công',
  trueDamage: '{n, number} sát thương chuẩn',
  times: '{n} lần',
  blocks: '{n} lần',
  buffs: '{n} hiệu ứng có lợi',
  debuffs: '{n} hiệu ứng bất lợi',
  stacks: '{n} tầng',
  count: ['{n, plural, =-1 {tất cả} =6 {tất cả} other {#}}', 'tất cả'],
  allies: '<count> đồng minh',
  frontAllies: '<count> đồng minh hàng trước',
  backAllies: '<count> đồng minh hàng sau',
  weakestAllies: '<count> đồng minh có HP thấp nhất',
  randomAllies: random('đồng minh'),
  enemies: '<count> anh hùng địch',
  frontEnemies: '<count> anh hùng địch hàng trước',
  backEnemies: '<count> anh hùng địch hàng sau',
  weakestEnemies: '<count> anh hùng địch có HP thấp nhất',
  strongestEnemies: '<count> anh hùng địch có HP cao nhất',
  randomEnemies: random('anh hùng địch'),
  randomBackEnemies: random('anh hùng địch hàng sau'),
  randomOrFrontEnemies:
    '{n, plural, =0 {tất cả anh hùng địch hàng trước} =-1 {tất cả anh hùng địch} =6 {tất cả anh hùng địch} other {# anh hùng địch ngẫu nhiên}}',
};
