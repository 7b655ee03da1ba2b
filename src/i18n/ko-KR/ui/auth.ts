/*
 * Contains the Korean texts for login, passwords and user names, including the messages for input
 * that is refused.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * The length limits come in through {1}, so changing a limit needs no new translation. Both limits
 * are inclusive: with a minimum of 8, the text says "8자 이상", which allows exactly 8 characters.
 * The allowed symbols, however, are spelled out in username.regex.
 */
export const auth: typeof english.auth = {
  account: {
    label: '사용자 이름 또는 이메일',
  },
  backToLogin: '로그인으로 돌아가기',
  email: {
    invalid: '이메일 형식이 올바르지 않아요',
    label: '이메일',
  },
  forgotPassword: '비밀번호를 잊으셨나요?',
  login: {
    agree: '다음에 동의합니다:',
    apple: 'Apple로 로그인',
    failed: '로그인 실패',
    google: 'Google로 로그인',
    guest: '게스트 로그인',
    label: '로그인',
    notSetUp: '여기서는 사용할 수 없는 로그인 방식이에요. 다른 방식을 선택해 주세요.',
    terms: '이용약관',
    user: '로그인',
    userHint: '사용자 이름이나 이메일로 로그인할 수 있어요. 가입하지 않았다면 계정이 자동으로 만들어져요.',
  },
  password: {
    label: '비밀번호',
    max: createTemplate('비밀번호는 {1}자 이하여야 합니다'),
    min: createTemplate('비밀번호는 {1}자 이상이어야 합니다'),
    notMatch: '비밀번호가 일치하지 않아요',
    wrong: '비밀번호가 틀렸어요',
  },
  resetPassword: {
    code: {
      label: '인증 코드',
    },
    label: '비밀번호 재설정',
    success: '비밀번호를 재설정했어요. 새 비밀번호로 로그인해 주세요.',
  },
  username: {
    max: createTemplate('사용자 이름은 {1}자 이하여야 합니다'),
    min: createTemplate('사용자 이름은 {1}자 이상이어야 합니다'),
    regex: '사용자 이름에는 숫자, 영문자, @._%+-를 쓸 수 있어요',
  },
};
