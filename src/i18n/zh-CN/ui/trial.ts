/*
 * Holds Simplified Chinese trial texts, including what winning, losing and skipping cost.
 */
import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: '快速领取',
  claimHint: '跳过战斗领取1次奖励，消耗1次挑战次数。',
  matchHint: '胜利获得双倍奖励，失败不消耗次数。挑战配对战力相近的阵型。',
  skipBattle: '跳过战斗',
  trialExp: '经验试炼',
  trialGold: '金币试炼',
  trialHero: '英雄试炼',
};
