import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: '本日の階数',
  helpTips: [
    'ダンジョン、アイテム、ショップの在庫は毎日リセットされます。',
    '最高到達階は記録され、毎日その15階下から始まります。',
  ],
  lineup: '英雄を選択',
  lineupTip: '今日の挑戦に出る英雄を6体まで選んでください。',
  shopTip: '孤独コインをタップすると、ランダムな商品を補充できます。',
  supply: {
    16: '商品補充',
    17: '怒気回復',
    18: 'HP回復',
    19: 'ボスに毒',
  },
};
