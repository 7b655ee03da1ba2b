/*
 * Builds the Russian phrase book that skill texts refer to by tag. Small phrases for number, side
 * and case are combined into larger ones, so an ending is corrected in one place.
 */
import type { PhraseBook } from '@/i18n-shared/phrases';

/**
 * Left open on purpose: whatever is appended must add an `other` branch and the closing brace.
 * Both -1 and 6 mean everyone.
 */
const ALL_DATIVE = '{n, plural, =-1 {всем} =6 {всем} ';
/**
 * Also serves the accusative, which for living beings equals the genitive here.
 */
const ALL_GENITIVE = '{n, plural, =-1 {всех} =6 {всех} ';
/**
 * Closes the plural opened above: 1 gives "1 случайному", 3 gives "3 случайным", and 6 still gives
 * "всем".
 */
const RANDOM_DATIVE = '=1 {# случайному} other {# случайным}}';
/**
 * Pairs with the genitive opening; mixing cases would break agreement.
 */
const RANDOM_GENITIVE = '=1 {# случайного} other {# случайных}}';

/** Defines two forms with the same text: accusative and genitive. */
const genitiveForms = (name: string, pattern: PhraseBook[string]): Record<string, PhraseBook[string]> => ({
  [`${name}.acc`]: pattern,
  [`${name}.gen`]: pattern,
});

/**
 * In a two-text entry the second text does without a number. Compound phrases such as `allies`
 * have no case forms of their own; `count` and `allied` carry the endings. `during` needs the
 * genitive, so 21 gives "21 раунда" but 2 gives "2 раундов", unlike "2 блока".
 */
export const phrases: PhraseBook = {
  active: 'Активный навык',
  passive: 'Пассивный эффект',
  basicAttackBecomes: 'Базовая атака меняется',
  atkDamage: '<percent> урона атаки',
  trueDamage: '{n, number} ед. чистого урона',
  times: '{n}×',
  blocks: '{n, plural, one {# блок} few {# блока} many {# блоков} other {# блока}}',
  buffs: '{n, plural, one {# бафф} few {# баффа} many {# баффов} other {# баффа}}',
  debuffs: '{n, plural, one {# дебафф} few {# дебаффа} many {# дебаффов} other {# дебаффа}}',
  stacks: '{n, plural, one {# заряд} few {# заряда} many {# зарядов} other {# заряда}}',
  during: 'в течение {n, plural, one {# раунда} other {# раундов}}',
  // Targets are in the dative by default: `<enemies>` becomes "всем вражеским героям" (to all enemy heroes).
  count: [`${ALL_DATIVE}other {#}}`, 'всем'],
  ...genitiveForms('count', [`${ALL_GENITIVE}other {#}}`, 'всех']),
  random: ALL_DATIVE + RANDOM_DATIVE,
  ...genitiveForms('random', ALL_GENITIVE + RANDOM_GENITIVE),
  allied: ['{n, plural, =1 {союзному герою} other {союзным героям}}', 'союзным героям'],
  ...genitiveForms('allied', ['{n, plural, =1 {союзного героя} other {союзных героев}}', 'союзных героев']),
  hostile: ['{n, plural, =1 {вражескому герою} other {вражеским героям}}', 'вражеским героям'],
  ...genitiveForms('hostile', [
    '{n, plural, =1 {вражеского героя} other {вражеских героев}}',
    'вражеских героев',
  ]),
  allies: '<count> <allied>',
  frontAllies: '<count> <allied> в переднем ряду',
  backAllies: '<count> <allied> в заднем ряду',
  weakestAllies: '<count> <allied> с наименьшим ОЗ',
  randomAllies: '<random> <allied>',
  enemies: '<count> <hostile>',
  frontEnemies: '<count> <hostile> в переднем ряду',
  backEnemies: '<count> <hostile> в заднем ряду',
  weakestEnemies: '<count> <hostile> с наименьшим ОЗ',
  strongestEnemies: '<count> <hostile> с наибольшим ОЗ',
  randomEnemies: '<random> <hostile>',
  randomBackEnemies: '<random> <hostile> в заднем ряду',
  randomOrFrontEnemies: `{n, plural, =0 {всему переднему ряду} =-1 {всем} =6 {всем} ${RANDOM_DATIVE} <hostile>`,
  'randomOrFrontEnemies.acc': `{n, plural, =0 {весь передний ряд} =-1 {всех} =6 {всех} ${RANDOM_GENITIVE} <hostile>`,
};
