/*
 * Chinese texts for login, account and password recovery, including the messages for rejected
 * input.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * Length messages take their limit as {1}, so 8 in password.min gives 密码至少为8个字符. The
 * username.regex message spells out the allowed characters as fixed text and must be kept in step
 * with the validation rule.
 */
export const auth: typeof english.auth = {
  account: {
    label: '用户名或邮箱',
  },
  backToLogin: '返回登录',
  email: {
    invalid: '邮箱格式不正确',
    label: '邮箱',
  },
  forgotPassword: '忘记密码？',
  login: {
    agree: '我同意',
    apple: '苹果登录',
    failed: '登录失败',
    google: '谷歌登录',
    guest: '游客登录',
    label: '登录',
    notSetUp: '此处未开通该登录方式，请选择其他方式',
    terms: '服务条款',
    user: '登录',
    userHint: '可使用用户名或邮箱登录，尚未注册时将自动创建账号。',
  },
  password: {
    label: '密码',
    max: createTemplate('密码不得超过{1}个字符'),
    min: createTemplate('密码至少为{1}个字符'),
    notMatch: '密码不匹配',
    wrong: '密码错误',
  },
  resetPassword: {
    code: {
      label: '验证码',
    },
    label: '找回密码',
    success: '密码已重置，请使用新密码登录',
  },
  username: {
    max: createTemplate('用户名不得超过{1}个字符'),
    min: createTemplate('用户名至少为{1}个字符'),
    regex: '用户名可以包含数字，字母以及@._%+-',
  },
};
