import type { PhraseBook } from '@/i18n-shared/phrases';

/** If the value `{n}` is a number of heroes, -1 and 6 mean "all". Each side has up to six heroes. */
export const phrases: PhraseBook = {
  active: 'Active Skill',
  passive: 'Passive Effect',
  basicAttackBecomes: 'Basic Attack becomes',

  atkDamage: '<percent> ATK DMG',
  trueDamage: '{n, number} True DMG',
  times: '{n}x',
  blocks: '{n, plural, one {# Block} other {# Blocks}}',
  buffs: '{n, plural, one {# buff} other {# buffs}}',
  debuffs: '{n, plural, one {# debuff} other {# debuffs}}',
  stacks: '{n, plural, one {# stack} other {# stacks}}',

  count: ['{n, plural, =-1 {all} =6 {all} =1 {1} other {#}}', 'all'],
  random: '{n, plural, =-1 {all} =6 {all} other {random #}}',
  heroes: ['{n, plural, =-1 {heroes} =6 {heroes} =1 {hero} other {heroes}}', 'heroes'],

  allies: '<count> ally <heroes>',
  frontAllies: '<count> front-row ally <heroes>',
  backAllies: '<count> back-row ally <heroes>',
  weakestAllies: '<count> ally <heroes> with the lowest HP',
  randomAllies: '<random> ally <heroes>',

  enemies: '<count> enemy <heroes>',
  frontEnemies: '<count> front-row enemy <heroes>',
  backEnemies: '<count> back-row enemy <heroes>',
  weakestEnemies: '<count> enemy <heroes> with the lowest HP',
  strongestEnemies: '<count> enemy <heroes> with the highest HP',
  randomEnemies: '<random> enemy <heroes>',
  randomBackEnemies: '<random> back-row enemy <heroes>',
  randomOrFrontEnemies: '{n, plural, =0 {all front-row} =-1 {all} =6 {all} other {random #}} enemy <heroes>',
};
