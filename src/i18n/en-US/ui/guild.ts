/*
 * Collects the wording of the guild screens, nested by feature so that short keys such as label,
 * tips and empty can repeat without clashing. Fixed strings serve labels, help and confirmations
 * that need no data. Templates serve two other cases: confirmations that name a player, and form
 * errors that state a bound. In the first case {1} lands inside a bracketed token, in the second
 * it is printed directly in the sentence.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * The braces in a player token are filled first, so 42 turns [player:{1}] into [player:42]; the
 * argument must therefore be what that token expects, not a sentence fragment. The target rank is
 * fixed in the text: demote points to guildPosition.0 and promote to guildPosition.1, so
 * reordering that enum would change what both prompts say. Bounds are passed in, and a maximum
 * level of 80 reads "Maximum level limit is 80". By contrast, the 20,000 contribution threshold,
 * the 3 days offline and the 3-day election are literal and change only by editing the strings.
 */
export const guild = {
  badge: {
    description: 'Tap the badge to change it.',
    dialog: 'Select Guild Badge',
  },
  boss: {
    battleGain: 'Battle Rewards',
    challenge: 'Challenge',
    challengeTimes: 'Challenge Attempts',
    claimTips: [
      'Spend Diamonds to claim boss rewards earned before you joined.',
      'You can claim them for free when your contribution exceeds 20,000.',
    ],
    damages: 'Damage Rankings',
    helpTips: [
      'Deal damage to guild bosses to earn rewards based on your rank.',
      'Challenge attempts are limited each day.',
      'Rewards earned before you joined may require Diamonds to claim unless your contribution is high enough.',
    ],
    label: 'Guild Boss',
    notParticipated: 'Did Not Participate',
    skipBattle: 'Skip Battle',
  },
  buff: {
    helpTips: [
      'Your guild skill effects only apply to your own heroes.',
      'Guild skills are retained if you leave a guild and join a new one.',
    ],
    label: 'Guild Skills',
    resetTips: 'Resetting skills will refund all consumed Gold and materials.',
    upgrade1: 'Upgrade 1',
    upgrade5: 'Upgrade 5',
  },
  changeName: 'Change Guild Name',
  configTitle: 'Guild Settings',
  create: 'Create',
  demote: {
    label: 'Demote',
    tips: createTemplate('Are you sure you want to demote [player:{1}] to [enum:guildPosition.0]?'),
  },
  donate: 'Donate',
  election: {
    helpTips: [
      'If there is no Guild Leader, or the Guild Leader has been offline for more than 3 days, members can run for Guild Leader.',
      'The election lasts for 3 days, and the candidate with the highest contribution becomes the new Guild Leader.',
    ],
    label: 'Run for Leader',
    tips: 'Are you sure you want to participate in the Guild Leader election?',
  },
  helpTips: [
    'Donate to earn guild contribution and guild coins.',
    'Join guild activities like Guild Boss and Guild Skills to grow stronger together.',
  ],
  kickOut: {
    label: 'Kick',
    tips: createTemplate('Are you sure you want to kick [player:{1}] from the guild?'),
  },
  list: {
    empty: 'No guilds found',
    label: 'Guild List',
  },
  log: {
    empty: 'No guild logs',
    label: 'Guild Logs',
  },
  member: {
    badge: 'Guild',
    count: 'Members',
    empty: 'No members',
    label: 'Guild Members',
  },
  minCp: {
    description: 'Minimum Combat Power required to join',
    label: 'Min. Combat Power',
    max: createTemplate('Maximum CP limit is {1}'),
    min: createTemplate('Minimum CP limit is {1}'),
  },
  minLevel: {
    description: 'Minimum level required to join',
    label: 'Required Level',
    max: createTemplate('Maximum level limit is {1}'),
    min: createTemplate('Minimum level limit is {1}'),
  },
  name: {
    invalid: 'Guild name cannot contain special characters; one space in the middle is allowed.',
    label: 'Guild Name',
    maxWidth: createTemplate('Guild name cannot exceed {1} characters.'),
    minWidth: createTemplate('Guild name must be at least {1} characters.'),
  },
  notice: {
    description: 'Guild announcement, visible to all guild members',
    empty: 'No announcement',
    label: 'Announcement',
    max: createTemplate('Announcement can be at most {1} characters.'),
  },
  notJoined: 'Not in a guild',
  promote: {
    label: 'Promote',
    tips: createTemplate('Are you sure you want to promote [player:{1}] to [enum:guildPosition.1]?'),
  },
  quit: {
    label: 'Quit',
    tips: 'You can only join another guild the day after you quit your current one.',
  },
  settings: {
    badge: 'Change Badge',
    config: 'Edit Settings',
    name: 'Change Name',
  },
  transfer: {
    label: 'Transfer',
    tips: createTemplate('Are you sure you want to transfer the guild to [player:{1}]?'),
  },
};
