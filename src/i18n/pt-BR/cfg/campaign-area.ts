/*
 * Brazilian Portuguese names of the campaign areas, keyed by area number.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

/**
 * Names are found by number, so a translation must stay under its key.
 */
export const campaignArea: typeof english.campaignArea = {
  1: 'Floresta Nebulosa',
  2: 'Vale da Madeira Seca',
  3: 'Pântano do Luar',
  4: 'Montanhas de Lava',
  5: 'Santuário de Cristal',
  6: 'Ruínas do Castelo',
  7: 'Ruínas Celestiais',
  8: 'Relíquias Estelares',
};
