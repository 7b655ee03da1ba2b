/*
 * Defines the Filipino building blocks for skill descriptions: damage, repetitions, buffs and
 * groups of heroes. Two helpers build the hero groups, so that allies and enemies share one
 * grammar.
 */
import type { PhraseBook } from '@/i18n-shared/phrases';

/** Pattern of groups such as "2 kalabang bayani" (2 enemy heroes). */
const group = (side: string, which = '') => `<count> ${side} bayani${which}`;
/**
 * Filipino puts numbers ending in 4, 6 or 9 under `other`, which needs the linker "na": 3 gives
 * "random na 3 kalabang bayani", 4 gives "random na 4 na kalabang bayani". Exact cases win over
 * categories, so 6 reads "lahat ng". `which` brings its own leading space.
 */
const random = (side: string, which = '') =>
  `{n, plural, =-1 {lahat ng ${side} bayani${which}} =6 {lahat ng ${side} bayani${which}} one {random na # ${side} bayani${which}} other {random na # na ${side} bayani${which}}}`;

/**
 * randomOrFrontEnemies adds an =0 case by replacing the opening of the random pattern. That
 * opening must match to the character, or replace returns the text unchanged.
 */
export const phrases: PhraseBook = {
  active: 'Aktibong Skill',
  passive: 'Pasibong Epekto',
  basicAttackBecomes: 'Ang normal na atake ay magiging',
  atkDamage: '<percent> damage ng atake',
  trueDamage: '{n, number} tunay na damage',
  times: '{n}x',
  blocks: '{n} beses',
  buffs: '{n} buff',
  debuffs: '{n} debuff',
  stacks: '{n} layer',
  /** `other` is for numbers that end in 4, 6 or 9: "4 na kalabang bayani" (4 enemy heroes). -1 and 6 mean "all". */
  count: ['{n, plural, =-1 {lahat ng} =6 {lahat ng} one {#} other {# na}}', 'lahat ng'],
  allies: group('kakamping'),
  frontAllies: group('kakamping', ' sa harap'),
  backAllies: group('kakamping', ' sa likod'),
  weakestAllies: group('kakamping', ' na may pinakamababang HP'),
  randomAllies: random('kakamping'),
  enemies: group('kalabang'),
  frontEnemies: group('kalabang', ' sa harap'),
  backEnemies: group('kalabang', ' sa likod'),
  weakestEnemies: group('kalabang', ' na may pinakamababang HP'),
  strongestEnemies: group('kalabang', ' na may pinakamataas na HP'),
  randomEnemies: random('kalabang'),
  randomBackEnemies: random('kalabang', ' sa likod'),
  randomOrFrontEnemies: random('kalabang').replace(
    '{n, plural, ',
    '{n, plural, =0 {lahat ng kalabang bayani sa harap} ',
  ),
};
