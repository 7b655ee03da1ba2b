/*
 * Holds player wording: avatar, naming, the contact menu, online status and currency conversion.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * Name width limits arrive as {1}, so 12 reads "Character name cannot exceed 12 characters", while
 * invalid covers forbidden characters and spacing separately. The leaderboard's 3-day activity
 * window is literal text. The conversion tip warns that Crystals turned into Diamonds can't be
 * turned back.
 */
export const player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: 'Tap avatar to change',
  },
  crystal: {
    convert: 'Convert to Diamonds',
    convertTips: 'Diamonds cannot be converted back to Crystals',
  },
  deleted: '[Deleted]',
  identifier: 'ID',
  leaderboardTips: 'The leaderboard only displays players who were active within the last 3 days.',
  lineup: {
    tips: 'Tap a hero to view details',
  },
  me: 'Me',
  menu: {
    add: 'Add Friend',
    block: 'Block',
    chat: 'Chat',
    mail: 'Mail',
    report: 'Report',
    view: 'View',
  },
  name: {
    change: 'Change Name',
    create: {
      cardTitle: 'Create Character',
      submit: 'Create',
    },
    invalid: 'Special characters are not allowed. One space is allowed in the middle.',
    label: 'Character Name',
    maxWidth: createTemplate('Character name cannot exceed {1} characters'),
    minWidth: createTemplate('Character name must be at least {1} characters'),
    random: 'Random',
  },
  status: {
    offline: 'Offline',
    online: 'Online',
  },
};
