import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Código de verificación no válido',
    sent: 'Código de verificación enviado',
  },
  confirmPassword: 'Confirmar contraseña',
  currentPassword: {
    label: 'Contraseña actual',
    placeholder: 'Ingresa la contraseña actual',
  },
  password: 'Contraseña',
  resendCode: 'Reenviar código',
  sendCode: 'Enviar código',
};
