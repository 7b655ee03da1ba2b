import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'Foresta Nebbiosa',
  2: 'Valle degli Alberi Morti',
  3: 'Palude del Chiaro di Luna',
  4: 'Rupe Fusa',
  5: 'Santuario dei Ghiaccioli',
  6: 'Cittadella in Rovina',
  7: 'Rovine della Caduta Celeste',
  8: 'Rovine Stellari',
};
