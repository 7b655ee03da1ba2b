/**
 * Words Treasure Lord hunts and splits rewards by cause: attacking, killing and discovering.
 * Summoning with [item:10017] is described as costing no hunt attempts in both helpTips and
 * summonBossTip, so the two should stay in step.
 */
export const treasure = {
  attackGain: 'Attack Reward',
  bossGain: 'Boss Reward',
  empty: 'No Treasure Lord available',
  helpTips: [
    'You can see Treasure Lords discovered by friends and guild members',
    'Attacking Treasure Lords earns points; weekly rewards are distributed based on point rankings',
    'Use [item:10017] to summon a Treasure Lord instantly, without spending hunt attempts',
  ],
  hunt: 'Hunt',
  killGain: 'Kill Reward',
  ownerGain: 'Discovery Reward',
  ownerGainTip: 'When the boss is defeated, rewards are sent via mail to the discoverer',
  regenTime: 'Attempt Recovery',
  skipBattle: 'Skip Battle',
  summon: 'Summon',
  summonBossTip: 'Spending [item:10017] summons a Treasure Lord directly without using hunt attempts',
};
