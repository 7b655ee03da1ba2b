/*
 * Holds the Russian error page texts, each pairing a short reason with a longer description.
 */
import type * as english from '@/i18n/en-US/ui/error';

/**
 * pageUnknown asks the player to sign in again, unlike the other two pages.
 */
export const error: typeof english.error = {
  page403: {
    description: 'У вас нет прав на просмотр этой страницы.',
    reason: 'Доступ запрещён',
  },
  page404: {
    description: 'Такой страницы нет.',
    reason: 'Страница не найдена',
  },
  pageUnknown: {
    description: 'Произошла системная ошибка. Войдите снова.',
    reason: 'Системная ошибка',
  },
  returnToMainCity: 'Назад',
};
