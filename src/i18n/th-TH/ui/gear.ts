/*
 * Holds the Thai text for equipping, forging, identifying, binding and selling gear.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * Identification text always starts its range at one, so {1} is only the upper bound: 4 reads as
 * "1–4". In the sigil line, {1} is the minimum tier and {2} the sigil count. `loot` is the message
 * for finding nothing, not a label for loot.
 */
export const gear: typeof english.gear = {
  bound: 'ผูกมัด',
  capacitySubject: 'กระเป๋าอุปกรณ์',
  equip: 'สวมใส่',
  equipAll: 'สวมใส่ทั้งหมด',
  forge: 'หลอม',
  forgeTitle: 'หลอมอุปกรณ์',
  identifiedViewAttrsDesc: createTemplate('เมื่อได้รับ อุปกรณ์ที่ระบุคุณสมบัติจะสุ่มได้ 1–{1} คุณสมบัติ'),
  identifiedViewDesc: createTemplate('เมื่อได้รับ อุปกรณ์ที่ระบุคุณสมบัติจะสุ่มได้ 1–{1} คุณสมบัติคุณภาพสุ่ม'),
  identify: 'ระบุ',
  identifyPreviewDesc: createTemplate('สุ่มสร้างคุณสมบัติ 1 ถึง {1} รายการ โดยมีคุณภาพแบบสุ่ม'),
  identifySigil: {
    label: 'คุณภาพขั้นต่ำ',
    none: 'สุ่ม',
    tier: createTemplate('ขั้นต่ำ {1} ({2} ตรา)'),
  },
  identifyTips: 'อุปกรณ์ที่ยังไม่ระบุใช้กับฮีโร่ หลังระบุแล้วใช้กับตัวละครของคุณ',
  select: 'เลือก',
  sell: {
    confirm: 'ยืนยันขายอุปกรณ์ระดับเอพิกขึ้นไป',
  },
  sellBatch: 'ขายหลายชิ้น',
  unbind: 'ปลดผูกมัด',
  unbindTip: 'หลังปลดผูกมัด ลงขายอุปกรณ์ใน [feat:auction] ได้',
  unbound: 'ไม่ผูกมัด',
  unequip: 'ถอด',
  unequipAll: 'ถอดทั้งหมด',
  loot: 'ไม่พบอะไร',
};
