/*
 * Holds the German texts for verification codes and passwords. The English table is imported as a
 * type only, so it adds nothing at run time.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Ungültiges Bestätigungscode-Format',
    sent: 'Bestätigungscode gesendet',
  },
  confirmPassword: 'Passwort bestätigen',
  currentPassword: {
    label: 'Aktuelles Passwort',
    placeholder: 'Aktuelles Passwort eingeben',
  },
  password: 'Passwort',
  resendCode: 'Erneut senden',
  sendCode: 'Code senden',
};
