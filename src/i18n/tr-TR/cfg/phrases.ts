import type { PhraseBook } from '@/i18n-shared/phrases';

/** Only the last word, `<hero>`, has case endings: "2 düşman kahramandan" (from 2 enemy heroes). */
const group = (side: string, which = '') => `${which}<count> ${side} <hero>`;
/** The noun is plural after "tüm" (all), but singular after a number. */
const noun = (single: string, all: string) =>
  [`{n, plural, =-1 {${all}} =6 {${all}} =0 {${all}} other {${single}}}`, all] as const;
/** The dative adds the word "hedef" (target): "2 düşman kahraman hedefine" (to 2 enemy heroes). */
const dative = noun('kahraman hedefine', 'kahraman hedeflerine');

export const phrases: PhraseBook = {
  active: 'Aktif Beceri',
  passive: 'Pasif Etki',
  basicAttackBecomes: 'Normal saldırı şuna dönüşür:',
  atkDamage: '<percent> saldırı hasarı',
  trueDamage: '{n, number} gerçek hasar puanı',
  times: '{n}',
  blocks: '{n, plural, one {# Blok} other {# Blok}}',
  buffs: '{n, plural, one {# buff} other {# buff}}',
  debuffs: '{n, plural, one {# debuff} other {# debuff}}',
  stacks: '{n, plural, one {# yığın} other {# yığın}}',
  count: ['{n, plural, =-1 {tüm} =6 {tüm} other {#}}', 'tüm'],
  random: '{n, plural, =0 {tüm ön sıra} =-1 {tüm} =6 {tüm} other {rastgele #}}',
  least: 'en düşük cana sahip',
  most: 'en yüksek cana sahip',
  // For the start of a text: `<enemies.first>` becomes "Tüm düşman kahraman hedeflerine" (To all enemy heroes).
  'count.first': ['{n, plural, =-1 {Tüm} =6 {Tüm} other {#}}', 'Tüm'],
  'random.first': '{n, plural, =0 {Tüm ön sıra} =-1 {Tüm} =6 {Tüm} other {Rastgele #}}',
  'least.first': 'En düşük cana sahip',
  'most.first': 'En yüksek cana sahip',
  'hero.first': dative,
  hero: 'kahraman',
  'hero.dat': dative,
  'hero.acc': noun('kahramanı', 'kahramanları'),
  'hero.gen': noun('kahramanın', 'kahramanların'),
  'hero.abl': noun('kahramandan', 'kahramanlardan'),
  allies: group('müttefik'),
  frontAllies: group('ön sıra müttefik'),
  backAllies: group('arka sıra müttefik'),
  weakestAllies: group('müttefik', '<least> '),
  randomAllies: '<random> müttefik <hero>',
  enemies: group('düşman'),
  frontEnemies: group('ön sıra düşman'),
  backEnemies: group('arka sıra düşman'),
  weakestEnemies: group('düşman', '<least> '),
  strongestEnemies: group('düşman', '<most> '),
  randomEnemies: '<random> düşman <hero>',
  randomBackEnemies: '<random> arka sıra düşman <hero>',
  randomOrFrontEnemies: '<random> düşman <hero>',
};
