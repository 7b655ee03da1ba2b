import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Formato do código de verificação inválido',
    sent: 'Código de verificação enviado',
  },
  confirmPassword: 'Confirmar senha',
  currentPassword: {
    label: 'Senha atual',
    placeholder: 'Digite a senha atual',
  },
  password: 'Senha',
  resendCode: 'Reenviar',
  sendCode: 'Enviar código',
};
