/*
 * Supplies the Thai texts for hunting, summoning and defeating treasure lords, and for the rewards
 * that follow.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

/**
 * The tag [item:10017] names the summoning item by id instead of by a Thai word. It occurs in the
 * last help tip and in summonBossTip, so a different item has to be entered in both.
 */
export const treasure: typeof english.treasure = {
  attackGain: 'รางวัลโจมตี',
  bossGain: 'รางวัลบอส',
  empty: 'ไม่มีลอร์ดสมบัติ',
  helpTips: [
    'คุณเห็นลอร์ดสมบัติที่เพื่อนและสมาชิกกิลด์ค้นพบ',
    'โจมตีลอร์ดสมบัติเพื่อรับคะแนน รางวัลรายสัปดาห์แจกตามอันดับคะแนน',
    'ใช้ [item:10017] เพื่ออัญเชิญลอร์ดสมบัติทันทีโดยไม่เสียสิทธิ์ล่า',
  ],
  hunt: 'ล่า',
  killGain: 'รางวัลสังหาร',
  ownerGain: 'รางวัลค้นพบ',
  ownerGainTip: 'เมื่อบอสถูกปราบ รางวัลจะส่งทางจดหมายให้ผู้ค้นพบ',
  regenTime: 'คืนสิทธิ์',
  skipBattle: 'ข้ามการต่อสู้',
  summon: 'อัญเชิญ',
  summonBossTip: 'ใช้ [item:10017] อัญเชิญลอร์ดสมบัติได้โดยตรงโดยไม่เสียสิทธิ์ล่า',
};
