/*
 * Holds Simplified Chinese lucky wheel texts; the button inserts the number of spins, so 10 reads
 * 抽×10.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

export const wheel: typeof english.wheel = {
  button: createTemplate('抽×{1}'),
  buyLuckySilver: '购买幸运银币',
  helpTips: [
    '消耗幸运银币或钻石即可转动转盘。',
    '高级转盘奖励更好，每次消耗也更高。',
    '每周抽奖次数达标可获得额外奖励。',
  ],
  refreshTitle: '确认刷新',
  skipAnim: '跳过动画',
  weeklySpins: '每周抽奖',
  wheelBasic: '基础',
  wheelPremium: '高级',
};
