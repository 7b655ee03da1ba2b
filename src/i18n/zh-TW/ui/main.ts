/*
 * Main tab labels; adventure and campaign match their featureType names.
 */
import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: '冒險',
    bag: '背包',
    campaign: '戰役',
    character: '角色',
    hero: '英雄',
    home: '主城',
    social: '通訊',
  },
};
