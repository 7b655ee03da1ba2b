/*
 * Contains the Italian texts for signing in, creating an account and resetting a password,
 * including the messages shown when input is rejected. Length messages are templates, so the
 * limits come from the caller and are not repeated here.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * The agree text ends in the article "i" because the terms label follows it: "Accetto i Termini di
 * servizio". Limits read as inclusive: min with 8 says "almeno 8 caratteri", so pass the shortest
 * length that is accepted. The characters listed in username.regex are plain text and must be kept
 * in step with the actual check.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Nome utente o email',
  },
  backToLogin: "Torna all'accesso",
  email: {
    invalid: 'Formato email non valido',
    label: 'Email',
  },
  forgotPassword: 'Password dimenticata?',
  login: {
    agree: 'Accetto i',
    apple: 'Accedi con Apple',
    failed: 'Accesso non riuscito',
    google: 'Accedi con Google',
    guest: 'Entra come ospite',
    label: 'Accedi',
    notSetUp: 'Questo metodo di accesso non è configurato qui. Scegline un altro.',
    terms: 'Termini di servizio',
    user: 'Accedi',
    userHint:
      "Puoi accedere con nome utente o email. Se non sei ancora registrato, l'account viene creato automaticamente.",
  },
  password: {
    label: 'Password',
    max: createTemplate('La password può avere al massimo {1} caratteri'),
    min: createTemplate('La password deve avere almeno {1} caratteri'),
    notMatch: 'Le password non coincidono',
    wrong: 'Password errata',
  },
  resetPassword: {
    code: {
      label: 'Codice di verifica',
    },
    label: 'Reimposta password',
    success: 'Password reimpostata. Accedi con la nuova password.',
  },
  username: {
    max: createTemplate('Il nome utente può avere al massimo {1} caratteri'),
    min: createTemplate('Il nome utente deve avere almeno {1} caratteri'),
    regex: 'Il nome utente può contenere numeri, lettere e @._%+-',
  },
};
