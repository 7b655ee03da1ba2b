import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

export const campaign: typeof english.campaign = {
  challenge: 'Herausfordern',
  clearGain: 'Abschlussbelohnung',
  fastReward: {
    desc: createTemplate('Sofort Idle-Belohnungen für {1, plural, one {# Stunde} other {# Stunden}} abholen'),
    label: 'Schnellbelohnung',
    remaining: 'Heute verbleibend',
  },
  helpTips: [
    'Etappen der Kampagne bringen mit der Zeit Idle-Belohnungen.',
    'Höhere Schwierigkeiten öffnen sich, sobald die vorige geschafft ist.',
  ],
  idleGain: createTemplate('Belohnungen alle {1, plural, one {# Sekunde} other {# Sekunden}}'),
  progress: 'Fortschritt',
  stageGain: 'Etappenbelohnung',
  status: {
    inProgress: 'Läuft',
    notStarted: 'Nicht begonnen',
  },
};
