/*
 * Romanian names of the campaign areas, keyed by area number and held to the English table's keys.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'Pădurea Neguroasă',
  2: 'Valea Lemnului Uscat',
  3: 'Mlaștina Lunii',
  4: 'Munții de Lavă',
  5: 'Sanctuarul de Cristal',
  6: 'Ruinele Castelului',
  7: 'Ruinele Cerului',
  8: 'Vestigiile Stelare',
};
