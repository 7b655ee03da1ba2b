import type { PhraseBook } from '@/i18n-shared/phrases';

/** "1 héroe enemigos", "todos los héroes enemigos"; only the noun agrees with the count. */
const group = (side: string, tail = '') => `<pre><count> <heroes> ${side}${tail}`;
const random = (side: string, tail = '') =>
  `${group(side, tail)}{n, plural, =-1 {} =6 {} other { aleatorios}}`;

export const phrases: PhraseBook = {
  active: 'Habilidad activa',
  passive: 'Efecto pasivo',
  basicAttackBecomes: 'El ataque básico se convierte en',
  atkDamage: '<percent> de daño de ATQ',
  trueDamage: '{n, number} de daño verdadero',
  times: '{n}x',
  blocks: '{n, plural, one {# Bloqueo} other {# Bloqueos}}',
  buffs: '{n, plural, one {# buff} other {# buffs}}',
  debuffs: '{n, plural, one {# efecto negativo} other {# efectos negativos}}',
  stacks: '{n, plural, one {# acumulación} other {# acumulaciones}}',
  points: '{n, plural, one {# punto} other {# puntos}}',
  count: ['{n, plural, =-1 {todos los} =6 {todos los} other {#}}', 'todos los'],
  heroes: ['{n, plural, =-1 {héroes} =6 {héroes} =1 {héroe} other {héroes}}', 'héroes'],
  pre: '',
  'pre.whom': 'a ',
  'pre.hp': ' de ',
  allies: group('aliados'),
  frontAllies: group('aliados', ' de la fila delantera'),
  backAllies: group('aliados', ' de la fila trasera'),
  weakestAllies: group('aliados', ' con menor PV'),
  randomAllies: random('aliados'),
  enemies: group('enemigos'),
  frontEnemies: group('enemigos', ' de la fila delantera'),
  backEnemies: group('enemigos', ' de la fila trasera'),
  weakestEnemies: group('enemigos', ' con menor PV'),
  strongestEnemies: group('enemigos', ' con mayor PV'),
  randomEnemies: random('enemigos'),
  randomBackEnemies: random('enemigos', ' de la fila trasera'),
  randomOrFrontEnemies:
    '{n, plural, =0 {toda la fila delantera} =-1 {todos los héroes enemigos} =6 {todos los héroes enemigos} other {# <heroes> enemigos aleatorios}}',
};
