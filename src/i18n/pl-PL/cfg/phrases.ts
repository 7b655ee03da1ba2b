import type { PhraseBook } from '@/i18n-shared/phrases';

/** Defines three forms with the same text: accusative, genitive, and the form after the word "z" (from). */
const genitiveForms = (name: string, pattern: PhraseBook[string]): Record<string, PhraseBook[string]> => ({
  [`${name}.acc`]: pattern,
  [`${name}.gen`]: pattern,
  [`${name}.from`]: pattern,
});

/**
 * Phrases that count heroes always need a grammatical case: write `<enemies.acc:1>`, not `<enemies:1>`. Otherwise, the
 * text for a single hero is wrong ("1 wrogich bohatera").
 */
export const phrases: PhraseBook = {
  active: 'Umiejętność aktywna',
  passive: 'Efekt pasywny',
  basicAttackBecomes: 'Atak podstawowy się zmienia',
  atkDamage: '<percent> obrażeń od ATK',
  trueDamage: '{n, number} obrażeń prawdziwych',
  times: '{n}x',
  blocks: '{n, plural, one {# blok} few {# bloki} many {# bloków} other {# bloku}}',
  buffs: '{n, plural, one {# efektu} few {# efektów} many {# efektów} other {# efektu}}',
  debuffs: '{n, plural, one {# osłabienie} few {# osłabienia} many {# osłabień} other {# osłabienia}}',
  stacks: '{n, plural, one {# ładunek} few {# ładunki} many {# ładunków} other {# ładunku}}',
  'stacks.gen': '{n, plural, one {# ładunku} other {# ładunków}}',
  energy:
    '{n, plural, one {# punkt energii} few {# punkty energii} many {# punktów energii} other {# punktu energii}}',
  energyOf: '{n, plural, one {# punktu energii} other {# punktów energii}}',
  /** Used for durations: "na 1 turę" (for 1 round). */
  turns: '{n, plural, one {# turę} few {# tury} many {# tur} other {# tury}}',

  count: [
    '{n, plural, =-1 {wszystkich} =6 {wszystkich} =1 {1} one {#} few {#} many {#} other {#}}',
    'wszystkich',
  ],
  'count.dat': ['{n, plural, =-1 {wszystkim} =6 {wszystkim} other {#}}', 'wszystkim'],
  'count.from': ['{n, plural, =-1 {ze wszystkich} =6 {ze wszystkich} other {z #}}', 'ze wszystkich'],
  random: '{n, plural, =-1 {wszystkich} =6 {wszystkich} other {# losowych}}',
  ...genitiveForms(
    'random',
    '{n, plural, =-1 {wszystkich} =6 {wszystkich} =1 {losowego} other {# losowych}}',
  ),
  'random.from': '{n, plural, =-1 {ze wszystkich} =6 {ze wszystkich} =1 {z losowego} other {z # losowych}}',
  'random.dat': '{n, plural, =-1 {wszystkim} =6 {wszystkim} =1 {losowemu} other {# losowym}}',
  heroes: [
    '{n, plural, =-1 {bohaterów} =6 {bohaterów} =1 {bohatera} one {bohatera} few {bohaterów} many {bohaterów} other {bohatera}}',
    'bohaterów',
  ],
  allied: 'sojuszniczych <heroes>',
  ...genitiveForms('allied', [
    '{n, plural, =1 {sojuszniczego bohatera} other {sojuszniczych bohaterów}}',
    'sojuszniczych bohaterów',
  ]),
  'allied.dat': [
    '{n, plural, =1 {sojuszniczemu bohaterowi} other {sojuszniczym bohaterom}}',
    'sojuszniczym bohaterom',
  ],
  hostile: 'wrogich <heroes>',
  ...genitiveForms('hostile', [
    '{n, plural, =1 {wrogiego bohatera} other {wrogich bohaterów}}',
    'wrogich bohaterów',
  ]),
  'hostile.with': '{n, plural, =1 {wrogim bohaterem} other {wrogimi bohaterami}}',
  'hostile.dat': ['{n, plural, =1 {wrogiemu bohaterowi} other {wrogim bohaterom}}', 'wrogim bohaterom'],

  allies: '<count> <allied>',
  frontAllies: '<count> <allied> z przedniego rzędu',
  backAllies: '<count> <allied> z tylnego rzędu',
  weakestAllies: '<count> <allied> z najniższym HP',
  randomAllies: '<random> <allied>',
  enemies: '<count> <hostile>',
  frontEnemies: '<count> <hostile> z przedniego rzędu',
  backEnemies: '<count> <hostile> z tylnego rzędu',
  weakestEnemies: '<count> <hostile> z najniższym HP',
  strongestEnemies: '<count> <hostile> z najwyższym HP',
  randomEnemies: '<random> <hostile>',
  randomBackEnemies: '<random> <hostile> z tylnego rzędu',
  randomOrFrontEnemies:
    '{n, plural, =0 {wszystkich z przedniego rzędu} =-1 {wszystkich} =6 {wszystkich} other {# losowych}} <hostile>',
  'randomOrFrontEnemies.dat':
    '{n, plural, =0 {wszystkim z przedniego rzędu} =-1 {wszystkim} =6 {wszystkim} =1 {losowemu} other {# losowym}} <hostile>',
};
