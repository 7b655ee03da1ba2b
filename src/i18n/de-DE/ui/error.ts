import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: 'Du darfst diese Seite nicht ansehen.',
    reason: 'Zugriff verweigert',
  },
  page404: {
    description: 'Diese Seite existiert nicht.',
    reason: 'Seite nicht gefunden',
  },
  pageUnknown: {
    description: 'In der App ist leider ein Fehler aufgetreten. Bitte melde dich neu an.',
    reason: 'Systemfehler',
  },
  returnToMainCity: 'Zurück',
};
