/*
 * Russian texts for the shop, including prices before a discount, limits and tab names.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

/**
 * The tabs are keyed by number, so a text moved to another key renames another tab.
 */
export const store: typeof english.store = {
  before: createTemplate('раньше {1}'),
  general: {
    freeTimes: 'Бесплатно',
  },
  gold: {
    vipBonusTips: 'Количество уже с бонусом VIP',
  },
  limit: 'Лимит',
  purchase: 'Купить',
  soldOut: 'Распродано',
  tabs: {
    0: 'Золото',
    1: 'Общий',
    2: 'День',
    3: 'Арена',
    4: 'Экспедиция',
    5: 'Гильдия',
    6: 'Герои',
    7: 'Колесо',
    8: 'Призыв',
    9: 'Пропуск',
  },
};
