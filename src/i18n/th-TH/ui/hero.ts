/*
 * Holds the Thai text for the hero screens: fusing, converting, replacing, gems, rarity, skills
 * and stars. The groups describe separate operations with different star requirements written into
 * the text, such as 4 to 5 stars for fusing and 6 or more for converting.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

/**
 * In `generic`, faction 100 and star -1 each produce no text. So stars 5 with faction 3 give
 * "ฮีโร่[enum:factionType.3.name] 5 ดาว", while -1 with 100 leaves just "ฮีโร่". Rarity has two
 * label sets: 6000 is "เอพิก" but `txt_6000` is "หายากมาก". `upgradeTips` quotes the `lock` label,
 * so both must change together.
 */
export const hero: typeof english.hero = {
  capacitySubject: 'ความจุฮีโร่',
  codex: {
    empty: 'ไม่พบฮีโร่ที่ตรงกัน',
    label: 'สมุดภาพ',
  },
  convert: {
    desc: 'แปลงฮีโร่ 6 ดาวขึ้นไปเป็นฮีโร่ที่กำหนด',
    label: 'แปลง',
  },
  disassemble: {
    confirm: 'ยืนยันแยกฮีโร่ 4 ดาวขึ้นไป',
    label: 'แยก',
  },
  faction: {
    counter: 'ค่ายชนะทาง',
  },
  fuse: {
    desc: 'หลอมรวมฮีโร่ 4 ดาวเป็น 5 ดาว และ 5 ดาวเป็น 6 ดาว',
    label: 'หลอมรวม',
    refundLabel: 'ทรัพยากรที่จะได้คืน',
  },
  gem: {
    convert: 'แปลง',
    convertTips: 'สุ่มประเภทคุณสมบัติ คุณสมบัติปัจจุบันจะถูกแทนที่เมื่อยืนยันเท่านั้น ยกเลิกแล้วไม่คืนวัสดุ',
    lock: 'ล็อกคุณสมบัติ',
    refine: 'ขัดเกลา',
    refineLimit: 'ถึงขีดจำกัดขัดเกลาแล้ว',
    refineTips: 'เสริมคุณสมบัติอัญมณี ไม่เปลี่ยนประเภทคุณสมบัติ',
    replace: 'แทนที่',
    upgradeLimit: 'ถึงขีดจำกัดอัปเกรดแล้ว',
    upgradeTips: "เสริมคุณสมบัติอัญมณี เลือก 'ล็อกคุณสมบัติ' เพื่อคงประเภทคุณสมบัติเดิม",
  },
  hero: {
    empty: 'ไม่มีฮีโร่',
    generic: createTemplate(
      'ฮีโร่{2, plural, =100 {} other {[enum:factionType.{2}.name]}}{1, plural, =-1 {} other { {1} ดาว}}',
    ),
    label: 'ฮีโร่',
  },
  level: {
    upgrade: createTemplate('เลเวล +{1}'),
    upTitle: 'เพิ่มเลเวล',
  },
  material: {
    factions: 'ค่ายที่ใช้ได้',
  },
  materialTips: ['ฮีโร่ที่แยกจะคืนอุปกรณ์ที่สวม รวมทั้งวัสดุที่ใช้เพิ่มเลเวล ขึ้นดาว เสริมและขัดเกลาอัญมณี'],
  next: 'ฮีโร่ถัดไป',
  previous: 'ฮีโร่ก่อนหน้า',
  rarity: {
    2000: 'ทั่วไป',
    4000: 'หายาก',
    6000: 'เอพิก',
    8000: 'ตำนาน',
    10000: 'เทพปกรณัม',
    12000: 'นิรันดร์',
    label: 'ความหายาก',
    tip: 'ยิ่งหายาก ยิ่งใช้เศษวิญญาณหมอดูมากขึ้นในการแลกฮีโร่ที่ร้านอัญเชิญ',
    txt_2000: 'ทั่วไป',
    txt_4000: 'หายาก',
    txt_6000: 'หายากมาก',
    txt_8000: 'หายากสุดยอด',
    txt_10000: 'หายากสูงสุด',
    txt_12000: 'นิรันดร์',
  },
  replace: {
    desc: 'แทนที่ฮีโร่ 4 และ 5 ดาวแบบสุ่ม',
    empty: 'ไม่มีฮีโร่ให้แทนที่',
    label: 'แทนที่',
  },
  revert: {
    desc: 'คืนฮีโร่สู่สภาพเดิม',
    label: 'คืนค่า',
  },
  select: {
    label: 'เลือก',
    unlockTip: 'ยืนยันปลดล็อกฮีโร่?',
  },
  shard: 'เศษ',
  skill: {
    label: 'สกิล',
    level: createTemplate('ปลดล็อกที่เลเวล {1}'),
    levels: 'ดูตัวอย่างอัปสกิล',
  },
  star: {
    label: 'ดาว',
    level: createTemplate('{1} ดาว'),
    preview: 'ดูตัวอย่างขึ้นดาว',
  },
  tier: {
    ascend: 'ขึ้นดาว',
  },
};
