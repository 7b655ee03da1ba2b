/*
 * Holds Simplified Chinese texts for entering verification codes and for confirming or changing
 * passwords.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: '验证码格式不正确',
    sent: '验证码已发送',
  },
  confirmPassword: '确认密码',
  currentPassword: {
    label: '当前密码',
    placeholder: '当前密码',
  },
  password: '密码',
  resendCode: '重新发送',
  sendCode: '发送验证码',
};
