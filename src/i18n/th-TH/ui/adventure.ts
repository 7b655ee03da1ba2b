/*
 * Holds the Thai text for adventure mode: quests, automatic walking, the position-saving box, the
 * wiki and the world map. Fixed wording is stored as strings, while text with values goes through
 * `createTemplate`. The English type forces the same keys here.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * `accept` and `claim` share the word "รับ" but remain separate keys for separate actions.
 * `recordSummary` does no adding: 2, 5, 3 and 2 give "บันทึก 2/5 (พื้นฐาน3 + VIP2)", so the caller
 * must pass a total that agrees with its two parts.
 */
export const adventure: typeof english.adventure = {
  accept: 'รับ',
  autoWalkStoppedForAcceptableQuest: 'มีเควสใหม่ หยุดเดินอัตโนมัติแล้ว เปลี่ยนได้ในตั้งค่า',
  claim: 'รับ',
  claimedTips: createTemplate('เควสสำเร็จ: {name}'),
  dawnBox: {
    available: 'บันทึกตำแหน่ง',
    desc: 'กล่องรุ่งอรุณบันทึกตำแหน่งบนแผนที่ได้ แตะตำแหน่งที่บันทึกเพื่อเทเลพอร์ตกลับอย่างรวดเร็ว',
    label: 'กล่องรุ่งอรุณ',
    pin: 'ปักหมุด',
    recordSummary: createTemplate('บันทึก {1}/{2} (พื้นฐาน{3} + VIP{4})'),
  },
  focus: 'แสดงตำแหน่งของฉัน',
  givenBy: 'ผู้ให้เควส',
  goals: 'เป้าหมายเควส',
  guide: 'คู่มือเควส',
  helpTips: [
    'รับเควสจาก NPC แล้วทำเป้าหมายบนแผนที่ให้สำเร็จ',
    'ใช้กล่องรุ่งอรุณบันทึกตำแหน่งและเทเลพอร์ตกลับอย่างรวดเร็ว',
    'แผนที่โลกแสดงว่าแต่ละแดนเชื่อมกันอย่างไร ต้องไปถึงแดนนั้นก่อนจึงสำรวจได้',
  ],
  nextStep: 'ถัดไป',
  npc: 'NPC',
  players: 'ผู้เล่นอื่น',
  prevStep: 'ก่อนหน้า',
  quest: 'เควส',
  questsEmpty: 'ไม่มีเควสที่กำลังทำ',
  removeConfirm: 'แน่ใจหรือไม่ว่าต้องการละทิ้งเควสนี้?',
  returnTo: 'ส่งเควสกับ',
  rewards: 'รางวัล',
  stopAutoWalk: 'หยุด',
  unlockHint: createTemplate('โหมดผจญภัยเปิดที่ Lv. {1}'),
  wiki: {
    empty: 'ไม่พบรายการที่ตรงกัน',
    label: 'ช่วยเหลือ',
    transfer: 'เทเลพอร์ต',
    travel: 'ไป',
  },
  worldMap: {
    desc: 'แสดงการเชื่อมต่อของแดนใหญ่ เดินทางภายในแดนเพื่อเคลื่อนที่',
    label: 'แผนที่โลก',
    regionNotVisited: 'คุณยังไปไม่ถึงแดนนี้ จึงดูแผนที่ละเอียดไม่ได้',
  },
};
