/*
 * Holds the Russian bag labels, with tab names and a separate message for each empty list.
 */
import type * as english from '@/i18n/en-US/ui/bag';

/**
 * The plain word "Экипировка" stands for unidentified gear in the tabs; only the empty message
 * spells out "неопознанной".
 */
export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Нет опознанной экипировки',
    gearUnidentified: 'Нет неопознанной экипировки',
    heroShard: 'Нет осколков героев',
    item: 'Нет предметов',
    mount: 'Нет скакунов',
    trinket: 'Нет аксессуаров',
  },
  gear: {
    identified: 'Опознанная',
    unidentified: 'Экипировка',
  },
  item: 'Предметы',
  mount: 'Скакуны',
  trinket: 'Аксессуары',
};
