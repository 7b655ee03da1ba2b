import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

export const battle: typeof english.battle = {
  artifactTip: 'ไม่ได้ใส่อาร์ติแฟกต์',
  audio: {
    mute: 'ปิดเพลงและเสียงต่อสู้',
    unmute: 'เปิดเพลงและเสียงต่อสู้',
  },
  auto: 'อัตโนมัติ',
  autoStop: 'หยุด',
  back: 'แถวหลัง',
  berserk: {
    attackBonus: createTemplate('โจมตี +{1}'),
    label: 'คลั่ง',
  },
  block: 'บล็อก',
  defeat: 'พ่ายแพ้',
  front: 'แถวหน้า',
  log: {
    apply: 'ใช้',
    buffGain: 'ได้รับ',
    damageUnit: ' ความเสียหาย',
    deals: 'สร้าง',
    energyUnit: ' พลังงาน',
    gain: 'ได้รับ',
    healUnit: ' พลังชีวิต',
    label: 'บันทึกการต่อสู้',
    receive: 'รับ',
    reduce: 'สูญเสีย',
    restore: 'ฟื้นฟู',
    round: createTemplate('รอบ {1}'),
    to: 'ให้',
    use: 'ใช้',
  },
  next: 'ถัดไป',
  rerun: 'ดูอีกครั้ง',
  sceneAnimation: {
    disable: 'ปิดแอนิเมชันฉากต่อสู้',
    enable: 'เปิดแอนิเมชันฉากต่อสู้',
  },
  skip: 'ข้ามไปตอนจบ',
  stat: {
    attack: 'โจมตี',
    damage: 'ความเสียหาย',
    defend: 'ป้องกัน',
    heal: 'การรักษา',
    label: 'สถิติการต่อสู้',
  },
  timeUp: 'ไม่มีรอบถัดไปแล้ว',
  title: 'ต่อสู้',
  victory: 'ชัยชนะ',
};
