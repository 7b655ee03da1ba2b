/*
 * Holds the Thai text for events: sign-in days, passes, spending goals, invitations and timed
 * exchanges. Nearly everything is fixed wording; only the day number and the invite-code limits
 * are templates. Figures inside the fixed tips have to be kept in step with the event rules by
 * hand.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * The leveling tip fixes a 30% bonus and a gap of more than 10 levels, and the monthly pass fixes
 * 30 days. `referee` is the invited player and `referrer` the one who invites, so their tips
 * aren't interchangeable. `dropTip` contains a [feat:campaign] tag that must survive rewording.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'รับรางวัลทั้งหมดเพื่อรับรางวัลสุดท้าย',
  },
  checkIn: {
    day: 'วันนี้วันที่',
  },
  go: 'ไป',
  levelingFund: {
    expBonusTip:
      'หลังเปิดใช้ EXP ผู้เล่นจะเพิ่ม 30% ขณะที่เลเวลของคุณต่ำกว่าเลเวลสูงสุดในอันดับแคมเปญและพลังรบเกิน 10 เลเวล เลเวลสูงสุดอัปเดตเป็นระยะ',
    totalBasic: 'รางวัลพื้นฐานทั้งหมด',
    totalExtra: 'รางวัลเพิ่มทั้งหมด',
    totalRewards: 'รางวัลทั้งหมด',
  },
  monthlyPass: {
    dailyGain: 'รางวัลรายวัน',
    gain: 'รางวัลทันที',
    helpTip: 'ซื้อแต่ละครั้งรับรางวัลต่อได้อีก 30 วัน',
    remainingDays: 'วันที่เหลือ',
  },
  payDays: {
    days: 'วัน',
  },
  paySum: {
    amount: 'ยอดใช้จ่ายรวม',
  },
  remaining: 'คงเหลือ',
  sevenDayQuest: {
    nthDay: createTemplate('วันที่ {1}'),
  },
  social: {
    discord: 'Discord Reward',
    discordTip: 'Join our Discord server and claim your reward!',
    inviteCode: {
      invalid: 'รูปแบบรหัสเชิญไม่ถูกต้อง',
      max: createTemplate('รหัสเชิญต้องไม่เกิน {1} ตัวอักษร'),
      min: createTemplate('รหัสเชิญต้องมีอย่างน้อย {1} ตัวอักษร'),
      placeholder: 'กรอกรหัสเชิญ',
    },
    link: 'ผูก',
    linked: 'ผูกแล้ว',
    linkTip:
      'กรอกรหัสเชิญและผูกบัญชีเพื่อรับรางวัลเลเวล (ต้องเข้าสู่ระบบด้วย Apple หรือ Google แต่ละบัญชี Apple หรือ Google เข้าร่วมได้ครั้งเดียว)',
    referralEmpty: 'ยังไม่มีเพื่อนที่เชิญ',
    referralList: 'เพื่อนที่แนะนำ',
    rewardsRefereeTip: 'เพิ่มเลเวลเพื่อปลดล็อกรางวัลแต่ละขั้น',
    rewardsReferrerTip1:
      'แชร์ ID ด้านล่างให้เพื่อนมาผูกบัญชี เชิญได้หลายคน (ต้องเข้าสู่ระบบด้วย Apple หรือ Google แต่ละบัญชี Apple หรือ Google เข้าร่วมได้ครั้งเดียว)',
    rewardsReferrerTip2: 'เมื่อเพื่อนแต่ละคนเลเวลอัป คุณรับหีบรางวัลของขั้นนั้นได้',
    type: {
      referee: 'รางวัลผู้ถูกเชิญ',
      referrer: 'รางวัลแนะนำเพื่อน',
    },
  },
  timedExchange: {
    dialog: 'แลกเปลี่ยนจำกัดเวลา',
    dropTip: 'รางวัลออฟไลน์ [feat:campaign] อาจมีไอเทมแลกเปลี่ยน',
    inactive: 'กิจกรรมแลกเปลี่ยนนี้ยังไม่เปิด',
    tips: 'เก็บไอเทมไว้แลกในกิจกรรมรอบถัดไปได้',
  },
};
