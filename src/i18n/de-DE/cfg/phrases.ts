/*
 * Defines the German building blocks from which skill descriptions are assembled: counts, damage
 * phrases and target groups. Phrases refer to one another with angle-bracket tags, and ICU plural
 * patterns choose the wording from the number n. The small builders below put a count, an
 * adjective with its ending, and the noun "Helden" together, so that article and ending change
 * with the same n. Dative and genitive wording sits under keys with the suffixes ".dat" and
 * ".gen".
 */
import type { PhraseBook } from '@/i18n-shared/phrases';
/**
 * These are bare adjective stems, since the ending comes from <en>. The leading space belongs to
 * the stem, so the pieces before it can be joined without a separator.
 */
const SIDE = { e: ' gegnerisch', a: ' verbündet' };
/**
 * Builds a target group whose count and adjective ending depend on n. For enemies, n = 3 gives "3
 * gegnerische Helden", n = 1 gives "einen gegnerischen Helden", and -1 or 6 gives "alle
 * gegnerischen Helden". "Helden" can stay fixed because the noun has this form in the accusative,
 * dative and genitive, singular and plural; a nominative singular would need "Held". The tail
 * carries its own leading space.
 */
const group = (side: string, tail = '') => `<count>${side}<en> Helden${tail}`;
/**
 * Works like group but inserts "zufällig" with the same ending, so n = 2 gives "2 zufällige
 * gegnerische Helden". For -1 and 6 the insert is empty, because nothing is random when all heroes
 * are hit. Its space sits inside the plural branch, which avoids a double space when the word
 * drops out.
 */
const random = (side: string, tail = '') =>
  `<count>{n, plural, =-1 {} =6 {} other { zufällig<en>}}${side}<en> Helden${tail}`;
/**
 * Treats n = 0 as a special case meaning the whole front row, and passes other values on to
 * <randomEnemies>. The word for "all" is a parameter because the zero branch is fixed text without
 * <count>, so it cannot pick up the case from there: "alle" serves the accusative and "allen" the
 * dative.
 */
const randomOrFront = (all: string) =>
  `{n, plural, =0 {${all} gegnerischen Helden der vorderen Reihe} other {<randomEnemies>}}`;
/**
 * The count and en entries must be changed together, because German adjective endings depend on
 * the word in front. After "alle" or "einen" the ending is "en"; after a bare numeral it is "e",
 * hence the other branch. In the dative and genitive the ending is "en" throughout, so those keys
 * need no plural. A genitive count above one, such as 3, becomes "von 3", as a numeral cannot show
 * the case itself. In the paired entries the second string equals the wording chosen for -1 and 6.
 */
export const phrases: PhraseBook = {
  active: 'Aktive Fähigkeit',
  passive: 'Passiver Effekt',
  basicAttackBecomes: 'Standardangriff wird zu',
  atkDamage: '<percent> Angriffsschaden',
  trueDamage: '{n, number} Punkte echten Schaden',
  times: 'das {n}-Fache',
  blocks: '{n, plural, one {jedem Block} other {jeweils # Blocks}}',
  buffs: '{n, plural, one {# Buff} other {# Buffs}}',
  debuffs: '{n, plural, one {# Debuff} other {# Debuffs}}',
  stacks: '{n} Stapel',
  count: ['{n, plural, =-1 {alle} =6 {alle} =1 {einen} other {#}}', 'alle'],
  'count.dat': ['{n, plural, =-1 {allen} =6 {allen} =1 {einem} other {#}}', 'allen'],
  'count.gen': ['{n, plural, =-1 {aller} =6 {aller} =1 {eines} other {von #}}', 'aller'],
  en: ['{n, plural, =-1 {en} =6 {en} =1 {en} other {e}}', 'en'],
  'en.dat': 'en',
  'en.gen': 'en',
  allies: group(SIDE.a),
  frontAllies: group(SIDE.a, ' der vorderen Reihe'),
  backAllies: group(SIDE.a, ' der hinteren Reihe'),
  weakestAllies: group(SIDE.a, ' mit den wenigsten LP'),
  randomAllies: random(SIDE.a),
  enemies: group(SIDE.e),
  frontEnemies: group(SIDE.e, ' der vorderen Reihe'),
  backEnemies: group(SIDE.e, ' der hinteren Reihe'),
  weakestEnemies: group(SIDE.e, ' mit den wenigsten LP'),
  strongestEnemies: group(SIDE.e, ' mit den meisten LP'),
  randomEnemies: random(SIDE.e),
  randomBackEnemies: random(SIDE.e, ' der hinteren Reihe'),
  randomOrFrontEnemies: randomOrFront('alle'),
  'randomOrFrontEnemies.dat': randomOrFront('allen'),
};
