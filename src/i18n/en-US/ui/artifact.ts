import { createTemplate } from '@/i18n-shared/template';

export const artifact = {
  activate: 'Activate',
  helpTips: [
    'Artifact stats apply to every hero in your lineup.',
    'Complete artifact quests to unlock; level up and tier up to grow stronger.',
  ],
  questList: 'Artifact Quests',
  resetTips: 'Reset returns all materials except Gold',
  select: 'Select',
  tier: {
    attr: createTemplate('Tier {1} Attributes'),
    label: 'Tier',
    tips: 'Tier-up requires reaching the required level',
    upgrade: 'Tier Up',
  },
};
