/*
 * Texts for login, registration and password recovery. Length limits arrive through {1}, so
 * changing a limit needs no edit here.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * userHint tells players that an unregistered name creates an account on login. username.regex
 * spells out the permitted symbols, so it has to follow the validation rule if that changes.
 */
export const auth: typeof english.auth = {
  account: {
    label: '使用者名稱或電子郵件',
  },
  backToLogin: '返回登入',
  email: {
    invalid: '電子郵件格式不正確',
    label: '電子郵件',
  },
  forgotPassword: '忘記密碼？',
  login: {
    agree: '我同意',
    apple: '使用 Apple 登入',
    failed: '登入失敗',
    google: '使用 Google 登入',
    guest: '訪客登入',
    label: '登入',
    notSetUp: '此處未開放這種登入方式，請改用其他方式',
    terms: '服務條款',
    user: '登入',
    userHint: '可使用使用者名稱或電子郵件登入，尚未註冊時將自動建立帳號。',
  },
  password: {
    label: '密碼',
    max: createTemplate('密碼不得超過{1}個字元'),
    min: createTemplate('密碼至少為{1}個字元'),
    notMatch: '密碼不符',
    wrong: '密碼錯誤',
  },
  resetPassword: {
    code: {
      label: '驗證碼',
    },
    label: '找回密碼',
    success: '密碼已重置，請使用新密碼登入',
  },
  username: {
    max: createTemplate('使用者名稱不得超過{1}個字元'),
    min: createTemplate('使用者名稱至少為{1}個字元'),
    regex: '使用者名稱可以包含數字，字母以及@._%+-',
  },
};
