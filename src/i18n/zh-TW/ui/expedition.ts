/*
 * Expedition texts; supply labels are looked up by numeric key, not position.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: ['選擇難度，逐一通關遠征節點，贏得獎勵。', '補給品可恢復英雄的能量或生命，也能復活倒下的英雄。'],
  skipBattle: '跳過戰鬥',
  supply: {
    6: '恢復能量',
    7: '恢復生命',
    8: '復活英雄',
  },
};
