import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

export const campaign: typeof english.campaign = {
  challenge: 'Sfida',
  clearGain: 'Ricompensa fase',
  fastReward: {
    desc: createTemplate('Riscuoti subito {1, plural, one {# ora} other {# ore}} di ricompense passive'),
    label: 'Ricomp. rapida',
    remaining: 'Rimasti oggi',
  },
  helpTips: [
    'Le fasi della campagna danno ricompense passive nel tempo.',
    'Le difficoltà più alte si sbloccano superando la precedente.',
  ],
  idleGain: createTemplate('Ricompense ogni {1, plural, one {# secondo} other {# secondi}}'),
  progress: 'Progresso',
  stageGain: 'Ricompense fase',
  status: {
    inProgress: 'In corso',
    notStarted: 'Non iniziata',
  },
};
