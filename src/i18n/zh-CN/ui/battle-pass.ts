/*
 * Chinese battle pass texts. The reset conditions of 30 days and 800 points are fixed wording, not
 * values passed in.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

export const battlePass: typeof english.battlePass = {
  dailyQuest: '每日',
  helpTips: [
    '完成任务获得战令积分，解锁奖励。',
    '激活高级战令后，每一档都有额外奖励。',
    '赛季临近结束时，满足条件即可重置战令。',
  ],
  loginToday: '今日登录',
  point: '战令积分',
  resetTips: [
    '请先领取所有可领取的奖励。',
    '剩余时间不足30天，且积分达到800后才能重置。',
    '重置后积分将清零，额外奖励需要重新激活。',
  ],
  seasonalQuest: '赛季',
  weeklyQuest: '每周',
};
