/*
 * Maps the campaign area numbers to German names, under the same keys as in English.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'Nebelwald',
  2: 'Totholztal',
  3: 'Mondlichtsumpf',
  4: 'Lavagebirge',
  5: 'Eiskristall-Heiligtum',
  6: 'Ruinenburg',
  7: 'Himmelsruinen',
  8: 'Sternenrelikte',
};
