/*
 * Holds the Polish text for signing in, resetting a password and validating credentials. Length
 * messages are templates, so the limits come from outside and are not repeated in the wording.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * The min messages need plural forms: 1 gives "znak", 3 "znaki" and 8 "znaków". The max messages
 * do without them, because "przekraczać" takes the genitive and "znaków" fits whole limits above
 * 1. username.regex lists the permitted characters in words, so it has to change together with the
 * pattern that checks them.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Nazwa użytkownika lub e-mail',
  },
  backToLogin: 'Wróć do logowania',
  email: {
    invalid: 'Nieprawidłowy format adresu e-mail',
    label: 'E-mail',
  },
  forgotPassword: 'Nie pamiętasz hasła?',
  login: {
    agree: 'Akceptuję',
    apple: 'Zaloguj przez Apple',
    failed: 'Logowanie nie powiodło się',
    google: 'Zaloguj przez Google',
    guest: 'Wejdź jako gość',
    label: 'Zaloguj się',
    notSetUp: 'Ten sposób logowania nie jest tu dostępny. Wybierz inny.',
    terms: 'Warunki korzystania',
    user: 'Zaloguj się',
    userHint:
      'Możesz zalogować się nazwą użytkownika lub adresem e-mail. Jeśli nie masz jeszcze konta, utworzymy je automatycznie.',
  },
  password: {
    label: 'Hasło',
    max: createTemplate('Hasło nie może przekraczać {1} znaków'),
    min: createTemplate(
      'Hasło musi mieć co najmniej {1, plural, one {# znak} few {# znaki} many {# znaków} other {# znaku}}',
    ),
    notMatch: 'Hasła nie są takie same',
    wrong: 'Nieprawidłowe hasło',
  },
  resetPassword: {
    code: {
      label: 'Kod weryfikacyjny',
    },
    label: 'Zresetuj hasło',
    success: 'Hasło zostało zmienione. Zaloguj się nowym hasłem.',
  },
  username: {
    max: createTemplate('Nazwa użytkownika nie może przekraczać {1} znaków'),
    min: createTemplate(
      'Nazwa użytkownika musi mieć co najmniej {1, plural, one {# znak} few {# znaki} many {# znaków} other {# znaku}}',
    ),
    regex: 'Nazwa użytkownika może zawierać cyfry, litery oraz @._%+-',
  },
};
