/*
 * Chinese bounty texts covering free refreshes, hero matching and the limit on running quests.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: '免费刷新',
  helpTips: [
    '派遣英雄小队执行悬赏任务，赢取奖励。',
    '任务对英雄星级有要求，匹配的英雄完成得更快。',
    '每日可免费刷新任务列表，次数有限。',
  ],
  nonMatched: '没有匹配的英雄',
  quest: {
    dialog: '开始任务',
    limit: '进行中任务上限',
  },
  speedup: '加速',
};
