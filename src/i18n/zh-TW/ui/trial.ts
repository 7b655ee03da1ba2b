import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: '快速領取',
  claimHint: '跳過戰鬥領取1次獎勵，消耗1次挑戰次數。',
  matchHint: '勝利獲得雙倍獎勵，失敗不消耗次數。挑戰配對戰力相近的陣型。',
  skipBattle: '跳過戰鬥',
  trialExp: '經驗試煉',
  trialGold: '金幣試煉',
  trialHero: '英雄試煉',
};
