/*
 * Holds the Thai text for campaign stages and their time-based rewards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * Both plural branches of `idleGain` are identical because Thai nouns don't change with number; 5
 * gives "รางวัลทุก 5 วินาที".
 */
export const campaign: typeof english.campaign = {
  challenge: 'ท้าทาย',
  clearGain: 'รางวัลผ่านด่าน',
  fastReward: {
    desc: createTemplate('รับรางวัล AFK {1} ชั่วโมงทันที'),
    label: 'รางวัลด่วน',
    remaining: 'เหลือวันนี้',
  },
  helpTips: ['ด่านแคมเปญให้รางวัล AFK ตามเวลา', 'ผ่านระดับก่อนหน้าเพื่อปลดล็อกระดับที่ยากขึ้น'],
  idleGain: createTemplate('รางวัลทุก {1, plural, one {# วินาที} other {# วินาที}}'),
  progress: 'ความคืบหน้า',
  stageGain: 'รางวัลด่าน',
  status: {
    inProgress: 'กำลังทำ',
    notStarted: 'ยังไม่เริ่ม',
  },
};
