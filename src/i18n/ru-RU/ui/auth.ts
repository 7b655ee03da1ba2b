/*
 * Holds the Russian texts for signing in, resetting a password and reporting invalid account
 * input. Length messages receive their limit as {1}, while the remaining texts are fixed.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * "символов" does not inflect and suits limits such as 6 or 20. username.regex spells out the
 * permitted characters as plain text, so it must change along with the rule it describes. userHint
 * tells players that signing in with an unknown name creates an account.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Имя пользователя или почта',
  },
  backToLogin: 'Назад ко входу',
  email: {
    invalid: 'Неверный формат почты',
    label: 'Эл. почта',
  },
  forgotPassword: 'Забыли пароль?',
  login: {
    agree: 'Я принимаю',
    apple: 'Войти через Apple',
    failed: 'Не удалось войти',
    google: 'Войти через Google',
    guest: 'Войти как гость',
    label: 'Войти',
    notSetUp: 'Этот способ входа здесь не настроен. Выберите другой.',
    terms: 'Условия использования',
    user: 'Войти',
    userHint:
      'Войдите по имени пользователя или почте. Если аккаунта ещё нет, он будет создан автоматически.',
  },
  password: {
    label: 'Пароль',
    max: createTemplate('Пароль не может превышать {1} символов'),
    min: createTemplate('Пароль должен содержать не менее {1} символов'),
    notMatch: 'Пароли не совпадают',
    wrong: 'Неверный пароль',
  },
  resetPassword: {
    code: {
      label: 'Код подтверждения',
    },
    label: 'Сбросить пароль',
    success: 'Пароль сброшен. Войдите с новым паролем.',
  },
  username: {
    max: createTemplate('Имя пользователя не может превышать {1} символов'),
    min: createTemplate('Имя пользователя должно содержать не менее {1} символов'),
    regex: 'Имя пользователя может содержать цифры, буквы и символы @._%+-',
  },
};
