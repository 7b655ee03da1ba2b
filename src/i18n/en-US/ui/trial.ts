/**
 * Words the trials and contrasts two routes: a quick claim uses one attempt for one reward, while
 * a win doubles it.
 */
export const trial = {
  claimDirect: 'Quick Claim',
  claimHint: 'Skip battle and claim one reward. Uses 1 attempt.',
  matchHint:
    'Win for double rewards; failures do not consume attempts. Challenges match lineups with similar Combat Power.',
  skipBattle: 'Skip Battle',
  trialExp: 'EXP Trial',
  trialGold: 'Gold Trial',
  trialHero: 'Hero Trial',
};
