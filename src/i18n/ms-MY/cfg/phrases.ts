import type { PhraseBook } from '@/i18n-shared/phrases';

/** Pattern of groups such as "2 Wira Musuh barisan hadapan" (2 front-row enemy heroes). */
const group = (side: string) => `<count> Wira ${side}`;
/** The numbers -1 and 6 mean all heroes. The text is then only "Semua" (all). */
const random = (side: string) => `{n, plural, =-1 {Semua} =6 {Semua} other {# Wira ${side} rawak}}`;

export const phrases: PhraseBook = {
  active: 'Kemahiran Aktif',
  passive: 'Kesan Pasif',
  basicAttackBecomes: 'Serangan asas menjadi',
  atkDamage: '<percent> Kerosakan Serangan',
  trueDamage: '{n, number} Kerosakan Sebenar',
  times: '{n}x',
  blocks: '{n} sekatan',
  buffs: '{n} buff',
  debuffs: '{n} kesan buruk',
  stacks: '{n} lapis',
  count: ['{n, plural, =-1 {Semua} =6 {Semua} other {#}}', 'Semua'],
  allies: group('Sekutu'),
  frontAllies: group('Sekutu barisan hadapan'),
  backAllies: group('Sekutu barisan belakang'),
  weakestAllies: group('Sekutu dengan HP terendah'),
  randomAllies: random('Sekutu'),
  enemies: group('Musuh'),
  frontEnemies: group('Musuh barisan hadapan'),
  backEnemies: group('Musuh barisan belakang'),
  weakestEnemies: group('Musuh dengan HP terendah'),
  strongestEnemies: group('Musuh dengan HP tertinggi'),
  randomEnemies: random('Musuh'),
  randomBackEnemies: random('Musuh barisan belakang'),
  randomOrFrontEnemies:
    '{n, plural, =0 {Semua barisan hadapan} =-1 {Semua} =6 {Semua} other {# Wira Musuh rawak}}',
};
