/*
 * Thai building blocks for skill descriptions, some of which contain others by name: frontAllies
 * contains <count>, and atkDamage contains <percent>.
 */
import type { PhraseBook } from '@/i18n-shared/phrases';

/** Pattern of groups such as "ฮีโร่ฝ่ายศัตรูแถวหน้า 2 คน" (2 front-row enemy heroes). */
const group = (side: string) => `ฮีโร่${side} <count>`;
/**
 * Like group, but for randomly chosen heroes: for 3 enemies the pattern reads "ฮีโร่ฝ่ายศัตรู สุ่ม
 * 3 คน".
 */
const random = (side: string) => `ฮีโร่${side} <random>`;

/**
 * In the hero counts both -1 and 6 read as "all", and in randomOrFrontEnemies 0 means the whole
 * front row. The second form of count has no {n}, so it suits phrases used without a number, such
 * as <backEnemies>.
 */
export const phrases: PhraseBook = {
  active: 'สกิลแอคทีฟ',
  passive: 'เอฟเฟกต์ติดตัว',
  basicAttackBecomes: 'โจมตีปกติเปลี่ยนเป็น',
  atkDamage: 'ความเสียหายโจมตี <percent>',
  trueDamage: 'ความเสียหายจริง {n, number} หน่วย',
  times: '{n} เท่า',
  blocks: '{n} ครั้ง',
  buffs: 'บัฟ {n} อย่าง',
  debuffs: 'ดีบัฟ {n} อย่าง',
  stacks: '{n} ชั้น',
  count: ['{n, plural, =-1 {ทั้งหมด} =6 {ทั้งหมด} other {# คน}}', 'ทั้งหมด'],
  random: '{n, plural, =-1 {ทั้งหมด} =6 {ทั้งหมด} other {สุ่ม # คน}}',
  allies: group('ฝ่ายเรา'),
  frontAllies: group('ฝ่ายเราแถวหน้า'),
  backAllies: group('ฝ่ายเราแถวหลัง'),
  weakestAllies: group('ฝ่ายเราที่มี HP ต่ำสุด'),
  randomAllies: random('ฝ่ายเรา'),
  enemies: group('ฝ่ายศัตรู'),
  frontEnemies: group('ฝ่ายศัตรูแถวหน้า'),
  backEnemies: group('ฝ่ายศัตรูแถวหลัง'),
  weakestEnemies: group('ฝ่ายศัตรูที่มี HP ต่ำสุด'),
  strongestEnemies: group('ฝ่ายศัตรูที่มี HP สูงสุด'),
  randomEnemies: random('ฝ่ายศัตรู'),
  randomBackEnemies: random('ฝ่ายศัตรูแถวหลัง'),
  randomOrFrontEnemies: 'ฮีโร่ฝ่ายศัตรู {n, plural, =0 {แถวหน้าทั้งหมด} =-1 {ทั้งหมด} =6 {ทั้งหมด} other {สุ่ม # คน}}',
};
