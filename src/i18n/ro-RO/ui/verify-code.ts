/*
 * Holds the Romanian texts for verification codes and passwords.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

/**
 * `code.invalid` speaks of a malformed code, not of a well-formed one that doesn't match.
 */
export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Format invalid al codului de verificare',
    sent: 'Cod de verificare trimis',
  },
  confirmPassword: 'Confirmă parola',
  currentPassword: {
    label: 'Parola actuală',
    placeholder: 'Introdu parola actuală',
  },
  password: 'Parolă',
  resendCode: 'Retrimite',
  sendCode: 'Trimite codul',
};
