/*
 * Vietnamese building blocks for skill descriptions: damage, effects and target groups. Two small
 * helpers keep the word order of target phrases uniform, and they must stand above `phrases`,
 * which calls them while it is being built.
 */
import type { PhraseBook } from '@/i18n-shared/phrases';

/** Pattern of groups such as "2 anh hùng hàng trước phe địch" (2 front-row enemy heroes). */
const group = (side: string) => `<count> anh hùng ${side}`;
/**
 * Same pattern for random targets: with n = 2, `randomEnemies` reads "ngẫu nhiên 2 anh hùng phe
 * địch".
 */
const random = (side: string) => `<random> anh hùng ${side}`;

/**
 * Counts of -1 and 6 both read "tất cả" (all). `randomOrFrontEnemies` spells out its own plural
 * because 0 there means the whole front row.
 */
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
  random: '{n, plural, =-1 {tất cả} =6 {tất cả} other {ngẫu nhiên #}}',
  allies: group('phe ta'),
  frontAllies: group('hàng trước phe ta'),
  backAllies: group('hàng sau phe ta'),
  weakestAllies: group('phe ta có HP thấp nhất'),
  randomAllies: random('phe ta'),
  enemies: group('phe địch'),
  frontEnemies: group('hàng trước phe địch'),
  backEnemies: group('hàng sau phe địch'),
  weakestEnemies: group('phe địch có HP thấp nhất'),
  strongestEnemies: group('phe địch có HP cao nhất'),
  randomEnemies: random('phe địch'),
  randomBackEnemies: random('hàng sau phe địch'),
  randomOrFrontEnemies:
    '{n, plural, =0 {tất cả anh hùng hàng trước} =-1 {tất cả anh hùng} =6 {tất cả anh hùng} other {ngẫu nhiên # anh hùng}} phe địch',
};
