/*
 * Provides Polish titles and explanations for the error pages.
 */
import type * as english from '@/i18n/en-US/ui/error';

/**
 * Only pageUnknown asks the player to log in again; the 403 and 404 texts just state the cause.
 */
export const error: typeof english.error = {
  page403: {
    description: 'Nie masz uprawnień, aby zobaczyć tę stronę.',
    reason: 'Brak dostępu',
  },
  page404: {
    description: 'Ta strona nie istnieje.',
    reason: 'Nie znaleziono strony',
  },
  pageUnknown: {
    description: 'Przepraszamy, wystąpił błąd systemu. Zaloguj się ponownie.',
    reason: 'Błąd systemu',
  },
  returnToMainCity: 'Wróć',
};
