import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: 'Piani di oggi',
  helpTips: [
    'Il dungeon, gli oggetti e le scorte del negozio si azzerano ogni giorno.',
    'Il tuo piano più alto resta: ogni giorno ricominci 15 piani sotto.',
  ],
  lineup: 'Scegli i tuoi eroi',
  lineupTip: 'Scegli fino a sei eroi per la sfida di oggi.',
  shopTip: "Tocca la Moneta Solitaria per rifornire un'offerta a caso.",
  supply: {
    16: 'Rifornisci',
    17: 'Ripristina energia',
    18: 'Ripristina PV',
    19: 'Avvelena boss',
  },
};
