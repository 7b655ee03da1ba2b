import type { PhraseBook } from '@/i18n-shared/phrases';

/** The noun is always plural: "1 eroi inamici", "toți eroi inamici". */
const group = (side: string) => `<pre><count> eroi ${side}`;
const random = (side: string) => `<pre>{n, plural, =-1 {toți} =6 {toți} other {# aleatoriu}} eroi ${side}`;

export const phrases: PhraseBook = {
  active: 'Abilitate de furie',
  passive: 'Efect pasiv',
  basicAttackBecomes: 'Atacul de bază devine',
  atkDamage: 'daune de atac de <percent>',
  trueDamage: '{n, number} daune reale',
  times: '{n}x',
  blocks: '{n, plural, one {# blocare} few {# blocări} other {# de blocări}}',
  buffs: '{n, plural, one {# efect pozitiv} few {# efecte pozitive} other {# de efecte pozitive}}',
  debuffs: '{n, plural, one {# efect negativ} few {# efecte negative} other {# de efecte negative}}',
  stacks: '{n, plural, one {# strat} few {# straturi} other {# de straturi}}',
  count: ['{n, plural, =-1 {toți} =6 {toți} other {#}}', 'toți'],
  pre: '',
  'pre.to': 'la ',
  'pre.from': 'de la ',
  allies: group('aliați'),
  frontAllies: '<pre>eroii din linia din față a aliaților <count>',
  backAllies: '<pre>eroii din linia din spate a aliaților <count>',
  weakestAllies: group('aliați cu HP minim'),
  randomAllies: random('aliați'),
  enemies: group('inamici'),
  frontEnemies: group('inamici din linia din față'),
  backEnemies: group('inamici din linia din spate'),
  weakestEnemies: group('inamici cu HP minim'),
  strongestEnemies: group('inamici cu HP maxim'),
  randomEnemies: random('inamici'),
  randomBackEnemies: random('inamici din linia din spate'),
  randomOrFrontEnemies:
    '<pre>{n, plural, =0 {toți din linia din față} =-1 {toți} =6 {toți} other {# aleatoriu}} eroi inamici',
};
