import type { PhraseBook } from '@/i18n-shared/phrases';

/** "todos inimigos na retaguarda"; only the noun agrees with the count. */
const group = (side: string, tail = '') => `<pre><count> <${side}>${tail}`;
const random = (side: string, tail = '') =>
  `<pre>{n, plural, =-1 {todos} =6 {todos} other {# aleatórios}} <${side}>${tail}`;

export const phrases: PhraseBook = {
  active: 'Habilidade Ativa',
  passive: 'Efeito Passivo',
  basicAttackBecomes: 'Ataque básico torna-se',
  atkDamage: '<percent> de dano de ataque',
  trueDamage: '{n, number} de dano real',
  times: '{n}x',
  blocks: '{n, plural, one {# Bloqueio} other {# Bloqueios}}',
  buffs: '{n, plural, one {# buff} other {# buffs}}',
  debuffs: '{n, plural, one {# penalidade} other {# penalidades}}',
  stacks: '{n, plural, one {# acumulação} other {# acumulações}}',
  count: ['{n, plural, =-1 {todos} =6 {todos} other {#}}', 'todos'],
  friends: ['{n, plural, =-1 {aliados} =6 {aliados} =1 {aliado} other {aliados}}', 'aliados'],
  foes: ['{n, plural, =-1 {inimigos} =6 {inimigos} =1 {inimigo} other {inimigos}}', 'inimigos'],
  pre: '',
  'pre.of': 'de ',
  'pre.from': 'de ',
  'pre.on': 'em ',
  allies: group('friends'),
  frontAllies: group('friends', ' na vanguarda'),
  backAllies: group('friends', ' na retaguarda'),
  weakestAllies: group('friends', ' com menor HP'),
  randomAllies: random('friends'),
  enemies: group('foes'),
  frontEnemies: group('foes', ' na vanguarda'),
  backEnemies: group('foes', ' na retaguarda'),
  weakestEnemies: group('foes', ' com menor HP'),
  strongestEnemies: group('foes', ' com maior HP'),
  randomEnemies: random('foes'),
  randomBackEnemies: random('foes', ' na retaguarda'),
  randomOrFrontEnemies:
    '<pre>{n, plural, =0 {todos na vanguarda} =-1 {todos} =6 {todos} other {# aleatórios}} <foes>',
};
