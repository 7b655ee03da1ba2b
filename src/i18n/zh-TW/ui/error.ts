/*
 * Error page texts, pairing a short reason with a fuller description; unknown errors ask for a new
 * login.
 */
import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: '您沒有必要的權限查看此資源。',
    reason: '訪問被禁止',
  },
  page404: {
    description: '頁面不存在。',
    reason: '頁面不存在',
  },
  pageUnknown: {
    description: '抱歉，應用發生系統錯誤，請重新登入。',
    reason: '系統錯誤',
  },
  returnToMainCity: '返回',
};
