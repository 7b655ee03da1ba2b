/*
 * Holds Simplified Chinese tower texts; floor and recovery intervals are literal wording.
 */
import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: ['每通关一层都有奖励，每五层另有宝藏。', '每30分钟恢复1次挑战次数。'],
  regenTime: '次数恢复',
  replays: '回放',
  replaysEmpty: '该层暂无回放',
  watch: '观看',
  times: '挑战次数',
};
