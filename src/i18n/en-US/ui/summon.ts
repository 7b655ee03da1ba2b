/*
 * Holds the wording for basic, Premium, Diamond, Seer and themed summons, along with points,
 * exchange and voting. Rules are explained in arrays of separate sentences, while the summon
 * button alone is a template.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * The button uses select, not plural, so it has two fixed outcomes: 1 gives "Summon ×1" and any
 * other value gives "Summon ×10". The 30 points for a Diamond Summon are stated in both
 * diamondSummonTip and themedHelpTips, so the two need to be changed together.
 */
export const summon = {
  button: createTemplate('{1, select, 1 {Summon ×1} other {Summon ×10}}'),
  diamondSummon: 'Diamond Summon',
  diamondSummonTip: 'Summon one 5-star hero and earn 30 points?',
  free: 'Free',
  helpTips: [
    'Basic Summons are free every 8 hours, Premium Summons once a day.',
    'Every summon also earns Summon Shards. Gather enough to call a 5-star hero.',
  ],
  normal: 'Summon',
  point: {
    diamond: 'Diamond Summons',
    premium: 'Premium Summons',
    seer: 'Seer Summons',
    total: 'Points',
  },
  seer: 'Seer',
  seerHelpTips: [
    'Seer Summons call heroes of the faction you choose.',
    'Spend Seer Relics on heroes in the Summon Shop.',
  ],
  skip: 'Skip',
  themed: 'Themed',
  themedClaimTips: 'Once you claim a reward, your points are cleared when the countdown ends.',
  themedHelpTips: [
    'Each Diamond Summon grants a 5-star hero and 30 points.',
    'Each Premium Summon earns 1 point.',
    'Each Seer Summon earns 2 points.',
    'Exchanging a hero costs the same as in the Summon Shop.',
    'Light and Shadow heroes can only be exchanged for one another, and so can those of the other factions.',
  ],
  vote: 'Vote',
  voteHelpTips: [
    'You have one free vote a day.',
    'A vote paid with Diamonds counts as 10.',
    'The hero with the most votes is featured next.',
  ],
  votes: 'Votes',
};
