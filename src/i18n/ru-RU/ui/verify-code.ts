/*
 * Russian texts for passwords and verification codes, where invalid refers to the format of a
 * code, not to a wrong code.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Неверный формат кода подтверждения',
    sent: 'Код подтверждения отправлен',
  },
  confirmPassword: 'Повторите пароль',
  currentPassword: {
    label: 'Текущий пароль',
    placeholder: 'Введите текущий пароль',
  },
  password: 'Пароль',
  resendCode: 'Ещё раз',
  sendCode: 'Отправить код',
};
