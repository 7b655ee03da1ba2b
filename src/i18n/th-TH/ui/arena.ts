/*
 * Holds the Thai text for the arena screens, with separate help lists for the solo mode and for
 * the hub that offers both modes.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * `soloName` is the same phrase the hub tips use for solo play, so change them together.
 */
export const arena: typeof english.arena = {
  attack: 'โจมตี',
  buyTickets: 'ซื้อตั๋ว',
  dailyRewards: 'รายวัน',
  defend: 'ป้องกัน',
  freeTimes: 'ฟรี',
  helpTips: [
    'ตั้งทีมป้องกันก่อนเข้าร่วมฤดูกาล',
    'ชนะการโจมตีเพื่อรับคะแนนและรางวัล อันดับรายวันและฤดูกาลให้รางวัลเพิ่ม',
    'ท้าทายฟรีได้จำกัดต่อวัน ซื้อเพิ่มได้ด้วยเพชร',
  ],
  hubHelpTips: [
    'เลือกอารีน่าอิสระเพื่อสู้เดี่ยว หรือทีมอารีน่าเพื่อสู้เป็นทีมสามคน',
    'ทั้งสองโหมดใช้รอบฤดูกาล ตั๋วท้าทาย และร้านอารีน่าร่วมกัน',
  ],
  replays: 'รีเพลย์',
  resultTitle: 'ผลการต่อสู้',
  score: 'คะแนน',
  seasonRewards: 'ฤดูกาล',
  skipBattle: 'ข้ามการต่อสู้',
  soloName: 'อารีน่าอิสระ',
};
