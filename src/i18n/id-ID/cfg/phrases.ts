/*
 * Supplies the Indonesian building blocks of skill descriptions. Two small functions write the
 * repeated target patterns once, when the module loads; the slots they leave are filled later.
 */
import type { PhraseBook } from '@/i18n-shared/phrases';

/** Pattern of groups such as "2 Hero Musuh baris depan" (2 front-row enemy heroes). */
const group = (side: string) => `<count> Hero ${side}`;
/** The numbers -1 and 6 mean all heroes. The text is then only "Semua" (all). */
const random = (side: string) => `{n, plural, =-1 {Semua} =6 {Semua} other {# Hero ${side} acak}}`;

/**
 * Exact cases such as =6 win over other, so randomEnemies gives "Semua" for 6 and "2 Hero Musuh
 * acak" for 2. randomOrFrontEnemies is written out because it also needs =0, the whole front row.
 */
export const phrases: PhraseBook = {
  active: 'Skill Aktif',
  passive: 'Efek Pasif',
  basicAttackBecomes: 'Serangan normal menjadi',
  atkDamage: '<percent> Kerusakan Serangan',
  trueDamage: '{n, number} Kerusakan Murni',
  times: '{n}x',
  blocks: '{n} kali',
  buffs: '{n} buff',
  debuffs: '{n} debuff',
  stacks: '{n} lapis',
  count: ['{n, plural, =-1 {Semua} =6 {Semua} other {#}}', 'Semua'],
  allies: group('Aliansi'),
  frontAllies: group('Aliansi baris depan'),
  backAllies: group('Aliansi baris belakang'),
  weakestAllies: group('Aliansi dengan HP terendah'),
  randomAllies: random('Aliansi'),
  enemies: group('Musuh'),
  frontEnemies: group('Musuh baris depan'),
  backEnemies: group('Musuh baris belakang'),
  weakestEnemies: group('Musuh dengan HP terendah'),
  strongestEnemies: group('Musuh dengan HP tertinggi'),
  randomEnemies: random('Musuh'),
  randomBackEnemies: random('Musuh baris belakang'),
  randomOrFrontEnemies:
    '{n, plural, =0 {Semua baris depan} =-1 {Semua} =6 {Semua} other {# Hero Musuh acak}}',
};
