/*
 * Groups event wording by kind of event, from check-in and passes to invite linking and timed
 * exchange. Fixed strings cover the labels and tips, while createTemplate handles the day number
 * and the invite code's length bounds, which are known only when the text is shown.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * Figures in the tips are literal text, such as the 30% EXP increase, the gap of more than 10
 * levels and the 30 days added per purchase, so a change to such a rule needs an edit here too.
 * nthDay prints its argument unchanged: 3 reads "Day 3", and a zero-based index would read "Day
 * 0". Under social, referee means the invited player and referrer the one who invites.
 */
export const event = {
  beginnerSummon: {
    gainTips: 'Claim all rewards to obtain the final reward',
  },
  checkIn: {
    day: 'Current Day',
  },
  go: 'Go',
  levelingFund: {
    expBonusTip:
      'After activating, player EXP gained increases by 30% while your level is more than 10 below the highest level on the Campaign and Combat Power leaderboards. The highest level is refreshed periodically.',
    totalBasic: 'Total Basic Rewards',
    totalExtra: 'Total Extra Rewards',
    totalRewards: 'Total Rewards',
  },
  monthlyPass: {
    dailyGain: 'Daily Rewards',
    gain: 'Instant Reward',
    helpTip: 'Each purchase extends reward access by 30 days.',
    remainingDays: 'Remaining Days',
  },
  payDays: {
    days: 'Days',
  },
  paySum: {
    amount: 'Total Spent',
  },
  remaining: 'Remaining',
  sevenDayQuest: {
    nthDay: createTemplate('Day {1}'),
  },
  social: {
    discord: 'Discord Reward',
    discordTip: 'Join our Discord server and claim your reward!',
    inviteCode: {
      invalid: 'Invalid invite code format',
      max: createTemplate('Invite code cannot exceed {1} characters'),
      min: createTemplate('Invite code must be at least {1} characters'),
      placeholder: 'Enter invite code',
    },
    link: 'Link',
    linked: 'Linked',
    linkTip:
      'Enter an invite code and link to claim level rewards (Apple or Google sign-in required; each Apple or Google account can only join once).',
    referralEmpty: 'No invited friends yet',
    referralList: 'Referral List',
    rewardsRefereeTip: 'Level up to unlock rewards at each tier',
    rewardsReferrerTip1:
      'Share the ID below with friends to link. You can invite multiple friends (they must use Apple or Google sign-in; each Apple or Google account can only join once).',
    rewardsReferrerTip2:
      'When each friend levels up, you can claim a chest reward for the corresponding tier.',
    type: {
      referee: 'Invitee Reward',
      referrer: 'Referral Reward',
    },
  },
  timedExchange: {
    dialog: 'Limited-Time Exchange',
    dropTip: '[feat:campaign] offline rewards may drop exchange items.',
    inactive: 'This exchange event is not active right now.',
    tips: 'You can keep the items and wait for the next event round to exchange them',
  },
};
