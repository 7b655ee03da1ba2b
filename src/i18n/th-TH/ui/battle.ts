/*
 * Holds the Thai text for the battle screen: controls, statistics, results and the combat log. Log
 * lines use named placeholders, so each sentence can order actor, skill and target freely.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * `addBuff` and `decHealth` name no actor, whereas `castBuff` and `damage` need `actor` and
 * `skill` as well. `attackBonus` already contains the plus sign but no percent sign: passing "20%"
 * gives "โจมตี +20%", and a signed value would show two signs.
 */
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
    addBuff: createTemplate('{target} ได้รับ {buff}'),
    castBuff: createTemplate('{actor} ใช้ {skill} ทำให้ {target} ได้รับ {buff}'),
    damage: createTemplate('{actor} ใช้ {skill} กับ {target} สร้างความเสียหาย {value} หน่วย'),
    decHealth: createTemplate('{target} รับความเสียหาย {value} หน่วย'),
    gainEnergy: createTemplate('{target} ได้รับพลังงาน {value} หน่วย'),
    heal: createTemplate('{actor} ใช้ {skill} กับ {target} ฟื้นฟู HP {value} หน่วย'),
    label: 'บันทึกการต่อสู้',
    loseEnergy: createTemplate('{target} เสียพลังงาน {value} หน่วย'),
    round: createTemplate('รอบ {1}'),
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
