/*
 * Polish texts for entering passwords and verification codes.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

/**
 * The invalid message speaks of the code's format, not of a well-formed but wrong code.
 */
export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Nieprawidłowy format kodu weryfikacyjnego',
    sent: 'Kod weryfikacyjny został wysłany',
  },
  confirmPassword: 'Potwierdź hasło',
  currentPassword: {
    label: 'Obecne hasło',
    placeholder: 'Wpisz obecne hasło',
  },
  password: 'Hasło',
  resendCode: 'Wyślij ponownie',
  sendCode: 'Wyślij kod',
};
