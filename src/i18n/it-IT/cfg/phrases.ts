import type { PhraseBook } from '@/i18n-shared/phrases';

/** "1 eroe nemici", "tutti i eroi nemici"; only the noun agrees with the count. */
const group = (side: string, tail = '') => `<pre><count> <heroes> ${side}${tail}`;
const random = (side: string, tail = '') => `${group(side, tail)}{n, plural, =-1 {} =6 {} other { casuali}}`;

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
  count: ['{n, plural, =-1 {tutti i} =6 {tutti i} other {#}}', 'tutti i'],
  heroes: ['{n, plural, =-1 {eroi} =6 {eroi} =1 {eroe} other {eroi}}', 'eroi'],
  pre: '',
  'pre.to': 'a ',
  'pre.of': 'di ',
  'pre.by': 'da ',
  allies: group('alleati'),
  frontAllies: group('alleati', ' della fila anteriore'),
  backAllies: group('alleati', ' della fila posteriore'),
  weakestAllies: group('alleati', ' con meno PV'),
  randomAllies: random('alleati'),
  enemies: group('nemici'),
  frontEnemies: group('nemici', ' della fila anteriore'),
  backEnemies: group('nemici', ' della fila posteriore'),
  weakestEnemies: group('nemici', ' con meno PV'),
  strongestEnemies: group('nemici', ' con più PV'),
  randomEnemies: random('nemici'),
  randomBackEnemies: random('nemici', ' della fila posteriore'),
  randomOrFrontEnemies:
    '<pre>{n, plural, =0 {tutta la fila anteriore} =-1 {tutti i eroi nemici} =6 {tutti i eroi nemici} other {# <heroes> nemici casuali}}',
};
