/*
 * Holds the Arabic building blocks that skill texts refer to by name, such as <atkDamage:2>.
 * Phrases can contain other phrases: a target group is put together from to, all and heroes,
 * followed by the side and the row. Counts choose between singular, dual and plural forms, and -1
 * and 6 both stand for all heroes.
 */
import type { PhraseBook } from '@/i18n-shared/phrases';

/**
 * A tail brings its own leading space. For enemies, n = 6 gives "جميع الأبطال من الأعداء", while n
 * = 3 leaves the word for "all" empty and uses the few form of heroes.
 */
const group = (side: string, tail = '') => `<to><all><heroes> ${side}${tail}`;
const random = (side: string, tail = '') =>
  `<to><all><heroes>{n, plural, =-1 {} =6 {} =1 { عشوائي} other { عشوائيين}} ${side}${tail}`;

/**
 * The second entry of all and heroes has no {n}, so it reads correctly without a count, as in
 * <backEnemies>.
 */
export const phrases: PhraseBook = {
  active: 'مهارة نشطة',
  passive: 'تأثير كامن',
  basicAttackBecomes: 'يتغير الهجوم العادي',
  atkDamage: 'ضرر هجوم بنسبة <percent>',
  trueDamage: '{n, number} من الضرر الحقيقي',
  times: '{n}x',
  blocks: '{n, plural, one {صد واحد} =2 {صدين} few {# صدود} many {# صداً} other {# صد}}',
  buffs: '{n, plural, one {تعزيز واحد} =2 {تعزيزين} few {# تعزيزات} many {# تعزيزاً} other {# تعزيز}}',
  debuffs:
    '{n, plural, one {تأثير سلبي واحد} =2 {تأثيرين سلبيين} few {# تأثيرات سلبية} many {# تأثيرًا سلبيًا} other {# تأثير سلبي}}',
  stacks: '{n, plural, one {طبقة واحدة} =2 {طبقتين} few {# طبقات} many {# طبقة} other {# طبقة}}',
  // Prefix of a phrase: "لـ" (to) in `<enemies.to:1>`, nothing in `<enemies:1>`.
  to: '',
  'to.to': 'لـ',
  all: ['{n, plural, =-1 {جميع } =6 {جميع } other {}}', 'جميع '],
  heroes: [
    '{n, plural, =-1 {الأبطال} =6 {الأبطال} =1 {بطل واحد} =2 {بطلين} few {# أبطال} many {# بطلاً} other {# بطل}}',
    'الأبطال',
  ],
  allies: group('من الحلفاء'),
  frontAllies: group('من الحلفاء', ' في الصف الأمامي'),
  backAllies: group('من الحلفاء', ' في الصف الخلفي'),
  weakestAllies: '<to><heroes> من الحلفاء الأقل صحة',
  randomAllies: random('من الحلفاء'),
  enemies: group('من الأعداء'),
  frontEnemies: group('من الأعداء', ' في الصف الأمامي'),
  backEnemies: group('من الأعداء', ' في الصف الخلفي'),
  weakestEnemies: '<to><heroes> من الأعداء الأقل صحة',
  strongestEnemies: '<to><heroes> من الأعداء الأكثر صحة',
  randomEnemies: random('من الأعداء'),
  randomBackEnemies: random('من الأعداء', ' في الصف الخلفي'),
  randomOrFrontEnemies:
    '<to>{n, plural, =0 {جميع الصف الأمامي} =-1 {جميع الأبطال} =6 {جميع الأبطال} =1 {بطل واحد عشوائي} =2 {بطلين عشوائيين} few {# أبطال عشوائيين} many {# بطلاً عشوائي} other {# بطل عشوائي}} من الأعداء',
};
