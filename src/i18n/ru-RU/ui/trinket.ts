/*
 * Russian texts for trinkets, which use different words for raising stars (усиление) and raising
 * the tier (улучшение), so that players can tell them apart.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Подходящих аксессуаров нет',
    label: 'Кодекс',
    title: 'Кодекс аксессуаров',
  },
  disassemble: {
    label: 'Разобрать',
    title: 'Разбор аксессуаров',
  },
  maxTier: 'Достигнут макс. ранг',
  revert: {
    label: 'Откатить',
    title: 'Откат аксессуара',
  },
  select: 'Выбрать',
  upgrade: {
    star: 'Усилить',
    starTitle: 'Усиление аксессуара',
    tierTitle: 'Улучшение аксессуара',
  },
};
