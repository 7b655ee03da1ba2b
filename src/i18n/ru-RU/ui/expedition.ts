/*
 * Holds the Russian expedition texts.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

/**
 * The supply keys are numbers and must stay matched to the English ones, since the type check
 * compares them.
 */
export const expedition: typeof english.expedition = {
  helpTips: [
    'Выберите сложность и проходите этапы экспедиции ради наград.',
    'Припасы восстанавливают энергию и ОЗ и воскрешают павших героев.',
  ],
  skipBattle: 'Пропуск боя',
  supply: {
    6: 'Вернуть энергию',
    7: 'Вернуть ОЗ',
    8: 'Воскресить',
  },
};
