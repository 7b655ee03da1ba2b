/*
 * Chinese campaign area names keyed by area number, 1 to 8.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: '迷雾森林',
  2: '枯木山谷',
  3: '月光沼泽',
  4: '熔岩山脉',
  5: '冰晶圣域',
  6: '废墟古堡',
  7: '天空残垣',
  8: '星辰遗迹',
};
