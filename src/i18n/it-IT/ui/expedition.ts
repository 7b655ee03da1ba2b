import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    'Scegli una difficoltà, poi supera le tappe della spedizione per ottenere ricompense.',
    'Usa le provviste per ripristinare energia e PV o rianimare gli eroi caduti.',
  ],
  skipBattle: 'Salta battaglia',
  supply: {
    6: 'Ripristina energia',
    7: 'Ripristina PV',
    8: 'Rianima eroe',
  },
};
