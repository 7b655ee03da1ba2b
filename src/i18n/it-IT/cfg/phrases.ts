import type { PhraseBook } from '@/i18n-shared/phrases';

/** Pattern of groups such as "2 eroi nemici" (2 enemy heroes). */
const group = (side: string, tail = '') => `<pre><count> <${side}>${tail}`;
const random = (side: string, tail = '') =>
  `${group(side)}{n, plural, =-1 {} =6 {} =1 { casuale} other { casuali}}${tail}`;

export const phrases: PhraseBook = {
  active: 'Abilità attiva',
  passive: 'Effetto passivo',
  basicAttackBecomes: "L'attacco base diventa",
  atkDamage: '<percent> di danni da attacco',
  trueDamage: '{n, number} danni veri',
  times: '{n}x',
  blocks: '{n, plural, one {# Blocco} other {# Blocchi}}',
  buffs: '{n} buff',
  debuffs: '{n} malus',
  stacks: '{n, plural, one {# accumulo} other {# accumuli}}',
  points: '{n, plural, one {# punto} other {# punti}}',
  count: ['{n, plural, =-1 {tutti gli} =6 {tutti gli} other {#}}', 'tutti gli'],
  friends: ['{n, plural, =1 {eroe alleato} other {eroi alleati}}', 'eroi alleati'],
  foes: ['{n, plural, =1 {eroe nemico} other {eroi nemici}}', 'eroi nemici'],
  pre: '',
  'pre.to': 'a ',
  'pre.of': 'di ',
  'pre.by': 'da ',
  allies: group('friends'),
  frontAllies: group('friends', ' della fila anteriore'),
  backAllies: group('friends', ' della fila posteriore'),
  weakestAllies: group('friends', ' con meno PV'),
  randomAllies: random('friends'),
  enemies: group('foes'),
  frontEnemies: group('foes', ' della fila anteriore'),
  backEnemies: group('foes', ' della fila posteriore'),
  weakestEnemies: group('foes', ' con meno PV'),
  strongestEnemies: group('foes', ' con più PV'),
  randomEnemies: random('foes'),
  randomBackEnemies: random('foes', ' della fila posteriore'),
  randomOrFrontEnemies:
    '<pre>{n, plural, =0 {tutta la fila anteriore} =-1 {tutti gli eroi nemici} =6 {tutti gli eroi nemici} =1 {# eroe nemico casuale} other {# eroi nemici casuali}}',
};
