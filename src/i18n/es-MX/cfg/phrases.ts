import type { PhraseBook } from '@/i18n-shared/phrases';

/** Pattern of groups such as "2 héroes enemigos" (2 enemy heroes). */
const group = (side: string, tail = '') => `<pre><count> <heroes> ${side}<s>${tail}`;
/**
 * The tail must follow the adjective, so it is not handed to group: n = 2 with the back-row tail
 * gives "2 héroes enemigos aleatorios de la fila trasera". For -1 and 6 the whole side is meant,
 * and the adjective drops out.
 */
const random = (side: string, tail = '') =>
  `${group(side)}{n, plural, =-1 {} =6 {} =1 { aleatorio} other { aleatorios}}${tail}`;

/**
 * In count, heroes and s, the second entry equals what the pattern gives for -1 or 6.
 * randomOrFrontEnemies is written out in full because its 0 case replaces the entire phrase, noun
 * included.
 */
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
  s: ['{n, plural, =1 {} other {s}}', 's'],
  pre: '',
  'pre.whom': 'a ',
  'pre.hp': ' de ',
  allies: group('aliado'),
  frontAllies: group('aliado', ' de la fila delantera'),
  backAllies: group('aliado', ' de la fila trasera'),
  weakestAllies: group('aliado', ' con menor PV'),
  randomAllies: random('aliado'),
  enemies: group('enemigo'),
  frontEnemies: group('enemigo', ' de la fila delantera'),
  backEnemies: group('enemigo', ' de la fila trasera'),
  weakestEnemies: group('enemigo', ' con menor PV'),
  strongestEnemies: group('enemigo', ' con mayor PV'),
  randomEnemies: random('enemigo'),
  randomBackEnemies: random('enemigo', ' de la fila trasera'),
  randomOrFrontEnemies:
    '{n, plural, =0 {toda la fila delantera} =-1 {todos los héroes enemigos} =6 {todos los héroes enemigos} =1 {# héroe enemigo aleatorio} other {# héroes enemigos aleatorios}}',
};
