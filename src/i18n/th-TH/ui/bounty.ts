/*
 * Holds the Thai text for sending heroes on bounty quests.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

/**
 * The tips mention a limited number of free refreshes without giving it.
 */
export const bounty: typeof english.bounty = {
  freeRefresh: 'รีเฟรชฟรี',
  helpTips: [
    'ส่งฮีโร่ไปทำเควสค่าหัวเพื่อรับรางวัล',
    'เควสต้องใช้ดาวตามกำหนด ฮีโร่ที่ตรงเงื่อนไขทำสำเร็จเร็วขึ้น',
    'รีเฟรชรายการเควสฟรีได้จำกัดต่อวัน',
  ],
  nonMatched: 'ไม่มีฮีโร่ที่ตรงกัน',
  quest: {
    dialog: 'เริ่มเควส',
    limit: 'จำนวนเควสที่ทำได้',
  },
  speedup: 'เร่งเวลา',
};
