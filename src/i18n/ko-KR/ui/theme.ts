import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: '파랑',
    cyan: '청록',
    green: '초록',
    label: '색상',
    orange: '주황',
    red: '빨강',
    rose: '로즈',
    violet: '보라',
    yellow: '노랑',
    zinc: '회색',
  },
  radius: '모서리 둥글기',
  title: {
    label: '테마',
    sub: '화면의 색과 모서리 모양을 고르세요',
  },
};
