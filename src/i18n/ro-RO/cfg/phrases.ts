/*
 * Romanian building blocks for skill descriptions: short phrases with plural rules, plus target
 * phrases assembled from tags that refer to other entries of the same book. group and random build
 * the regular targets, so wording for a side is written once.
 */
import type { PhraseBook } from '@/i18n-shared/phrases';

/** In "la 2 eroi inamici" (to 2 enemy heroes), `<pre>` stands for "la " and `<foes>` for "2 eroi inamici". */
const group = (side: string, tail = '') => `<pre><${side}>${tail}`;
/**
 * The adjective follows the noun and agrees with the count, while -1 and 6 mean the whole side,
 * where "random" makes no sense and nothing is added. For foes with the back-row tail, n = 3 reads
 * "3 eroi inamici aleatorii din linia din spate". The tail comes last so that the adjective stays
 * next to its noun.
 */
const random = (side: string, tail = '') =>
  `${group(side)}{n, plural, =-1 {} =6 {} =1 { aleatoriu} other { aleatorii}}${tail}`;

/**
 * friends and foes hold a counted form and a fixed "all" form. Exact cases such as =6 win over
 * other, so 6 never prints as a number. In randomOrFrontEnemies, 0 selects the whole enemy front
 * row instead of a random pick, which the shared helpers cannot express.
 */
export const phrases: PhraseBook = {
  active: 'Abilitate activă',
  passive: 'Efect pasiv',
  basicAttackBecomes: 'Atacul de bază devine',
  atkDamage: 'daune de atac de <percent>',
  trueDamage: '{n, number} daune reale',
  times: '{n}x',
  blocks: '{n, plural, one {# blocare} few {# blocări} other {# de blocări}}',
  buffs: '{n, plural, one {# efect pozitiv} few {# efecte pozitive} other {# de efecte pozitive}}',
  debuffs: '{n, plural, one {# efect negativ} few {# efecte negative} other {# de efecte negative}}',
  stacks: '{n, plural, one {# strat} few {# straturi} other {# de straturi}}',
  points: '{n, plural, one {# punct} few {# puncte} other {# de puncte}}',
  friends: [
    '{n, plural, =-1 {toți eroii aliați} =6 {toți eroii aliați} =1 {# erou aliat} other {# eroi aliați}}',
    'toți eroii aliați',
  ],
  foes: [
    '{n, plural, =-1 {toți eroii inamici} =6 {toți eroii inamici} =1 {# erou inamic} other {# eroi inamici}}',
    'toți eroii inamici',
  ],
  pre: '',
  'pre.to': 'la ',
  'pre.from': 'de la ',
  allies: group('friends'),
  frontAllies: group('friends', ' din linia din față'),
  backAllies: group('friends', ' din linia din spate'),
  weakestAllies: group('friends', ' cu cele mai puține PV'),
  randomAllies: random('friends'),
  enemies: group('foes'),
  frontEnemies: group('foes', ' din linia din față'),
  backEnemies: group('foes', ' din linia din spate'),
  weakestEnemies: group('foes', ' cu cele mai puține PV'),
  strongestEnemies: group('foes', ' cu cele mai multe PV'),
  randomEnemies: random('foes'),
  randomBackEnemies: random('foes', ' din linia din spate'),
  randomOrFrontEnemies:
    '<pre>{n, plural, =0 {toți eroii inamici din linia din față} =-1 {toți eroii inamici} =6 {toți eroii inamici} =1 {# erou inamic aleatoriu} other {# eroi inamici aleatorii}}',
};
