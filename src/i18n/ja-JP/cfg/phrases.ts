import type { PhraseBook } from '@/i18n-shared/phrases';

export const phrases: PhraseBook = {
  active: '怒気スキル',
  passive: 'パッシブ効果',
  basicAttackBecomes: '通常攻撃が変化：',

  atkDamage: '<percent>の攻撃ダメージ',
  trueDamage: '{n, number}の固定ダメージ',
  times: '{n}倍',
  blocks: '{n}回のブロック',
  buffs: '{n}個のバフ',
  debuffs: '{n}個のデバフ',
  stacks: '{n}層',

  count: ['{n, plural, =-1 {すべて} =6 {すべて} =1 {1} other {#}}', 'すべて'],
  random: '{n, plural, =-1 {すべて} =6 {すべて} other {ランダム#}}',

  allies: '<count>の味方の英雄',
  frontAllies: '<count>の前列味方の英雄',
  backAllies: '<count>の後列味方の英雄',
  weakestAllies: 'HPが最も低い<count>の味方の英雄',
  randomAllies: '<random>の味方の英雄',

  enemies: '<count>の敵の英雄',
  frontEnemies: '<count>の前列敵の英雄',
  backEnemies: '<count>の後列敵の英雄',
  weakestEnemies: 'HPが最も低い<count>の敵の英雄',
  strongestEnemies: 'HPが最も高い<count>の敵の英雄',
  randomEnemies: '<random>の敵の英雄',
  randomBackEnemies: '<random>の後列敵の英雄',
  randomOrFrontEnemies: '{n, plural, =0 {前列すべて} =-1 {すべて} =6 {すべて} other {ランダム#}}の敵の英雄',
};
