/*
 * Provides the Polish campaign text for stages, idle rewards and quick rewards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * These plurals are in the accusative, so the nominative duration patterns in tpl would not fit: 1
 * gives "za 1 godzinę", not "godzina", and idleGain gives "co 1 sekundę" or "co 5 sekund".
 */
export const campaign: typeof english.campaign = {
  challenge: 'Walcz',
  clearGain: 'Nagroda za etap',
  fastReward: {
    desc: createTemplate(
      'Natychmiast odbierz nagrody bezczynności za {1, plural, one {# godzinę} few {# godziny} many {# godzin} other {# godziny}}',
    ),
    label: 'Szybka nagroda',
    remaining: 'Pozostało dzisiaj',
  },
  helpTips: [
    'Etapy kampanii z czasem przynoszą nagrody bezczynności.',
    'Wyższe poziomy trudności odblokujesz po ukończeniu poprzednich.',
  ],
  idleGain: createTemplate(
    'Nagrody co {1, plural, one {# sekundę} few {# sekundy} many {# sekund} other {# sekundy}}',
  ),
  progress: 'Postęp',
  stageGain: 'Nagrody etapu',
  status: {
    inProgress: 'W toku',
    notStarted: 'Nierozpoczęte',
  },
};
