/*
 * Russian texts for the trials, including the rules for skipping a fight and for keeping the
 * attempt after a defeat.
 */
import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: 'Забрать сразу',
  claimHint: 'Пропустить бой и забрать одну награду. Расходует 1 попытку.',
  matchHint:
    'За победу даётся двойная награда, поражение не тратит попытку. Соперники близки вам по боевой силе.',
  skipBattle: 'Пропуск боя',
  trialExp: 'Испытание опыта',
  trialGold: 'Испытание золота',
  trialHero: 'Испытание героев',
};
