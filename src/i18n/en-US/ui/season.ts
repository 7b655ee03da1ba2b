/**
 * Labels a season's duration and its ranking rewards.
 */
export const season = {
  rankRewards: 'Ranking Rewards',
  seasonTime: 'Season Time',
};
