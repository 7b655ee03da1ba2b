/*
 * Indonesian text for the campaign screen, covering stage rewards, idle income and the quick
 * claim, with numbers filled into templates.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * Both plural branches match because Indonesian nouns do not change with number: 1 gives "1 jam",
 * 5 gives "5 jam".
 */
export const campaign: typeof english.campaign = {
  challenge: 'Tantang',
  clearGain: 'Hadiah Stage',
  fastReward: {
    desc: createTemplate('Klaim instan hadiah idle selama {1, plural, one {# jam} other {# jam}}'),
    label: 'Hadiah Cepat',
    remaining: 'Sisa hari ini',
  },
  helpTips: [
    'Stage kampanye memberi hadiah idle seiring waktu.',
    'Kesulitan lebih tinggi terbuka setelah yang sebelumnya selesai.',
  ],
  idleGain: createTemplate('Hadiah setiap {1, plural, one {# detik} other {# detik}}'),
  progress: 'Kemajuan',
  stageGain: 'Hadiah Stage',
  status: {
    inProgress: 'Berlangsung',
    notStarted: 'Belum Mulai',
  },
};
