/*
 * Texts for campaign stages and their idle rewards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * Both plural branches of idleGain are identical because Chinese nouns do not inflect; 5 gives
 * 每5秒獲得獎勵.
 */
export const campaign: typeof english.campaign = {
  challenge: '挑戰',
  clearGain: '通關獎勵',
  fastReward: {
    desc: createTemplate('立即領取{1}小時掛機收益'),
    label: '快速獎勵',
    remaining: '今日剩餘次數',
  },
  helpTips: ['戰役關卡會隨時間累積掛機獎勵。', '通關當前難度後，即可解鎖下一個難度。'],
  idleGain: createTemplate('每{1, plural, one {#秒} other {#秒}}獲得獎勵'),
  progress: '進度',
  stageGain: '關卡獎勵',
  status: {
    inProgress: '進行中',
    notStarted: '未開始',
  },
};
