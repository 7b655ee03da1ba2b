import type { PhraseBook } from '@/i18n-shared/phrases';

const groups = {
  allies: '<count>己方英雄',
  frontAllies: '<count>前排己方英雄',
  backAllies: '<count>后排己方英雄',
  weakestAllies: '生命最低的<count>己方英雄',
  randomAllies: '<random>己方英雄',

  enemies: '<count>敌方英雄',
  frontEnemies: '<count>前排敌方英雄',
  backEnemies: '<count>后排敌方英雄',
  weakestEnemies: '生命最低的<count>敌方英雄',
  strongestEnemies: '生命最高的<count>敌方英雄',
  randomEnemies: '<random>敌方英雄',
  randomBackEnemies: '<random>敌方后排英雄',
  randomOrFrontEnemies: '{n, plural, =0 {全部前排} =-1 {全部} =6 {全部} other {随机#名}}敌方英雄',
};

const forms = Object.entries(groups).flatMap(([name, pattern]) => [
  // A comma follows the group in "对全部敌方英雄，造成……" (to all enemy heroes, deals …).
  [`${name}.struck`, `${pattern}，`],
  // For damage in each round: "使全部敌方英雄每回合受到……" (makes all enemy heroes take … each round).
  [`${name}.suffers`, `使${pattern}每回合受到`],
]);

export const phrases: PhraseBook = {
  active: '能量技能',
  passive: '被动效果',
  basicAttackBecomes: '普通攻击变为',

  atkDamage: '<percent>攻击伤害',
  trueDamage: '{n, number}点真实伤害',
  times: '{n}倍',
  blocks: '{n}次格挡',
  buffs: '{n}个增益效果',
  debuffs: '{n}个负面效果',
  stacks: '{n}层',
  points: '{n}点',

  count: ['{n, plural, =-1 {全部} =6 {全部} other {#名}}', '全部'],
  random: '{n, plural, =-1 {全部} =6 {全部} other {随机#名}}',
  ...groups,
  ...Object.fromEntries(forms),
};
