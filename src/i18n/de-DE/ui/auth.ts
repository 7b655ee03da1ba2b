/*
 * Collects the German texts for signing in, creating an account and resetting a password, grouped
 * by form field or step. Length messages are templates, so the limits come from the caller and are
 * not fixed here.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * login.agree ends in the article "die" and is completed by login.terms, so a new noun there must
 * still fit that article. Both length limits are inclusive in their wording: with 8, min accepts
 * exactly eight characters, and with 20, max still allows twenty.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Name oder E-Mail',
  },
  backToLogin: 'Zurück zur Anmeldung',
  email: {
    invalid: 'Ungültiges E-Mail-Format',
    label: 'E-Mail',
  },
  forgotPassword: 'Passwort vergessen?',
  login: {
    agree: 'Ich akzeptiere die',
    apple: 'Mit Apple anmelden',
    failed: 'Anmeldung fehlgeschlagen',
    google: 'Mit Google anmelden',
    guest: 'Als Gast spielen',
    label: 'Anmelden',
    notSetUp: 'Diese Anmeldung ist hier nicht eingerichtet. Bitte wähle eine andere.',
    terms: 'Nutzungsbedingungen',
    user: 'Anmelden',
    userHint:
      'Du kannst dich mit Benutzername oder E-Mail anmelden. Hast du noch kein Konto, wird es automatisch erstellt.',
  },
  password: {
    label: 'Passwort',
    max: createTemplate('Das Passwort darf {1} Zeichen nicht überschreiten'),
    min: createTemplate('Das Passwort muss mindestens {1} Zeichen lang sein'),
    notMatch: 'Passwörter stimmen nicht überein',
    wrong: 'Falsches Passwort',
  },
  resetPassword: {
    code: {
      label: 'Bestätigungscode',
    },
    label: 'Passwort zurücksetzen',
    success: 'Passwort zurückgesetzt. Bitte melde dich mit dem neuen Passwort an.',
  },
  username: {
    max: createTemplate('Der Benutzername darf {1} Zeichen nicht überschreiten'),
    min: createTemplate('Der Benutzername muss mindestens {1} Zeichen lang sein'),
    regex: 'Der Benutzername darf Ziffern, Buchstaben und @._%+- enthalten',
  },
};
