/*
 * Supplies Vietnamese text for verification codes and password fields.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

/**
 * sendCode labels the first request, resendCode a repeat.
 */
export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Mã xác minh không hợp lệ',
    sent: 'Đã gửi mã xác minh',
  },
  confirmPassword: 'Xác nhận mật khẩu',
  currentPassword: {
    label: 'Mật khẩu hiện tại',
    placeholder: 'Nhập mật khẩu hiện tại',
  },
  password: 'Mật khẩu',
  resendCode: 'Gửi lại mã',
  sendCode: 'Gửi mã',
};
