/*
 * Holds the Thai text for settings: account, display, sound, language and updates. The account
 * part is the largest, since it covers linking sign-in methods, changing passwords and deleting
 * the account. Display and sound options are short labels, while irreversible account actions come
 * with longer warnings.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * A password can be changed in two ways, by the current one or by an emailed code, and `emailTip`
 * belongs to the second. `unlinkTip` ends in a question, so it needs a confirm choice beside it.
 * Deletion pairs its warning with a checkbox sentence in the first person. `appUpdate.label` and
 * `update.label` read the same but are separate keys.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: 'สร้างบัญชี',
    deleteAccount: 'ลบบัญชี',
    deleteAccountTips: 'บัญชีที่ลบแล้วกู้คืนไม่ได้ หากลงทะเบียนใหม่ต้องสร้างตัวละครใหม่',
    deleteCheckbox: 'ฉันเข้าใจและยืนยันการลบ',
    guestWarning: 'คุณเข้าสู่ระบบแบบผู้เยี่ยมชม บัญชีผู้เยี่ยมชมหายง่ายและกู้คืนไม่ได้ กรุณาสร้างบัญชีหรือผูกอีเมล',
    label: 'บัญชี',
    link: {
      apple: 'ผูกบัญชี Apple',
      changeEmail: 'เปลี่ยนอีเมล',
      email: 'ผูกอีเมล',
      google: 'ผูกบัญชี Google',
      rewardDesc: 'ผูกอีเมล Google หรือ Apple และยืนยันอีเมลเพื่อรับรางวัล',
      rewardEmailVerifyTip: 'ต้องยืนยันอีเมลก่อนรับรางวัล',
      rewardTitle: 'รางวัลผูกบัญชี',
      unlink: 'เลิกผูก',
      unlinkTip: 'หลังเลิกผูก จะใช้วิธีนี้เข้าสู่บัญชีนี้ไม่ได้อีก ดำเนินการต่อ?',
      unverified: 'ยังไม่ยืนยัน',
      verify: 'ยืนยัน',
      verifyTip: 'ระบบจะส่งรหัสยืนยันไปที่อีเมลปัจจุบันของคุณ',
    },
    password: {
      byCurrent: 'เปลี่ยนด้วยรหัสผ่านปัจจุบัน',
      byEmail: 'เปลี่ยนด้วยรหัสทางอีเมล',
      change: 'เปลี่ยน',
      create: 'สร้าง',
      emailTip: 'ระบบจะส่งรหัสยืนยันไปที่อีเมลที่ผูกไว้',
      new: 'รหัสผ่านใหม่',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'ไม่หยุดที่เควสใหม่ขณะเดินอัตโนมัติ',
  },
  animation: {
    battleScene: 'เอฟเฟกต์ฉากต่อสู้',
    page: {
      auto: 'อัตโนมัติ',
      fadeUp: 'เลื่อนขึ้นจาง ๆ',
      label: 'การเปลี่ยนหน้า',
      off: 'ปิด',
      slideSideways: 'เลื่อนด้านข้าง',
    },
    ui: 'แอนิเมชันหน้าจอ',
  },
  appUpdate: {
    label: 'อัปเดต',
  },
  audio: {
    bgmBattle: 'เพลงต่อสู้',
    bgmGame: 'เพลงเกม',
    effectBattle: 'เสียงต่อสู้',
    effectGame: 'เสียงเกม',
    label: 'ตั้งค่าเสียง',
  },
  avatar: {
    dialog: 'เลือกอวาตาร์',
    empty: 'ไม่มีอวาตาร์',
  },
  copied: 'คัดลอกแล้ว',
  darkMode: 'โหมดมืด',
  homeBrightness: 'ความสว่างหน้าหลัก',
  player: {
    label: 'ผู้เล่น',
  },
  system: {
    label: 'ระบบ',
    language: 'ภาษา',
    reloadApp: 'เริ่มแอปใหม่',
    resetToDefault: 'คืนค่าเริ่มต้น',
    sections: {
      game: 'ตั้งค่าเกม',
      interface: 'ตั้งค่าหน้าจอ',
      theme: 'ปรับแต่งธีม',
    },
  },
  uiScale: 'ขนาดหน้าจอ',
  update: {
    label: 'อัปเดต',
  },
  vip: {
    label: 'VIP',
    title: 'เลเวล VIP ของฉัน',
  },
};
