import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

export const auth: typeof english.auth = {
  account: {
    label: 'Utilizator sau e-mail',
  },
  backToLogin: 'Înapoi la autentificare',
  email: {
    invalid: 'Format de e-mail invalid',
    label: 'E-mail',
  },
  forgotPassword: 'Ai uitat parola?',
  login: {
    agree: 'Sunt de acord cu',
    apple: 'Continuă cu Apple',
    failed: 'Autentificare eșuată',
    google: 'Continuă cu Google',
    guest: 'Intră ca oaspete',
    label: 'Autentificare',
    notSetUp: 'Această metodă de autentificare nu este configurată aici. Alege alta.',
    terms: 'Termenii și condițiile',
    user: 'Autentificare',
    userHint: 'Te poți autentifica cu nume de utilizator sau e-mail. Dacă nu ai cont, se creează automat.',
  },
  password: {
    label: 'Parolă',
    max: createTemplate(
      'Parola poate avea cel mult {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
    ),
    min: createTemplate(
      'Parola trebuie să aibă cel puțin {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
    ),
    notMatch: 'Parolele nu coincid',
    wrong: 'Parolă incorectă',
  },
  resetPassword: {
    code: {
      label: 'Cod de verificare',
    },
    label: 'Resetează parola',
    success: 'Parolă resetată. Autentifică-te cu parola nouă.',
  },
  username: {
    max: createTemplate(
      'Numele de utilizator poate avea cel mult {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
    ),
    min: createTemplate(
      'Numele de utilizator trebuie să aibă cel puțin {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
    ),
    regex: 'Numele de utilizator poate conține cifre, litere și @._%+-',
  },
};
