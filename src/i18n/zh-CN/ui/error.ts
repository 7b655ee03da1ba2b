/*
 * Chinese texts for the 403, 404 and general error pages, each with a short reason and a longer
 * description.
 */
import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: '您没有必要的权限查看此资源。',
    reason: '访问被禁止',
  },
  page404: {
    description: '页面不存在。',
    reason: '页面不存在',
  },
  pageUnknown: {
    description: '抱歉，应用发生系统错误，请重新登录。',
    reason: '系统错误',
  },
  returnToMainCity: '返回',
};
