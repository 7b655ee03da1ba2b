import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: '이 페이지를 볼 권한이 없어요.',
    reason: '접근 금지',
  },
  page404: {
    description: '존재하지 않는 페이지예요.',
    reason: '페이지를 찾을 수 없음',
  },
  pageUnknown: {
    description: '죄송해요, 앱에서 시스템 오류가 발생했어요. 다시 로그인해 주세요.',
    reason: '시스템 오류',
  },
  returnToMainCity: '돌아가기',
};
