import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

export const campaign: typeof english.campaign = {
  challenge: 'Provoacă',
  clearGain: 'Recompensă etapă',
  fastReward: {
    desc: createTemplate(
      'Revendică instant recompense pasive pentru {1, plural, one {# oră} few {# ore} other {# de ore}}',
    ),
    label: 'Rec. rapidă',
    remaining: 'Rămase azi',
  },
  helpTips: [
    'Etapele campaniei oferă recompense pasive în timp.',
    'Dificultățile mai mari se deblochează după ce o treci pe cea anterioară.',
  ],
  idleGain: createTemplate(
    '{1, plural, one {Recompense la fiecare # secundă} few {Recompense la fiecare # secunde} other {Recompense la fiecare # de secunde}}',
  ),
  progress: 'Progres',
  stageGain: 'Recompense etapă',
  status: {
    inProgress: 'În curs',
    notStarted: 'Neîncepută',
  },
};
