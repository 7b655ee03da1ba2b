/*
 * Holds the Simplified Chinese expedition texts in the shape of the English table, with supplies
 * keyed by number.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    '选择难度后逐个通关远征节点，即可获得奖励。',
    '使用补给可恢复英雄的能量或生命，也可复活阵亡的英雄。',
  ],
  skipBattle: '跳过战斗',
  supply: {
    6: '恢复能量',
    7: '恢复生命',
    8: '复活英雄',
  },
};
