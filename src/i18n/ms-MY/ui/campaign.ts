import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

export const campaign: typeof english.campaign = {
  challenge: 'Cabar',
  clearGain: 'Ganjaran Peringkat',
  fastReward: {
    desc: createTemplate('Tuntut serta-merta ganjaran idle selama {1} jam'),
    label: 'Ganjaran Pantas',
    remaining: 'Baki hari ini',
  },
  helpTips: [
    'Peringkat kempen memberi ganjaran idle dari semasa ke semasa.',
    'Kesukaran lebih tinggi dibuka selepas yang sebelumnya selesai.',
  ],
  idleGain: createTemplate('Ganjaran setiap {1, plural, one {# saat} other {# saat}}'),
  progress: 'Kemajuan',
  stageGain: 'Ganjaran Peringkat',
  status: {
    inProgress: 'Berlangsung',
    notStarted: 'Belum Mula',
  },
};
