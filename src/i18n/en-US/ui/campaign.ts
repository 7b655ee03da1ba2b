/*
 * Holds the campaign screen's wording, mixing plain strings with createTemplate messages that need
 * a number.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * Argument 1 picks the plural branch and is printed in place of #: 1 gives "1 hour", while 2 gives
 * "2 hours".
 */
export const campaign = {
  challenge: 'Challenge',
  clearGain: 'Clear Reward',
  fastReward: {
    desc: createTemplate('Instantly claim {1, plural, one {# hour} other {# hours}} of idle rewards'),
    label: 'Fast Reward',
    remaining: 'Remaining today',
  },
  helpTips: [
    'Campaign stages grant idle rewards over time.',
    'Higher difficulties unlock after clearing the previous one.',
  ],
  idleGain: createTemplate('Rewards every {1, plural, one {# second} other {# seconds}}'),
  progress: 'Progress',
  stageGain: 'Stage Rewards',
  status: {
    inProgress: 'In Progress',
    notStarted: 'Not Started',
  },
};
