import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: '每日通關',
  helpTips: ['地牢、獲得的道具與商店庫存每天都會重置。', '最高通關層數會保留，每天從比它低15層的地方開始。'],
  lineup: '地牢小隊',
  lineupTip: '選擇最多6個英雄，進行今日挑戰',
  shopTip: '點擊地牢幣可補充隨機商品的購買次數。',
  supply: {
    16: '補充商品',
    17: '恢復能量',
    18: '恢復生命',
    19: '毒殺領主',
  },
};
