/**
 * Supplies the wording for bounty quests, with helpTips kept as an array of separate sentences and
 * the start and limit texts nested under quest.
 */
export const bounty = {
  freeRefresh: 'Free Refresh',
  helpTips: [
    'Dispatch heroes on bounty quests to earn rewards.',
    'Quests have star requirements; matched heroes complete them faster.',
    'Refresh the quest list for free a limited number of times each day.',
  ],
  nonMatched: 'No matching heroes',
  quest: {
    dialog: 'Start Quest',
    limit: 'Active Quest Limit',
  },
  speedup: 'Speed Up',
};
