import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: '인증 코드 형식이 올바르지 않아요',
    sent: '인증 코드를 보냈어요',
  },
  confirmPassword: '비밀번호 확인',
  currentPassword: {
    label: '현재 비밀번호',
    placeholder: '현재 비밀번호 입력',
  },
  password: '비밀번호',
  resendCode: '코드 다시 보내기',
  sendCode: '코드 보내기',
};
