import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: '無料更新',
  helpTips: [
    '英雄を懸賞クエストに派遣して、報酬を獲得しましょう。',
    'クエストには星の条件があります。条件に合う英雄なら、より早く達成できます。',
    'クエスト一覧は、毎日決まった回数まで無料で更新できます。',
  ],
  nonMatched: '条件に合う英雄がいません',
  quest: {
    dialog: 'クエスト開始',
    limit: '同時進行の上限',
  },
  speedup: '加速',
};
