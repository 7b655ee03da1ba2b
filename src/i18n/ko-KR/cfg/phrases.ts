/*
 * Builds the Korean phrases that skill texts refer to by name, such as <count> or <atkDamage:2>.
 * Patterns for groups of heroes are written once, then copied with an object ending, and both sets
 * are merged into the exported book.
 */
import type { PhraseBook } from '@/i18n-shared/phrases';

/**
 * Each pattern must end in a consonant, as "영웅" does, because the object forms below add "을"
 * without checking; after a vowel it would have to be "를".
 */
const groups = {
  allies: '아군 <count> 영웅',
  frontAllies: '아군 전열 <count> 영웅',
  backAllies: '아군 후열 <count> 영웅',
  weakestAllies: '아군 중 생명력이 가장 낮은 <count> 영웅',
  randomAllies: '아군 <random> 영웅',

  enemies: '적군 <count> 영웅',
  frontEnemies: '적군 전열 <count> 영웅',
  backEnemies: '적군 후열 <count> 영웅',
  weakestEnemies: '적군 중 생명력이 가장 낮은 <count> 영웅',
  strongestEnemies: '적군 중 생명력이 가장 높은 <count> 영웅',
  randomEnemies: '적군 <random> 영웅',
  randomBackEnemies: '적군 후열 <random> 영웅',
  randomOrFrontEnemies: '적군 {n, plural, =0 {전체 전열} =-1 {전체} =6 {전체} other {무작위 #명의}} 영웅',
};

/** The same groups with "을", the ending for the object of a verb. */
const objectForms = Object.entries(groups).map(([name, pattern]) => [`${name}.object`, `${pattern}을`]);

/**
 * Both -1 and 6 mean the whole side: count turns 6 into "전체" but 3 into "3명의".
 */
export const phrases: PhraseBook = {
  active: '분노 스킬',
  passive: '패시브 효과',
  basicAttackBecomes: '일반 공격이 다음으로 변경:',

  atkDamage: '<percent> 공격 피해',
  trueDamage: '{n, number}의 고정 피해',
  times: '{n}배',
  blocks: '{n}회 막기',
  buffs: '{n}개 버프 효과',
  debuffs: '{n}개 디버프 효과',
  stacks: '{n}중첩',

  count: ['{n, plural, =-1 {전체} =6 {전체} other {#명의}}', '전체'],
  random: '{n, plural, =-1 {전체} =6 {전체} other {무작위 #명의}}',
  ...groups,
  ...Object.fromEntries(objectForms),
};
