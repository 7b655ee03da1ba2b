/*
 * Maps campaign area numbers to Polish names.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

/**
 * Keys run from 1 to 8, so a zero-based index must be raised by one.
 */
export const campaignArea: typeof english.campaignArea = {
  1: 'Mglisty Las',
  2: 'Dolina Uschłych Drzew',
  3: 'Księżycowe Bagna',
  4: 'Wulkaniczne Góry',
  5: 'Lodowe Sanktuarium',
  6: 'Ruiny Zamku',
  7: 'Podniebne Ruiny',
  8: 'Gwiezdne Relikty',
};
