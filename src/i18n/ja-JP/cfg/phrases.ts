/*
 * Supplies the Japanese phrases that skill texts refer to by name, including phrases built from
 * other phrases.
 */
import type { PhraseBook } from '@/i18n-shared/phrases';

/**
 * Both -1 and 6 mean everyone: enemies with 3 reads "3体の敵の英雄", with 6 "すべての敵の英雄". In
 * randomOrFrontEnemies, 0 means the whole front row. The second form of count needs no number.
 */
export const phrases: PhraseBook = {
  active: '怒気スキル',
  passive: 'パッシブ効果',
  basicAttackBecomes: '通常攻撃が変化：',

  atkDamage: '<percent>の攻撃ダメージ',
  trueDamage: '{n, number}の固定ダメージ',
  times: '{n}倍',
  blocks: '{n}回のガード',
  buffs: '{n}個のバフ',
  debuffs: '{n}個のデバフ',
  stacks: '{n}層',

  count: ['{n, plural, =-1 {すべて} =6 {すべて} other {#体}}', 'すべて'],
  random: '{n, plural, =-1 {すべて} =6 {すべて} other {ランダムな#体}}',

  allies: '<count>の味方の英雄',
  frontAllies: '前列の<count>の味方の英雄',
  backAllies: '後列の<count>の味方の英雄',
  weakestAllies: 'HPが最も低い<count>の味方の英雄',
  randomAllies: '<random>の味方の英雄',

  enemies: '<count>の敵の英雄',
  frontEnemies: '前列の<count>の敵の英雄',
  backEnemies: '後列の<count>の敵の英雄',
  weakestEnemies: 'HPが最も低い<count>の敵の英雄',
  strongestEnemies: 'HPが最も高い<count>の敵の英雄',
  randomEnemies: '<random>の敵の英雄',
  randomBackEnemies: '後列の<random>の敵の英雄',
  randomOrFrontEnemies:
    '{n, plural, =0 {前列のすべて} =-1 {すべて} =6 {すべて} other {ランダムな#体}}の敵の英雄',
};
