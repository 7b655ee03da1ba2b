/*
 * Supplies the Thai texts for the world boss: the fight, its rewards, the record of recent bosses
 * and the AFK bonus for beating one.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * Placeholder numbers follow the arguments, not their place in the sentence. In idleBonusDesc {2}
 * comes first: with 20%, gold and 2 hours as arguments it reads "gold AFK +20% for 2 hours". No
 * percent sign is in the pattern, so it must come with the argument. The limit of 10 records is
 * written in both helpTips and historyHint.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'รางวัลการต่อสู้',
  challenge: 'ท้าทาย',
  challengeTimes: 'จำนวนท้าทาย',
  damages: 'อันดับความเสียหาย',
  detailHint: 'แตะเพื่อดูรายละเอียด',
  helpTips: [
    'บอสโลกปรากฏตามเวลา ท้าทายก่อนมันจะหนี',
    'เก็บเฉพาะ 10 รายการล่าสุด รับรางวัลให้ทัน',
    'ปราบบอสโลกได้โบนัส AFK แคมเปญในเวลาจำกัด',
  ],
  history: 'รายการล่าสุด',
  historyEmpty: 'ไม่มีรายการล่าสุด',
  historyHint: 'เก็บเฉพาะ 10 รายการบอสโลกล่าสุด รับรางวัลให้ทัน',
  idleBonus: 'พรผู้พิชิต',
  idleBonusActive: createTemplate('+{1} {2} AFK'),
  idleBonusClaimHint: 'คิดตามสถานะพรตอนที่คุณรับรางวัล AFK บอสที่หนีไปไม่ให้พรนี้',
  idleBonusDesc: createTemplate('เอาชนะบอสโลกนี้แล้วได้ {2} AFK ของแคมเปญ +{1} เป็นเวลา {3}'),
  killGain: 'รางวัลสังหาร',
  killNotice: createTemplate('บอสโลกถูก {1} กำจัดแล้ว'),
  myDamage: 'ความเสียหายของฉัน',
  notParticipated: 'ไม่ได้เข้าร่วม',
  outcomeEscaped: 'หนีไปแล้ว',
  outcomeKilled: 'ปราบแล้ว',
  rankGainPct: createTemplate('รางวัล {1}'),
  skipBattle: 'ข้ามการต่อสู้',
};
