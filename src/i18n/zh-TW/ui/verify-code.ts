import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: '驗證碼格式不正確',
    sent: '驗證碼已發送',
  },
  confirmPassword: '確認密碼',
  currentPassword: {
    label: '當前密碼',
    placeholder: '當前密碼',
  },
  password: '密碼',
  resendCode: '重新發送',
  sendCode: '發送驗證碼',
};
