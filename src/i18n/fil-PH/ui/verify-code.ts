import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Hindi wasto ang format ng verification code',
    sent: 'Naipadala ang verification code',
  },
  confirmPassword: 'Kumpirmahin ang Password',
  currentPassword: {
    label: 'Kasalukuyang Password',
    placeholder: 'Ilagay ang kasalukuyang password',
  },
  password: 'Password',
  resendCode: 'Ipadala Muli ang Code',
  sendCode: 'Ipadala ang Code',
};
