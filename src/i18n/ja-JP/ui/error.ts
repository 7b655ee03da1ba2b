import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: 'このページを表示する権限がありません。',
    reason: 'アクセス禁止',
  },
  page404: {
    description: 'このページは存在しません。',
    reason: 'ページが見つかりません',
  },
  pageUnknown: {
    description: '申し訳ありません。システムエラーが発生しました。再ログインしてください。',
    reason: 'システムエラー',
  },
  returnToMainCity: '戻る',
};
