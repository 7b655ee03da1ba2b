/*
 * Holds the Thai text for activating, resetting and promoting artifacts.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * Artifact tiers are called "ขั้น", not the "ระดับ" of the shared tier formatter. The reset tip
 * promises all materials back except gold.
 */
export const artifact: typeof english.artifact = {
  activate: 'เปิดใช้',
  helpTips: ['ค่าสถานะอาร์ติแฟกต์มีผลกับฮีโร่ทุกคนในทีม', 'ทำเควสอาร์ติแฟกต์เพื่อปลดล็อก เพิ่มเลเวลและเลื่อนขั้นเพื่อแข็งแกร่งขึ้น'],
  questList: 'เควสอาร์ติแฟกต์',
  resetTips: 'รีเซ็ตจะคืนวัสดุทั้งหมดยกเว้นทอง',
  select: 'เลือก',
  tier: {
    attr: createTemplate('คุณสมบัติขั้น{1}'),
    label: 'ขั้น',
    tips: 'ต้องถึงเลเวลที่กำหนดจึงเลื่อนขั้นได้',
    upgrade: 'เลื่อนขั้น',
  },
};
