import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    '難易度を選び、遠征ステージを突破して報酬を獲得しましょう。',
    '補給品で英雄の怒気やHPを回復したり、倒れた英雄を復活させたりできます。',
  ],
  skipBattle: '戦闘スキップ',
  supply: {
    6: '怒気回復',
    7: 'HP回復',
    8: '英雄復活',
  },
};
