/*
 * Names the eight campaign areas in Traditional Chinese, keyed by number from 1.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: '迷霧森林',
  2: '枯木山谷',
  3: '月光沼澤',
  4: '熔岩山脈',
  5: '冰晶聖域',
  6: '廢墟古堡',
  7: '天空殘垣',
  8: '星辰遺蹟',
};
