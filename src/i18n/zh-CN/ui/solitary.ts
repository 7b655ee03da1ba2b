/*
 * Holds Simplified Chinese dungeon texts. By the help text, a record of 40 floors means starting
 * at 25.
 */
import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: '每日通关',
  helpTips: [
    '地牢每日刷新，已获得的道具和商店库存会一并重置。',
    '最高通关层数会被记录，每日从比它低15层处开始。',
  ],
  lineup: '地牢小队',
  lineupTip: '选择最多6个英雄，进行今日挑战',
  shopTip: '点击地牢币可补充随机商品的购买次数。',
  supply: {
    16: '补充商品',
    17: '恢复能量',
    18: '恢复生命',
    19: '毒杀领主',
  },
};
