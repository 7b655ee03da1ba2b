import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: ['每通關一層都有獎勵，每五層還有寶藏。', '每30分鐘恢復1次挑戰次數。'],
  regenTime: '次數恢復',
  replays: '回放',
  replaysEmpty: '這一層還沒有回放',
  watch: '觀看',
  times: '挑戰次數',
};
