/*
 * Supplies Filipino text for activating, upgrading and resetting artifacts, including their quests
 * and tiers.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * resetTips promises back all materials except gold, so it must change if the refund rule does.
 * Tier 3 makes attr read "Mga Attribute ng Tier 3".
 */
export const artifact: typeof english.artifact = {
  activate: 'I-activate',
  helpTips: [
    'Para sa lahat ng bayani sa lineup ang stats ng artefak.',
    'Tapusin ang mga artifact quest para ma-unlock; mag-level up at mag-tier up para lumakas.',
  ],
  questList: 'Mga Artifact Quest',
  resetTips: 'Ibinabalik ng reset ang lahat ng materyales maliban sa Ginto',
  select: 'Piliin',
  tier: {
    attr: createTemplate('Mga Attribute ng Tier {1}'),
    label: 'Tier',
    tips: 'Kailangang maabot ang hinihinging level para mag-tier up',
    upgrade: 'Mag-tier Up',
  },
};
