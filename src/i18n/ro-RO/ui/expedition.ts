import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    'Alege o dificultate, apoi treci punctele expediției pentru recompense.',
    'Folosește provizii pentru a reface energia și PV sau a reînvia eroii căzuți.',
  ],
  skipBattle: 'Sari peste luptă',
  supply: {
    6: 'Reface energia',
    7: 'Reface PV',
    8: 'Reînvie eroul',
  },
};
