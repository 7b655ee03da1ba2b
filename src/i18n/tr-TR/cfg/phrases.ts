import type { PhraseBook } from '@/i18n-shared/phrases';

/** Cases stand on the last word; the one that is struck reads "… kahraman hedefine". */
const group = (side: string, which = '') => `${which}<count> ${side} <hero>`;
const random = (side: string) => `{n, plural, =-1 {tüm} =6 {tüm} other {rastgele # ${side} <hero>}}`;
/** A whole side stands in the plural, a number before its noun takes none. */
const one = (single: string, all: string) =>
  [`{n, plural, =-1 {${all}} =6 {${all}} other {${single}}}`, all] as const;

export const phrases: PhraseBook = {
  active: 'Aktif Beceri',
  passive: 'Pasif Etki',
  basicAttackBecomes: 'Normal saldırı şuna dönüşür:',
  atkDamage: '<percent> saldırı hasarı',
  trueDamage: '{n, number} gerçek hasar puanı',
  times: '{n}x',
  blocks: '{n, plural, one {# Blok} other {# Blok}}',
  buffs: '{n, plural, one {# buff} other {# buff}}',
  debuffs: '{n, plural, one {# debuff} other {# debuff}}',
  stacks: '{n, plural, one {# yığın} other {# yığın}}',
  count: ['{n, plural, =-1 {tüm} =6 {tüm} other {#}}', 'tüm'],
  hero: 'kahraman',
  'hero.dat': one('kahraman hedefine', 'kahraman hedeflerine'),
  'hero.acc': one('kahramanı', 'kahramanları'),
  'hero.gen': one('kahramanın', 'kahramanların'),
  'hero.abl': one('kahramandan', 'kahramanlardan'),
  allies: group('müttefik'),
  frontAllies: group('ön sıra müttefik'),
  backAllies: group('arka sıra müttefik'),
  weakestAllies: group('müttefik', 'en düşük cana sahip '),
  randomAllies: random('müttefik'),
  enemies: group('düşman'),
  frontEnemies: group('ön sıra düşman'),
  backEnemies: group('arka sıra düşman'),
  weakestEnemies: group('düşman', 'en düşük cana sahip '),
  strongestEnemies: group('düşman', 'en yüksek cana sahip '),
  randomEnemies: random('düşman'),
  randomBackEnemies: random('arka sıra düşman'),
  randomOrFrontEnemies: '{n, plural, =0 {tüm ön sıra} =-1 {tüm} =6 {tüm} other {rastgele # düşman <hero>}}',
};
