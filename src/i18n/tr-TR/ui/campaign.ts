import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

export const campaign: typeof english.campaign = {
  challenge: 'Meydan Oku',
  clearGain: 'Geçiş Ödülü',
  fastReward: {
    desc: createTemplate('{1} saatlik boşta kalma ödülünü anında al'),
    label: 'Hızlı Ödül',
    remaining: 'Bugün kalan',
  },
  helpTips: [
    'Sefer aşamaları zamanla boşta kalma ödülü verir.',
    'Daha yüksek zorluklar öncekini geçince açılır.',
  ],
  idleGain: createTemplate('Her {1, plural, one {# saniye} other {# saniye}} ödül'),
  progress: 'İlerleme',
  stageGain: 'Aşama Ödülleri',
  status: {
    inProgress: 'Sürüyor',
    notStarted: 'Başlamadı',
  },
};
