/*
 * Holds the Russian campaign texts, including stage status, idle rewards and the quick reward.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * Plural forms must suit the surrounding phrase: idleGain needs the accusative "1 секунду", not
 * the nominative "секунда" used in the shared templates. For fastReward, 2 gives "2 часа" and 5
 * gives "5 часов".
 */
export const campaign: typeof english.campaign = {
  challenge: 'Вызов',
  clearGain: 'Награда за этап',
  fastReward: {
    desc: createTemplate(
      'Мгновенно получить награды простоя за {1, plural, one {# час} few {# часа} many {# часов} other {# часа}}',
    ),
    label: 'Быстрая награда',
    remaining: 'Осталось сегодня',
  },
  helpTips: [
    'Этапы кампании со временем приносят награды простоя.',
    'Следующая сложность открывается после прохождения предыдущей.',
  ],
  idleGain: createTemplate(
    'Награды каждые {1, plural, one {# секунду} few {# секунды} many {# секунд} other {# секунды}}',
  ),
  progress: 'Прогресс',
  stageGain: 'Награды этапов',
  status: {
    inProgress: 'Идёт',
    notStarted: 'Впереди',
  },
};
