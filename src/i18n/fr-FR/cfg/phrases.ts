import type { PhraseBook } from '@/i18n-shared/phrases';

/** Pattern of groups such as "2 héros ennemis" (2 enemy heroes). */
const group = (side: string, tail = '') => `<pre><count> héros ${side}<s>${tail}`;
const random = (side: string, tail = '') =>
  `${group(side, tail)}{n, plural, =-1 {} =6 {} other { au hasard}}`;

/** "De 2" (of 2) in "les PV de 2 héros" (the HP of 2 heroes). The second text is for phrases without a number. */
const OF_COUNT = [
  "{n, plural, =-1 {de tous les} =6 {de tous les} =1 {d'un} other {de #}}",
  'de tous les',
] as const;

export const phrases: PhraseBook = {
  active: 'Compétence active',
  passive: 'Effet passif',
  basicAttackBecomes: "L'attaque normale devient",
  atkDamage: "<percent> de dégâts d'attaque",
  trueDamage: '{n, number} points de dégâts réels',
  times: '{n}x',
  blocks: '{n, plural, one {blocage} other {# blocages}}',
  buffs: '{n, plural, one {# buff} other {# buffs}}',
  debuffs: '{n, plural, one {# affaiblissement} other {# affaiblissements}}',
  stacks: '{n, plural, one {# cumul} other {# cumuls}}',
  count: ['{n, plural, =-1 {tous les} =6 {tous les} =1 {un} other {#}}', 'tous les'],
  'count.of': OF_COUNT,
  'count.hp': OF_COUNT,
  s: ['{n, plural, =1 {} other {s}}', 's'],
  pre: '',
  'pre.hp': 'les PV ',
  allies: group('allié'),
  frontAllies: group('allié', ' de la rangée avant'),
  backAllies: group('allié', ' de la rangée arrière'),
  weakestAllies: group('allié', ' ayant le moins de PV'),
  randomAllies: random('allié'),
  enemies: group('ennemi'),
  frontEnemies: group('ennemi', ' de la rangée avant'),
  backEnemies: group('ennemi', ' de la rangée arrière'),
  weakestEnemies: group('ennemi', ' ayant le moins de PV'),
  strongestEnemies: group('ennemi', ' ayant le plus de PV'),
  randomEnemies: random('ennemi'),
  randomBackEnemies: random('ennemi', ' de la rangée arrière'),
  randomOrFrontEnemies:
    '{n, plural, =0 {toute la rangée avant} =-1 {tous les héros ennemis} =6 {tous les héros ennemis} =1 {un héros ennemi au hasard} other {# héros ennemis au hasard}}',
};
