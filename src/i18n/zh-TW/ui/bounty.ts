/*
 * Bounty texts; matching heroes shorten a quest, and free list refreshes are limited daily.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: '免費重新整理',
  helpTips: [
    '派遣英雄隊伍執行懸賞任務，賺取獎勵。',
    '任務有星級要求，匹配的英雄能更快完成。',
    '每天可免費重新整理任務列表，次數有限。',
  ],
  nonMatched: '沒有配對的英雄',
  quest: {
    dialog: '開始任務',
    limit: '進行中任務上限',
  },
  speedup: '加速',
};
