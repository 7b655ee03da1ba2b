/*
 * Battle pass texts.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

/**
 * The reset conditions are fixed in the text: 29 days left with 800 points qualifies, 30 days does
 * not.
 */
export const battlePass: typeof english.battlePass = {
  dailyQuest: '每日',
  helpTips: [
    '完成任務累積戰令積分，解鎖獎勵。',
    '啟用高級戰令後，每一階都有額外獎勵。',
    '賽季接近尾聲時，符合條件即可重置戰令。',
  ],
  loginToday: '今日登入',
  point: '戰令積分',
  resetTips: [
    '請先領取所有可領取的獎勵。',
    '剩餘時間少於30天，且積分至少800，才可重置。',
    '重置後積分歸零，額外獎勵需重新啟用。',
  ],
  seasonalQuest: '賽季',
  weeklyQuest: '每週',
};
