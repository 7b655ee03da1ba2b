/*
 * Supplies Filipino text for campaign stages, their progress and the idle rewards they yield.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * fastReward.desc counts hours and idleGain counts seconds, so callers must convert first: 2 gives
 * "2 oras" and 60 gives "60 segundo".
 */
export const campaign: typeof english.campaign = {
  challenge: 'Hamunin',
  clearGain: 'Reward sa Pagtapos',
  fastReward: {
    desc: createTemplate('Agad na kunin ang {1, plural, one {# oras} other {# oras}} ng idle rewards'),
    label: 'Mabilis na Gantimpala',
    remaining: 'Natitira ngayon',
  },
  helpTips: [
    'Nagbibigay ng idle reward ang mga stage ng kampanya sa paglipas ng oras.',
    'Nabubuksan ang mas mahirap na antas pagkatapos ng nauna.',
  ],
  idleGain: createTemplate('Gantimpala tuwing {1, plural, one {# segundo} other {# segundo}}'),
  progress: 'Progreso',
  stageGain: 'Mga Reward ng Stage',
  status: {
    inProgress: 'Isinasagawa',
    notStarted: 'Hindi pa Nasisimulan',
  },
};
