/*
 * Supplies the Italian texts for sending a verification code and for entering the current
 * password, a password and its confirmation.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Formato del codice di verifica non valido',
    sent: 'Codice di verifica inviato',
  },
  confirmPassword: 'Conferma password',
  currentPassword: {
    label: 'Password attuale',
    placeholder: 'Inserisci la password attuale',
  },
  password: 'Password',
  resendCode: 'Invia di nuovo',
  sendCode: 'Invia codice',
};
