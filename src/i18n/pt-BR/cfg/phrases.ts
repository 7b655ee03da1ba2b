import type { PhraseBook } from '@/i18n-shared/phrases';

/** Pattern of groups such as "2 inimigos na retaguarda" (2 back-row enemies). */
const group = (side: string, tail = '') => `<pre><count> <${side}>${tail}`;
/**
 * The adjective has to agree with the noun and stand before the tail, so the tail is added here
 * and not passed to group. For foes at the back, 1 gives "1 inimigo aleatório na retaguarda" and 2
 * gives "2 inimigos aleatórios na retaguarda". For -1 and 6 the adjective is empty, as a choice of
 * everyone is not random.
 */
const random = (side: string, tail = '') =>
  `${group(side)}{n, plural, =-1 {} =6 {} =1 { aleatório} other { aleatórios}}${tail}`;

/**
 * The pre entries end in a space because the pre marker touches the next word. In
 * randomOrFrontEnemies the value 0 stands for all enemies in front, which the count pattern can't
 * express, so that phrase is written out whole. Where a pattern says "one" and not "=1",
 * Portuguese plural rules count 0 as singular too.
 */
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
  stacks: '{n, plural, one {# camada} other {# camadas}}',
  count: ['{n, plural, =-1 {todos os} =6 {todos os} other {#}}', 'todos os'],
  friends: ['{n, plural, =-1 {aliados} =6 {aliados} =1 {aliado} other {aliados}}', 'aliados'],
  foes: ['{n, plural, =-1 {inimigos} =6 {inimigos} =1 {inimigo} other {inimigos}}', 'inimigos'],
  pre: '',
  'pre.of': 'de ',
  'pre.from': 'de ',
  'pre.on': 'em ',
  allies: group('friends'),
  frontAllies: group('friends', ' na vanguarda'),
  backAllies: group('friends', ' na retaguarda'),
  weakestAllies: group('friends', ' com menor PV'),
  randomAllies: random('friends'),
  enemies: group('foes'),
  frontEnemies: group('foes', ' na vanguarda'),
  backEnemies: group('foes', ' na retaguarda'),
  weakestEnemies: group('foes', ' com menor PV'),
  strongestEnemies: group('foes', ' com maior PV'),
  randomEnemies: random('foes'),
  randomBackEnemies: random('foes', ' na retaguarda'),
  randomOrFrontEnemies:
    '<pre>{n, plural, =0 {todos os inimigos na vanguarda} =-1 {todos os inimigos} =6 {todos os inimigos} =1 {# inimigo aleatório} other {# inimigos aleatórios}}',
};
