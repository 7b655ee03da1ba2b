import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: '認証コードの形式が正しくありません',
    sent: '認証コードを送信しました',
  },
  confirmPassword: 'パスワードの確認',
  currentPassword: {
    label: '現在のパスワード',
    placeholder: '現在のパスワードを入力',
  },
  password: 'パスワード',
  resendCode: 'コードを再送信',
  sendCode: 'コードを送信',
};
