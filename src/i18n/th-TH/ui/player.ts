/*
 * Holds the Thai text for player profiles: avatar, naming, crystals, the contact menu and online
 * status. Name length limits are filled in by the caller.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * `name.invalid` allows one space, in the middle only, so it must agree with the name check.
 * Crystal conversion runs one way, and its tip warns that diamonds can't be turned back.
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'อวาตาร์',
    description: 'แตะอวาตาร์เพื่อเปลี่ยน',
  },
  crystal: {
    convert: 'แปลงเป็นเพชร',
    convertTips: 'เพชรแปลงกลับเป็นคริสตัลไม่ได้',
  },
  deleted: '[ลบแล้ว]',
  identifier: 'ID',
  leaderboardTips: 'อันดับแสดงเฉพาะผู้เล่นที่เล่นใน 3 วันล่าสุด',
  lineup: {
    tips: 'แตะฮีโร่เพื่อดูรายละเอียด',
  },
  me: 'ฉัน',
  menu: {
    add: 'เพิ่มเพื่อน',
    block: 'บล็อก',
    chat: 'แชท',
    mail: 'จดหมาย',
    report: 'รายงาน',
    view: 'ดู',
  },
  name: {
    change: 'เปลี่ยนชื่อ',
    create: {
      cardTitle: 'สร้างตัวละคร',
      submit: 'สร้าง',
    },
    invalid: 'ห้ามใช้อักขระพิเศษ เว้นวรรคตรงกลางได้หนึ่งครั้ง',
    label: 'ชื่อตัวละคร',
    maxWidth: createTemplate('ชื่อตัวละครต้องไม่เกิน {1} ตัวอักษร'),
    minWidth: createTemplate('ชื่อตัวละครต้องมีอย่างน้อย {1} ตัวอักษร'),
    random: 'สุ่ม',
  },
  status: {
    offline: 'ออฟไลน์',
    online: 'ออนไลน์',
  },
};
