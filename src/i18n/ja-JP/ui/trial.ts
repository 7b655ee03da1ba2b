import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: '即時受取',
  claimHint: '戦闘をスキップして報酬を1回分受け取ります。挑戦回数を1回消費します。',
  matchHint: '勝つと報酬が2倍になり、負けても回数は減りません。戦力の近い相手と戦います。',
  skipBattle: '戦闘スキップ',
  trialExp: '経験値の試練',
  trialGold: 'コインの試練',
  trialHero: '英雄の試練',
};
