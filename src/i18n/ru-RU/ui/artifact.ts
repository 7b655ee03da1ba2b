/*
 * Holds the Russian interface texts for artifacts, covering activation, quests, reset and rank
 * upgrades.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * The reset text excludes gold from what is returned, a cost players must see beforehand. Rank
 * upgrades are described as needing a certain level first.
 */
export const artifact: typeof english.artifact = {
  activate: 'Активировать',
  helpTips: [
    'Характеристики артефакта действуют на всех героев отряда.',
    'Выполняйте задания артефакта, чтобы открыть его, затем повышайте уровень и ранг.',
  ],
  questList: 'Задания артефакта',
  resetTips: 'Сброс вернёт все материалы, кроме золота',
  select: 'Выбрать',
  tier: {
    attr: createTemplate('Характеристики {1} ранга'),
    label: 'Ранг',
    tips: 'Чтобы повысить ранг, достигните нужного уровня',
    upgrade: 'Повысить ранг',
  },
};
