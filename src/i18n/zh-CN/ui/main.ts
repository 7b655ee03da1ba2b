/*
 * Gives the main navigation tabs their Simplified Chinese names, grouped under tabs.
 */
import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: '冒险',
    bag: '背包',
    campaign: '战役',
    character: '角色',
    hero: '英雄',
    home: '主城',
    social: '通讯',
  },
};
