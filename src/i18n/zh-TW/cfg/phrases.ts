import type { PhraseBook } from '@/i18n-shared/phrases';

const groups = {
  allies: '<count>我方英雄',
  frontAllies: '<count>前排我方英雄',
  backAllies: '<count>後排我方英雄',
  weakestAllies: '生命最低的<count>我方英雄',
  randomAllies: '<random>我方英雄',

  enemies: '<count>敵方英雄',
  frontEnemies: '<count>前排敵方英雄',
  backEnemies: '<count>後排敵方英雄',
  weakestEnemies: '生命最低的<count>敵方英雄',
  strongestEnemies: '生命最高的<count>敵方英雄',
  randomEnemies: '<random>敵方英雄',
  randomBackEnemies: '<random>敵方後排英雄',
  randomOrFrontEnemies: '{n, plural, =0 {所有前排} =-1 {全部} =6 {全部} other {隨機#名}}敵方英雄',
};

const forms = Object.entries(groups).flatMap(([name, pattern]) => [
  // A comma follows the group in "對全部敵方英雄，造成……" (to all enemy heroes, deals …).
  [`${name}.struck`, `${pattern}，`],
  // For damage in each round: "使全部敵方英雄每回合受到……" (makes all enemy heroes take … each round).
  [`${name}.suffers`, `使${pattern}每回合受到`],
]);

export const phrases: PhraseBook = {
  active: '主動技能',
  passive: '被動效果',
  basicAttackBecomes: '普通攻擊變為',

  atkDamage: '<percent>攻擊傷害',
  trueDamage: '{n, number}點真實傷害',
  times: '{n}倍',
  blocks: '{n}次格擋',
  buffs: '{n}個增益效果',
  debuffs: '{n}個負面效果',
  stacks: '{n}層',
  points: '{n}點',

  count: ['{n, plural, =-1 {全部} =6 {全部} other {#名}}', '全部'],
  random: '{n, plural, =-1 {全部} =6 {全部} other {隨機#名}}',
  ...groups,
  ...Object.fromEntries(forms),
};
