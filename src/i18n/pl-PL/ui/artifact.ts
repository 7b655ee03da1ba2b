/*
 * Provides the Polish artifact text, covering activation, artifact quests, reset and tier
 * upgrades.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * resetTips says gold is not returned, so it must stay true to the reset rule. tier.attr with 3
 * gives "Atrybuty rangi 3".
 */
export const artifact: typeof english.artifact = {
  activate: 'Aktywuj',
  helpTips: [
    'Atrybuty artefaktów działają na wszystkich bohaterów w składzie.',
    'Wykonuj zadania artefaktów, aby je odblokować. Zwiększaj ich poziom i rangę, aby rosły w siłę.',
  ],
  questList: 'Zadania artefaktu',
  resetTips: 'Reset zwraca wszystkie materiały oprócz złota',
  select: 'Wybierz',
  tier: {
    attr: createTemplate('Atrybuty rangi {1}'),
    label: 'Ranga',
    tips: 'Podniesienie rangi wymaga odpowiedniego poziomu',
    upgrade: 'Podnieś rangę',
  },
};
