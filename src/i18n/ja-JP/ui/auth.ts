import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

export const auth: typeof english.auth = {
  account: {
    label: 'ユーザー名またはメール',
  },
  backToLogin: 'ログインに戻る',
  email: {
    invalid: 'メールアドレスの形式が正しくありません',
    label: 'メールアドレス',
  },
  forgotPassword: 'パスワードを忘れた場合',
  login: {
    agree: '次に同意する：',
    apple: 'Appleでログイン',
    failed: 'ログインに失敗しました',
    google: 'Googleでログイン',
    guest: 'ゲストログイン',
    label: 'ログイン',
    notSetUp: 'このログイン方法はここでは使えません。別の方法を選んでください。',
    terms: '利用規約',
    user: 'ログイン',
    userHint:
      'ユーザー名かメールアドレスでログインできます。未登録の場合は、アカウントが自動で作成されます。',
  },
  password: {
    label: 'パスワード',
    max: createTemplate('パスワードは{1}文字以内で入力してください'),
    min: createTemplate('パスワードは{1}文字以上で入力してください'),
    notMatch: 'パスワードが一致しません',
    wrong: 'パスワードが正しくありません',
  },
  resetPassword: {
    code: {
      label: '認証コード',
    },
    label: 'パスワード再設定',
    success: 'パスワードを再設定しました。新しいパスワードでログインしてください。',
  },
  username: {
    max: createTemplate('ユーザー名は{1}文字以内で入力してください'),
    min: createTemplate('ユーザー名は{1}文字以上で入力してください'),
    regex: 'ユーザー名に使えるのは、英数字と@._%+-だけです',
  },
};
