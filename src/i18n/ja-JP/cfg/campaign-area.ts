/*
 * Supplies the Japanese names of campaign areas 1 to 8.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: '霧の森林',
  2: '枯れ木の谷',
  3: '月光の沼地',
  4: '溶岩山脈',
  5: '氷晶の聖域',
  6: '廃墟の古城',
  7: '天空の残骸',
  8: '星辰の遺跡',
};
