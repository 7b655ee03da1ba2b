import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'Forêt des Brumes',
  2: 'Vallée du Bois Mort',
  3: 'Marais Clair de Lune',
  4: 'Montagnes de Lave',
  5: 'Sanctuaire de Cristal',
  6: 'Château en Ruines',
  7: 'Ruines Célestes',
  8: 'Vestiges Stellaires',
};
